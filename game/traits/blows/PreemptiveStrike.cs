namespace Vostle;

public sealed class PreemptiveStrike : SuddenStrike
{
    protected override float GetChance() => GetHelper<PreemptiveStrikeHelper>().GetChance(instance);
}

public sealed class PreemptiveStrikeHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => GetAbilityFloat(0.01f, instance);

    /// <summary>How much faster it attacks on the whole: a saved wait can be followed by another one, and so on.</summary>
    public float GetEffectiveBoost(TraitInstance instance)
    {
        double chance = GetChance(instance);
        return (float)Math.Round(Enumerable.Range(1, 5).Sum(n => Math.Pow(chance, n)), 2);
    }

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["effective_boost"] = TraitDescriptionFormat.Percent(GetEffectiveBoost(instance)),
    };
}
