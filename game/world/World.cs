using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>The running world: one map at a time, and whoever and whatever is on it.</summary>
public sealed partial class World : Component, IFrame
{
    public Template world_character_fab;
    public Template world_chunk_fab;
    public Template item_view_fab;

    /// <summary>Raised with the new map and the distance of the one before, or -1.</summary>
    public Action<WorldChunk, int>? on_change_chunk;

    // Potions add modifiers to these.
    public readonly Cell atk_speed_multi = new(1);
    public readonly Cell atk_multi = new(1);
    public readonly Cell def_multi = new(1);
    public readonly Cell avoid_multi = new(1);
    /// <summary>While there is one, no effect takes hold of the player's monsters.</summary>
    public int num_holy_water_blessings;

    /// <summary>Every monster in the world, in order of arrival.</summary>
    public readonly List<WorldCharacter> characters = [];
    public readonly List<WorldItem> items = [];
    public WorldChunk? current_chunk;
    public readonly TraitImplFactory trait_factory = new();
    public Vector2 bottom_pos;

    public void Init(WorldChunkIndex starting_chunk_idx, Vector2 position, Vector2 bottom)
    {
        Owner.Position = position;
        bottom_pos = bottom;
        SetChunkIdx(starting_chunk_idx, 1, false);
    }

    /// <summary>Direction: 1 into the map, 0 for the return home.</summary>
    public void SetChunkIdx(WorldChunkIndex chunk_idx, int entry_direction, bool is_accursed)
    {
        for (int i = items.Count - 1; i >= 0; i--) RemoveWorldItem(items[i]);
        int previous_distance = current_chunk?.idx.distance_idx ?? -1;
        current_chunk.OrNone()?.Destroy();

        var segment = GetSegmentDefStore(chunk_idx.world_id)!.GetSegmentDefForIdx(chunk_idx)!;
        var chunk = Templates.Make(world_chunk_fab, Owner).Get<WorldChunk>()!;
        chunk.Init(Util.Choose(segment.chunks), this, chunk_idx, 0, entry_direction, is_accursed);
        current_chunk = chunk;
        on_change_chunk.Raise(chunk, previous_distance);
    }

    public WorldChunk? GetCurrentChunk() => current_chunk;

    /// <summary>The enemies of this map.</summary>
    public List<WorldParty> GetParties() => current_chunk?.GetParties() ?? [];

    public WorldSegmentDefStore? GetSegmentDefStore(WorldID world_id) => WorldSegmentDefStores.Get(world_id);

    /// <summary>The first outpost still to be claimed in the dimension that the player has reached, or none.</summary>
    public WorldChunkIndex? GetNextUnclaimedOutpost()
    {
        var progress = VostleUtil.GetProfile().data;
        int depth = progress.furthest_map_reached_idx.depth_idx;
        var claimed = progress.furthest_outpost_reached_idx;
        if (claimed.depth_idx > depth) return null;
        int from = claimed.depth_idx == depth ? claimed.distance_idx + 1 : 0;
        int next = GetSegmentDefStore(WorldID.REGULAR)!.GetNextOutpostIdx(new(depth, from, WorldID.REGULAR));
        return next == int.MaxValue ? null : new(depth, next, WorldID.REGULAR);
    }
}
