using Engine;

namespace Vostle;

/// <summary>Makes the lower half of the interface higher by what a gesture bar hides.</summary>
public sealed class BottomSafeAreaAdjuster : Component, IFrame
{
    private (int X, int Y, int Width, int Height) last_safe_area;
    private float last_scale = 1;

    protected override void Created() => Frame(0);

    public void Frame(float dt)
    {
        var (area, scale) = (App.SafeArea, EngineUtil.GetRootScale());
        if (area == last_safe_area && scale == last_scale) return;
        (last_safe_area, last_scale) = (area, scale);
        Get<Rectangle>()!.Height = PlayInterface.bottom_height + EngineUtil.pixels_per_unit * scale * area.Y / Screen.Height;
    }
}
