using Engine;

namespace Vostle;

/// <summary>Below the signs of what is at work, the buttons, and the guide who explains potions up there.</summary>
[Content]
public static class UsedNamesTemplate
{
    internal const int lines = 2, line_height = 11;

    public static void Register()
    {
        Templates.Register("hud/upper/used_names", static () => new("")
        {
            Rectangle.At(36, 60, 200, lines * line_height), new Group(), new UsedNames { name_fab = Templates.Get("used_name") },
        });
        Templates.Register("used_name", static () =>
        {
            var text = Text.Ringed();
            return new("")
            {
                new Rectangle { AnchorMin = new(0, 1), AnchorMax = new(0, 1), Pivot = new(0, 1), Fit = Fit.Both }, new Group { TakesTouches = false }, text, new FloatyText { text = text },
            };
        });
    }
}
