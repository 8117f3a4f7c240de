/*
 * Damage is 1 plus an ability part, at 0.05.
 */
namespace Vostle;

public sealed class TeamPlayerHelper : DamageBoostHelper
{
    public override float GetDamageMultiplier(TraitInstance instance) => 1 + GetAbilityFloat(0.05f, instance);
}
