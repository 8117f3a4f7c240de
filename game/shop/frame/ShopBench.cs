using Engine;

namespace Vostle;

/// <summary>The open shop of a player of some weeks, at one of its pages.</summary>
public abstract class ShopBench(string page) : ScreenBench
{
    private const float opens_for = 0.6f;

    protected static VostleProfileData Data => VostleUtil.GetProfile().data;

    protected virtual void Prepare(QVIAPCatalogHost catalog) { }

    /// <summary>Once the page is there.</summary>
    protected virtual void Show(ShopOverlay shop) { }

    public override void Open()
    {
        BenchMonsters.OpenGame(() =>
        {
            (Data.gems, Data.tickets) = (1284, 37);
            (Data.shop_state.singles_seed, Data.shop_state.sets_seed, Data.shop_state.gacha_seed) = (3, 5, 7);
            Objects.Find<ShopOverlayLauncher>()!.Launch("", "");
            Tweens.Later(opens_for, () =>
            {
                Prepare(VostleUtil.GetCatalogHost()!);
                var shop = Objects.Find<ShopOverlay>()!;
                shop.tabs.Init(shop.tabs.pages.FindIndex(one => one.Name == page));
                Show(shop);
            }).Real();
        });
        Until("the page is there", () => Objects.FindName(page) != null);
        Check("every text can be read", static () => Legibility.Find(Objects.Find<ShopOverlay>()!.Owner).Count == 0);
    }
}
