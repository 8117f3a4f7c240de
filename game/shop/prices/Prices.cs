using Engine;

namespace Vostle;

public static class Prices
{
    /// <summary>An icon and an amount. Code shows a price with <see cref="CurrencyView.Init"/>; a template may begin with gems.</summary>
    public static CurrencyView View(string amount = "")
    {
        var (icon, text) = (Icon.Gems, Text.Ringed(amount));
        var line = Line.Of(icon, text);
        var view = new CurrencyView
        {
            icon = icon, text = text,
            gems_icon = Skin.Sprite("icon_gems"), glims_icon = Skin.Sprite("icon_gold"),
            tickets_icon = Skin.Sprite("icon_tickets"), hours_icon = Skin.Sprite("icon_hours"),
        };
        line.Owner.Add(view);
        line.Owner.Add(new Group());
        return view;
    }
}
