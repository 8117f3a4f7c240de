using Engine;

namespace Vostle;

/// <summary>
/// Stands for a store, since nothing here takes money: whatever costs some is paid for with hours that the player has waited.
/// They add up by themselves, whether one plays or not.
/// </summary>
public static class GiftTime
{
    public const int most_hours = 1200;
    /// <summary>Hours that a new player begins with.</summary>
    private const int first_hours = 240;
    private const int hours_per_dollar = 12;

    /// <summary>In seconds.</summary>
    private static readonly double most_saved = most_hours * Util.seconds_per_hour, longest_night = Util.seconds_per_day;

    private static ShopState Shop => VostleUtil.GetProfile().data.shop_state;

    private static double Now => QVTime.instance.NowSecs;

    public static int GetSavedHours() => (int)((GetSavedUp() + Clock.Due) / Util.seconds_per_hour);

    /// <summary>The price in hours. It is rounded up to whole dollars, so that 4.99 costs no odd number.</summary>
    public static int GetHours(IProductPrice price) => (int)decimal.Ceiling(price.Amount) * hours_per_dollar;

    public static bool IsReady(IProductPrice price) => GetSavedHours() >= GetHours(price);

    /// <summary>Takes the hours of a price. The caller has asked whether they are there.</summary>
    public static void Use(IProductPrice price) => Shop.waiting_since = Now - GetSavedUp() + GetHours(price) * Util.seconds_per_hour;

    private static double GetSavedUp()
    {
        var shop = Shop;
        if (shop.waiting_since < 0)
            (shop.waiting_since, shop.waiting_seen) = (Math.Min(VostleUtil.GetProfile().data.join_date, Now) - first_hours * Util.seconds_per_hour, Now);
        if (shop.waiting_seen <= 0) shop.waiting_seen = Math.Max(Now, shop.waiting_since);
        FollowClock(shop, Now - shop.waiting_seen);
        shop.waiting_seen = Now;
        return Math.Min(Now - shop.waiting_since, most_saved);
    }

    /// <summary>
    /// The computer's clock may be wrong for a while. When it goes back, it takes nothing; when it returns to where it has been, it gives nothing
    /// a second time. Once it has gone back, what its leaps have given is missing from what further ones may give, until it has been waited for.
    /// </summary>
    private static void FollowClock(ShopState shop, double passed)
    {
        double lag = shop.clock_lag;
        bool is_back = passed < 0, is_leap = passed > longest_night, has_returned = lag > 0 && passed >= lag;
        if (!is_back && !is_leap) shop.time_leapt = Math.Max(0, shop.time_leapt - passed);
        if (!is_back && !is_leap && !has_returned) return;

        shop.clock_lag = Math.Max(0, lag - passed);
        double saved = Math.Min(shop.waiting_seen - shop.waiting_since, most_saved);
        double room = most_saved - saved - (is_leap && lag > 0 ? shop.time_leapt : 0);
        double gained = Math.Clamp(has_returned ? passed - lag : passed, 0, Math.Max(0, room));
        if (is_leap) shop.time_leapt = Math.Min(most_saved, shop.time_leapt + gained);
        if (is_back || lag > 0) shop.waiting_since = Now - saved - gained;
    }
}
