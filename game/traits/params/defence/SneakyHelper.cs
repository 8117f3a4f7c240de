/*
 * Supplies AvoidanceHelper with a multiplier from ability alone, at 0.01.
 */
namespace Vostle;

public sealed class SneakyHelper : AvoidanceHelper
{
    public override float GetAvoidChanceMultiplier(TraitInstance instance) => GetAbilityFloat(0.01f, instance);
}
