using Engine;

namespace Vostle;

/// <summary>The name of the floor, on a plate where other maps have the strip with their number.</summary>
[Content]
public static class TowerMapTemplate
{
    public static void Register() => Templates.Register("hud/lower/tower_map", Build);

    private static SceneObject Build()
    {
        var title = Text.Title("", color: Tone.Bright);
        return new("", active: false)
        {
            new Rectangle { AnchorMin = new(0.5f, 1), AnchorMax = new(0.5f, 1), Pivot = new(0.5f, 1), Anchored = new(0, -171), Fit = Fit.Both },
            Skin.WorldPlate(), new Row { Insets = new(6, 4, 6, 3) }, new TowerMapView { floor_title = title }, title.Free(),
        };
    }
}
