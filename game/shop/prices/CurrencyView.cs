using Engine;

namespace Vostle;

/// <summary>A price with the icon of its currency. A desktop takes no money: in its place the player pays with waited hours.</summary>
public sealed class CurrencyView : Component
{
    private IProductPrice? price;

    public Sprite gems_icon;
    public Sprite glims_icon;
    public Sprite tickets_icon;
    public Sprite hours_icon;
    public Image icon;
    public Label text;
    /// <summary>The question before hours are spent.</summary>
    public Label? question;

    public bool IsInHours { get; private set; }

    public bool IsReady => !IsInHours || GiftTime.IsReady(price!);

    /// <summary>Whether the player has fewer gems or tickets than it says.</summary>
    public bool IsOutOfReach => price != null && price.Amount > price.Currency switch
    {
        "gems" => VostleUtil.GetProfile().data.gems,
        "tickets" => VostleUtil.GetProfile().data.tickets,
        _ => decimal.MaxValue,
    };

    public void Init(IProductPrice price)
    {
        this.price = price;
        var shown = price.Currency switch { "glims" => glims_icon, "gems" => gems_icon, "tickets" => tickets_icon, _ => null };
        IsInHours = shown == null;
        icon.Sprite = shown ?? hours_icon;
        text.Text = IsInHours ? $"{GiftTime.GetHours(price)}h" : price.ToString();
        if (question != null) question.Text = text.Text + "?";
    }
}
