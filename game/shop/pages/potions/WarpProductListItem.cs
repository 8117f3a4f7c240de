using System.Globalization;
using Engine;

namespace Vostle;

/// <summary>Some hours, and about how much gold they bring.</summary>
public sealed class WarpProductListItem : Component, IFrame
{
    private double time, price;
    private long shown_gold = -1;

    public Label title;
    public ShopButton buy_button;
    public Label special_note;
    public Image icon;
    public Label gold_text;

    public double GoldForItsPrice => shown_gold / Math.Max(1, price);

    public void Init(WarpProduct product, Blocker? blocker)
    {
        price = (double)product.Price.Amount;
        title.Text = string.Create(CultureInfo.InvariantCulture, $"{product.Quantity} hrs");
        time = (double)product.Quantity * Util.seconds_per_hour;
        Frame(0);
        icon.Sprite = product.GetMetadataSprite("icon");
        icon.SetNativeSize();
        float discount = product.Discount;
        special_note.Owner.Parent!.Active = discount is > 0 and < 1;
        special_note.Text = string.Create(CultureInfo.InvariantCulture, $"{(decimal)discount * 100:0.##}% off!");
        buy_button.is_open = static () => WarpProduct.IsOpen;
        buy_button.Init(product, Leave, null, blocker);
    }

    /// <summary>Boosts run out while one looks.</summary>
    public void Frame(float dt)
    {
        if (VostleUtil.GetPlayScene()?.offline_progress.GetWarpGold(time) is { } gold && gold != shown_gold) gold_text.Text = $"about {NumberAbbreviator.Suffix(shown_gold = gold, 2)}";
    }

    /// <summary>Time passes in the game, not here.</summary>
    internal static void Leave(bool is_bought)
    {
        if (is_bought) Objects.Find<ShopOverlay>()?.Close(true);
    }
}
