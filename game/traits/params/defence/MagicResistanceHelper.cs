/*
 * Full resistance for MAGIC_IMMUNITY; any other trait gets 0.1 plus ability.
 */
namespace Vostle;

public sealed class MagicResistanceHelper : ResistanceHelper
{
    public override float GetResistance(TraitInstance instance) =>
        instance.trait_id == TraitID.MAGIC_IMMUNITY ? 1 : 0.1f + GetAbilityFloat(0.01f, instance);
}
