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

    private static double Now => QVTime.instance.NowSecs;

    public static int GetSavedHours() => (int)(GetSavedUp() / Util.seconds_per_hour);

    /// <summary>The price in hours. It is rounded up to whole dollars, so that 4.99 costs no odd number.</summary>
    public static int GetHours(IProductPrice price) => (int)decimal.Ceiling(price.Amount) * hours_per_dollar;

    public static bool IsReady(IProductPrice price) => GetSavedHours() >= GetHours(price);

    /// <summary>Takes the hours of a price. The caller has asked whether they are there.</summary>
    public static void Use(IProductPrice price) =>
        VostleUtil.GetProfile().data.shop_state.waiting_since = Now - GetSavedUp() + GetHours(price) * Util.seconds_per_hour;

    private static double GetSavedUp()
    {
        var data = VostleUtil.GetProfile().data;
        var shop = data.shop_state;
        if (shop.waiting_since < 0) shop.waiting_since = Math.Min(data.join_date, Now) - first_hours * Util.seconds_per_hour;
        // A moment that lies ahead comes from a clock that was wrong. Nobody waits for that day.
        else if (shop.waiting_since > Now) shop.waiting_since = Now;
        return Math.Min(Now - shop.waiting_since, most_hours * Util.seconds_per_hour);
    }
}
