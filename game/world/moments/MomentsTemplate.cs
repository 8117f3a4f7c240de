/*
 * Builds the label and the group that Moments animates. The label hangs from the middle of the
 * upper edge, from where Moments measures its places, and stays invisible until Present.
 */
using Engine;

namespace Vostle;

/// <summary>The large words lie over everything on the play screen.</summary>
[Content]
public static class MomentsTemplate
{
    public static void Register() => Templates.Register("hud/over/moments", static () =>
    {
        var (text, group) = (Text.Figures(), new Group { Alpha = 0, TakesTouches = false });
        return new("")
        {
            Rectangle.Fill(), group, new Moments { text = text, group = group },
            new SceneObject("text") { new Rectangle { AnchorMin = new(0.5f, 1), AnchorMax = new(0.5f, 1), SizeOffset = new(260, 20) }, text },
        };
    });
}
