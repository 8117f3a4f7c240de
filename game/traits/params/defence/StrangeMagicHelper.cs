/*
 * Supplies ResistanceHelper with a resistance from ability alone, without a base.
 */
namespace Vostle;

public sealed class StrangeMagicHelper : ResistanceHelper
{
    public override float GetResistance(TraitInstance instance) => GetAbilityFloat(0.01f, instance);
}
