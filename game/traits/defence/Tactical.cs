/*
 * Adds an ability-based amount to the avoid chance of whoever is asked about, the holder included.
 */
namespace Vostle;

/// <summary>Its whole party avoids more hits.</summary>
public sealed class Tactical : TraitImpl
{
    public override float GetAvoidChance(CharacterInstance interrogator) => GetHelper<TacticalHelper>().GetAvoidChanceMultiplier(instance);
}

public sealed class TacticalHelper : AvoidanceHelper
{
    public override float GetAvoidChanceMultiplier(TraitInstance instance) => GetAbilityFloat(0.005f, instance);
}
