using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>A piece of scenery. The far ones move with the camera, the near ones against it.</summary>
public sealed class ParallaxElement : Component, ILate
{
    public float multi;
    public SceneObject observer;
    public Vector2 observer_starting_pos;
    public Vector2 starting_pos;

    /// <summary>Layer 0 stays with the map, 100 runs against the camera, -100 travels along with it.</summary>
    public void Init(int layer, SceneObject observer, Vector2 observer_starting_pos)
    {
        multi = (layer + 101) / 201f * 2 - 1;
        this.observer = observer;
        this.observer_starting_pos = observer_starting_pos;
        starting_pos = Owner.Position;
        Enabled = false;
    }

    public void Activate() => Enabled = true;

    public void Late(float dt)
    {
        if (!observer.Exists()) return;
        Owner.Position = starting_pos - (WholePixels(observer.WorldPosition) - observer_starting_pos) * multi / Owner.WorldScale.X;
    }

    /// <summary>The camera shows whole pixels. Scenery that followed its true place would tremble whenever the view glides slowly.</summary>
    private static Vector2 WholePixels(Vector2 place) =>
        new Vector2(MathF.Round(place.X * EngineUtil.pixels_per_unit), MathF.Round(place.Y * EngineUtil.pixels_per_unit)) / EngineUtil.pixels_per_unit;
}
