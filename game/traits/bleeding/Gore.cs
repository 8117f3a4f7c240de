namespace Vostle;

/// <summary>Whoever bleeds by it fights like mad.</summary>
public sealed class Gore : Bleeder<GoreHelper>;

public sealed class GoreHelper : BleederHelper;
