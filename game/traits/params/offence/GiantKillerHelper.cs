/*
 * Fixes the damage multiplier at 5; DamageBoostHelper does the rest.
 */
namespace Vostle;

public sealed class GiantKillerHelper : DamageBoostHelper
{
    public override float GetDamageMultiplier(TraitInstance instance) => 5;
}
