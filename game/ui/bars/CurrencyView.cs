using System.Globalization;
using Engine;

namespace Vostle;

/// <summary>A price with the icon of its currency. In place of money it says how long one still has to wait.</summary>
public sealed class CurrencyView : Component, IFrame
{
    private IProductPrice? gift_price;
    private Countdown countdown;

    public Sprite gems_icon;
    public Sprite glims_icon;
    public Sprite tickets_icon;
    public Image icon;
    public Label text;

    public bool IsReady => gift_price == null || GiftTime.IsReady(gift_price);

    public void Init(IProductPrice price)
    {
        var shown = price.Currency switch { "glims" => glims_icon, "gems" => gems_icon, "tickets" => tickets_icon, _ => null };
        icon.Owner.Active = shown != null;
        // A desktop takes no money: it must not look as if it did.
        gift_price = shown == null ? price : null;
        if (shown != null) (icon.Sprite, text.Text) = (shown, price.ToString());
        countdown = new(text, DescribeWait);
        Frame(0);
    }

    public void Frame(float dt)
    {
        if (gift_price != null) countdown.Show(GiftTime.GetTimeUntilReady(gift_price));
    }

    /// <summary>A day that has begun counts as a whole one.</summary>
    private static string DescribeWait(TimeSpan left) =>
        left == TimeSpan.Zero ? "Free"
        : left == TimeSpan.MaxValue ? "Offline"
        : left < TimeSpan.FromDays(1) ? TimespanHelpers.ToClock(left)
        : string.Create(CultureInfo.InvariantCulture, $"{left.Days + 1} days");
}
