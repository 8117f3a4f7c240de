/*
 * Buys through the portal that fits the currency, then has the portal use up the player's items,
 * and reports success only after both steps. Nothing is fulfilled here, unlike in
 * DesktopStoreBiller.
 */
namespace Vostle;

/// <summary>Sells through the portals' shops. The goods come when the portal tells that they are used.</summary>
public sealed class PorvBiller(IPurchaseHistoryLogger purchase_logger) : OutsideBiller(purchase_logger)
{
    protected override void BillMoney(IProduct product, Action? on_success, Action<BillerErrorCode>? on_failure)
    {
        // An unknown currency throws before anything is bought.
        PortalBridge portal = product.Price.Currency switch
        {
            "glims" => Porvane.Instance,
            "usd"   => Quillet.Instance,
            var currency => throw new InvalidOperationException($"PorvBiller can't handle currency: {currency}"),
        };
        portal.PurchaseItems([product], was_bought =>
        {
            // This uses whatever the player holds there, not just this product, and End gets true
            // only if each use succeeded.
            if (was_bought) portal.UseAllItems(End);
            else End(false);
        });

        void End(bool success)
        {
            if (success) Succeed(product, on_success);
            else Fail(on_failure, BillerErrorCode.UNKNOWN);
        }
    }
}
