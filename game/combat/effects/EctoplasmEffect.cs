/*
 * Slows the victim's attacks and, at each interval, takes a share of its current health and heals
 * the dealer's party. The drain and the end of the effect run on separate clocks, both moved by
 * Step.
 */
using Engine;

namespace Vostle;

/// <summary>Slows its victim and feeds the party of whoever threw it.</summary>
public sealed class EctoplasmEffect(
    float duration, float time_between_stabs, float drain_multi, float heal_multi, float speed_multi, WorldCharacter? damage_dealer, TraitID causative_trait)
    : TimedEffect(duration, StatusEffectType.AFFLICTION, false, causative_trait)
{
    /// <summary>
    /// Starts at zero, so the first step already drains.
    /// </summary>
    private float next_stab_ttl;

    protected override TraitID FallbackIcon => TraitID.ECTOPLASM;
    protected override bool EndsOnTime => true;

    public override float AttackSpeedFilter(float attack_speed) => IsFinished() ? attack_speed : attack_speed * speed_multi;

    public override void Step(float dt)
    {
        if (IsFinished()) return;
        next_stab_ttl -= dt;
        // Comes before the base step, so a drain that falls due in the last step still lands.
        if (next_stab_ttl <= 0) Drain();
        base.Step(dt);
    }

    private void Drain()
    {
        next_stab_ttl = time_between_stabs;
        // Bosses lose half the share: with drain_multi at 0.1, 1000 health loses 100, a boss's 50.
        float share = world_character.IsBoss() ? drain_multi * 0.5f : drain_multi;
        Stab(share * world_character.GetHP(), DamageType.NONE, DamageElement.BLEED, true, damage_dealer);
        if (!damage_dealer.Exists() || damage_dealer.party is not { } party) return;
        using var members = Snapshot.Of(party.members);
        foreach (var member in members) member.TakeHeal((long)(heal_multi * member.GetMaxHP()), causative_trait, damage_dealer);
    }
}
