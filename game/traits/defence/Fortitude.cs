/*
 * Multiplies the holder's health by a factor that grows with ability; others get the neutral 1.
 */
namespace Vostle;

/// <summary>Has more health.</summary>
public sealed class Fortitude : TraitImpl
{
    public override float GetHPBoost(CharacterInstance subject) =>
        subject == character ? 1 + GetHelper<FortitudeHelper>().GetHPBoost(instance) : 1;
}

public sealed class FortitudeHelper : TraitInstanceHelper
{
    /// <summary>
    /// An ability part of 0.05 gives 0.15, which the trait turns into a factor of 1.15.
    /// </summary>
    public float GetHPBoost(TraitInstance instance) => 0.1f + GetAbilityFloat(0.01f, instance);

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["hp_boost"] = TraitDescriptionFormat.Percent(GetHPBoost(instance)) };
}
