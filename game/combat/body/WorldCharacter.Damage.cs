/*
 * Receives a blow and settles what it costs. TakeDamage runs in a fixed order: blocking, incoming
 * filters, resistance, the roll to avoid, and the late filters for a hit that lands. LoseHP then
 * takes the health, may bring on PrettyDie, and credits the attacker. Stored health is unboosted,
 * while damage counts in boosted points, so GetTraitHPBoost converts between the two.
 */
using Engine;

namespace Vostle;

public partial class WorldCharacter
{
    /// <summary>Deals a hit; none comes back when the monster refuses it. The record becomes the victim's own: hand over a copy.</summary>
    public TakeDamageResponse? TakeDamage(Damage damage, bool is_critical, bool is_miss, WorldCharacter? from_who)
    {
        // Null means that nothing happened: no number, no draw and no call to traits or effects.
        if (!this.Exists() || instance.hp <= 0 || has_died || is_invulnerable || party?.IsInvulnerable() == true) return null;
        from_who = from_who.OrNone();
        using (var traits = Snapshot.Of(trait_impls))
            foreach (var trait in traits) trait.OnBeforeTakeDamage(new Damage(damage), from_who);

        // Each part of the hit is blocked by its own type and element. Only the first has a floor
        // above which blocking must leave it; the second can fall to 0.
        damage.amount = ApplyBlocking(damage.type, damage.element, damage.amount, damage.Least, damage.anti_resistance);
        damage.secondary_amount = ApplyBlocking(damage.secondary_type, damage.secondary_element, damage.secondary_amount, 0, damage.secondary_anti_resistance);
        damage = ApplyIncomingDamageFilter(damage, from_who);
        damage = ApplyResistance(damage, from_who);
        // The draw is made only if the hit is avoidable and hasn't missed already. An unavoidable
        // hit lands even when is_miss is set.
        bool did_avoid = !damage.is_unavoidable && (is_miss || random.NextDouble() <= ApplyTraitAvoidChance(CharacterInstance.base_avoid_chance));
        if (!did_avoid) damage = ApplyLateIncomingDamageFilter(damage, from_who);

        QueueText(damage, did_avoid, is_critical, false, false, false, from_who);
        if (!did_avoid) LoseHP(damage, from_who);

        // Traits and effects are told of avoided hits as well, and after the loss of health, so
        // the body may be dead by now. The snapshots let them change the lists meanwhile.
        using (var traits = Snapshot.Of(trait_impls))
            foreach (var trait in traits) trait.OnTakeDamage(damage, did_avoid, from_who);
        using var effects = Snapshot.Of(active_effects);
        foreach (var effect in effects) effect.OnTakeDamage(damage, did_avoid, from_who);
        return new() { damage = damage, did_avoid = did_avoid };
    }

    /// <summary>
    /// With a boost of 1.5, parts of 20 and 10 cost 30 / 1.5 = 20 stored points. Fractions are
    /// dropped, so 10 damage costs 6.
    /// </summary>
    private void LoseHP(Damage damage, WorldCharacter? from_who)
    {
        audio_player?.Play(allegiance == CharacterAllegiance.MONSTER ? damage_clip : damage_clip_1);
        Flash();
        // A trait that answered the blow may have brought its death already.
        instance.hp = Math.Max(0, instance.hp - (long)((damage.amount + damage.secondary_amount) / GetTraitHPBoost()));
        // PrettyDie returns at once if the death has already happened.
        if (instance.hp == 0) PrettyDie(from_who);
        // The attacker is credited with the full damage, also where it exceeds the health that was
        // left.
        from_who?.AttributeDamage(damage);
    }

    /// <summary>Elements are never blocked.</summary>
    public float ApplyBlocking(DamageType type, DamageElement element, float amount, float min_amount, float anti_resistance)
    {
        if (element != DamageElement.NONE) return amount;
        float blocking;
        if (type == DamageType.MAGICAL) blocking = ApplyMagicalBlockingFilter(CharacterDataHelpers.GetMagicalBlockingForInt(instance.@int));
        else if (type == DamageType.PHYSICAL) blocking = ApplyPhysicalBlockingFilter(CharacterDataHelpers.GetPhysicalBlockingForStr(instance.str));
        else return amount;
        // Anti-resistance takes away a share of the blocking: an amount of 10 against a blocking
        // of 8 with 0.25 leaves 10 - 0.75 * 8 = 4, or min_amount if that is more.
        return Math.Max(min_amount, amount - (1 - anti_resistance) * blocking);
    }

    public float ApplyPhysicalBlockingFilter(float base_blocking)
    {
        foreach (var trait in AskTeam()) base_blocking = trait.PhysicalBlockingFilter(base_blocking, instance);
        // Tributes scale what the traits have made of the blocking: 10 with a bonus of 0.2 becomes
        // 12.
        return base_blocking * (1 + GetDefenseBonusFromTributes());
    }

    public float ApplyMagicalBlockingFilter(float base_blocking)
    {
        foreach (var trait in AskTeam()) base_blocking = trait.MagicalBlockingFilter(base_blocking, instance);
        return base_blocking * (1 + GetDefenseBonusFromTributes());
    }

    public Damage ApplyIncomingDamageFilter(Damage damage, WorldCharacter? attacker)
    {
        // Each filter gets the result of the one before, traits ahead of effects. Without an
        // attacker they are given null.
        foreach (var trait in AskTeam()) damage = trait.IncomingDamageFilter(damage, instance, attacker?.instance);
        foreach (var effect in active_effects) damage = effect.IncomingDamageFilter(damage, instance, attacker?.instance);
        return damage;
    }

    /// <summary>
    /// Runs only for hits that land, so a trait that must not react to an avoided blow belongs here
    /// and not in the earlier filter.
    /// </summary>
    public Damage ApplyLateIncomingDamageFilter(Damage damage, WorldCharacter? attacker)
    {
        foreach (var trait in AskTeam()) damage = trait.LateIncomingDamageFilter(damage, instance, attacker?.instance);
        return damage;
    }

    public float ApplyTraitAvoidChance(float avoid_chance)
    {
        float hit = 1 - avoid_chance;
        foreach (var trait in AskTeam()) hit *= 1 - trait.GetAvoidChance(instance);
        if (allegiance == CharacterAllegiance.PLAYER && world.avoid_multi.modifiers.Count > 0)
            hit *= BuildingBoosts.ApothecaryShield(world.avoid_multi.GetValue());
        // The chances to be hit multiply. A base of 0.1 and a trait of 0.2 leave 0.72; a shield
        // factor of 0.9 makes that 0.648, so the blow is avoided with 0.352.
        return 1 - hit;
    }

    /// <summary>
    /// Must not be 0, since LoseHP and TakeHeal divide by it. Without boosts it is 1.
    /// </summary>
    public float GetTraitHPBoost()
    {
        float boost = 1;
        foreach (var trait in AskTeam()) boost *= trait.GetHPBoost(instance);
        return boost;
    }

    // The health as players see it: a boost makes each point count for more, and is never stored.
    public long GetHP() => (long)(GetTraitHPBoost() * (float)instance.hp);

    /// <summary>
    /// A stored maximum of 100 with a boost of 1.25 shows as 125.
    /// </summary>
    public long GetMaxHP() => (long)(GetTraitHPBoost() * (float)instance.max_hp);

    /// <summary>Notes damage that it dealt.</summary>
    public void AttributeDamage(Damage damage) => damage_history.Add(new(Clock.RealNow, damage));
}
