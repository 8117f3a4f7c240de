/*
 * Fixes the chance and the duration, while the amount starts at 0.85 and drops by the ability
 * term.
 */
namespace Vostle;

public sealed class SharpTongueHelper : WeakeningHelper
{
    public override float GetChance(TraitInstance instance) => 0.25f;

    public override float GetAmount(TraitInstance instance) => 0.85f - GetAbilityFloat(0.03f, instance);

    public override float GetDuration(TraitInstance instance) => 4;
}
