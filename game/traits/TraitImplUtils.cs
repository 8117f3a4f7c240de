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

    public static void AddEffect(long to_id, long from_id, Func<StatusEffect> effect_maker, World world) =>
        world.GetWorldCharacter(to_id)?.AddEffect(effect_maker(), world.GetWorldCharacter(from_id));

    /// <summary>The same hit once more, so much harder, on somebody it wasn't meant for.</summary>
    public static void Splash(WorldCharacter victim, Damage damage, float factor, TraitID trait_id, WorldCharacter? dealer)
    {
        var splash = new Damage(damage) { amount = damage.amount * factor, secondary_amount = damage.secondary_amount * factor };
        splash.traits.Add(trait_id);
        victim.TakeDamage(splash, false, false, dealer);
    }

    /// <summary>So that the trait's icon stands beside the numbers of those it chose.</summary>
    public static void TagDamageIfTargetedBySelf(
        TraitID trait_id, Damage damage, CharacterInstance character, CharacterInstance interrogator, CharacterInstance victim,
        Dictionary<long, int> party_idx_cache)
    {
        if (character == interrogator && party_idx_cache.ContainsKey(victim.id)) damage.traits.Add(trait_id);
    }
}
