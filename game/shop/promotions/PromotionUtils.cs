using System.Globalization;
using Engine;

namespace Vostle;

/// <summary>Plans the sales that come back again and again. Each runs for a day.</summary>
public static class PromotionUtils
{
    /// <summary>The factor on gems, and the shares taken off the prices of monster boxes and time warps.</summary>
    private const float more_gems = 1.5f, gacha_discount = 0.5f, warp_discount = 0.3f;

    public static void ScheduleGemFlashSale(PromotionRunner runner, DateTime start) => Schedule(runner, start, "gems_flash_sale", "gems_flash_sale", "home",
        new GemPromotion { category = VostleProductCategory.gems, GetQuantity = static product => (int)(product.og_quantity * more_gems) });

    public static void ScheduleGachaFlashSale(PromotionRunner runner, DateTime start) =>
        Schedule(runner, start, "gacha_flash_sale", "gacha_flash_sale", "characters", Cheaper(VostleProductCategory.creature_boxes, gacha_discount));

    public static void ScheduleWarpFlashSale(PromotionRunner runner, DateTime start) => Schedule(runner, start, "warp_flash_sale", "warps_flash_sale", "magic",
        Cheaper(VostleProductCategory.warps, warp_discount));

    /// <summary>Plans a promotion that changes no price. Its house ad says that the wall of offers pays double.</summary>
    public static void ScheduleOfferwallPromotion(PromotionRunner runner)
    {
        const string id = "offerwall_2x_sale";
        runner.AddPromotion(new GemPromotion
        {
            id = id, def_id = id, category = VostleProductCategory.gems,
            start_time = Util.ToUniversalSecs(new(2020, 12, 24, 0, 0, 0, DateTimeKind.Utc)),
            end_time = Util.ToUniversalSecs(new(2020, 12, 27, 23, 59, 0, DateTimeKind.Utc)),
            GetPromotionAdDef = static () => new()
            {
                ad_id = "offerwall_2x_sale_1", promotion_id = id, dialog_fab = FindTemplate("offerwall_2x_sale_ad"), max_num_shows = 3, min_num_shows = 1,
                min_time_between_shows = 12 * Util.seconds_per_hour, priority = 2, context = AdContext.LOGIN, target_player_type = PlayerType.NON_SPENDER,
            },
        });
    }

    private static Promotion Cheaper(string category, float discount) =>
        new() { category = category, GetDiscount = product => product.Category == category ? discount : 0 };

    private static void Schedule(PromotionRunner runner, DateTime start, string def_id, string pictures, string destination, Promotion promotion)
    {
        // A minute short of a day, since two sales of one category may not even touch.
        double first = Util.ToUniversalSecs(start), last = Util.ToUniversalSecs(start.AddDays(1).AddMinutes(-1));
        string id = string.Create(CultureInfo.InvariantCulture, $"{def_id}_{first}_{last}");
        (promotion.id, promotion.def_id, promotion.start_time, promotion.end_time) = (id, def_id, first, last);
        promotion.GetBanner = () => Sprites.Get("gui_atlas", pictures + "_banner_portrait") is { } sprite ? new("", sprite, destination) : null;
        promotion.GetPromotionAdDef = () => new()
        {
            ad_id = id, promotion_id = id, dialog_fab = FindTemplate(pictures + "_ad"), max_num_shows = 4,
            min_num_shows = 1, min_time_between_shows = 6 * Util.seconds_per_hour, priority = 5,
        };
        runner.AddPromotion(promotion);
    }

    private static Template? FindTemplate(string path) => Templates.Has(path) ? Templates.Get(path) : null;
}
