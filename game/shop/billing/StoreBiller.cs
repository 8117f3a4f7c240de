/*
 * Bills products by way of ProfileBiller, with only "usd" counting as real money.
 */
namespace Vostle;

public sealed class StoreBiller(IPurchaseHistoryLogger purchase_logger) : ProfileBiller(purchase_logger)
{
    protected override bool TakesMoney(string currency) => currency == "usd";
}
