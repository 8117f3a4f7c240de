/*
 * Prices the levels of buildings and tells whether a profile can pay for the next one.
 * GetLevelPrice adds to the gold from GetGoldLevelPrice what must have been reached, GetMissing
 * compares that with the profile, and CanAffordLevelUp puts both together. A level passed in here
 * is the one being left, so 0 stands for building it.
 */
namespace Vostle;

public static partial class BuildingHelpers
{
    /// <summary>
    /// The same six have a price in GetGoldLevelPrice. An id that is missing there would cost 0
    /// gold.
    /// </summary>
    public static readonly BuildingID[] building_ids =
        [BuildingID.APOTHECARY, BuildingID.BARRACKS, BuildingID.MERCHANT, BuildingID.ALTAR, BuildingID.SECRET_LAB, BuildingID.ALCHEMIST];

    /// <summary>The gold for the step from a level, 0 for not built, to the next.</summary>
    public static long GetGoldLevelPrice(BuildingID building_id, int level)
    {
        (float first, float growth) = building_id switch
        {
            BuildingID.BARRACKS => (10_000, 2.95f),
            BuildingID.ALTAR => (200_000, 2.05f),
            BuildingID.APOTHECARY => (50_000, 2.44f),
            BuildingID.MERCHANT => (5_000, 3.19f),
            BuildingID.SECRET_LAB => (1_000_000, 2.3f),
            BuildingID.ALCHEMIST => (500_000, 2.32f),
            _ => (0f, 0f),
        };
        // The merchant costs 5,000 to build, 15,950 for level 2 and about 50,880 for level 3. The
        // cast drops fractions.
        return (long)(first * MathF.Pow(growth, level));
    }

    /// <summary>The gold for that step, and what must have been reached before.</summary>
    public static BuildingLevelPrice GetLevelPrice(BuildingID building_id, int level)
    {
        var price = new BuildingLevelPrice(GetGoldLevelPrice(building_id, level));
        // (BARRACKS, 2) is thus the step to level 3, and index 39 is the fortieth map. First
        // builds form a chain of merchant, barracks, apothecary, altar and alchemist, while the
        // secret lab waits for depth 1 instead. Steps not listed need gold alone.
        return (building_id, level) switch
        {
            (BuildingID.BARRACKS, 0) => After(BuildingID.MERCHANT),
            (BuildingID.APOTHECARY, 0) => After(BuildingID.BARRACKS),
            (BuildingID.ALTAR, 0) => After(BuildingID.APOTHECARY),
            (BuildingID.ALCHEMIST, 0) => After(BuildingID.ALTAR),
            (BuildingID.SECRET_LAB, 0) or (BuildingID.ALCHEMIST, 4) => price with { min_furthest_depth_reached = 1 },
            (BuildingID.BARRACKS, 2) or (BuildingID.MERCHANT, 2) => price with { min_furthest_map_reached_idx = 39 },
            (BuildingID.ALTAR, 4) => price with { min_furthest_map_reached_idx = 49 },
            (BuildingID.APOTHECARY, 5) => price with { min_furthest_map_reached_idx = 59 },
            (BuildingID.BARRACKS, 5) => price with { min_furthest_map_reached_idx = 69 },
            (BuildingID.ALTAR, 8) => price with { min_furthest_map_reached_idx = 79 },
            (BuildingID.MERCHANT, 9) => price with { min_furthest_map_reached_idx = 89 },
            (BuildingID.ALCHEMIST, 3) or (BuildingID.APOTHECARY, 6) => price with { min_tower_map_reached = 5 },
            (BuildingID.SECRET_LAB, 7) => price with { min_tower_map_reached = 10 },
            _ => price,
        };

        BuildingLevelPrice After(BuildingID other) => price with { other_building = other, other_building_level = 1 };
    }

    /// <summary>The gold is there, and whatever else the step from this level needs.</summary>
    public static bool CanAffordLevelUp(VostleProfileModel profile, BuildingID building_id, int level)
    {
        // At the highest level there is no next step to price.
        if (level >= BuildingInstance.max_level) return false;
        var price = GetLevelPrice(building_id, level);
        return profile.data.gold >= price.gold && GetMissing(profile, price) == BuildingRequirement.NONE;
    }

    /// <summary>What must still be reached for a price, apart from gold: of several things, the last.</summary>
    public static BuildingRequirement GetMissing(VostleProfileModel profile, BuildingLevelPrice price)
    {
        WorldChunkIndex map = profile.data.mono_furthest_map_reached_idx, floor = profile.data.furthest_tower_map_reached_idx;
        // Tested from the last requirement to the first, so the result is the furthest one still
        // unmet.
        if (map.depth_idx < price.min_furthest_depth_reached) return BuildingRequirement.DIMENSION;
        // Distance counts only at depth 0. Whoever has been deeper has passed it, even with a
        // lower distance there.
        if (floor.depth_idx <= 0 && floor.distance_idx < price.min_tower_map_reached) return BuildingRequirement.TOWER;
        // At depth 0, index 38 still misses a required 39; depth 1 meets it with any index.
        if (map.depth_idx <= 0 && map.distance_idx < price.min_furthest_map_reached_idx) return BuildingRequirement.MAP;
        // A price that names no other building passes without a look at the profile's buildings.
        bool has_other = price.other_building == BuildingID.NONE || profile.GetBuildingLevel(price.other_building) >= price.other_building_level;
        return has_other ? BuildingRequirement.NONE : BuildingRequirement.BUILDING;
    }
}

/// <summary>What a building's next level waits for, apart from gold.</summary>
public enum BuildingRequirement
{
    /// <summary>
    /// Says nothing about gold, which CanAffordLevelUp compares by itself.
    /// </summary>
    NONE,
    BUILDING,
    MAP,
    /// <summary>
    /// Read from the furthest tower floor, which the profile keeps apart from the furthest map.
    /// </summary>
    TOWER,
    DIMENSION,
}
