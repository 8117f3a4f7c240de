/*
 * Overrides only the chance and the amount; GetDuration stays as WeakeningHelper has it.
 */
namespace Vostle;

public sealed class SlimeHelper : WeakeningHelper
{
    public override float GetChance(TraitInstance instance) => 0.25f;

    public override float GetAmount(TraitInstance instance) => 0.9f - GetAbilityFloat(0.02f, instance);
}
