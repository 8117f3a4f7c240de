/*
 * GetTargets asks for positions 0 and 1 and has GetTargetsAt note them in party_idx_cache;
 * DamageFilter and GetDamageBoost then look there for the second target, which alone is tagged and
 * gets the multiplier.
 */
namespace Vostle;

/// <summary>Strikes the two enemies in front, the second one less.</summary>
public sealed class FollowThrough : TraitImpl
{
    private readonly Dictionary<long, int> party_idx_cache = [];

    public override List<CharacterInstance> GetTargets(PartyInstance? party)
    {
        party_idx_cache.Clear();
        // With one living enemy or none, the cache stays empty.
        return party == null || party.GetNumLivingMembers(world) < 2 ? [] : TraitImplUtils.GetTargetsAt([0, 1], party, party_idx_cache, world);
    }

    public override Damage DamageFilter(Damage damage, CharacterInstance interrogator, CharacterInstance victim)
    {
        if (interrogator == character && IsSecond(victim)) damage.traits.Add(TraitID.FOLLOW_THROUGH);
        return damage;
    }

    public override float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim) =>
        subject == character && IsSecond(victim) ? GetHelper<FollowThroughHelper>().GetDamageMultiplier(instance) : 1;

    /// <summary>
    /// An id missing from the cache yields 0, so it does not count as second.
    /// </summary>
    private bool IsSecond(CharacterInstance victim) => party_idx_cache.GetValueOrDefault(victim.id) == 1;
}
