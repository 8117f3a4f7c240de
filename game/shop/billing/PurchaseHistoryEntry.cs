namespace Vostle;

public sealed class PurchaseHistoryEntry
{
    public string product_id = "";
    public double when;
}
