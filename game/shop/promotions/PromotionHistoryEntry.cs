namespace Vostle;

/// <summary>Saved: when a house ad was shown.</summary>
public sealed class PromotionHistoryEntry
{
    public string promotion_id = "";
    public List<double> times = [];
}
