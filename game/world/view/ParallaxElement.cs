using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Moves with the camera, as far things do, or against it, as near ones do.</summary>
public sealed class ParallaxElement : Component, ILate
{
    public float multi;
    public SceneObject observer;
    public Vector2 observer_starting_pos;
    public Vector2 starting_pos;

    public void Init(int layer, SceneObject observer, Vector2 observer_starting_pos)
    {
        this.observer = observer;
        this.observer_starting_pos = observer_starting_pos;
    }

    public void Activate() => Enabled = true;

    public void Late(float dt) { }
}
