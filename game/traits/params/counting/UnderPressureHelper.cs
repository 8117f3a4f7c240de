/*
 * Supplies a damage factor and a resistance gain for each map.
 */
namespace Vostle;

public sealed class UnderPressureHelper : TraitInstanceHelper
{
    public float GetDamageBoostPerMap(TraitInstance instance) => 0.99f;

    public float GetResistanceBoostPerMap(TraitInstance instance) => 0.01f;

    /// <summary>
    /// The signs are fixed text: 0.99 becomes a loss of 0.01 after the minus, so a factor above 1
    /// would need another sign.
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["damage_percent"] = "-" + TraitDescriptionFormat.Percent(1 - GetDamageBoostPerMap(instance)),
        ["resist_percent"] = "+" + TraitDescriptionFormat.Percent(GetResistanceBoostPerMap(instance)),
    };
}
