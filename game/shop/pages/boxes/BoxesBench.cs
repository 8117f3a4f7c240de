using Engine;

namespace Vostle;

/// <summary>The machines of a new week.</summary>
public sealed class ShopBoxesBench() : ShopBench("gacha_page");

/// <summary>The machines without the network's time: nobody knows how long the week lasts.</summary>
public sealed class ShopBoxesOfflineBench() : ShopBench("gacha_page")
{
    protected override void Show(ShopOverlay shop) => QVTime.instance.NetworkNowSecs = -1;
}

/// <summary>Half the price today: one machine is full, one half empty, one empty.</summary>
public sealed class ShopBoxesSaleBench() : ShopBench("gacha_page")
{
    protected override void Prepare(QVIAPCatalogHost catalog)
    {
        PromotionUtils.ScheduleGachaFlashSale(catalog.promotion_runner, Clock.Utc.Date);
        Draw(catalog, "creature_box_medium", 8);
        Draw(catalog, "creature_box_high", 20);
    }

    private static void Draw(QVIAPCatalogHost catalog, string id, int count)
    {
        var box = ((CreatureBoxProduct)catalog.GetProductByID(id)!).GetGachapon();
        for (int i = 0; i < count; i++) box.Pull();
        catalog.SetQuantity(id, box.GetNumPullsRemaining());
    }
}

/// <summary>A machine right after a purchase.</summary>
public sealed class ShopPullBench() : ShopBench("gacha_page")
{
    protected override bool IsStill => false;

    protected override void Show(ShopOverlay shop)
    {
        var product = (CreatureBoxProduct)VostleUtil.GetCatalogHost()!.GetProductByID("creature_box_medium")!;
        product.Force(CharacterPersonality.PHOENIX, null);
        Tweens.Later(0.5f, static () => Objects.FindAll<BoxListItem>()[1].pull_button.Get<QVButton>()!.OnClick.Raise()).Real();
    }
}
