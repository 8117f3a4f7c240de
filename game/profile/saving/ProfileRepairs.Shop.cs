namespace Vostle;

/// <summary>What the shop remembers is asked for in every frame, so one impossible time in it would stop the game for good.</summary>
internal static partial class ProfileRepairs
{
    [Repair]
    private static void MendShop(VostleProfileData data)
    {
        var shop = data.shop_state;
        Mend(ref shop.last_box_reset_time);
        Mend(ref shop.last_creature_reset_time);
        Mend(ref shop.waiting_since);
        shop.product_availability = [.. shop.product_availability.DistinctBy(static record => record.product_id)];
        foreach (var record in shop.product_availability)
        {
            record.quantity = Math.Max(0, record.quantity);
            if (!Enum.IsDefined(record.status)) record.status = ProductStatus.AVAILABLE;
            Mend(ref record.start_date);
            Mend(ref record.end_date);
        }
        // It was bought, whenever that was.
        foreach (var purchase in shop.purchase_history) Mend(ref purchase.when, 0);
        foreach (var history in (List<GachaHistoryEntry>[])[shop.low_box_history, shop.medium_box_history, shop.high_box_history])
        {
            var known = new HashSet<int>();
            history.RemoveAll(entry => !known.Add(entry.id));
        }
        data.promotion_history = [.. data.promotion_history.DistinctBy(static entry => entry.promotion_id)];
        foreach (var entry in data.promotion_history) entry.times.RemoveAll(static time => !(time >= 0 && time < last_time));
    }

    /// <summary>Forgets that offers were shown in the future, where the clock was wrong: they would not come before that day.</summary>
    [Repair(is_quiet: true)]
    private static void MendOffers(VostleProfileData data)
    {
        double now = QVTime.instance.NowSecs;
        foreach (var entry in data.promotion_history) entry.times.RemoveAll(time => time > now);
    }

    private static void Mend(ref double time, double otherwise = -1)
    {
        if (!(Math.Abs(time) < last_time)) time = otherwise;
    }
}
