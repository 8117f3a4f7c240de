/*
 * Keeps the status effects of a monster from arrival to end. AddEffect decides whether one takes
 * hold, StepEffects advances those that did, and RemoveEffect is the common way out for finished
 * and cleansed ones. The filters let each active effect change a stat in turn, in order of
 * arrival. Effects can add or remove others while they run, so the loops that step or cleanse them
 * work on a separate list.
 */
using Engine;

namespace Vostle;

public partial class WorldCharacter
{
    /// <summary>What holds the monster now, in order of arrival.</summary>
    public readonly List<StatusEffect> active_effects = [];

    /// <summary>
    /// Hands out the live list, not a copy: removing an effect during a loop over it breaks the
    /// loop.
    /// </summary>
    public List<StatusEffect> GetStatusEffects() => active_effects;

    private void StepEffects(float dt)
    {
        if (active_effects.Count == 0) return;
        using var all = Snapshot.Of(active_effects);
        // Goes from the newest effect to the oldest.
        for (int i = all.Count - 1; i >= 0; i--)
        {
            // A stab can bring about a cure, or the end.
            if (has_died || !active_effects.Contains(all[i])) continue;
            all[i].Step(dt);
            // An effect is stepped first and checked afterwards, so its last step still counts.
            if (all[i].IsFinished()) RemoveEffect(all[i]);
        }
    }

    /// <summary>The monster's traits hear of an effect also when it doesn't take hold.</summary>
    public void AddEffect(StatusEffect effect, WorldCharacter? from_who)
    {
        // An effect that doesn't stack is refused while one of exactly the same class is active;
        // the newcomer doesn't refresh the old one.
        bool skip_for_stackability = !effect.IsStackable() && active_effects.Any(active => active.GetType() == effect.GetType());
        // One trait that objects is enough.
        bool is_immune = trait_impls.Any(trait => !trait.GetCanBeAfflictedBy(effect));
        bool is_blessed = allegiance == CharacterAllegiance.PLAYER && world.num_holy_water_blessings > 0;
        // CanAfflict is asked only if neither immunity nor a blessing has already decided.
        bool skip_for_afflictability = is_immune || is_blessed || !effect.CanAfflict(instance);
        using (var traits = Snapshot.Of(trait_impls))
            foreach (var trait in traits) trait.OnAddEffect(effect, skip_for_stackability, skip_for_afflictability, from_who.OrNone());
        if (skip_for_stackability || skip_for_afflictability) return;
        // Set up before it joins the list, so no loop meets an effect without its monster. The
        // event follows last, when listeners can find it there.
        effect.Init(this);
        active_effects.Add(effect);
        on_add_effect.Raise(effect);
    }

    public void RemoveEffect(StatusEffect effect)
    {
        // The effect is marked as finished even if it isn't in the list. The event is raised only
        // on a real removal, so a second call stays silent.
        effect.SetFinished(true);
        if (active_effects.Remove(effect)) on_remove_effect.Raise(effect);
    }

    /// <summary>Ends all debuffs.</summary>
    public void TakeDispell(WorldCharacter? from_who, TraitImpl trait_responsible) => Cleanse(StatusEffectType.DEBUFF, from_who, trait_responsible);

    /// <summary>Ends all afflictions.</summary>
    public void TakeCure(WorldCharacter? from_who, TraitImpl trait_responsible) => Cleanse(StatusEffectType.AFFLICTION, from_who, trait_responsible);

    private void Cleanse(StatusEffectType type, WorldCharacter? from_who, TraitImpl trait_responsible)
    {
        // A hit of amount 0 serves only to carry the trait's id to the floating text, which
        // appears even if there is nothing to end.
        var note = new Damage(0, DamageType.NONE, DamageElement.NONE) { traits = [trait_responsible.instance.trait_id] };
        QueueText(note, false, false, false, type == StatusEffectType.DEBUFF, type == StatusEffectType.AFFLICTION, from_who);
        // FindAll builds a new list, so RemoveEffect can change the active one during the loop.
        foreach (var effect in active_effects.FindAll(effect => effect.GetEffectType() == type)) RemoveEffect(effect);
    }

    public float ApplyStatusEffectAttackSpeedFilter(float attack_speed)
    {
        // Each effect gets what the one before has left, so an effect that adds and one that
        // multiplies give different results in a different order. Without effects the value comes
        // back unchanged.
        for (int i = 0; i < active_effects.Count; i++) attack_speed = active_effects[i].AttackSpeedFilter(attack_speed);
        return attack_speed;
    }

    public float ApplyStatusEffectAccuracyFilter(float accuracy)
    {
        for (int i = 0; i < active_effects.Count; i++) accuracy = active_effects[i].AccuracyFilter(accuracy);
        return accuracy;
    }

    public float ApplyStatusEffectResistanceFilter(float resistance)
    {
        for (int i = 0; i < active_effects.Count; i++) resistance = active_effects[i].ResistanceFilter(resistance);
        return resistance;
    }

    /// <summary>Whom an effect makes it strike; whoever is gone or dead can't be struck.</summary>
    public List<WorldCharacter> GetStatusEffectTarget(WorldParty? party)
    {
        // The list is created at the first valid target; without one the result is empty, never
        // null. A target named by two effects is in it twice.
        List<WorldCharacter>? targets = null;
        foreach (var effect in active_effects)
            foreach (var target in effect.GetTargets(party?.instance))
                if (world.GetWorldCharacter(target.id) is { has_died: false } body) (targets ??= []).Add(body);
        return targets ?? [];
    }
}
