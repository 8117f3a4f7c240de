/*
 * Supplies AvoidanceHelper with a multiplier from ability alone, at 0.005.
 */
namespace Vostle;

public sealed class TacticalHelper : AvoidanceHelper
{
    public override float GetAvoidChanceMultiplier(TraitInstance instance) => GetAbilityFloat(0.005f, instance);
}
