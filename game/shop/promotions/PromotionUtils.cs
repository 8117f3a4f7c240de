namespace Vostle;

/// <summary>Stands in until the shop has its sales.</summary>
public sealed class PromotionRunner;

public static class PromotionUtils
{
    public static void ScheduleGachaFlashSale(PromotionRunner runner, DateTime start_time) { }
    public static void ScheduleGemFlashSale(PromotionRunner runner, DateTime start_time) { }
    public static void ScheduleWarpFlashSale(PromotionRunner runner, DateTime start_time) { }
}

public partial class QVIAPCatalogHost
{
    private readonly PromotionRunner promotion_runner = new();

    public PromotionRunner GetPromotionRunner() => promotion_runner;
}
