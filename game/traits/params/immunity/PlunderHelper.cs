/*
 * Gives fixed damage and gold multipliers, and the description built from them.
 */
namespace Vostle;

public sealed class PlunderHelper : TraitInstanceHelper
{
    public float GetDamageMulti(TraitInstance instance) => 2;

    public float GetGoldMulti(TraitInstance instance) => 0.1f;

    /// <summary>
    /// Both are shown as percentages, though one is above 1 and the other below.
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["damage_percent"] = TraitDescriptionFormat.Percent(GetDamageMulti(instance)),
        ["gold_percent"] = TraitDescriptionFormat.Percent(GetGoldMulti(instance)),
    };
}
