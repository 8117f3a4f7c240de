/*
 * Supplies fixed numbers for resistance, damage and mesmerizing, and formats them for the
 * description. Damage goes through the Multiplier format, resistance and chance go through
 * Percent, and the duration is a bare number with no unit.
 */
namespace Vostle;

public sealed class PolarHelper : TraitInstanceHelper
{
    public float GetResistance(TraitInstance instance) => 0.25f;

    public float GetDamageMulti(TraitInstance instance) => 2.5f;

    public float GetMesmerizeChance(TraitInstance instance) => 0.1f;

    public float GetMesmerizeDuration(TraitInstance instance) => 2;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["resistance"] = TraitDescriptionFormat.Percent(GetResistance(instance)),
        ["damage_multi"] = TraitDescriptionFormat.Multiplier(GetDamageMulti(instance)),
        ["mesmerize_chance"] = TraitDescriptionFormat.Percent(GetMesmerizeChance(instance)),
        ["mesmerize_duration"] = GetMesmerizeDuration(instance).ToString(),
    };
}
