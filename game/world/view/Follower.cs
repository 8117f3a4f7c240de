using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Lets the camera glide after its target, to the left and right.</summary>
public sealed class Follower : Component, IPhysics
{
    public SceneObject? target;
    public Vector2 x_bounds;
    public Vector2 y_bounds;
    public bool snap = true;
    /// <summary>Local units. When the target is farther away, the camera jumps to it.</summary>
    public float snap_threshold = 1;
    /// <summary>The part of the way that the camera covers in one step.</summary>
    public float factor;
    public bool has_init;

    public void Init(Vector2 x_bounds, Vector2 y_bounds)
    {
        this.x_bounds = x_bounds;
        this.y_bounds = y_bounds;
        has_init = true;
    }

    public void Step()
    {
        if (!target.Exists() || !has_init) return;
        float aim = Math.Clamp(target.WorldPosition.X, x_bounds.X, Math.Max(x_bounds.X, x_bounds.Y));
        var place = Owner.WorldPosition;
        float gap = aim - place.X;
        bool is_far = snap && MathF.Abs(gap / target.WorldScale.X) >= snap_threshold;
        Owner.WorldPosition = place with { X = place.X + (is_far ? 1 : factor) * gap };
    }
}
