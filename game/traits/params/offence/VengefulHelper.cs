/*
 * Damage starts at 1.1, before the ability part is added.
 */
namespace Vostle;

public sealed class VengefulHelper : DamageBoostHelper
{
    public override float GetDamageMultiplier(TraitInstance instance) => 1.1f + GetAbilityFloat(0.1f, instance);
}
