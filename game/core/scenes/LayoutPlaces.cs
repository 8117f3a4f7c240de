using Engine;

namespace Vostle;

/// <summary>Tells the camera where it stands at home and when it enters a map.</summary>
[HookOrder(4)]
public sealed class LayoutPlaces : Component
{
    private const float further_right_at_home = 0.455f;

    public VostleCamera view;

    protected override void Started()
    {
        float middle = Screen.Width * 0.5f / EngineUtil.pixels_per_unit;
        view.home_pos = new(middle + EngineUtil.GetRootScale() * further_right_at_home, 0);
        view.entry_pos = new(middle, 0);
    }
}
