/*
 * Takes its second strike from ExtraStrike, at a fixed chance of 30%, and makes it critical.
 */
namespace Vostle;

/// <summary>Its second strike is always critical.</summary>
public sealed class BigMeatyClaws : ExtraStrike
{
    protected override float GetChance() => GetHelper<BigMeatyClawsHelper>().GetChance(instance);

    /// <summary>
    /// ExtraStrike sets combo_pending just while it deals the second strike, so the first one gets
    /// 0 here.
    /// </summary>
    public override float GetCritChance(CharacterInstance interrogator) => interrogator == character && combo_pending ? 1 : 0;
}

public sealed class BigMeatyClawsHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.3f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["chance_percent"] = TraitDescriptionFormat.Percent(GetChance(instance)) };
}
