/*
 * Sells products for gems, tickets or waited hours. Bill picks the way by currency: subclasses say
 * through TakesMoney which currencies are paid in hours, and these go to Give, the others to Sell.
 * Both hand over the goods through Deliver, which turns an exception into an error code. Bill then
 * tells the caller first and the general listeners second.
 */
using Engine;

namespace Vostle;

/// <summary>Takes gems and tickets from the profile, and hours that its player has waited in place of money.</summary>
public abstract class ProfileBiller(IPurchaseHistoryLogger purchase_logger) : IProductBiller
{
    public readonly IPurchaseHistoryLogger purchase_logger = purchase_logger;
    private bool is_billing;

    public event Action? OnSuccess;
    public event Action<BillerErrorCode>? OnFailure;

    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    /// <summary>
    /// Asked before gems and tickets are considered, so a currency accepted here is paid in hours
    /// whatever its name.
    /// </summary>
    protected abstract bool TakesMoney(string currency);

    public void Bill(IProduct product, Action? on_success, Action<BillerErrorCode>? on_failure)
    {
        // A listener to the payment could otherwise buy the last unit a second time, before the stock is lowered.
        if (is_billing)
        {
            // Only the caller hears of this refusal; OnFailure isn't raised.
            on_failure.Raise(BillerErrorCode.UNKNOWN);
            return;
        }
        is_billing = true;
        try
        {
            var price = product.Price;
            bool is_for_money = TakesMoney(price.Currency);
            var error = is_for_money ? Give(product) : price.Currency switch
            {
                "gems"    => Sell(product, (long)price.Amount, Profile.data.gems, Profile.AddGems),
                "tickets" => Sell(product, (long)price.Amount, Profile.data.tickets, Profile.AddTickets),
                _         => BillerErrorCode.UNKNOWN,
            };
            if (error == BillerErrorCode.NONE)
            {
                // The biller still counts as busy here, so a purchase started from one of these
                // callbacks is refused with UNKNOWN. The flag is cleared even if a callback
                // throws.
                on_success.Raise();
                OnSuccess.Raise();
                // Purchases for gems or tickets aren't logged.
                if (is_for_money) purchase_logger.Log(product.Id, price);
            }
            else
            {
                on_failure.Raise(error);
                OnFailure.Raise(error);
            }
        }
        finally { is_billing = false; }
    }

    private static BillerErrorCode Give(IProduct product)
    {
        var price = product.Price;
        if (!GiftTime.IsReady(price)) return BillerErrorCode.INSUFFICIENT_FUNDS;
        var error = Deliver(product);
        // Hours are taken only after delivery, so a failed one costs nothing and needs no refund.
        if (error == BillerErrorCode.NONE) GiftTime.Use(price);
        return error;
    }

    /// <summary>
    /// Takes the payment first and gives it back if delivery fails. With a balance of 40 and a
    /// price of 50 nothing is touched; a price of 0 is delivered without any payment.
    /// </summary>
    private static BillerErrorCode Sell(IProduct product, long amount, long balance, Action<long, SourcesAndSinks> pay)
    {
        if (balance < amount) return BillerErrorCode.INSUFFICIENT_FUNDS;
        if (amount > 0) pay(-amount, SourcesAndSinks.IAP);
        var error = Deliver(product);
        if (amount > 0 && error != BillerErrorCode.NONE) pay(amount, SourcesAndSinks.IAP);
        return error;
    }

    /// <summary>
    /// Catches whatever Fulfill throws, so that Sell gets the chance to refund.
    /// </summary>
    private static BillerErrorCode Deliver(IProduct product)
    {
        try
        {
            product.Fulfill();
            return BillerErrorCode.NONE;
        }
        catch (Exception e)
        {
            Log.Error(e);
            return BillerErrorCode.UNKNOWN;
        }
    }
}
