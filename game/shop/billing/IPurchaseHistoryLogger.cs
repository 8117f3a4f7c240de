/*
 * Records purchases through an interface, so that a biller needn't know where they go. The local
 * version adds them to the shop's state and reports them to analytics.
 */
namespace Vostle;

public interface IPurchaseHistoryLogger
{
    void Log(string product_id, IProductPrice price);
}

/// <summary>Notes purchases in the shop's record. <see cref="InventoryResolver.NotePurchase"/> has it saved.</summary>
public sealed class LocalPurchaseHistoryLogger(ShopState shop_state) : IPurchaseHistoryLogger
{
    private const float glims_per_dollar = 10;

    public void Log(string product_id, IProductPrice price)
    {
        shop_state.purchase_history.Add(new() { product_id = product_id, when = Math.Floor(QVTime.instance.NowSecs) });
        // Glims are turned into dollars for the report, so 50 glims count as 5.
        VostleAnalytics.IAP(product_id, (float)price.Amount / (price.Currency == "glims" ? glims_per_dollar : 1));
    }
}
