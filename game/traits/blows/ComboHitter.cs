/*
 * Supplies the chance of a second strike to ExtraStrike, which does the striking; the same helper
 * method feeds the description, so the text and the roll agree.
 */
namespace Vostle;

/// <summary>Sometimes strikes twice.</summary>
public sealed class ComboHitter : ExtraStrike
{
    protected override float GetChance() => GetHelper<ComboHitterHelper>().GetChance(instance);
}

public sealed class ComboHitterHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.1f + GetAbilityFloat(0.01f, instance);

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["chance_percent"] = TraitDescriptionFormat.Percent(GetChance(instance)) };
}
