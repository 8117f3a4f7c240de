/*
 * GetTargets picks one living enemy at random and notes it in party_idx_cache, which DamageFilter
 * hands on for tagging, so targets must be chosen before damage is filtered.
 */
using Engine;

namespace Vostle;

/// <summary>Strikes any enemy, whoever stands in front.</summary>
public sealed class Flurry : TraitImpl
{
    private readonly Dictionary<long, int> party_idx_cache = [];

    public override List<CharacterInstance> GetTargets(PartyInstance? party)
    {
        // Cleared before the early returns, so that an earlier choice cannot linger.
        party_idx_cache.Clear();
        if (party == null) return [];
        var candidates = party.members.Select(world.GetCharacterInstance).OfType<CharacterInstance>().Where(enemy => enemy.hp > 0).ToList();
        // With fewer than two living enemies there is nothing to choose.
        if (candidates.Count < 2) return [];
        int chosen = EngineRandom.Range(0, candidates.Count);
        party_idx_cache[candidates[chosen].id] = chosen;
        return [candidates[chosen]];
    }

    public override Damage DamageFilter(Damage damage, CharacterInstance interrogator, CharacterInstance victim)
    {
        TraitImplUtils.TagDamageIfTargetedBySelf(TraitID.FLURRY, damage, character, interrogator, victim, party_idx_cache);
        return damage;
    }
}
