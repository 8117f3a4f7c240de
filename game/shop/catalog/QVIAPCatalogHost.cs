using Engine;

namespace Vostle;

/// <summary>What the shop has, what it costs, and how many are left.</summary>
[HookOrder(3)]
public sealed partial class QVIAPCatalogHost : Component
{
    /// <summary>The monster boxes were filled anew: their products are new ones.</summary>
    public Action? on_reset_boxes;
    /// <summary>Today's monsters are others: their products are new ones.</summary>
    public Action? on_reset_sets_and_singles;
    public Action<Promotion>? on_start_promotion;
    public Action<Promotion>? on_expire_promotion;

    /// <summary>None for an id that isn't on sale today.</summary>
    public IProduct? GetProductByID(string id) => null;

    public IReadOnlyList<IProduct> GetProductsByCategory(string category) => [];

    /// <summary>The largest number for what never sells out.</summary>
    public int GetQuantity(string id) => int.MaxValue;

    public void SetQuantity(string id, int quantity) { }

    /// <summary>The largest span while the network's time is unknown, less than zero for what has no end.</summary>
    public TimeSpan GetTimeUntilProductExpires(string id) => TimeSpan.MaxValue;

    /// <summary>For money, or by a promo code.</summary>
    public bool HasPurchased(string id) => false;

    /// <summary>Who has only redeemed codes is none.</summary>
    public bool IsSpender() => false;

    /// <summary>For promo codes: hands a product over as if it had been bought. False when there is no such product, or no room for it.</summary>
    public bool Grant(string id) => false;

    /// <summary>Of the starter packs.</summary>
    public void StartNBPCountdown() { }

    /// <summary>Until the next day's monsters; the largest span while the network's time is unknown.</summary>
    public TimeSpan GetTimeUntilSetsAndSinglesReset() => TimeSpan.MaxValue;

    /// <summary>Until the boxes are filled anew; the largest span while the network's time is unknown.</summary>
    public TimeSpan GetTimeUntilCreatureReset() => TimeSpan.MaxValue;

    public IReadOnlyList<Promotion> GetActivePromotions() => [];

    public Promotion? GetPromotion(string promotion_id) => null;

    /// <summary>Throws when another one of its category is planned for the same time.</summary>
    public void AddPromotion(Promotion promotion) { }

    public void RemovePromotion(string promotion_id) { }
}
