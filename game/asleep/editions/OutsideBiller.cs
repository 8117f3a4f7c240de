/*
 * Splits billing by currency: gems and tickets go to an inner StoreBiller, everything else to the
 * subclass's BillMoney. Both ways end in the caller's own callback followed by the shared event,
 * so listeners of OnSuccess and OnFailure hear of either kind.
 */
using Engine;

namespace Vostle;

/// <summary>Takes gems and tickets from the profile as everywhere, and money through somebody else's shop, which answers later.</summary>
public abstract class OutsideBiller(IPurchaseHistoryLogger purchase_logger) : IProductBiller
{
    private readonly StoreBiller purse = new(purchase_logger);

    public event Action? OnSuccess;
    public event Action<BillerErrorCode>? OnFailure;

    public void Bill(IProduct product, Action? on_success, Action<BillerErrorCode>? on_failure)
    {
        if (product.Price.Currency is not ("gems" or "tickets")) BillMoney(product, on_success, on_failure);
        else
            purse.Bill(product, () =>
            {
                on_success.Raise();
                OnSuccess.Raise();
            }, error => Fail(on_failure, error));
    }

    /// <summary>
    /// An override reports the outcome through Succeed or Fail; without that neither the caller nor
    /// the events hear of it.
    /// </summary>
    protected abstract void BillMoney(IProduct product, Action? on_success, Action<BillerErrorCode>? on_failure);

    protected void Succeed(IProduct product, Action? on_success)
    {
        on_success.Raise();
        OnSuccess.Raise();
        // Only money purchases pass here; the purse was given the same logger for its own.
        purchase_logger.Log(product.Id, product.Price);
    }

    protected void Fail(Action<BillerErrorCode>? on_failure, BillerErrorCode error)
    {
        on_failure.Raise(error);
        OnFailure.Raise(error);
    }
}
