namespace Vostle;

/// <summary>Sells through a store on the desktop, which only takes the money: the goods are the game's.</summary>
public sealed class DesktopStoreBiller(IPurchaseHistoryLogger purchase_logger) : OutsideBiller(purchase_logger)
{
    protected override void BillMoney(IProduct product, Action? on_success, Action<BillerErrorCode>? on_failure)
    {
        if (product.Price.Currency != "usd") return;
        var store = DesktopStoreManager.instance ?? throw new InvalidOperationException("there is no store");
        store.InitMTX([product.Id], () =>
        {
            product.Fulfill();
            Succeed(product, on_success);
        }, () => Fail(on_failure, BillerErrorCode.UNKNOWN));
    }
}
