using Engine;

namespace Vostle;

/// <summary>
/// Lays out the events of the coming months when the game starts. Whose turn it is follows from the date alone,
/// so that everybody has the same ones, without a server.
/// </summary>
public sealed partial class AutomatedCalendar : Component
{
    private const int num_months = 6, days_per_week = 7;
    private static readonly DateTime epoch = new(2021, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    public AetherEventHost aether_host;
    public GoldEventRunner gold_event_host;
    public MonsterEventRunner monster_event_host;
    public AccursedEventHost accursed_host;
    public QVIAPCatalogHost catalog_host;
    public List<string> aether_order = ["dark_carnival", "dreamworld_ii", "bizarro_world", "pirates_cove"];
    public List<string> promo_order = ["warp", "gem", "gacha"];
    public List<QTXHoliday> holidays = [.. Enum.GetValues<QTXHoliday>()];
    public List<string> weekend_order = ["wealthy_weekend", "dummy_daze"];

    /// <summary>The calendar begins with the month before this one: what began then may still run.</summary>
    protected override void Started()
    {
        var now = new DateTime(QVTime.instance.NowNanoSecs, DateTimeKind.Utc);
        var first = new DateTime(now.Year, now.Month, 1, 0, 0, 0, DateTimeKind.Utc).AddMonths(-1);
        LayOutHolidays(first);
        int months = (first.Year - epoch.Year) * 12 + first.Month - 1;
        if (months < 0) return;

        // Each month has one Wednesday and one Saturday in its portal week, and these take no turn.
        int aether_turn = months, promo_turn = CountBefore(DayOfWeek.Wednesday, first) - months, weekend_turn = CountBefore(DayOfWeek.Saturday, first) - months;
        for (int i = 0; i < num_months; i++)
        {
            var month = first.AddMonths(i);
            var portal_opens = DateTimeHelpers.GetNextDow(month, DayOfWeek.Friday).AddDays(days_per_week);
            aether_host.ScheduleEvent(TakeTurn(aether_order, ref aether_turn), portal_opens, portal_opens.AddDays(days_per_week));
            var fourth_monday = DateTimeHelpers.GetNextDow(month, DayOfWeek.Monday).AddDays(3 * days_per_week);
            accursed_host.ScheduleEvent(fourth_monday, fourth_monday.AddDays(5));
            foreach (var day in GetFreeDays(DayOfWeek.Wednesday, month, portal_opens)) ScheduleSale(TakeTurn(promo_order, ref promo_turn), day);
            foreach (var day in GetFreeDays(DayOfWeek.Saturday, month, portal_opens)) ScheduleWeekend(TakeTurn(weekend_order, ref weekend_turn), day);
        }
    }

    private static string TakeTurn(List<string> order, ref int turn) => order[turn++ % order.Count];

    /// <summary>How many such weekdays there were from the epoch to the date.</summary>
    private static int CountBefore(DayOfWeek dow, DateTime date)
    {
        var first = DateTimeHelpers.GetNextDow(new(date.Year, 1, 1), dow);
        int this_year = date > first ? ((date - first).Days - 1) / days_per_week + 1 : 0;
        return DateTimeHelpers.GetNumBetweenYears(dow, epoch.Year, date.Year) + this_year;
    }

    /// <summary>The weekdays of a month on which no portal is open.</summary>
    private static IEnumerable<DateTime> GetFreeDays(DayOfWeek dow, DateTime month, DateTime portal_opens)
    {
        for (var day = DateTimeHelpers.GetNextDow(month, dow); day.Month == month.Month; day = day.AddDays(days_per_week))
            if (day < portal_opens || day >= portal_opens.AddDays(days_per_week)) yield return day;
    }

    private void ScheduleSale(string kind, DateTime day)
    {
        var runner = catalog_host.GetPromotionRunner();
        if (kind == "gacha") PromotionUtils.ScheduleGachaFlashSale(runner, day);
        else if (kind == "gem") PromotionUtils.ScheduleGemFlashSale(runner, day);
        else if (kind == "warp" && VostleUtil.GetProfile().GetTutorialProgress("warps") > 0) PromotionUtils.ScheduleWarpFlashSale(runner, day);
    }

    /// <summary>A holiday takes the weekend's place, and its turn.</summary>
    private void ScheduleWeekend(string kind, DateTime saturday)
    {
        if (IsHoliday(saturday, saturday.AddDays(2))) return;
        if (kind == "dummy_daze") MonsterEventUtil.ScheduleDummyWeekend(monster_event_host, saturday);
        else if (kind == "wealthy_weekend") GoldEventUtil.ScheduleGoldWeekend(gold_event_host, saturday);
    }
}
