namespace Vostle;

/// <summary>
/// When the goods change: monsters every day, boxes every Monday, both at midnight UTC by the network's clock.
/// A new player needs no network for the first ones.
/// </summary>
public sealed partial class QVIAPCatalogHost
{
    public bool IsTimeToResetSetsAndSingles() => shop_state.last_creature_reset_time < 0 || GetTimeUntilSetsAndSinglesReset() <= TimeSpan.Zero;

    public bool IsTimeToResetBoxes() => shop_state.last_box_reset_time < 0 || GetTimeUntilCreatureReset() <= TimeSpan.Zero;

    /// <summary>The time until the next day's monsters; the largest span while the network's time is unknown.</summary>
    public TimeSpan GetTimeUntilSetsAndSinglesReset() => GetTimeUntilReset(shop_state.last_creature_reset_time, is_weekly: false);

    /// <summary>The time until the boxes are filled anew; the largest span while the network's time is unknown.</summary>
    public TimeSpan GetTimeUntilCreatureReset() => GetTimeUntilReset(shop_state.last_box_reset_time, is_weekly: true);

    private static TimeSpan GetTimeUntilReset(double last_reset, bool is_weekly)
    {
        if (QVTime.instance.NetworkNowSecs < 0) return TimeSpan.MaxValue;
        DateTime now = Util.ToDate(QVTime.instance.NetworkNowSecs), day = Util.ToDate(Math.Max(0, last_reset)).Date;
        // The clock was wrong then, and would hold up the next reset for as long.
        if (day > now) return TimeSpan.Zero;
        int days_to_monday = (DayOfWeek.Monday - day.DayOfWeek + 6) % 7 + 1;
        return day.AddDays(is_weekly ? days_to_monday : 1) - now;
    }

    private static double GetResetTime() => QVTime.instance.NetworkNowSecs is > 0 and var now ? now : QVTime.instance.NowSecs;
}
