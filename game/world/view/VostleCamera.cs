using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Shows the leader, or what the player drags into view.</summary>
public sealed class VostleCamera : Component, IFrame
{
    /// <summary>Seconds for which the view stays where the player has dragged it.</summary>
    private const float release_time = 0.75f;

    private WorldChunk? last_synced_chunk;
    private float end_grab_ttl = -1, pre_grab_pos, og_factor;

    public World world;
    public Follower follower;
    /// <summary>Where the camera stands at home.</summary>
    public Vector2 home_pos;
    /// <summary>Where the camera stands when another map is entered.</summary>
    public Vector2 entry_pos;
    public bool is_grabbing;

    protected override void Started()
    {
        last_synced_chunk = world.GetCurrentChunk();
        if (last_synced_chunk != null) Colour(last_synced_chunk);
        world.on_change_chunk += World_On_Change_Chunk;
        follower = Get<Follower>()!;
        og_factor = follower.factor;
        follower.Enabled = false;
        Owner.Position = home_pos;
    }

    protected override void TurnedOff() => EndGrab(true);

    private void World_On_Change_Chunk(WorldChunk chunk, int og_idx)
    {
        if (!this.Exists()) return;
        EndGrab(true);
        bool is_home = chunk.idx.IsHome();
        Owner.Position = is_home ? home_pos : entry_pos;
        follower.Enabled = !is_home;
        Colour(chunk);
        last_synced_chunk = chunk;
    }

    private void Colour(WorldChunk chunk) => Get<Camera>()!.Background = BiomeIDHelpers.ToCameraColor(chunk.GetBiome());

    public void Frame(float dt)
    {
        if (is_grabbing || !last_synced_chunk.Exists()) return;
        if (end_grab_ttl > 0)
        {
            end_grab_ttl -= dt;
            if (end_grab_ttl <= 0) follower.factor = og_factor;
            return;
        }
        follower.Init(GetBounds(last_synced_chunk), default);
    }

    /// <summary>How far left and right the camera may stand on a map.</summary>
    public Vector2 GetBounds(WorldChunk chunk)
    {
        float view = Screen.Width / (float)EngineUtil.pixels_per_unit;
        var (left, right) = chunk.GetWorldEdges();
        return new(left + view / 2, left + MathF.Max(view, right) - view / 2);
    }

    public void Grab()
    {
        if (is_grabbing || !last_synced_chunk.Exists() || last_synced_chunk.idx.IsHome()) return;
        pre_grab_pos = Owner.X;
        if (end_grab_ttl > 0) end_grab_ttl = -1;
        else og_factor = follower.factor;
        follower.factor = 0;
        is_grabbing = true;
    }

    /// <summary>Moves the view by the pixels since the drag began, so that the world stays under the finger.</summary>
    public void Drag(float offset)
    {
        if (!is_grabbing) return;
        Owner.X = pre_grab_pos - offset / EngineUtil.pixels_per_unit;
        if (!last_synced_chunk.Exists()) return;
        var bounds = GetBounds(last_synced_chunk);
        var place = Owner.WorldPosition;
        Owner.WorldPosition = place with { X = Math.Clamp(place.X, bounds.X, bounds.Y) };
    }

    public void EndGrab(bool instant)
    {
        if (!is_grabbing) return;
        is_grabbing = false;
        if (instant) follower.factor = og_factor;
        else end_grab_ttl = release_time;
    }
}
