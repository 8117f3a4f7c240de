using Engine;

namespace Vostle;

/// <summary>Which kinds make up a party.</summary>
public partial class WorldChunk
{
    /// <summary>Most members of a random party that are rarer than common, and most that heal.</summary>
    private const int most_above_common = 2, most_healing = 2;
    /// <summary>Monsters that a player owns before the first capture.</summary>
    private const int starting_monsters = 2;
    /// <summary>The distance of the last map of an event world's dimension.</summary>
    private const float last_aether_map = 49;

    private static readonly TraitID[] healing_ids = [TraitID.HEALER, TraitID.HEALING_AURA, TraitID.HOLY_SPIRIT, TraitID.OPTIMIZED_HEAL];

    /// <summary>A party whose rarities are drawn from the spawn boxes. In place of a rarity that the map can't offer comes the next lower one.</summary>
    public List<CharacterPersonality> CreateRandomParty(int num_members)
    {
        if (def.tribes.Count == 0) return [];
        var members = new List<CharacterDef>();
        // Whoever has captured nobody yet could not beat a healer.
        int num_healing = VostleUtil.GetProfile().data.character_inventory.Count > starting_monsters ? 0 : most_healing, num_above_common = 0;
        for (int i = 0; i < num_members; i++)
        {
            var rarity = CharacterRarity.NONE;
            if (TakeForcedSpawn() is { } forced)
            {
                if (forced.character_id != CharacterPersonality.NONE)
                {
                    members.Add(CharacterDefStore.Get(forced.character_id));
                    continue;
                }
                rarity = forced.rarity;
            }
            if (rarity == CharacterRarity.NONE) rarity = GetCharacterRarityToSpawn(idx.distance_idx);
            if (rarity > CharacterRarity.COMMON && ++num_above_common > most_above_common) rarity = CharacterRarity.COMMON;

            for (; rarity >= CharacterRarity.COMMON; rarity--)
            {
                var candidates = Candidates(rarity, kind => kind.tribe == CharacterTribe.NONE || def.tribes.Contains(kind.tribe))
                    .FindAll(kind => num_healing < most_healing || !healing_ids.Contains(kind.ability));
                if (candidates.Count == 0) continue;
                var member = candidates[EngineRandom.Range(0, candidates.Count)];
                members.Add(member);
                if (healing_ids.Contains(member.ability)) num_healing++;
                break;
            }
        }
        return Ranked(members);
    }

    /// <summary>A party of five of one kind. No map of this edition sends one.</summary>
    public List<CharacterPersonality> CreateMonoParty()
    {
        if (def.tribes.Count == 0) return [];
        var rarity = GetCharacterRarityToSpawn(idx.distance_idx);
        var candidates = Candidates(rarity > CharacterRarity.RARE ? CharacterRarity.RARE : rarity, kind => def.tribes.Contains(kind.tribe));
        return candidates.Count == 0 ? [] : [.. Enumerable.Repeat(candidates[EngineRandom.Range(0, candidates.Count)].personality, most_members)];
    }

    /// <summary>The kinds of this rarity that may be met in this dimension.</summary>
    private List<CharacterDef> Candidates(CharacterRarity rarity, Func<CharacterDef, bool> is_wanted) => [.. CharacterDefStore.GetOfRarity(rarity).Values
        .Where(kind => is_wanted(kind) && !kind.is_boss && kind.first_dimension >= 0 && kind.first_dimension <= idx.depth_idx)];

    private static List<CharacterPersonality> Ranked(List<CharacterDef> members) =>
        [.. members.OrderByDescending(member => member.vit).Select(member => member.personality)];

    /// <summary>The monster or rarity that has to come next, if this map can take it. A visit takes at most one.</summary>
    private ForcedSpawnDef? TakeForcedSpawn()
    {
        var queue = VostleUtil.GetProfile().data.forced_spawns;
        if (num_forced_spawns > 0 || queue.Count == 0 || !CanTake(queue[0])) return null;
        var forced = queue[0];
        queue.RemoveAt(0);
        num_forced_spawns++;
        return forced;
    }

    private bool CanTake(ForcedSpawnDef forced)
    {
        var kind = forced.character_id == CharacterPersonality.NONE ? null : CharacterDefStore.Get(forced.character_id);
        var rarity = kind?.rarity ?? forced.rarity;
        if (kind == null && rarity == CharacterRarity.NONE) return false;
        return is_accursed || (rarity < CharacterRarity.LEGENDARY || IsUlterbrink()) && (kind == null || def.tribes.Contains(kind.tribe));
    }

    public List<CharacterPersonality> GenerateAccursedParty()
    {
        if (def.tribes.Count == 0) return [];
        var rarities = new ProbabilityMassFunction(
            [new((int)CharacterRarity.EPIC, 0.7f), new((int)CharacterRarity.LEGENDARY, 0.2f), new((int)CharacterRarity.MASTER, 0.1f)]);
        var members = new List<CharacterDef>();
        for (int i = 0; i < most_members; i++)
        {
            var forced = TakeForcedSpawn();
            if (forced is { character_id: not CharacterPersonality.NONE })
            {
                members.Add(CharacterDefStore.Get(forced.character_id));
                continue;
            }
            var rarity = forced?.rarity ?? (CharacterRarity)rarities.Roll();
            var candidates = CharacterDefStore.GetOfRarity(rarity).Values.Where(kind => kind.tribe == CharacterTribe.ACCURSED).ToList();
            if (candidates.Count > 0) members.Add(candidates[EngineRandom.Range(0, candidates.Count)]);
        }
        return Ranked(members);
    }

    /// <summary>A party of the event world's own monsters. The rare ones come more often with every map.</summary>
    public List<CharacterPersonality> GenerateAetherParty()
    {
        if (def.alliances.Count == 0) return [];
        var candidates = CharacterDefStore.GetAll().Values
            .Where(kind => def.alliances.Contains(kind.alliance) && !kind.is_boss && kind.first_dimension <= idx.depth_idx)
            .ToLookup(kind => kind.rarity);
        var rarities = new ProbabilityMassFunction(
        [
            new((int)CharacterRarity.COMMON, 0.7f), new((int)CharacterRarity.RARE, 0.2f), new((int)CharacterRarity.EPIC, 0.05f),
            new((int)CharacterRarity.LEGENDARY, 0.03f), new((int)CharacterRarity.MASTER, 0.02f),
        ]);
        rarities.EvenAdjust((int)CharacterRarity.COMMON, idx.distance_idx / last_aether_map * -0.5f);
        var members = new List<CharacterPersonality>();
        for (int i = 0; i < most_members; i++)
        {
            var kinds = candidates[(CharacterRarity)rarities.Roll()].ToList();
            if (kinds.Count > 0) members.Add(kinds[EngineRandom.Range(0, kinds.Count)].personality);
        }
        return members;
    }

    /// <summary>The rarity of the next enemy on a map at this distance.</summary>
    public static CharacterRarity GetCharacterRarityToSpawn(int chunk_idx) =>
        (CharacterRarity)VostleUtil.GetSpawnBoxSyncer()!.GetSpawnBox(chunk_idx).Pull();

    /// <summary>For captures while the game is closed.</summary>
    public static CharacterDef? GetRandomPossibleCharacter(WorldChunkDef def, Gachapon rarity_box, int dimension_idx, RandomSource rng)
    {
        if (def.tribes.Count == 0) return null;
        var rarity = (CharacterRarity)rarity_box.Pull(rng);
        var candidates = CharacterDefStore.GetOfRarity(rarity).Values
            .Where(kind => def.tribes.Contains(kind.tribe) && !kind.is_boss && kind.first_dimension >= 0 && kind.first_dimension <= dimension_idx)
            .ToList();
        return candidates.Count == 0 ? null : candidates[rng.Next(0, candidates.Count)];
    }
}
