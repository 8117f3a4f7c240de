/*
 * Takes its chance from BigMeatyClawsHelper and adds a crit chance of 1 for its owner while
 * combo_pending is set.
 */
namespace Vostle;

/// <summary>Its second strike is always critical.</summary>
public sealed class BigMeatyClaws : ExtraStrike
{
    protected override float GetChance() => GetHelper<BigMeatyClawsHelper>().GetChance(instance);

    public override float GetCritChance(CharacterInstance interrogator) => interrogator == character && combo_pending ? 1 : 0;
}
