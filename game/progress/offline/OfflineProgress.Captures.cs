using Engine;

namespace Vostle;

/// <summary>Monsters that were found while the player was away.</summary>
public partial class OfflineProgress
{
    private const float per_minute = 0.1f, bag_overflow = 1.5f;
    private const int attempts = 100, most_rolls = 6, hours_per_roll = 12;

    /// <summary>Puts the monsters found in this time into the bag. An empty entry stands for one that found no room.</summary>
    public List<CharacterInstance?> RunOfflineCaptures(double time_away, WorldChunkIndex furthest)
    {
        var data = Profile.data;
        int count = (int)Math.Min(Profile.GetMaxNumAwayCharacters(), time_away / Util.seconds_per_minute * per_minute);
        var rng = new SeededRandom(data.offline_capture_seed);
        var kinds = FindKinds(count, Math.Clamp((int)(time_away / Util.seconds_per_hour) / hours_per_roll, 1, most_rolls), furthest, rng);

        int room = GetRoom();
        var found = new List<CharacterInstance?>();
        for (int i = 0; i < kinds.Count; i++)
        {
            if (i >= room || kinds[i] is not { } kind)
            {
                found.Add(null);
                continue;
            }
            var monster = Profile.CreateCharacter(kind, false, 1, rng);
            Profile.AddCharacterToInventory(monster, CharacterSourcesAndSinks.OFFLINE_PROGRESS, true);
            found.Add(monster);
        }
        data.offline_capture_seed = EngineRandom.Range(0, int.MaxValue);
        return found;
    }

    /// <summary>How many found monsters the bag still takes: more than it holds otherwise, since whoever comes back can sort them.</summary>
    private static int GetRoom() => Math.Max(0, (int)(Profile.GetMaxNumCharacters() * bag_overflow - Profile.GetTotalNumCharactersInBag()));

    /// <summary>Draws the kinds. Each further roll replaces the first one of a lower rarity.</summary>
    private List<CharacterDef?> FindKinds(int count, int rolls, WorldChunkIndex furthest, RandomSource rng)
    {
        var maps = new WorldChunkDef[count];
        for (int i = 0; i < count; i++) maps[i] = FindMap(furthest, rng);

        var box = spawn_boxes.GetOfflineCaptureBox();
        var kinds = new List<CharacterDef?>();
        for (int roll = 0; roll < count * rolls; roll++)
        {
            var kind = WorldChunk.GetRandomPossibleCharacter(maps[roll / rolls], box, furthest.depth_idx, rng);
            if (kinds.Count < count) kinds.Add(kind);
            else if (kind != null && kinds.FindIndex(other => other == null || other.rarity < kind.rarity) is >= 0 and int at) kinds[at] = kind;
        }
        return kinds;
    }

    /// <summary>Any map on the way to the furthest one, if possible one where monsters live.</summary>
    private static WorldChunkDef FindMap(WorldChunkIndex furthest, RandomSource rng)
    {
        var world = WorldSegmentDefStores.Get(WorldID.REGULAR)!;
        WorldChunkDef? map = null;
        for (int i = 0; i < attempts && map is not { tribes.Count: > 0 }; i++)
        {
            int distance = rng.Next(1, Math.Max(2, furthest.distance_idx));
            map = world.GetSegmentDefForIdx(furthest with { distance_idx = distance, world_id = WorldID.REGULAR })?.chunks[0] ?? map;
        }
        return map!;
    }
}
