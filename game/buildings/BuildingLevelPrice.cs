namespace Vostle;

/// <summary>What the next level of a building costs, and what the player must have reached before. 0 and none: nothing.</summary>
public readonly record struct BuildingLevelPrice(long gold)
{
    public BuildingID other_building { get; init; } = BuildingID.NONE;
    public int other_building_level { get; init; }

    /// <summary>Maps, floors and dimensions are counted from 0.</summary>
    public int min_furthest_map_reached_idx { get; init; }
    public int min_tower_map_reached { get; init; }
    public int min_furthest_depth_reached { get; init; }
}
