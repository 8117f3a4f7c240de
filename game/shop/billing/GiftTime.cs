namespace Vostle;

/// <summary>
/// What would cost money is given to whoever has waited for it. The time is saved up by itself, whether one plays or not,
/// and each gift uses up its share.
/// </summary>
public static class GiftTime
{
    /// <summary>
    /// In hours. With the head start a new player gets the smallest gift at once, and with the second one a starter pack. Whoever has spent both can
    /// still save up for it while it is offered.
    /// </summary>
    public const int head_start = 30;

    private static readonly double per_dollar = 3 * Util.seconds_per_hour, most = 400 * Util.seconds_per_hour;

    private static double Now => QVTime.instance.NetworkNowSecs;

    public static bool IsKnown => Now >= 0;

    /// <summary>What one may spend now.</summary>
    public static int GetSavedHours() => IsKnown ? (int)(GetSavedUp() / Util.seconds_per_hour) : 0;

    /// <summary>"45m" shows that it grows.</summary>
    public static string WriteSaved(int minutes) => minutes < 60 ? $"{minutes}m" : $"{minutes / 60}h";

    public static int GetSavedMinutes() => IsKnown ? (int)(GetSavedUp() / Util.seconds_per_minute) : 0;

    /// <summary>Waiting brings nothing more.</summary>
    public static bool IsFull => IsKnown && GetSavedUp() >= most;

    public static int GetHours(IProductPrice price) => (int)(GetShare(price) / Util.seconds_per_hour);

    /// <summary>In whole seconds; the largest span while the network's time is unknown.</summary>
    public static TimeSpan GetTimeUntilReady(IProductPrice price) =>
        IsKnown ? TimeSpan.FromSeconds(Math.Max(0, Math.Ceiling(GetShare(price) - GetSavedUp()))) : TimeSpan.MaxValue;

    /// <summary>A fifth of what one has saved up, or more.</summary>
    public static bool TakesLargePart(IProductPrice price) => GetHours(price) * 5 >= GetSavedHours();

    /// <summary>Gems and tickets buy at any time.</summary>
    public static bool IsReady(IProductPrice price) => price.Currency is "gems" or "tickets" || GetTimeUntilReady(price) == TimeSpan.Zero;

    /// <summary>Whoever takes something has asked whether it is ready.</summary>
    public static void Use(IProductPrice price) =>
        VostleUtil.GetProfile().data.shop_state.gift_time = Now - GetSavedUp() + GetShare(price);

    /// <summary>Once more what a new player began with. Says how many hours there was room for.</summary>
    public static int GiveHeadStart()
    {
        int before = GetSavedHours();
        VostleUtil.GetProfile().data.shop_state.gift_time = Now - Math.Min(GetSavedUp() + head_start * Util.seconds_per_hour, most);
        return GetSavedHours() - before;
    }

    /// <summary>By whole dollars: a cent less makes no minutes.</summary>
    private static double GetShare(IProductPrice price) => Math.Min((double)decimal.Ceiling(price.Amount) * per_dollar, most);

    private static double GetSavedUp()
    {
        var data = VostleUtil.GetProfile().data;
        var shop = data.shop_state;
        if (shop.gift_time < 0) shop.gift_time = Math.Min(data.join_date, Now) - head_start * Util.seconds_per_hour;
        // The clock was wrong then. Nobody waits for that day.
        else if (shop.gift_time > Now) shop.gift_time = Now;
        return Math.Min(Now - shop.gift_time, most);
    }
}
