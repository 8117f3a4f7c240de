/*
 * Uses the inherited strength, sign unchanged, as its physical resistance.
 */
namespace Vostle;

public sealed class EtherealHelper : OneSidedHelper
{
    public override float GetPhysicalResistance(TraitInstance instance) => GetStrength(instance);
}
