using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Scales the whole game to the screen.</summary>
[HookOrder(1)]
public sealed partial class CameraController : Component, IFrame
{
    /// <summary>Local units a second, each second.</summary>
    private const float gravity = -3.27f;

    private int current_width, current_height;

    public Action? on_change_resolution;
    public SceneObject? root_go;
    public int base_width = 270;
    public int base_height = 480;
    public float current_scale;

    protected override void Created()
    {
        root_go ??= EngineUtil.GetRoot();
        RescaleRoot();
    }

    /// <summary>The largest half step that fits, but never below 2. One world unit is always 100 pixels.</summary>
    public void RescaleRoot()
    {
        if (!root_go.Exists()) return;
        (current_width, current_height) = (Screen.Width, Screen.Height);
        float ratio = MathF.Min(current_width / (float)base_width, current_height / (float)base_height);
        current_scale = MathF.Max(2, MathF.Floor(2 * ratio) / 2);
        root_go.Scale = new(current_scale);
        Get<Camera>()!.HalfHeight = current_height / (float)EngineUtil.pixels_per_unit / 2;
        Physics.Gravity = new(0, gravity * current_scale);
    }

    public void Frame(float dt)
    {
        if (Screen.Width == current_width && Screen.Height == current_height) return;
        RescaleRoot();
        on_change_resolution.Raise();
    }

    /// <summary>The size of the view in world units.</summary>
    public Vector2 GetWorldDimensions() => new Vector2(Screen.Width, Screen.Height) / EngineUtil.pixels_per_unit;
}
