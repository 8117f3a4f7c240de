/*
 * Chains critical hits along the enemy party and revives its own monster once. GetTargets stores
 * each living enemy's place, and OnAttack looks up the place of the enemy just hit to attack the
 * one after it. While is_cascading is set, GetDamageBoost makes the blow stronger the further
 * along its victim stands. The places are those of the last GetTargets call; they do not move up
 * when an enemy dies.
 */
namespace Vostle;

/// <summary>Critical hits carry it on to the next enemy, ever harder. Revives itself once.</summary>
public sealed class Ascendant : TraitImpl
{
    private readonly ResurrectionTracker? res_tracker = VostleUtil.GetResTracker();
    /// <summary>The ids of the living enemies, with their places.</summary>
    private readonly Dictionary<long, int> party_idx_cache = [];
    private bool is_cascading;

    /// <summary>Notes who is there, and chooses nobody.</summary>
    public override List<CharacterInstance> GetTargets(PartyInstance? party)
    {
        party_idx_cache.Clear();
        int count = party?.GetNumLivingMembers(world) ?? 0;
        // With fewer than two enemies the places stay empty, so OnAttack finds none and no chain
        // starts.
        if (count < 2) return [];
        for (int i = 0; i < count; i++) party_idx_cache[party!.GetIthLivingMember(i, world)] = i;
        return [];
    }

    public override float GetCritChance(CharacterInstance interrogator) =>
        interrogator == character ? GetHelper<AscendantHelper>().GetCritChanceMultiplier(instance) : 0;

    /// <summary>
    /// The factor is 2 to the power of the place: a chain deals double damage at place 1, four
    /// times at place 2 and eight times at place 3.
    /// </summary>
    public override float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim) =>
        subject == character && is_cascading && party_idx_cache.TryGetValue(victim.id, out int place)
            ? MathF.Pow(GetHelper<AscendantHelper>().GetDamageMultiplier(instance), place) : 1;

    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        if (take_dmg_res is not { did_avoid: false } || !party_idx_cache.TryGetValue(targets[0].id, out int place)) return;
        if (is_critical && !is_cascading) NoteProc();
        // This must be set before Attack, because GetDamageBoost reads it for the follow-up blow.
        // A landed hit that is not critical, or that has nobody behind it, ends the chain here.
        is_cascading = is_critical && GetEnemyAt(place + 1) != null;
        if (is_cascading) Body?.Attack(GetEnemyAt(place + 1)!, DamageType.NONE, TraitID.ASCENDANT);
    }

    private WorldCharacter? GetEnemyAt(int place)
    {
        foreach (var (id, at) in party_idx_cache)
            if (at == place) return world.GetWorldCharacter(id);
        return null;
    }

    public override void OnPartyMemberDie(CharacterInstance victim)
    {
        // IsAllowed is true only with a tracker, which is why res_tracker! holds.
        if (victim == character && Revival.IsAllowed(res_tracker, character, character))
            new Revival(res_tracker!, world, character, character) { on_revive = NoteProc }.Begin();
    }
}

public sealed class AscendantHelper : TraitInstanceHelper
{
    public override float GetCritChanceMultiplier(TraitInstance instance) => 0.5f;

    public override float GetDamageMultiplier(TraitInstance instance) => 2;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["crit_chance_multi"] = TraitDescriptionFormat.Boost(GetCritChanceMultiplier(instance)),
        ["base_crit"] = TraitDescriptionFormat.Percent(CharacterInstance.base_crit_chance),
        ["damage_multi"] = TraitDescriptionFormat.Percent(GetDamageMultiplier(instance)),
    };
}
