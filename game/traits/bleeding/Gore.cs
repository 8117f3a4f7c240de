namespace Vostle;

/// <summary>May make whom it strikes bleed. The victim attacks twice as fast meanwhile, and each swing hurts it.</summary>
public sealed class Gore : Bleeder<GoreHelper>;

public sealed class GoreHelper : BleederHelper;
