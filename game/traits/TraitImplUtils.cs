using Engine;

namespace Vostle;

/// <summary>For traits that strike several targets.</summary>
public static class TraitImplUtils
{
    /// <summary>Some of the living members, never all of them. Fills <paramref name="party_idx_cache"/> with the chosen.</summary>
    public static List<CharacterInstance> GetRandNumTargets(
        PartyInstance? party, int max_num_targets, Dictionary<long, int> party_idx_cache, World world)
    {
        party_idx_cache.Clear();
        int num_living = party?.GetNumLivingMembers(world) ?? 0;
        if (party == null || num_living < 2) return [];

        int count = EngineRandom.Range(1, Math.Min(max_num_targets + 1, num_living));
        var idxs = Enumerable.Range(0, num_living).ToList();
        Util.Shuffle(idxs);
        var targets = new List<CharacterInstance>();
        for (int i = 0; i < count; i++)
        {
            if (world.GetCharacterInstance(party.GetIthLivingMember(idxs[i], world)) is not { } target) continue;
            targets.Add(target);
            party_idx_cache[target.id] = i;
        }
        return targets;
    }

    /// <summary>The living members at these places among the living. Fills <paramref name="party_idx_cache"/> with the chosen.</summary>
    public static List<CharacterInstance> GetTargetsAt(
        IEnumerable<int> places, PartyInstance party, Dictionary<long, int> party_idx_cache, World world)
    {
        var targets = new List<CharacterInstance>();
        foreach (int place in places)
        {
            if (world.GetCharacterInstance(party.GetIthLivingMember(place, world)) is not { } target) continue;
            targets.Add(target);
            party_idx_cache[target.id] = place;
        }
        return targets;
    }

    /// <summary>Also those who have no body yet.</summary>
    public static List<CharacterInstance> GetUnbeaten(PartyInstance party, World world) =>
        [.. party.members.Select(world.GetCharacterInstance).OfType<CharacterInstance>().Where(enemy => enemy.hp > 0)];

    public static void AddEffect(long to_id, long from_id, Func<StatusEffect> effect_maker, World world) =>
        world.GetWorldCharacter(to_id)?.AddEffect(effect_maker(), world.GetWorldCharacter(from_id));

    /// <summary>So that the trait's icon stands beside the numbers of those it chose.</summary>
    public static void TagDamageIfTargetedBySelf(
        TraitID trait_id, Damage damage, CharacterInstance character, CharacterInstance interrogator, CharacterInstance victim,
        Dictionary<long, int> party_idx_cache)
    {
        if (character == interrogator && party_idx_cache.ContainsKey(victim.id)) damage.traits.Add(trait_id);
    }
}
