/*
 * Damage is 1 plus an ability part, at 0.1.
 */
namespace Vostle;

public sealed class IntensityHelper : DamageBoostHelper
{
    public override float GetDamageMultiplier(TraitInstance instance) => 1 + GetAbilityFloat(0.1f, instance);
}
