namespace Vostle;

/// <summary>Strong against magic, weak against blows.</summary>
public sealed class MagicArmor : OneSided;

public sealed class MagicArmorHelper : OneSidedHelper
{
    public override float GetPhysicalResistance(TraitInstance instance) => -GetStrength(instance);
}
