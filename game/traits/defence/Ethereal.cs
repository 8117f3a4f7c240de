namespace Vostle;

/// <summary>Strong against blows, weak against magic.</summary>
public sealed class Ethereal : OneSided;

public sealed class EtherealHelper : OneSidedHelper
{
    public override float GetPhysicalResistance(TraitInstance instance) => GetStrength(instance);
}
