using Engine;

namespace Vostle;

/// <summary>A row of icons under the counters, left of the travel buttons.</summary>
[Content]
public static class StatusStripTemplate
{
    public static void Register()
    {
        Templates.Register("status_effect", Item);
        Templates.Register("hud/upper/status_effects", static () => new("")
        {
            Rectangle.At(36, 36, 100, 18), new Row { Spacing = 2 }, new GlobalStatusEffectsView { sprite_view_item_fab = Templates.Get("status_effect") },
        });
    }

    private static SceneObject Item()
    {
        var image = new Image();
        return new("") { new Rectangle { Fit = Fit.Both }, image, new GlobalStatusEffectsViewItem { image = image } };
    }
}
