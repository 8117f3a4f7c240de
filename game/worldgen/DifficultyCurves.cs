/*
 * Computes enemy levels and HP multipliers from a map's index and the world's definitions.
 * Regular, RegularOld and Aether add their growth to their own result one step past the previous
 * dimension's last map, so they recurse down to depth 0; Tower recurses too, from a top floor. The
 * two regular curves are cached by index alone, without the map, until Reset replaces both caches.
 */
using Engine;

namespace Vostle;

/// <summary>
/// How strong enemies are at a place. Each dimension goes on from the level that the one before it ended with.
/// Steps written in single precision decide the last digit; casts to whole numbers stop at the largest one.
/// </summary>
public static class DifficultyCurves
{
    private static Memoizer<WorldChunkIndex, long> regular = new(), regular_old = new();

    static DifficultyCurves() => Host.OnReset(Reset);

    public static long Regular(WorldChunkIndex idx, WorldSegmentDefStore map) => regular.Get(idx, () =>
    {
        int bosses = map.GetNumBossesPriorToIdx(idx);
        double previous = idx.depth_idx < 1 ? 0 : Regular(PastEndOfPreviousDimension(idx, map), map);
        // At distance 40 ramp is 0.5 and the last factor 1.5; with 2 bosses before it, depth 0
        // gives (40 + 10) * 1.5 = 75. From distance 80 on the factor stays 3.
        double ramp = Math.Min(1, idx.distance_idx / 80f);
        return (long)(previous + Math.Pow(1.5, idx.depth_idx) * (idx.distance_idx + 5 * bosses) * (2 * (ramp * ramp) + 1));
    });

    /// <summary>As it was before dimensions became shorter.</summary>
    public static long RegularOld(WorldChunkIndex idx, WorldSegmentDefStore map) => regular_old.Get(idx, () =>
    {
        int bosses = map.GetNumBossesPriorToIdx(idx);
        double previous = idx.depth_idx < 1 ? 0 : RegularOld(PastEndOfPreviousDimension(idx, map), map);
        double ramp = Math.Min(1, idx.distance_idx / 130f);
        return (long)(previous + Math.Pow(1.5, idx.depth_idx) * (idx.distance_idx + 5 * bosses) * (3 * (ramp * ramp) + 1));
    });

    public static double RegularHP(WorldChunkIndex idx, WorldSegmentDefStore map)
    {
        if (idx.depth_idx < 1) return 1;
        if (idx.depth_idx == 1)
        {
            float part = (float)idx.distance_idx / map.GetWorldLength(1);
            return part * part + 1;
        }
        int maps_since = map.GetAbsoluteIdx(idx) - (map.GetWorldLength(0) + map.GetWorldLength(1));
        // Where maps_since is 0 this gives 3; with a length of 100, it gives 4 after 50 maps and 6
        // after 100.
        return Math.Pow(2, maps_since / (map.GetWorldLength(2) * 0.5)) + 2;
    }

    public static long Tower(WorldChunkIndex idx, WorldSegmentDefStore map)
    {
        int top_floor = map.GetWorldLength(idx.depth_idx) - 1;
        double previous = idx.depth_idx < 1 ? 0 : Tower(new(idx.depth_idx - 1, top_floor, WorldID.REGULAR), map);
        return (long)(previous + Math.Pow(2, idx.depth_idx) * 40 * Math.Pow(1.2, idx.distance_idx));
    }

    /// <summary>
    /// Whole-number division makes steps: absolute indices 0 to 5 give 3, 6 to 11 give 4.
    /// </summary>
    public static double TowerHP(WorldChunkIndex idx, WorldSegmentDefStore map) => Math.Pow(2, map.GetAbsoluteIdx(idx) / 6) + 2;

    public static long Aether(WorldChunkIndex idx, WorldSegmentDefStore map)
    {
        double previous = idx.depth_idx < 1 ? 0 : Aether(PastEndOfPreviousDimension(idx, map), map);
        return (long)(previous + Math.Pow(1.6, idx.depth_idx) * 30 * Math.Pow(1.19, idx.distance_idx / 2.5789473f));
    }

    /// <summary>
    /// Steps again, of 15 maps: 0 to 14 give 2, 15 to 29 give 3.
    /// </summary>
    public static double AetherHP(WorldChunkIndex idx, WorldSegmentDefStore map) => Math.Pow(2, map.GetAbsoluteIdx(idx) / 15) + 1;

    private static WorldChunkIndex PastEndOfPreviousDimension(WorldChunkIndex idx, WorldSegmentDefStore map) =>
        new(idx.depth_idx - 1, map.GetWorldLength(idx.depth_idx - 1), WorldID.REGULAR);

    internal static void Reset() => (regular, regular_old) = (new(), new());
}
