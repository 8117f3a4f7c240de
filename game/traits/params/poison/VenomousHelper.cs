/*
 * Damage per stab is 2 for HEMOTOXIC, otherwise 0.5 plus ability.
 */
namespace Vostle;

public sealed class VenomousHelper : PoisonHelper
{
    public override float GetDamagePercent(TraitInstance instance) => instance.trait_id == TraitID.HEMOTOXIC ? 2 : 0.5f + GetAbilityFloat(0.02f, instance);
}
