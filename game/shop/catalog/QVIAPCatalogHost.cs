using Engine;

namespace Vostle;

/// <summary>What the shop has, what it costs, and how many are left.</summary>
[HookOrder(3)]
public sealed partial class QVIAPCatalogHost : Component, IFrame, IAppPause
{
    public static readonly TimeSpan starter_pack_time = TimeSpan.FromDays(3);

    public HouseAdRunner house_ad_runner;

    /// <summary>Raised after the monster boxes were filled anew. Their products are new ones.</summary>
    public Action? on_reset_boxes;
    /// <summary>Raised after the day's monsters have changed. Their products are new ones.</summary>
    public Action? on_reset_sets_and_singles;
    public Action<Promotion>? on_start_promotion;
    public Action<Promotion>? on_expire_promotion;
    /// <summary>Raised when a promotion starts or expires.</summary>
    public Action<Promotion>? on_change_promotion;

    public readonly QVIAPCatalog catalog_model = new();
    public ShopState shop_state;
    public InventoryResolver inventory_resolver;
    public ProductFactory product_factory;
    public PromotionRunner promotion_runner;

    protected override void Created()
    {
        shop_state = VostleUtil.GetProfile().data.shop_state;
        promotion_runner = new(house_ad_runner);
        promotion_runner.on_start += promotion => on_start_promotion.Raise(promotion);
        promotion_runner.on_expire += promotion => on_expire_promotion.Raise(promotion);
        promotion_runner.on_start += RaiseChange;
        promotion_runner.on_expire += RaiseChange;
        inventory_resolver = new(shop_state);
        var biller = new StoreBiller(new LocalPurchaseHistoryLogger(shop_state));
        product_factory = new(inventory_resolver, CreateLocalPriceResolver(), new LocalizedMetadataResolver(), biller, promotion_runner);
        AddProducts();
        if (IsTimeToResetSetsAndSingles()) ResetSetsAndSingles();
        else
        {
            AddOrReplaceSets();
            AddOrReplaceSingles();
        }
        if (IsTimeToResetBoxes()) ResetBoxes();
        else AddOrReplaceBoxes();
    }

    private void RaiseChange(Promotion promotion) => on_change_promotion.Raise(promotion);

    public void Frame(float dt)
    {
        if (IsTimeToResetBoxes()) ResetBoxes();
        if (IsTimeToResetSetsAndSingles()) ResetSetsAndSingles();
        promotion_runner.Step(Clock.RealDt);
    }

    public void Paused(bool paused) => promotion_runner.OnPause(paused);

    /// <summary>The product of an id; none when it isn't on sale today.</summary>
    public IProduct? GetProductByID(string id) => catalog_model.GetProductByID(id);

    public IReadOnlyList<IProduct> GetProductsByCategory(string category) => catalog_model.GetProductsByCategory(category);

    /// <summary>How many are left; the largest number for what never sells out.</summary>
    public int GetQuantity(string id) => inventory_resolver.GetQuantity(id) is >= 0 and var quantity ? quantity : int.MaxValue;

    public void SetQuantity(string id, int quantity) => inventory_resolver.SetQuantity(id, quantity);

    /// <summary>The time until a sale ends: the largest span while the network's time is unknown, less than zero for what has no end.</summary>
    public TimeSpan GetTimeUntilProductExpires(string id) =>
        GetProductByID(id) != null ? inventory_resolver.GetTimeUntilExpires(id) : throw new KeyNotFoundException($"no product is called {id}");

    /// <summary>Whether it was ever bought for money, or given by a promo code.</summary>
    public bool HasPurchased(string id) => shop_state.purchase_history.Exists(purchase => purchase.product_id == id);

    /// <summary>For promo codes: hands a product over as if it had been bought.</summary>
    /// <returns>False when there is no such product, or no place for it now. Then nothing has changed.</returns>
    public bool Grant(string id)
    {
        if (GetProductByID(id) is not BaseProduct product || !product.CanFulfill()) return false;
        product.Fulfill();
        new LocalPurchaseHistoryLogger(shop_state).Log(id, product.Price);
        inventory_resolver.NotePurchase(id);
        return true;
    }

    /// <summary>Puts the starter packs on sale for three days from now on.</summary>
    public void StartNBPCountdown()
    {
        if (QVTime.instance.NetworkNowSecs < 0) return;
        var end = QVTime.instance.GetNetworkTime() + starter_pack_time;
        GetProductByID(VostleProductID.new_buyer_promo)!.SetEndDate(end);
        GetProductByID(VostleProductID.new_buyer_promo_small)!.SetEndDate(end);
    }

    public PromotionRunner GetPromotionRunner() => promotion_runner;

    public IReadOnlyList<Promotion> GetActivePromotions() => promotion_runner.GetActivePromotions();

    public Promotion? GetPromotion(string promotion_id) => promotion_runner.GetPromotionById(promotion_id);

    /// <summary>Plans a promotion. Throws when another one of its category is planned for the same time.</summary>
    public void AddPromotion(Promotion promotion) => promotion_runner.AddPromotion(promotion);

    public void RemovePromotion(string promotion_id) => promotion_runner.RemovePromotion(promotion_id);
}
