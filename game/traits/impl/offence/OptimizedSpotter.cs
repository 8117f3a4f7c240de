namespace Vostle;

/// <summary>Its own tribe strikes critically more often.</summary>
public sealed class OptimizedSpotter : TraitImpl
{
    public override float GetCritChance(CharacterInstance interrogator) =>
        interrogator.def.tribe == character.def.tribe ? GetHelper<OptimizedSpotterHelper>().GetCritChanceMultiplier(instance) : 0;
}
