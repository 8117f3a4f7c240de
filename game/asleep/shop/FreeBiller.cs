namespace Vostle;

/// <summary>For an edition whose prices stand in whatever money.</summary>
public sealed class FreeBiller(IPurchaseHistoryLogger purchase_logger) : ProfileBiller(purchase_logger)
{
    protected override bool TakesMoney(string currency) => currency is not ("gems" or "tickets");
}
