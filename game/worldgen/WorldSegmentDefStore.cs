namespace Vostle;

/// <summary>The maps of one world: for each dimension its segments in order. Depths past the last dimension repeat it.</summary>
public abstract class WorldSegmentDefStore(params WorldSegmentDef[][] dimensions)
{
    public readonly IReadOnlyList<IReadOnlyList<WorldSegmentDef>> dimensions = dimensions;
    private readonly int[] lengths = [.. dimensions.Select(segments => segments.Sum(segment => segment.length))];

    public int GetWorldLength(int dimension_idx) => lengths[Math.Min(dimension_idx, lengths.Length - 1)];

    /// <summary>The map's number when all dimensions are counted through.</summary>
    public int GetAbsoluteIdx(WorldChunkIndex chunk_idx)
    {
        int idx = chunk_idx.distance_idx;
        for (int depth = 0; depth < chunk_idx.depth_idx; depth++)
            idx += GetWorldLength(depth);
        return idx;
    }

    /// <summary>None past the end of the dimension.</summary>
    public WorldSegmentDef? GetSegmentDefForIdx(WorldChunkIndex idx)
    {
        var segments = GetDimension(idx);
        int position = GetPosition(segments, idx.distance_idx);
        return position < segments.Count ? segments[position] : null;
    }

    public int GetNumBossesPriorToIdx(WorldChunkIndex wci)
    {
        var segments = GetDimension(wci);
        return segments.Take(GetPosition(segments, wci.distance_idx)).Count(segment => BiomeIDHelpers.IsBoss(segment.biome));
    }

    public int GetIdxOfNextBiomeOccurence(WorldChunkIndex wci, BiomeID biome) => FindNext(wci, chunk => chunk.biome == biome) ?? 0;
    public int GetIdxOfNextPOI(WorldChunkIndex wci) => FindNext(wci, chunk => chunk.is_outpost || BiomeIDHelpers.IsBoss(chunk.biome)) ?? int.MaxValue;
    public int GetNextBossIdx(WorldChunkIndex wci) => FindNext(wci, chunk => BiomeIDHelpers.IsBoss(chunk.biome)) ?? int.MaxValue;
    public int GetNextOutpostIdx(WorldChunkIndex wci) => FindNext(wci, chunk => chunk.is_outpost) ?? int.MaxValue;

    /// <summary>Whether a boss stands on the way from the outpost to this map; from another dimension the way begins at home.</summary>
    public bool IsPastBoss(WorldChunkIndex map, WorldChunkIndex outpost)
    {
        var home = map with { distance_idx = 0 };
        return map > outpost && GetNextBossIdx(outpost > home ? outpost : home) < map.distance_idx;
    }

    public WorldChunkIndex GetIthOutpostIdx(int dim_idx, int i, WorldID world_id)
    {
        var outpost = new WorldChunkIndex(dim_idx, 0, world_id);
        for (int nth = 0; nth <= i; nth++)
            outpost = new(dim_idx, GetNextOutpostIdx(outpost), world_id);
        return outpost;
    }

    /// <summary>How many outposts start before the map; for an outpost, which one it is.</summary>
    public int GetOutpostCardinality(WorldChunkIndex wci)
    {
        int outposts = -1, distance_idx = 0;
        do
        {
            distance_idx = GetNextOutpostIdx(new(wci.depth_idx, distance_idx, wci.world_id));
            outposts++;
        }
        while (distance_idx < wci.distance_idx);
        return outposts;
    }

    private IReadOnlyList<WorldSegmentDef> GetDimension(WorldChunkIndex idx) =>
        dimensions.Count > 0 ? dimensions[Math.Min(idx.depth_idx, dimensions.Count - 1)] : throw new InvalidOperationException("there are no segments");

    /// <summary>Which segment covers the map; their number past the end.</summary>
    private static int GetPosition(IReadOnlyList<WorldSegmentDef> segments, int distance_idx)
    {
        int position = 0;
        for (int end = 0; position < segments.Count; position++)
        {
            end += segments[position].length;
            if (distance_idx < end) break;
        }
        return position;
    }

    /// <summary>Where the next segment of a kind starts, after the one that covers the map. From past the end the search starts over.</summary>
    private int? FindNext(WorldChunkIndex wci, Func<WorldChunkDef, bool> matches)
    {
        int start = 0;
        bool is_past = wci.distance_idx >= GetWorldLength(wci.depth_idx);
        foreach (var segment in GetDimension(wci))
        {
            if (is_past && matches(segment.chunks[0])) return start;
            start += segment.length;
            is_past |= wci.distance_idx < start;
        }
        return null;
    }
}
