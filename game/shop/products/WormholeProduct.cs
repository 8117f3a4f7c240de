namespace Vostle;

/// <summary>A way back to an earlier outpost, to conquer the maps beyond anew.</summary>
public sealed class WormholeProduct(string id, string category, int num_dimensions, int outpost_idx) : BaseProduct(id, category)
{
    private WorldChunkIndex? known_destination;

    /// <summary>How many dimensions it leads back.</summary>
    public int NumDimensions { get; } = num_dimensions;

    /// <summary>The index of the outpost in its dimension, from 0.</summary>
    public int OutpostIdx { get; } = outpost_idx;

    public WorldChunkIndex GetDestination()
    {
        int depth_idx = Profile.data.furthest_map_reached_idx.depth_idx - NumDimensions;
        if (depth_idx < 0) throw new InvalidOperationException("can't wormhole to a negative dimension");
        if (known_destination?.depth_idx != depth_idx)
            known_destination = WorldSegmentDefStores.Get(WorldID.REGULAR)!.GetIthOutpostIdx(depth_idx, OutpostIdx, WorldID.REGULAR);
        return known_destination.Value;
    }

    public override bool IsAvailable() => base.IsAvailable() && LeadsBack();

    /// <summary>Whether the party can be sent. On its way it would arrive in the old dimension, and its first step there would undo the journey.</summary>
    public override bool CanFulfill() => LeadsBack() && VostleUtil.GetPlayScene()?.IsPartyFree == true;

    /// <summary>Whether the outpost lies behind the furthest map.</summary>
    private bool LeadsBack() => Profile.data.furthest_map_reached_idx is var furthest && furthest.depth_idx >= NumDimensions && furthest > GetDestination();

    public override void Fulfill()
    {
        Profile.data.furthest_map_reached_idx = Profile.data.furthest_outpost_reached_idx = GetDestination();
        Profile.data.num_wormholes_used++;
        Profile.SaveLocal();
        VostleUtil.GetPlayScene()?.DespawnAndRespawnAtHome();
        VostleAnalytics.BuyWormhole(Id);
    }
}
