/*
 * Sets only the avoidance rate, 0.01; AvoidanceHelper does the rest.
 */
namespace Vostle;

public sealed class LittleFriendHelper : AvoidanceHelper
{
    public override float GetAvoidChanceMultiplier(TraitInstance instance) => GetAbilityFloat(0.01f, instance);
}
