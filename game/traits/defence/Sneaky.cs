/*
 * Adds an ability-based amount to the holder's own avoid chance; for anyone else the answer is 0.
 */
namespace Vostle;

/// <summary>Avoids more hits.</summary>
public sealed class Sneaky : TraitImpl
{
    public override float GetAvoidChance(CharacterInstance interrogator) =>
        interrogator == character ? GetHelper<SneakyHelper>().GetAvoidChanceMultiplier(instance) : 0;
}

public sealed class SneakyHelper : AvoidanceHelper
{
    public override float GetAvoidChanceMultiplier(TraitInstance instance) => GetAbilityFloat(0.01f, instance);
}
