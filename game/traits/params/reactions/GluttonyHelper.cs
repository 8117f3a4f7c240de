/*
 * Gives a chance from ability alone and a fixed duration, and describes both.
 */
namespace Vostle;

public sealed class GluttonyHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => GetAbilityFloat(0.0075f, instance);

    public float GetDuration(TraitInstance instance) => 4;

    /// <summary>
    /// The unit is added here, so the duration reads "4s".
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["duration"] = GetDuration(instance) + "s",
    };
}
