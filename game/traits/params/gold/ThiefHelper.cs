/*
 * Gives a fixed chance to steal and the share taken, and describes both.
 */
namespace Vostle;

public sealed class ThiefHelper : TraitInstanceHelper
{
    public float GetStealChance(TraitInstance instance) => 0.3f;

    public float GetStealRatio(TraitInstance instance) => 0.25f;

    /// <summary>
    /// The share appears as "amount": it is a fraction, 0.25, not a sum of gold.
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetStealChance(instance)),
        ["amount"] = TraitDescriptionFormat.Percent(GetStealRatio(instance)),
    };
}
