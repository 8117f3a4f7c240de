using Engine;

namespace Vostle;

/// <summary>Between the counters and the messages, left of the buttons.</summary>
[Content]
public static class StatusEffectsTemplate
{
    public static void Register()
    {
        Templates.Register("hud/upper/status_effects", static () => new("")
        {
            Rectangle.At(36, 24, 103, 20), new Row { Spacing = 1, Align = Align.Left }, new Group(),
            new GlobalStatusEffectsView { sprite_view_item_fab = Templates.Get("status_effect_item"), text_view_item_fab = Templates.Get("status_effect_text") },
        });
        Templates.Register("status_effect_item", static () => new("") { new Rectangle { Fit = Fit.Both }, new Image(), new GlobalStatusEffectsViewItem() });
        Templates.Register("status_effect_text", static () => new("") { new Rectangle { Fit = Fit.Both }, Text.Ringed(), new GlobalStatusEffectsViewItem() });
    }
}
