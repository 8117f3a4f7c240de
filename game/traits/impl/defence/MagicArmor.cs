namespace Vostle;

/// <summary>Strong against magic, weak against blows.</summary>
public sealed class MagicArmor : OneSided;
