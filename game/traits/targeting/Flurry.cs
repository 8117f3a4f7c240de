/*
 * Picks one unbeaten enemy with equal chances and remembers its index in that list as its place,
 * which Chooser needs for the icon.
 */
using Engine;

namespace Vostle;

/// <summary>Strikes any enemy, whoever stands in front.</summary>
public sealed class Flurry : Chooser
{
    public override List<CharacterInstance> GetTargets(PartyInstance? party)
    {
        party_idx_cache.Clear();
        if (party == null) return [];
        var candidates = TraitImplUtils.GetUnbeaten(party, world);
        // With a single enemy there is nothing to choose.
        if (candidates.Count < 2) return [];
        int chosen = EngineRandom.Range(0, candidates.Count);
        party_idx_cache[candidates[chosen].id] = chosen;
        return [candidates[chosen]];
    }
}
