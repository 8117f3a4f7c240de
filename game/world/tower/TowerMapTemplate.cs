using Engine;

namespace Vostle;

/// <summary>A plate under the running effects, as wide as the name.</summary>
[Content]
public static class TowerMapTemplate
{
    public static void Register() => Templates.Register("hud/upper/tower_map", Build);

    private static SceneObject Build()
    {
        var title = Text.Title("", color: Tone.Bright);
        return new("", active: false)
        {
            new Rectangle { AnchorMin = new(0, 1), AnchorMax = new(0, 1), Pivot = new(0, 1), Anchored = new(36, -45), Fit = Fit.Both },
            Skin.WorldPlate(), new Row { Insets = new(6, 4, 6, 3) }, new TowerMapView { floor_title = title }, title.Free(),
        };
    }
}
