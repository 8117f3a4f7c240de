using Engine;

namespace Vostle;

/// <summary>A price with the icon of its currency.</summary>
public sealed class CurrencyView : Component
{
    public Sprite gems_icon;
    public Sprite glims_icon;
    public Sprite tickets_icon;
    public Image icon;
    public Label text;

    public void Init(IProductPrice price)
    {
        var shown = price.Currency switch { "glims" => glims_icon, "gems" => gems_icon, "tickets" => tickets_icon, _ => null };
        // A desktop takes no money: it must not look as if it did.
        text.Text = shown != null ? price.ToString() : "Free";
        icon.Owner.Active = shown != null;
        if (shown != null) icon.Sprite = shown;
    }
}
