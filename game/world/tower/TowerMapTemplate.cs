using Engine;

namespace Vostle;

/// <summary>A plate where the strip of maps names the map elsewhere, as wide as the name.</summary>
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
