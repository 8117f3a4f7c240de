using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Scales the whole game to the screen.</summary>
[HookOrder(1)]
public sealed class CameraController : Component, IFrame
{
    public Action? on_change_resolution;
    public SceneObject root_go;
    public int base_width = 270;
    public int base_height = 480;
    public float current_scale;

    public void RescaleRoot() { }

    public void Frame(float dt) { }

    /// <summary>Of the view, in world units.</summary>
    public Vector2 GetWorldDimensions() => default;
}
