/*
 * A damage multiplier of 1 plus ability, so never ability alone.
 */
namespace Vostle;

public sealed class CombatBlessingHelper : DamageBoostHelper
{
    public override float GetDamageMultiplier(TraitInstance instance) => 1 + GetAbilityFloat(0.08f, instance);
}
