/*
 * Counts down with each step and, when time is up, heals the wounded of the party and takes the
 * next interval from the helper.
 */
using Engine;

namespace Vostle;

/// <summary>Heals its whole party every few seconds.</summary>
public sealed class HealingAura : TraitImpl
{
    private double current_heal_ttl = 3;

    public override void Step(float dt)
    {
        // Without a body or a party the timer keeps falling, so the heal comes on the first step
        // that has both.
        if ((current_heal_ttl -= dt) > 0 || Body is not { party: { } party } owner) return;
        var helper = GetHelper<HealingAuraHelper>();
        current_heal_ttl = helper.GetHealInterval(instance, character);
        long bonus = helper.GetHealBonus(instance, character);
        using var all = Snapshot.Of(party.GetViewMembers());
        // A member lacking 30 HP gets 30 from a bonus of 50; one at full health is skipped.
        foreach (var member in all)
            if (Math.Min(member.GetMaxHP() - member.GetHP(), bonus) is > 0 and var heal) owner.Heal(member, heal, TraitID.HEALING_AURA);
    }
}
