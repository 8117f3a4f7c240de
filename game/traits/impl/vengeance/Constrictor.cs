/*
 * Lets its bearer strike both ends of the enemy party. GetTargets refills party_idx_cache, and
 * DamageFilter afterwards tags hits on places other than 0.
 */
namespace Vostle;

/// <summary>Strikes the first and the last enemy.</summary>
public sealed class Constrictor : TraitImpl
{
    private readonly Dictionary<long, int> party_idx_cache = [];

    public override List<CharacterInstance> GetTargets(PartyInstance? party)
    {
        party_idx_cache.Clear();
        // Three living enemies give 2, hence places 0 and 2; with one or none the result is an
        // empty list.
        int last = (party?.GetNumLivingMembers(world) ?? 0) - 1;
        return party == null || last < 1 ? [] : TraitImplUtils.GetTargetsAt([0, last], party, party_idx_cache, world);
    }

    /// <summary>The first one would be struck anyway.</summary>
    public override Damage DamageFilter(Damage damage, CharacterInstance interrogator, CharacterInstance victim)
    {
        if (interrogator == character && party_idx_cache.GetValueOrDefault(victim.id) != 0) damage.traits.Add(TraitID.CONSTRICTOR);
        return damage;
    }
}
