/*
 * Fixed chance and heal share, each read by the description through its own getter.
 */
namespace Vostle;

public sealed class AvariceHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.2f;

    /// <summary>Of the health of whom it heals.</summary>
    public float GetHealAmount(TraitInstance instance) => 0.2f;

    /// <summary>
    /// Calling the getters keeps the text in step when a number changes.
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["heal_percent"] = TraitDescriptionFormat.Percent(GetHealAmount(instance)),
    };
}
