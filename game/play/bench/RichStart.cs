using Engine;

namespace Vostle;

/// <summary>A game in which everything can be bought and, every other time, one that has lasted for months.</summary>
internal static class RichStart
{
    /// <summary>Monsters in a game of months.</summary>
    private const int owned = 60;

    private static readonly WorldSegmentDefStore map = WorldSegmentDefStores.Get(WorldID.REGULAR)!;

    public static void Give(VostleProfileModel profile, int seed)
    {
        profile.AddGold(10_000_000, SourcesAndSinks.NONE);
        profile.AddGems(100_000, SourcesAndSinks.NONE);
        profile.AddTickets(10_000, SourcesAndSinks.NONE);
        if (seed % 2 == 0) GiveMonths(profile, new(seed));
    }

    /// <summary>Lets the player have reached some map of three dimensions, every other time one of the last before the next dimension.</summary>
    public static void GoFar(VostleProfileModel profile, SeededRandom random)
    {
        int depth = random.Next(3), last = map.GetWorldLength(depth) - 1;
        var furthest = new WorldChunkIndex(depth, random.Next(2) == 0 ? last - random.Next(3) : random.Next(8, last), WorldID.REGULAR);
        var outpost = furthest with { distance_idx = 0 };
        while (outpost.distance_idx < furthest.distance_idx
            && map.GetNextOutpostIdx(outpost with { distance_idx = outpost.distance_idx + 1 }) is var next && next <= furthest.distance_idx)
            outpost = furthest with { distance_idx = next };
        var data = profile.data;
        (data.furthest_map_reached_idx, data.furthest_outpost_reached_idx) = (furthest, outpost);
        if (furthest > data.mono_furthest_map_reached_idx) data.mono_furthest_map_reached_idx = furthest;
    }

    private static void GiveMonths(VostleProfileModel profile, SeededRandom random)
    {
        // Who has monsters and has not taken the first steps would begin anew.
        foreach (string first_step in (string[])["startup", "rarity_boost"]) profile.SetTutorialProgress(first_step, 1);
        GoFar(profile, random);
        var data = profile.data;
        data.furthest_tower_map_reached_idx = new(0, random.Next(20), WorldID.TOWER);
        data.num_tower_keys = 100;
        // A game that goes on has had them all.
        foreach (var building in BuildingHelpers.building_ids.Where(building => profile.GetBuildingLevel(building) < 1))
            data.buildings.Add(new() { id = building, level = random.Next(1, BuildingInstance.max_level + 1) });

        var parties = profile.GetUnlockedParties().ToList();
        long level = DifficultyCurves.Regular(data.furthest_map_reached_idx, map);
        var kinds = CharacterDefStore.GetAll().Values.Where(static kind => !kind.is_boss).ToList();
        for (int i = 0; i < owned; i++)
        {
            var one = profile.CreateCharacter(kinds[random.Next(kinds.Count)], false, Math.Max(1, (long)(level * Math.Pow(30, random.NextDouble()))), random);
            profile.AddCharacterToInventory(one, CharacterSourcesAndSinks.NONE, true);
            if (i < 7 && !one.IsDummy()) parties[i % parties.Count].AddMember(one.id, 0);
        }
    }
}
