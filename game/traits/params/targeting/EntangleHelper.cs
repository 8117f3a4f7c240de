/*
 * Supplies fixed numbers for a stun and a share of gold. The description keys are shorter than the
 * getters' names: chance and duration are both those of the stun.
 */
namespace Vostle;

public sealed class EntangleHelper : TraitInstanceHelper
{
    public float GetStunChance(TraitInstance instance) => 0.3f;

    public float GetGoldMulti(TraitInstance instance) => 0.1f;

    public float GetStunDuration(TraitInstance instance) => 3;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetStunChance(instance)),
        ["duration"] = GetStunDuration(instance).ToString(),
        ["gold_percent"] = TraitDescriptionFormat.Percent(GetGoldMulti(instance)),
    };
}
