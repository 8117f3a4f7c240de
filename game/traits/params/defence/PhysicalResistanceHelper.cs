/*
 * Full resistance for PHYSICAL_IMMUNITY; any other trait gets 0.1 plus its ability part.
 */
namespace Vostle;

public sealed class PhysicalResistanceHelper : ResistanceHelper
{
    public override float GetResistance(TraitInstance instance) =>
        instance.trait_id == TraitID.PHYSICAL_IMMUNITY ? 1 : 0.1f + GetAbilityFloat(0.01f, instance);
}
