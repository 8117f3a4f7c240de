/*
 * Shuffles the places of all living enemies and takes the first two, so every pair is possible.
 */
namespace Vostle;

/// <summary>Strikes two enemies at once, twice as hard.</summary>
public sealed class DoubleTrouble : Chooser
{
    public override List<CharacterInstance> GetTargets(PartyInstance? party)
    {
        party_idx_cache.Clear();
        int count = party?.GetNumLivingMembers(world) ?? 0;
        // One enemy can't make a pair: the choice stays empty, and so does the cache cleared
        // above.
        if (party == null || count < 2) return [];
        var places = Enumerable.Range(0, count).ToList();
        Util.Shuffle(places);
        return TraitImplUtils.GetTargetsAt(places.Take(2), party, party_idx_cache, world);
    }

    public override float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim) => subject == character ? 2 : 1;
}
