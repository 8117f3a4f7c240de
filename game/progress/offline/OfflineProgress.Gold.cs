namespace Vostle;

public partial class OfflineProgress
{
    /// <summary>In seconds.</summary>
    private const double period = 180;
    /// <summary>On the first ten maps.</summary>
    private const long gold_per_period = 1475;

    /// <param name="since">By the device's clock; none: since the last check-in.</param>
    public long GetOfflineGold(double time_away, int furthest_map_idx, double? since = null)
    {
        double start = since ?? Profile.data.last_local_checkin_time;
        int tens = furthest_map_idx / 10 + 1, merchant = Profile.GetBuildingLevel(BuildingID.MERCHANT);
        double gold = time_away / period * (gold_per_period * tens * (tens + 1) / 2 / tens);
        if (merchant > (int)MerchantLevels.MORE_OFFLINE_GOLD_0) gold = Math.Truncate(gold * 1.2);
        if (merchant > (int)MerchantLevels.MORE_OFFLINE_GOLD_1) gold = Math.Truncate(gold * 1.4);
        gold *= 1 + Profile.data.auto_tapper_level / 5.0;
        gold *= GoldBoosterHelpers.GetBoost(Profile.data.gold_booster_level);
        gold *= GetShareOfBoost(Profile.data.gold_ad_boost, start, time_away);
        gold *= GetShareOfBoost(Profile.data.speed_ad_boost, start, time_away);
        return (long)gold;
    }

    /// <summary>The factor of a video's boost, by the share of the time in which it still ran. One that ran out meanwhile has been taken away before.</summary>
    private static double GetShareOfBoost(AdBoostableKernel boost, double start, double time_away)
    {
        if (boost.current_bonus <= 1) return 1;
        double share = Math.Clamp((boost.end_time - start) / time_away, 0, 1);
        return 1 + share * (boost.current_bonus - 1);
    }
}
