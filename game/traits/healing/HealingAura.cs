/*
 * Counts down in Step and, when the time is up, heals the owner's party and starts again with the
 * interval for the trait's level. HealingAuraHelper gives both the interval and the bonus.
 */
using Engine;

namespace Vostle;

/// <summary>Heals its whole party every few seconds.</summary>
public sealed class HealingAura : TraitImpl
{
    /// <summary>
    /// The first heal waits 3 seconds at any level, as the helper's interval only takes over after
    /// that.
    /// </summary>
    private double current_heal_ttl = 3;

    public override void Step(float dt)
    {
        // Time is taken off before the body is checked, so the countdown also runs while there is
        // no body or party.
        if ((current_heal_ttl -= dt) > 0 || Body is not { party: { } party } owner) return;
        var helper = GetHelper<HealingAuraHelper>();
        current_heal_ttl = helper.GetHealInterval(instance, character);
        long bonus = helper.GetHealBonus(instance, character);
        using var all = Snapshot.Of(party.GetViewMembers());
        // The bonus counts for each member anew: with a bonus of 100, one who lacks 40 gets 40,
        // and one who lacks 300 gets 100.
        foreach (var member in all)
            if (Math.Min(member.GetMaxHP() - member.GetHP(), bonus) is > 0 and var heal) owner.Heal(member, heal, TraitID.HEALING_AURA);
    }
}

public sealed class HealingAuraHelper : HealBonusHelper
{
    /// <summary>In seconds. An innate aura works slowly, though strongly.</summary>
    public float GetHealInterval(TraitInstance trait, CharacterInstance character) => trait.level switch
    {
        < 10 => 3,
        < 15 => 2.6f,
        < 20 => 2.3f,
        _ => 1.8f,
    };

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["amount"] = NumberAbbreviator.Suffix(GetHealBonus(instance, subject), 3),
        ["interval"] = GetHealInterval(instance, subject).ToString(),
    };
}
