using Engine;

namespace Vostle;

/// <summary>The red dot on the upper right corner of a button.</summary>
public static class Dot
{
    public static RedDotIndicator Make()
    {
        var dot = new RedDotIndicator { red_circle = Skin.Sprite("red_dot"), blue_arrow = Skin.Sprite("icon_upgrade") };
        var place = new Rectangle { AnchorMin = new(1, 1), AnchorMax = new(1, 1), Anchored = new(-2.5f, -0.5f), Fit = Fit.Both };
        _ = new SceneObject("red_dot", active: false) { place, Skin.Of("red_dot"), dot };
        return dot;
    }
}
