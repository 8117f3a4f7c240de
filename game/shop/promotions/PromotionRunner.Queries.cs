namespace Vostle;

/// <summary>Which promotions run now and which come next. Open pages ask in every frame, so nothing here sorts.</summary>
public sealed partial class PromotionRunner
{
    public IReadOnlyList<Promotion> GetActivePromotions() => active_promotions;

    public Promotion? GetPromotionById(string id) => promotions.Find(promotion => promotion.id == id);

    /// <summary>The running promotion of a category; of several, the one that ends first.</summary>
    public Promotion? GetActivePromotionForCategory(string category)
    {
        Promotion? first = null;
        foreach (var promotion in active_promotions)
            if (promotion.category == category && (first == null || promotion.end_time < first.end_time)) first = promotion;
        return first;
    }

    /// <summary>The promotion that starts next.</summary>
    public Promotion? GetNextValidPromotion(double now) =>
        promotions.Where(promotion => now < promotion.start_time && now < promotion.end_time).MinBy(static promotion => promotion.start_time);

    public Promotion? GetNextExpiringPromotion(double now) => active_promotions.MinBy(static promotion => promotion.end_time);

    /// <summary>Seconds until something starts or ends, -1 when nothing will.</summary>
    public double GetNextPollTTL(double now)
    {
        double start = GetNextValidPromotion(now)?.start_time ?? double.PositiveInfinity;
        double end = GetNextExpiringPromotion(now)?.end_time ?? double.PositiveInfinity;
        double next = Math.Min(start, end);
        return double.IsInfinity(next) ? -1 : next - now;
    }
}
