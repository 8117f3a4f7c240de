using Engine;

namespace Vostle;

public abstract class BaseProduct(string id, string category) : IProduct
{
    public IProductMetadataResolver metadata_resolver;
    public IPriceResolver price_resolver;
    public IProductBiller biller;
    public InventoryResolver inventory_resolver;
    public PromotionRunner promotion_runner;

    /// <summary>Whether another offer has taken its place. A row that still hangs in a page of yesterday sells nothing.</summary>
    public bool is_replaced;

    public string Id { get; set; } = id;

    public string Category { get; set; } = category;

    public IProductPrice og_price => price_resolver.GetPrice(Id);

    public float Discount => promotion_runner.GetActivePromotionForCategory(Category)?.GetDiscount?.Invoke(this) ?? 0;

    public IProductPrice Price
    {
        get
        {
            float discount = Discount;
            if (discount <= 0) return og_price;
            var price = og_price.Clone();
            // Exact, though the discount isn't: 0.3f off leaves 0.7 of the price.
            price.Amount = decimal.Truncate((decimal)(1 - discount) * price.Amount);
            return price;
        }
    }

    public double EndDate => inventory_resolver.GetEndDate(Id);

    protected static VostleProfileModel Profile => VostleUtil.GetProfile();

    public void Init(InventoryResolver inventory_resolver, IPriceResolver price_resolver, IProductMetadataResolver metadata_resolver,
        IProductBiller biller, PromotionRunner promotion_runner)
    {
        this.inventory_resolver = inventory_resolver;
        this.price_resolver = price_resolver;
        this.metadata_resolver = metadata_resolver;
        this.biller = biller;
        this.promotion_runner = promotion_runner;
    }

    public string GetMetadata(string key) => metadata_resolver.Resolve(Id, key);

    public Sprite? GetMetadataSprite(string key) => metadata_resolver.ResolveObject(Id, key);

    public virtual bool IsAvailable() => !is_replaced && inventory_resolver.IsAvailable(Id);

    /// <summary>Whether the goods would find their place at this moment. A row's button may ask it before it takes a tap.</summary>
    public virtual bool CanFulfill() => true;

    public virtual void SetEndDate(DateTime end_date) => inventory_resolver.SetEndDate(Id, end_date);

    /// <summary>Either throws before it has changed anything, or hands over everything.</summary>
    public abstract void Fulfill();

    public void Buy(Action<BillerErrorCode>? on_complete)
    {
        if (!IsAvailable() || !CanFulfill())
        {
            on_complete.Raise(BillerErrorCode.UNKNOWN);
            return;
        }
        biller.Bill(this, () =>
        {
            Biller_OnSuccess();
            on_complete.Raise(BillerErrorCode.NONE);
        }, on_complete);
    }

    private void Biller_OnSuccess()
    {
        inventory_resolver.NotePurchase(Id);
        if (!Profile.data.cloud_save_enabled && inventory_resolver.shop_state.purchase_history.Count == 0 && og_price.Currency != "gems") KeepInCloud();
    }

    /// <summary>Switches the cloud backup on, so that nobody loses a purchase. An old save in the cloud is left alone.</summary>
    private static void KeepInCloud()
    {
        if (VostleUtil.GetCloudSavior() is not { } cloud) return;
        cloud.CheckSaveExists((exists, text) =>
        {
            // A text says that the question itself has failed.
            if (!exists && text == "" && cloud.Exists()) cloud.SetEnabled(true, CloudSaveStatus.NONE);
        });
    }

    protected static void GiveGems(int gems)
    {
        if (gems > 0) Profile.AddGems(gems, SourcesAndSinks.IAP);
    }

    /// <summary>Gives monsters without learned traits, even into a full bag.</summary>
    protected static void GiveMonsters(IEnumerable<CharacterPersonality> kinds, int level)
    {
        CharacterInstance[] monsters = [.. kinds.Select(kind => Profile.CreateCharacter(CharacterDefStore.Get(kind), is_clean: true, level, null))];
        foreach (var monster in monsters) Profile.AddCharacterToInventory(monster, CharacterSourcesAndSinks.IAP, ignore_limit: true);
    }
}
