using Engine;

namespace Vostle;

/// <summary>Shows the interface: a whole number of world units high, half of them above its middle.</summary>
[HookOrder(5)]
public sealed class GUICamera : Component
{
    protected override void Created() => Get<Camera>()!.HalfHeight = Screen.Height / EngineUtil.pixels_per_unit * 0.5f;
}
