/*
 * Refuses debuffs, and answers one that comes from a monster with a blow against that monster's
 * whole party. OnAttack feeds recent_hits, whose average sets how hard the blow is. If the bearer
 * is on the player's side, each enemy struck also yields gold through Steal.
 */
using Engine;

namespace Vostle;

/// <summary>Nobody curses it, and whoever tries pays with the whole party.</summary>
public sealed class Plunder : TraitImpl
{
    private const int max_steals_per_enemy = 100;

    private readonly RecentHits recent_hits = new();
    /// <summary>
    /// Counts the steals by the victim's instance id, so the cap holds for each enemy by itself.
    /// </summary>
    private readonly Dictionary<long, int> victims = [];
    /// <summary>Its victims may answer with further curses, each of which would bring further blows.</summary>
    private bool is_plundering;

    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res) => recent_hits.Note(damage);

    public override bool GetCanBeAfflictedBy(StatusEffect effect) => effect.GetEffectType() != StatusEffectType.DEBUFF;

    public override void OnAddEffect(StatusEffect effect, bool skip_for_stackability, bool skip_for_afflictability, WorldCharacter? from_who)
    {
        // skip_for_afflictability is left untested, so a debuff flagged that way still provokes
        // the blow.
        if (is_plundering || skip_for_stackability || effect.GetEffectType() != StatusEffectType.DEBUFF) return;
        if (from_who is not { party: { } enemies, allegiance: CharacterAllegiance.MONSTER } || Body is not { } owner) return;
        is_plundering = true;
        float amount = GetHelper<PlunderHelper>().GetDamageMulti(instance) * recent_hits.GetAverage(CharacterDataHelpers.GetDamageForStr(character.str));
        using (var all = Snapshot.Of(enemies.GetViewMembers()))
            foreach (var enemy in all)
            {
                enemy.TakeDamage(new(amount, DamageType.PHYSICAL, DamageElement.NONE) { traits = [TraitID.PLUNDER] }, false, false, owner);
                if (owner.allegiance == CharacterAllegiance.PLAYER) Steal(enemy.instance);
            }
        NoteProc();
        is_plundering = false;
    }

    private void Steal(CharacterInstance victim)
    {
        int steals = victims.GetValueOrDefault(victim.id);
        // After 100 steals from one victim, or without a current chunk, no gold is paid and the
        // count stays as it is.
        if (steals >= max_steals_per_enemy || world.GetCurrentChunk() is not { } chunk) return;
        victims[victim.id] = steals + 1;
        int worth = victim.GetGoldDrop(world.GetSegmentDefStore(WorldID.REGULAR)!.GetAbsoluteIdx(chunk.idx));
        // Rounds up: a worth of 7 at a multiplier of 0.5 pays 4.
        VostleUtil.GetProfile().AddGold((long)MathF.Ceiling(worth * GetHelper<PlunderHelper>().GetGoldMulti(instance)), SourcesAndSinks.NONE);
    }
}
