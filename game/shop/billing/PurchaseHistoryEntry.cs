namespace Vostle;

/// <summary>Saved: something that was bought for money, or that a promo code has given.</summary>
public sealed class PurchaseHistoryEntry
{
    public string product_id = "";
    public double when;
}
