/*
 * Keeps a row of map frames with the current map at its middle, a pointer that follows the party's
 * leader, and plaques of progress. Init draws the row and lets each change of chunk draw it again;
 * Sync adds or reuses frames by index, places them, and destroys those that have left the row.
 * Late works between those calls: it moves the pointer across the frame that Sync last put in the
 * middle, and rewrites the plaques when the furthest map changes. The world and the scene have to
 * be set first, as these paths read them.
 */
using System.Globalization;
using Engine;

namespace Vostle;

/// <summary>The strip of maps, with a mark for the leader.</summary>
public sealed class MapView : Component, ILate
{
    /// <summary>The width of a map on the strip, in interface units.</summary>
    private const float world_units_to_map_units = 50;
    /// <summary>What the plaques cover at either end of the strip, in interface units.</summary>
    private const float margin = 34;

    /// <summary>
    /// The shown best starts at -1, which is no map's index, so the first SyncLabels sees a
    /// difference and fills the plaques.
    /// </summary>
    private WorldChunkIndex synced_chunk_idx, shown_best = new(-1, -1, WorldID.REGULAR);

    public Template map_frame_fab;
    public Rectangle cursor;
    public AnimatedImage cursor_sparkles;
    public Rectangle frame_container;
    public World world;
    public PlayScene play_scene;
    public Label map_idx_text;
    public Label highest_map_idx_text;
    public Label highest_outpost_idx_text;
    public TappedTip highest_outpost_tip;
    public readonly Dictionary<WorldChunkIndex, MapFrame> frames = [];

    private static VostleProfileData Progress => VostleUtil.GetProfile().data;

    private WorldSegmentDefStore Maps => world.GetSegmentDefStore(WorldID.REGULAR)!;

    public void Init()
    {
        Sync(world.GetCurrentChunk()!);
        world.on_change_chunk += (chunk, _) =>
        {
            // The world still holds this handler after the view is destroyed, so it has to check
            // before it touches the owner.
            if (!this.Exists()) return;
            Owner.Active = chunk.idx.world_id == WorldID.REGULAR;
            Sync(chunk);
        };
    }

    public void Sync(WorldChunk chunk)
    {
        synced_chunk_idx = chunk.idx;
        // On a strip 270 wide this is 135 - 34 - 50 = 51, which gives one map behind the current
        // one and two ahead, at -50, 50 and 100.
        float half = Get<Rectangle>()!.Width / 2 - margin - world_units_to_map_units;
        var shown = new HashSet<WorldChunkIndex>();
        float x = 0;
        for (var idx = chunk.idx; -x < half && Find(idx) is { } def; idx.distance_idx--)
        {
            bool is_current = idx == synced_chunk_idx;
            if (is_current) Sparkle(IsUlterbrink(idx));
            AddOrUpdateFrame(
                idx, is_current ? x : x - world_units_to_map_units / 2, def, is_current, IsUlterbrink(idx), idx == Progress.furthest_map_reached_idx);
            shown.Add(idx);
            // From here on x is the left edge of the last placed frame: -25 after the current map,
            // then -75. The next frame's middle therefore lies half a width further left.
            x -= is_current ? world_units_to_map_units / 2 : world_units_to_map_units;
        }
        float sum = 0;
        var next = new WorldChunkIndex(chunk.idx.depth_idx, chunk.idx.distance_idx + 1, WorldID.REGULAR);
        for (var idx = next; sum < half && Find(idx) is { } def; idx.distance_idx++)
        {
            sum += world_units_to_map_units;
            AddOrUpdateFrame(idx, sum, def, false, IsUlterbrink(idx), idx == Progress.furthest_map_reached_idx);
            shown.Add(idx);
        }
        // The copy is needed because the loop removes entries from the dictionary that the query
        // reads.
        foreach (var (idx, frame) in frames.Where(pair => !shown.Contains(pair.Key)).ToArray())
        {
            Destroy(frame.Owner);
            frames.Remove(idx);
        }
        // Runs over all remaining frames, so that a skull which was next also stops once its map
        // is the current one. It comes after Init, which sets the icon and the definition that Nod
        // reads.
        foreach (var (idx, frame) in frames) frame.Nod(idx.distance_idx == synced_chunk_idx.distance_idx + 1);
        map_idx_text.Text = (synced_chunk_idx.distance_idx + 1).ToString(CultureInfo.InvariantCulture);
    }

    public MapFrame AddOrUpdateFrame(
        WorldChunkIndex chunk_idx, float x_cursor, WorldChunkDef chunk_def, bool is_current_chunk, bool is_ulterbrink, bool is_furthest)
    {
        // A map that stays in view keeps its frame, and with it the running glow and the icon
        // object.
        if (!frames.TryGetValue(chunk_idx, out var frame)) frames[chunk_idx] = frame = Templates.Make<MapFrame>(map_frame_fab, frame_container.Owner);
        frame.Init(chunk_idx, chunk_def, is_current_chunk, is_ulterbrink, is_furthest);
        frame.Get<Rectangle>()!.Anchored = new(x_cursor, 0);
        // The number stands on the current map, and a plaque on half of the last one.
        frame.PlaceIcon(is_current_chunk || x_cursor > world_units_to_map_units);
        return frame;
    }

    public void Late(float dt)
    {
        // Until Sync has made a frame for the current map the lookup fails, and the pointer stays
        // where it is.
        if (synced_chunk_idx.distance_idx >= 0 && play_scene.GetPlayerParty() is { } party && party.GetViewMembers().Count > 0
            && frames.TryGetValue(synced_chunk_idx, out var frame))
        {
            if (party.GetLeader() is not { } leader) return;
            var (left, right) = world.GetCurrentChunk()!.GetWorldEdges();
            // The leader's place as a share of the map's width: 0 at the left edge puts the
            // pointer 25 left of the frame's middle, 0.5 on the middle itself.
            float part = (leader.Owner.WorldPosition.X - left) / (right - left);
            cursor.X = part * world_units_to_map_units + frame.Get<Rectangle>()!.X - world_units_to_map_units / 2;
        }
        SyncLabels();
    }

    /// <summary>
    /// Null beyond either end of the dimension, which is what ends both loops in Sync. The range is
    /// checked before the store is asked.
    /// </summary>
    private WorldChunkDef? Find(WorldChunkIndex idx) =>
        idx.distance_idx < 0 || idx.distance_idx >= Maps.GetWorldLength(idx.depth_idx) ? null : Maps.GetSegmentDefForIdx(idx)?.chunks[0];

    private static bool IsUlterbrink(WorldChunkIndex idx) => VostleUtil.GetProfile().IsUlterbrink(idx.distance_idx);

    private void Sparkle(bool is_sparkling)
    {
        cursor_sparkles.Owner.Active = is_sparkling;
        if (is_sparkling) cursor_sparkles.Play();
        else cursor_sparkles.Stop();
    }

    private void SyncLabels()
    {
        var best = Progress.furthest_map_reached_idx;
        if (best == shown_best) return;
        shown_best = best;
        highest_map_idx_text.Text = $"Best: {best}";
        // The search starts one map before the best one, but never below 0.
        int next = Maps.GetNextOutpostIdx(new(best.depth_idx, Math.Max(0, best.distance_idx - 1), WorldID.REGULAR));
        bool has_outpost = next != int.MaxValue;
        // Indices count from 0 and the plaque from 1, so index 9 reads 10. Without a further
        // outpost the length of the world is already the number of its last map.
        highest_outpost_idx_text.Text = $"Next: {(has_outpost ? next + 1 : Maps.GetWorldLength(best.depth_idx))}";
        highest_outpost_tip.Init(has_outpost ? "The next outpost" : "The last map of this dimension");
    }
}
