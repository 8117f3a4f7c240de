namespace Vostle;

/// <summary>How many of each product are left, and when it is on sale. What has no record is always there.</summary>
public sealed class InventoryResolver(ShopState shop_state)
{
    public readonly ShopState shop_state = shop_state;

    public bool IsAvailable(string product_id)
    {
        if (Find(product_id) is not { } record) return true;
        if (record.quantity < 1 || record.status != ProductStatus.AVAILABLE) return false;
        if (record is { start_date: < 0, end_date: < 0 }) return true;
        double now = Math.Floor(QVTime.instance.NetworkNowSecs);
        return now >= 0 && now >= record.start_date && (record.end_date < 0 || now < record.end_date);
    }

    /// <summary>How many are left; -1 without a record.</summary>
    public int GetQuantity(string product_id) => Find(product_id)?.quantity ?? -1;

    public void SetQuantity(string product_id, int quantity)
    {
        FindOrAdd(product_id).quantity = quantity;
        shop_state.Save();
    }

    /// <summary>Takes one unit out of the stock.</summary>
    public void NotePurchase(string product_id)
    {
        if (Find(product_id) is { quantity: > 0 } record) record.quantity--;
        shop_state.Save();
    }

    public double GetEndDate(string product_id) => Find(product_id)?.end_date ?? -1;

    public void SetEndDate(string product_id, DateTime end_date)
    {
        FindOrAdd(product_id).end_date = Util.ToUniversalSecs(end_date);
        shop_state.Save();
    }

    /// <summary>The time until the sale ends: the largest span while the network's time is unknown; -1 s for what has no end.</summary>
    public TimeSpan GetTimeUntilExpires(string product_id)
    {
        double end = Math.Truncate(GetEndDate(product_id)), now = QVTime.instance.NetworkNowSecs;
        if (end < 0) return TimeSpan.FromSeconds(-1);
        return now < 0 ? TimeSpan.MaxValue : TimeSpan.FromSeconds(Math.Max(0, end - now));
    }

    // Every row of an open page asks in every frame, so this allocates nothing.
    private ProductAvailability? Find(string product_id)
    {
        foreach (var record in shop_state.product_availability)
            if (record.product_id == product_id) return record;
        return null;
    }

    private ProductAvailability FindOrAdd(string product_id)
    {
        if (Find(product_id) is { } known) return known;
        var record = new ProductAvailability(product_id, int.MaxValue, ProductStatus.AVAILABLE);
        shop_state.product_availability.Add(record);
        return record;
    }
}
