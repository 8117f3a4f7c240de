/*
 * Sets fire to its first target by chance, and without a roll to whoever tries to afflict its
 * bearer. OnAttack also feeds recent_hits, from which OnAddEffect takes the strength of its
 * answer. Both end in ApplyEffect.
 */
namespace Vostle;

/// <summary>Burns whom it strikes, and whoever tries to make it bleed, burn or sick.</summary>
public sealed class EternalFlame : TraitImpl
{
    private readonly RecentHits recent_hits = new();
    /// <summary>Two flames would set fire to each other without end.</summary>
    private bool is_answering;

    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        // Noted before the tests below, so avoided hits and failed rolls count too.
        recent_hits.Note(damage);
        var helper = GetHelper<EternalFlameHelper>();
        if (take_dmg_res is not { did_avoid: false } || !Roll(helper.GetChance(instance))) return;
        if (world.GetWorldCharacter(targets[0].id) is { party: not null } victim) ApplyEffect(victim, helper.GetNumStabs(instance), damage.GetTotal());
    }

    public override void OnAddEffect(StatusEffect effect, bool skip_for_stackability, bool skip_for_afflictability, WorldCharacter? from_who)
    {
        // A refused affliction is answered as well: skip_for_afflictability isn't tested, and
        // GetCanBeAfflictedBy refuses them all.
        if (is_answering || skip_for_stackability || from_who == null || effect.GetEffectType() != StatusEffectType.AFFLICTION) return;
        // The tiger owns this flame.
        if (from_who.instance.def.personality == CharacterPersonality.TIGER) return;
        // Must be set before ApplyEffect, which may cause an answering fire and so lead back here.
        is_answering = true;
        float base_damage = recent_hits.GetAverage(CharacterDataHelpers.GetDamageForInt(character.@int));
        ApplyEffect(from_who, GetHelper<EternalFlameHelper>().GetNumStabs(instance), base_damage);
        is_answering = false;
    }

    private void ApplyEffect(WorldCharacter target, int num_stabs, float damage)
    {
        var helper = GetHelper<EternalFlameHelper>();
        // Infect adds one stab that comes at once. With 3 stabs and damage 80 at a share of 1, the
        // target suffers 4 stabs of 80.
        FireDoTHelpers.Infect(
            target, helper.GetTransmissionChance(instance), helper.GetTimeBetweenStabs(instance), num_stabs,
            (long)((long)damage * helper.GetDamagePercent(instance)), Body, TraitID.ETERNAL_FLAME, null);
        NoteProc();
    }

    public override bool GetCanBeAfflictedBy(StatusEffect effect) => effect.GetEffectType() != StatusEffectType.AFFLICTION;
}

public sealed class EternalFlameHelper : FireHelper
{
    public override float GetDamagePercent(TraitInstance instance) => 1;

    public override float GetTransmissionChance(TraitInstance instance) => 0.1f;
}
