/*
 * Supplies fixed numbers for damage, transmission and duration, and describes both the single and
 * the highest damage multiplier.
 */
namespace Vostle;

public sealed class WhipCrackHelper : TraitInstanceHelper
{
    /// <summary>
    /// Exponent of the highest multiplier: 2 to the power of 4 is 16. It affects only the
    /// description, not what GetDamageMultiplier returns.
    /// </summary>
    private const int last_place = 4;

    public float GetDuration(TraitInstance instance) => 1;

    public float GetTransmissionChance(TraitInstance instance) => 0.5f;

    public override float GetDamageMultiplier(TraitInstance instance) => 2;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["damage_multi"] = TraitDescriptionFormat.Percent(GetDamageMultiplier(instance)),
        ["max_damage_multi"] = TraitDescriptionFormat.Percent(MathF.Pow(GetDamageMultiplier(instance), last_place)),
        ["transmission_chance"] = TraitDescriptionFormat.Percent(GetTransmissionChance(instance)),
        ["duration"] = GetDuration(instance).ToString(),
    };
}
