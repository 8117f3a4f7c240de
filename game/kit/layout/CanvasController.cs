using Engine;

namespace Vostle;

/// <summary>Draws the canvas beside it as large as the rest of the game.</summary>
[HookOrder(5)]
public sealed class CanvasController : Component, IFrame
{
    private float synced_root_scale;

    protected override void Created() => Rescale();

    public void Frame(float dt)
    {
        if (EngineUtil.GetRootScale() != synced_root_scale) Rescale();
    }

    public void Rescale()
    {
        synced_root_scale = EngineUtil.GetRootScale();
        Get<Canvas>()!.UnitPixels = synced_root_scale;
    }
}
