/*
 * Returns extra critical chance for its bearer and 0 for others; the helper derives it from the
 * ability, with no base part.
 */
namespace Vostle;

/// <summary>Lands more critical hits.</summary>
public sealed class Focus : TraitImpl
{
    public override float GetCritChance(CharacterInstance interrogator) =>
        interrogator == character ? GetHelper<FocusHelper>().GetCritChanceMultiplier(instance) : 0;
}

public sealed class FocusHelper : CritChanceHelper
{
    public override float GetCritChanceMultiplier(TraitInstance instance) => GetAbilityFloat(0.005f, instance);
}
