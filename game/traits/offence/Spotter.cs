/*
 * Grants the same critical chance to whichever character is asked about, the carrier or not, with
 * the figure taken from the helper.
 */
namespace Vostle;

/// <summary>Everybody strikes critically more often.</summary>
public sealed class Spotter : TraitImpl
{
    public override float GetCritChance(CharacterInstance interrogator) => GetHelper<SpotterHelper>().GetCritChanceMultiplier(instance);
}

public sealed class SpotterHelper : CritChanceHelper
{
    public override float GetCritChanceMultiplier(TraitInstance instance) => GetAbilityFloat(0.0025f, instance);
}
