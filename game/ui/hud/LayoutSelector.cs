using Engine;

namespace Vostle;

/// <summary>Chooses the layout, which is upright on every screen, and tells the camera where it stands at home and when it enters a map.</summary>
[HookOrder(4)]
public sealed class LayoutSelector : Component
{
    public const int portrait_base_width = 270, portrait_base_height = 480, landscape_base_width = 400, landscape_base_height = 300;

    /// <summary>How far the camera stands to the right at home, in units of the root: the widest monster stands whole in front of the party.</summary>
    private const float further_right_at_home = 0.68f;

    public VostleCamera view;

    public LayoutID GetCurrentLayout() => PickLayout();

    public static LayoutID PickLayout() => LayoutID.PORTRAIT;

    protected override void Started() => Place(view);

    internal static void Place(VostleCamera view)
    {
        float middle = Screen.Width * 0.5f / EngineUtil.pixels_per_unit;
        view.home_pos = new(middle + EngineUtil.GetRootScale() * further_right_at_home, 0);
        view.entry_pos = new(middle, 0);
    }
}
