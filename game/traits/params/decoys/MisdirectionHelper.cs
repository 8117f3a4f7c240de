/*
 * Gives a fixed chance and blinding time, and the description built from them.
 */
namespace Vostle;

public sealed class MisdirectionHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.2f;

    public float GetBlindDuration(TraitInstance instance) => 2;

    /// <summary>
    /// The duration goes in as a bare number, without a unit.
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["blind_duration"] = GetBlindDuration(instance).ToString(),
    };
}
