using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Shows the leader, or what the player drags into view.</summary>
public sealed class VostleCamera : Component, IFrame
{
    public World world;
    public Follower follower;
    /// <summary>Where it stands at home.</summary>
    public Vector2 home_pos;
    /// <summary>Where it stands when another map is entered.</summary>
    public Vector2 entry_pos;
    public bool is_grabbing;

    public void Frame(float dt) { }

    /// <summary>How far left and right it may stand on that map.</summary>
    public Vector2 GetBounds(WorldChunk chunk) => default;

    public void Grab() { }

    public void Drag(float offset) { }

    public void EndGrab(bool instant) { }
}
