/*
 * Starts at 0.9 and sinks as the ability amount grows.
 */
namespace Vostle;

public sealed class GrowlHelper : WeakeningHelper
{
    public override float GetAmount(TraitInstance instance) => 0.9f - GetAbilityFloat(0.02f, instance);
}
