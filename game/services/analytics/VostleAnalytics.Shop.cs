/*
 * Reports purchases, gacha pulls, boosters and adverts. Apart from IAP, the methods are single
 * calls of DuplicateEvent, so both receivers get the same fields if consent allows it. None of
 * them is sampled, so their counts need no scaling, unlike those of events that pass through
 * IsSampled.
 */
namespace Vostle;

public abstract partial class VostleAnalytics
{
    public new static void IAP(string product_id, float price)
    {
        // Named through the base class, since the method here hides that one and would otherwise
        // call itself. Tell adds only the game's own server.
        QVAnalytics.IAP(product_id, price);
        Tell("iap_transaction", new() { ["product_id"] = product_id, ["price"] = price });
    }

    public static void GachaPull(string machine_id, CharacterRarity result) => DuplicateEvent("gacha_pull", ("id", machine_id), ("result", result));
    public static void GachaReset(string machine_id) => DuplicateEvent("gacha_reset", ("id", machine_id));

    public static void BuyPotion(ItemType type) => DuplicateEvent("buy_potion", ("which", type));
    public static void BuyWarp(float hours) => DuplicateEvent("buy_warp", ("hours", $"{hours}"));
    public static void BuyWormhole(string product_id) => DuplicateEvent("buy_wormhole", ("product_id", product_id));
    public static void BuyAutoTapper(int level, int cost) => DuplicateEvent("buy_auto_tapper", ("level", level), ("cost", cost));
    public static void BuyGoldBooster(int level, int cost) => DuplicateEvent("buy_gold_booster", ("level", level), ("cost", cost));
    public static void BuyDropBooster(int level, int cost) => DuplicateEvent("buy_drop_booster", ("level", level), ("cost", cost));

    public static void HouseAdView(string ad_id) => DuplicateEvent("house_ad_view", ("promotion_id", ad_id));
    public static void HouseAdClick(string ad_id) => DuplicateEvent("house_ad_click", ("promotion_id", ad_id));
    public static void OfferwallReward(int gems) => DuplicateEvent("offerwall_reward", ("gems", gems));
    /// <summary>
    /// The profile is read while the arguments are built, before DuplicateEvent looks at consent,
    /// so it must be available even when nothing is sent.
    /// </summary>
    public static void CompleteAdMilestone(int idx, int num_ads_watched) =>
        DuplicateEvent("complete_ad_milestone", ("idx", $"{idx}"), ("num_ads_watched", num_ads_watched),
            ("time_since_join", QVTime.instance.NowSecs - VostleUtil.GetProfile().data.join_date));
}
