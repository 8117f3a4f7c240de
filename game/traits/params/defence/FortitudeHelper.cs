/*
 * A health boost of 0.1 plus an ability part, and its description.
 */
namespace Vostle;

public sealed class FortitudeHelper : TraitInstanceHelper
{
    /// <summary>
    /// An ability part of 0.05 would give 0.15.
    /// </summary>
    public float GetHPBoost(TraitInstance instance) => 0.1f + GetAbilityFloat(0.01f, instance);

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["hp_boost"] = TraitDescriptionFormat.Percent(GetHPBoost(instance)) };
}
