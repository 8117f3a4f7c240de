using Engine;

namespace Vostle;

/// <summary>Two days are left for the starter packs, and the time warps wait to be discovered.</summary>
public sealed class OfferIconsBench : IconsBench
{
    protected override string[] Icons => ["nbp_ad", "warp_ad"];

    protected override void Prepare() => VostleUtil.GetCatalogHost()!.GetProductByID(VostleProductID.new_buyer_promo)!.SetEndDate(Clock.Utc.AddDays(2.1));
}

/// <summary>On the last day hours count.</summary>
public sealed class OfferIconsLastDayBench : IconsBench
{
    protected override string[] Icons => ["nbp_ad"];

    protected override void Prepare() => VostleUtil.GetCatalogHost()!.GetProductByID(VostleProductID.new_buyer_promo)!.SetEndDate(Clock.Utc.AddHours(23.0681));
}

public sealed class StickerDoublersBench : IconsBench
{
    protected override string[] Icons => ["sticker_doubler", "sticker_doubler"];

    protected override void Fill(SceneObject icon)
    {
        if (icon.SiblingIndex == 0) icon.Get<StickerDoubler>()!.InitGold(2_210, 13);
        else icon.Get<StickerDoubler>()!.InitGems(1, 5);
    }
}

/// <summary>Icons that join the column beside the world for a while.</summary>
public abstract class IconsBench : ScreenBench
{
    protected abstract string[] Icons { get; }

    protected virtual void Prepare() { }

    protected virtual void Fill(SceneObject icon) { }

    public override void Open()
    {
        BenchMonsters.OpenGame(() =>
        {
            Prepare();
            var column = Objects.FindName("column")!;
            Objects.Destroy(column.Get<ConditionalIcons>());
            foreach (string icon in Icons) Fill(Templates.Make("icons/" + icon, column));
        });
        Until("the icons are there", () => Objects.FindName(Icons[0]) != null);
        CheckPixels();
        CheckTexts();
    }
}
