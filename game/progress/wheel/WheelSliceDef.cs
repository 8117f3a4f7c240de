namespace Vostle;

/// <summary>A prize on the wheel.</summary>
/// <param name="num_segments">How many of the wheel's parts it has. That is for the eye: what counts is the chance.</param>
public sealed record WheelSliceDef(PrizeID prize, long quantity, int num_segments, float chance);

/// <summary>The prizes in their order on the wheel, clockwise from the top, and how one is drawn.</summary>
public static class WheelSlices
{
    private const long gold_per_floor = 1_000_000;

    public static IReadOnlyList<WheelSliceDef> Make(WorldChunkIndex floor) =>
    [
        new(PrizeID.KEY,              1,                           4, 0.2f),
        new(PrizeID.LARGE_GEM,        15,                          3, 0.1f),
        new(PrizeID.LARGE_GOLD,       GetGoldForLevel(floor),      3, 0.15f),
        new(GetDummyForLevel(floor),  1,                           2, 0.02f),
        new(PrizeID.SMALL_GOLD,       GetGoldForLevel(floor) / 10, 4, 0.28f),
        new(PrizeID.SMALL_GEM,        5,                           4, 0.25f),
    ];

    public static long GetGoldForLevel(WorldChunkIndex floor) => (WorldSegmentDefStores.Get(floor.world_id)!.GetAbsoluteIdx(floor) + 1) * gold_per_floor;

    /// <summary>One of the dummies that beating the floor would have brought.</summary>
    public static PrizeID GetDummyForLevel(WorldChunkIndex floor) => PrizeIDHelpers.OfDummy(TowerRewards.GetRewardsForFloorIdx(floor)!.characters[0]);

    /// <summary>The position of the prize that is won.</summary>
    public static int Draw(IReadOnlyList<WheelSliceDef> slices)
    {
        var box = new Gachapon(auto_reset: true);
        for (int i = 0; i < slices.Count; i++) box.Add(new(i, (int)MathF.Max(1, slices[i].chance * 100)));
        return box.Pull();
    }

    public static int GetFirstSegmentIdx(IReadOnlyList<WheelSliceDef> slices, int slice_idx)
    {
        int first = 0;
        for (int i = 0; i < slice_idx; i++) first += slices[i].num_segments;
        return first;
    }
}
