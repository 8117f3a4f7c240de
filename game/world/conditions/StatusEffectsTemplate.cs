using Engine;

namespace Vostle;

[Content]
public static class StatusEffectsTemplate
{
    public static void Register()
    {
        Templates.Register("status_effect_item", static () => new("") { new Rectangle { Fit = Fit.Both }, new Image(), new GlobalStatusEffectsViewItem() });
        Templates.Register("status_effect_text", static () => new("") { new Rectangle { Fit = Fit.Both }, Text.Ringed(), new GlobalStatusEffectsViewItem() });
    }
}
