using Engine;

namespace Vostle;

/// <summary>A price with the icon of its currency. A desktop takes no money: in its place one pays with hours that one has waited.</summary>
public sealed class CurrencyView : Component
{
    private const int many_gems = 15;

    private IProductPrice? price;
    private IProductPrice? gift_price;

    public Sprite gems_icon;
    public Sprite glims_icon;
    public Sprite tickets_icon;
    public Sprite hours_icon;
    public Image icon;
    public Label text;
    /// <summary>Many of them aren't spent by one tap, either.</summary>
    public bool guards_gems;
    /// <summary>Not everybody wants what it does.</summary>
    public bool always_asks;
    /// <summary>The end of the question that comes before much is spent.</summary>
    public Label? question;
    /// <summary>Its beginning.</summary>
    public Label? deed;

    public bool IsReady => gift_price == null || GiftTime.IsReady(gift_price);

    /// <summary>Whoever has waited or saved for days shall not lose it by a slip.</summary>
    public bool MustAsk => gift_price != null ? GiftTime.TakesLargePart(gift_price) : (always_asks || guards_gems && IsMuch) && !IsOutOfReach;

    /// <summary>For everybody, or for whoever has few.</summary>
    private bool IsMuch => price?.Currency == "gems" && (price.Amount >= many_gems || price.Amount * 2 > VostleUtil.GetProfile().data.gems);

    /// <summary>Whether one has fewer gems or tickets than it says.</summary>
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
        gift_price = shown == null ? price : null;
        icon.Sprite = shown ?? hours_icon;
        icon.Owner.Active = true;
        text.Text = shown == null ? $"{GiftTime.GetHours(price)}h" : price.ToString();
        if (question != null) question.Text = text.Text + "?";
    }

    /// <summary>In place of the price, until that is shown again.</summary>
    public void Say(string word)
    {
        icon.Owner.Active = false;
        text.Text = word;
    }

    /// <summary>Why one can't buy yet, or nothing.</summary>
    public string Explain() =>
        gift_price == null || IsReady ? ""
        : !GiftTime.IsKnown ? "Needs the network."
        : $"Costs {GiftTime.GetHours(gift_price)} hours that you have waited. They add up by themselves.";
}
