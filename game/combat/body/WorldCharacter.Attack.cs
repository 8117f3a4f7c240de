/*
 * Works out a blow from the attacker's side and the stats that go into it. Attack takes the base
 * damage of a class, sends it through ApplyDamageFilter, rolls for a critical hit and a miss, and
 * hands a copy to the target's TakeDamage. Afterwards the attacker's traits and effects hear of
 * the result. The filters pass a value from one trait or effect to the next, so their order
 * matters, and the bonuses from tributes and buildings reach only the player's monsters.
 */
using Engine;

namespace Vostle;

public partial class WorldCharacter
{
    private const float base_hit_chance = 1;
    /// <summary>The part of its damage that a blow against a teammate deals.</summary>
    private const float friendly_fire = 0.5f;

    /// <summary>One swing. Without an override it strikes as its class does; a trait that strikes on its own passes its id.</summary>
    public void Attack(WorldCharacter target, DamageType override_damage_type = DamageType.NONE, TraitID causative_trait = TraitID.NONE)
    {
        // An override picks the formula, not just the label: MAGICAL counts as a mage's blow, and
        // whatever else is not NONE as a warrior's.
        var @class = override_damage_type switch
        {
            DamageType.NONE => instance.def.@class,
            DamageType.MAGICAL => CharacterClass.MAGE,
            _ => CharacterClass.WARRIOR,
        };
        var hit = ApplyDamageFilter(CharacterDataHelpers.GetDamageFor(@class, instance.str, instance.@int), target.instance);
        if (causative_trait != TraitID.NONE) hit.traits.Add(causative_trait);

        // Always two draws, whatever comes of them: the critical roll, then the miss.
        bool is_critical = random.NextDouble() < ApplyTraitCritChance(float_cells["crit_chance"].GetValue());
        if (is_critical)
        {
            // Amounts of 10 and 4 become 20 and 4. The traits' critical filters then work on the
            // doubled value.
            hit.amount += hit.amount;
            hit = ApplyTraitCritDamageFilter(hit);
        }
        // Comes after the critical hit, so the chunk's condition acts on the raised amount.
        if (world.GetCurrentChunk() is { } chunk) hit = chunk.ApplyConditionDamageFilter(hit, instance);
        // A draw is always below 1, so a chance of 1 can't miss and a chance of 0 can't hit.
        bool is_miss = random.NextDouble() >= ApplyAccuracyFilter(hit, base_hit_chance);

        // The victim's blocking and filters change the record they get. The copy keeps this hit as
        // it was dealt, for the OnAttack calls below. The response is null if the target refused
        // the blow.
        var response = target.TakeDamage(new Damage(hit), is_critical, is_miss, this);
        var display = character_renderer.Owner;
        if (!Tweens.IsAnimating(display)) display.PunchScale(new(0, 0.1f), 0.25f);

        // Effects that the attacker's own traits now bring upon it come too late for this swing.
        using var effects = Snapshot.Of(active_effects);
        using (var traits = Snapshot.Of(trait_impls))
            foreach (var trait in traits) trait.OnAttack([target.instance], hit, is_critical, response);
        // An effect that a trait or an earlier effect has just removed is skipped.
        foreach (var effect in effects)
            if (active_effects.Contains(effect)) effect.OnAttack(target, hit);
    }

    /// <summary>
    /// Simple factors are gathered into one and applied first; the filters of traits and then of
    /// effects work on the result. The record that comes in is changed in place, so the caller must
    /// not need its old amounts.
    /// </summary>
    public Damage ApplyDamageFilter(Damage damage, CharacterInstance victim)
    {
        float boost = 1;
        // Each trait is asked about the damage before any boost. A trait's 1.2 against a teammate
        // gives 1.2 * 0.5 = 0.6, which turns 10 into 6.
        foreach (var trait in AskTeam()) boost *= trait.GetDamageBoost(damage, instance, victim);
        if (IsTeammate(victim)) boost *= friendly_fire;
        foreach (var effect in active_effects) boost *= effect.GetDamageMultiplier();
        boost *= AdBoosts?.GetMilestoneAtkBoost(instance) ?? 1;
        Multiply(damage, boost);

        foreach (var trait in AskTeam()) damage = trait.DamageFilter(damage, instance, victim);
        foreach (var effect in active_effects) damage = effect.DamageFilter(damage, instance, victim);
        if (allegiance != CharacterAllegiance.PLAYER) return damage;

        if (party != null)
        {
            float tribute = 1;
            foreach (var effect in party.GetActiveTributeEffects().Values) tribute *= effect.GetDamageBoost(damage, instance);
            // The tributes are multiplied together first, and the altar's boost is applied once to
            // their product.
            Multiply(damage, BuildingBoosts.Altar(tribute));
        }
        if (world.atk_multi.modifiers.Count > 0) Multiply(damage, BuildingBoosts.Apothecary(world.atk_multi.GetValue()));
        return damage;
    }

    private bool IsTeammate(CharacterInstance other)
    {
        var teammates = GetTeammates();
        for (int i = 0; i < teammates.Count; i++)
            if (teammates[i].instance == other) return true;
        return false;
    }

    /// <summary>
    /// Both parts of the hit scale alike, unlike in a critical hit.
    /// </summary>
    private static void Multiply(Damage damage, float factor)
    {
        damage.amount *= factor;
        damage.secondary_amount *= factor;
    }

    public float ApplyTraitCritChance(float base_crit_rate)
    {
        // Chances combine as independent rolls: a base of 0.1 and a trait of 0.2 give 1 - 0.9 *
        // 0.8 = 0.28. As long as each lies between 0 and 1, so does the result.
        float miss = 1 - base_crit_rate;
        foreach (var trait in AskTeam()) miss *= 1 - trait.GetCritChance(instance);
        return 1 - miss;
    }

    /// <summary>The second part of a hit is never critical.</summary>
    public Damage ApplyTraitCritDamageFilter(Damage damage)
    {
        foreach (var trait in AskTeam()) damage = trait.CritDamageFilter(damage, instance);
        if (allegiance != CharacterAllegiance.PLAYER || party == null) return damage;
        float tribute = 1;
        foreach (var effect in party.GetActiveTributeEffects().Values) tribute *= effect.GetCritDamageBoost(damage, instance);
        damage.amount *= BuildingBoosts.Altar(tribute);
        return damage;
    }

    /// <summary>The chance to hit.</summary>
    public float ApplyAccuracyFilter(Damage damage, float base_accuracy)
    {
        float accuracy = ApplyStatusEffectAccuracyFilter(base_accuracy);
        // An unavoidable hit ignores what effects do to the accuracy, and Attack then can't roll a
        // miss.
        return damage.is_unavoidable ? 1 : accuracy;
    }

    /// <summary>How strongly it draws attacks.</summary>
    public float ApplyTraitAggroFilter(float base_aggro)
    {
        foreach (var trait in AskTeam()) base_aggro = trait.AggroFilter(base_aggro, instance);
        return base_aggro;
    }

    /// <summary>Swings a second. Without a party, not even its own traits make it faster.</summary>
    public float GetAttackSpeed()
    {
        float speed = (float)instance.atk_spd;
        if (party != null)
            foreach (var trait in AskTeam()) speed = trait.AttackSpeedFilter(speed, instance);
        // Monsters of other allegiances and those without a party end here, with their effects
        // applied but no tribute or building bonus.
        if (party == null || allegiance != CharacterAllegiance.PLAYER) return ApplyStatusEffectAttackSpeedFilter(speed);

        if (party.altar_impl != null)
        {
            float tribute = 1;
            // Each tribute filters the running factor, which starts at 1 and multiplies the speed
            // once at the end.
            foreach (var effect in party.GetActiveTributeEffects().Values) tribute = effect.AttackSpeedFilter(tribute, instance);
            speed *= tribute;
        }
        speed = ApplyStatusEffectAttackSpeedFilter(speed);
        if (world.atk_speed_multi.modifiers.Count > 0) speed *= BuildingBoosts.Apothecary(world.atk_speed_multi.GetValue());
        // The party's bonus comes last and raises the rest too: 2 swings a second with a bonus of
        // 0.25 become 2.5.
        return speed * (1 + party.speed_bonus);
    }
}
