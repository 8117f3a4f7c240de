/*
 * Negates the inherited strength: 0.3 becomes a physical resistance of -0.3.
 */
namespace Vostle;

public sealed class MagicArmorHelper : OneSidedHelper
{
    public override float GetPhysicalResistance(TraitInstance instance) => -GetStrength(instance);
}
