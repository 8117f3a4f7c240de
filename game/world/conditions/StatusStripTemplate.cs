using Engine;

namespace Vostle;

/// <summary>Between the event icons and the travel controls.</summary>
[Content]
public static class StatusStripTemplate
{
    public static void Register()
    {
        Templates.Register("status_effect", () => new("") { new Rectangle(), new Image(), new GlobalStatusEffectsViewItem() });
        Templates.Register("hud/upper/status_strip", () => new("")
        {
            Rectangle.At(36, 22, 102, 30), new Row { Spacing = 1, Align = Align.Left },
            new GlobalStatusEffectsView { sprite_view_item_fab = Templates.Get("status_effect") },
        });
    }
}
