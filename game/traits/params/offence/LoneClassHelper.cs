/*
 * Damage is 1 plus an ability part, at 0.15.
 */
namespace Vostle;

public sealed class LoneClassHelper : DamageBoostHelper
{
    public override float GetDamageMultiplier(TraitInstance instance) => 1 + GetAbilityFloat(0.15f, instance);
}
