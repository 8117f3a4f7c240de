/*
 * Keeps a pool of shield points that absorbs hits before the owner's health does. The first Step
 * fills it, LateIncomingDamageFilter drains it, and BreakShield empties it, starts the cooldown
 * and stuns the attacker's party. Step then counts the cooldown down and fills the shield again
 * through ResetShield.
 */
using Engine;

namespace Vostle;

/// <summary>A shell takes the hits. When it breaks, the attackers are stunned; later it grows anew.</summary>
public sealed class Exoskeleton : TraitImpl
{
    private long shield_remaining;
    private float cooldown_remaining;
    private bool has_inited;

    public bool IsShieldActive() => shield_remaining > 0 && cooldown_remaining <= 0;

    public void ResetShield()
    {
        if (Body is not { } owner) return;
        // Three times the maximum health: an owner with 400 gets a shield of 1200. The product
        // saturates instead of overflowing.
        shield_remaining = Util.MultiplySaturated(owner.GetMaxHP(), GetHelper<ExoskeletonHelper>().GetShieldHPMulti());
        cooldown_remaining = 0;
        // Step sets has_inited after its first call, so the first shield comes silently, while
        // each later one also heals the owner by the shield's size and notes a proc.
        if (!has_inited) return;
        owner.TakeHeal(shield_remaining, TraitID.EXOSKELETON, owner);
        NoteProc();
    }

    public override void Step(float dt)
    {
        if (!has_inited)
        {
            ResetShield();
            has_inited = true;
        }
        // The time is subtracted within the test, so the shield returns in the very step in which
        // the cooldown runs out, and just once.
        if (cooldown_remaining > 0 && (cooldown_remaining -= dt) <= 0) ResetShield();
    }

    public override Damage LateIncomingDamageFilter(Damage damage, CharacterInstance asker, CharacterInstance? attacker)
    {
        if (asker != character || !IsShieldActive()) return damage;
        float shield = shield_remaining;
        // The comparison is strict: a hit exactly as large as the shield breaks it. With 300 left,
        // a hit of 120 leaves 180, and the damage drops to its least amount.
        if (shield > damage.GetTotal())
        {
            shield_remaining -= (long)damage.GetTotal();
            damage.amount = damage.Least;
            damage.secondary_amount = 0;
            return damage;
        }

        // The shield covers the primary damage first and spends the rest on the secondary. With
        // 100 left against 60 and 80, the primary falls to its least and the secondary to 80 - 40
        // = 40. Against a primary of 150, 50 remains and the secondary passes whole.
        if (damage.amount < shield)
        {
            damage.secondary_amount -= shield_remaining - (long)damage.amount;
            damage.amount = damage.Least;
        }
        else damage.amount -= shield;
        BreakShield(attacker == null ? null : world.GetWorldCharacter(attacker.id)?.party?.GetViewMembers());
        return damage;
    }

    /// <summary>
    /// Without enemies, as when the hit had no attacker, the shield still breaks and the cooldown
    /// starts, but nobody is stunned.
    /// </summary>
    public void BreakShield(IReadOnlyList<WorldCharacter>? enemies)
    {
        var owner = Body;
        var helper = GetHelper<ExoskeletonHelper>();
        shield_remaining = 0;
        cooldown_remaining = helper.GetCooldown();
        using var all = Snapshot.Of(enemies ?? []);
        foreach (var enemy in all) enemy.AddEffect(new StunEffect(helper.GetStunDuration(), TraitID.EXOSKELETON), owner);
        NoteProc();
    }
}

public sealed class ExoskeletonHelper : TraitInstanceHelper
{
    public int GetShieldHPMulti() => 3;

    public float GetCooldown() => 10;

    public float GetStunDuration() => 3;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["shield_hp_multi"] = TraitDescriptionFormat.Percent(GetShieldHPMulti()),
        ["stun_duration"] = GetStunDuration().ToString(),
        ["reset_duration"] = GetCooldown().ToString(),
    };
}
