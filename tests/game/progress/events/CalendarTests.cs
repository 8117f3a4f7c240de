/*
 * Holds the automated calendar against an independent reckoning of portals, accursed weeks,
 * holidays and weekends. CountEvents walks through the days and fills the expected list,
 * ExpectedAt picks what should run at a moment, and Expect compares that with what Running reads
 * from the live hosts. Two tests sweep long stretches of time this way, and the others pin
 * schedules, sales and feast dates written out by hand. The walk has to begin in January 2021,
 * because the worlds and the weekends take turns from there.
 */
using System.Globalization;
using Vostle;

namespace Tests;

public sealed class CalendarTests : EventFixture
{
    /// <summary>
    /// Must stay above the list that CountEvents fills: static fields are initialised in the order
    /// of the text, and the count reads this array.
    /// </summary>
    private static readonly (string id, DateTime date)[] feasts =
    [
        ("christmas", Day(2025, 12, 25)),
        ("valentines", Day(2026, 2, 14)), ("easter", Day(2026, 4, 5)), ("independence", Day(2026, 7, 4)),
        ("halloween", Day(2026, 10, 31)), ("thanksgiving", Day(2026, 11, 26)), ("christmas", Day(2026, 12, 25)),
        ("valentines", Day(2027, 2, 14)), ("easter", Day(2027, 3, 28)), ("independence", Day(2027, 7, 4)),
        ("halloween", Day(2027, 10, 31)), ("thanksgiving", Day(2027, 11, 25)), ("christmas", Day(2027, 12, 25)),
    ];

    /// <summary>Counted day by day since the first event, as no calendar would do it.</summary>
    private static readonly List<(string id, DateTime start, DateTime end)> expected = CountEvents();

    private static List<(string, DateTime, DateTime)> CountEvents()
    {
        // A holiday runs from the day before the feast to two days after it, so 14 February gives
        // 13 to 16 February.
        List<(string id, DateTime start, DateTime end)> events = [.. feasts.Select(static feast => (feast.id, feast.date.AddDays(-1), feast.date.AddDays(2)))];
        string[] worlds = ["dark_carnival", "dreamworld_ii", "bizarro_world", "pirates_cove"], weekends = ["wealthy_weekend", "dummy_daze"];
        int portals = 0, turns = 0;
        for (var (day, closes) = (Day(2021, 1, 1), Day(2021, 1, 1)); day.Year < 2028; day = day.AddDays(1))
        {
            // Days 8 to 14 hold the second Friday of a month. The portal stays open for a week,
            // and closes remembers its end for the weekends below.
            if (day is { DayOfWeek: DayOfWeek.Friday, Day: > 7 and < 15 }) events.Add((worlds[portals++ % 4], day, closes = day.AddDays(7)));
            // Days 22 to 28 hold the fourth Monday.
            if (day is { DayOfWeek: DayOfWeek.Monday, Day: > 21 and < 29 }) events.Add(("accursed", day, day.AddDays(5)));
            // A Saturday inside an open portal is passed over without using up a turn, so the
            // weekend kinds go on alternating after it.
            if (day.DayOfWeek != DayOfWeek.Saturday || day < closes) continue;
            string weekend = weekends[turns++ % 2];
            // The turn is spent even when a feast displaces the weekend. Touching borders are
            // enough for that: Thanksgiving 2026 lasts until 28 November at 00:00, and the weekend
            // of Saturday 28 November is dropped.
            if (!feasts.Any(feast => feast.date.AddDays(-1) <= day.AddDays(2) && feast.date.AddDays(2) >= day)) events.Add((weekend, day, day.AddDays(2).AddMinutes(-1)));
        }
        return events;
    }

    private static string ExpectedAt(DateTime time)
    {
        // Both borders are exclusive: at the very second of its start an event doesn't run yet,
        // and at its end no longer.
        var running = expected.Where(one => one.start < time && time < one.end).Select(static one => one.id).ToList();
        // Repeats the order in which Running lists events, since the two are compared as strings.
        string[] order = ["dark_carnival", "pirates_cove", "bizarro_world", "dreamworld_ii", "accursed", .. MonsterEventDefStore.defs.Select(static def => def.id), "wealthy_weekend"];
        return string.Join(' ', order.Where(running.Contains));
    }

    /// <summary>Every day of two years begins with a start of the game at midnight, when most events begin or end.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(-1)]
    [InlineData(1)]
    public void Every_day_has_its_events_and_no_others(int device_is_wrong_by)
    {
        for (var day = Day(2026, 1, 1); day.Year < 2028; day = day.AddDays(1))
        {
            // Only the device clock is shifted. The expectation follows the network's day, so a
            // device that is a day off must change nothing.
            Start(day.AddDays(device_is_wrong_by), day);
            Expect(day);
            var time = day;
            // The looks fall at 00:00:01, 12:00:01 and 23:59:00, the last being the moment when a
            // weekend ends on Sunday.
            foreach (int seconds in (int[])[1, 43_200, 43_139])
            {
                Wait(seconds);
                Expect(time = time.AddSeconds(seconds));
            }
        }
    }

    /// <summary>
    /// The time stands on both sides only so that a failure shows the moment it happened.
    /// </summary>
    private void Expect(DateTime time) =>
        Assert.Equal($"{time:s} {ExpectedAt(time)}", $"{time:s} {Running()}");

    /// <summary>From the Christmas holidays to the end of the months that were laid out at the start, with a look every hour.</summary>
    [Fact]
    public void A_game_that_is_never_closed_follows_the_calendar()
    {
        // One second past midnight keeps each hourly look just behind the borders, which fall on
        // whole hours or at 23:59.
        var time = Day(2026, 1, 1).AddSeconds(1);
        List<string> heard = [];
        Start(time, time);
        portal.on_event_start += world => heard.Add("+" + world.event_id);
        portal.on_event_end += world => heard.Add("-" + world!.event_id);
        // A start in March lays out February to July (see A_month_in_detail); counted alike, a
        // start in January reaches to the end of May.
        for (; time < Day(2026, 5, 31); time = time.AddHours(1))
        {
            Expect(time);
            Wait(3600);
        }
        Assert.Equal(["+dark_carnival", "-dark_carnival", "+dreamworld_ii", "-dreamworld_ii", "+bizarro_world", "-bizarro_world", "+pirates_cove", "-pirates_cove", "+dark_carnival", "-dark_carnival"], heard);
    }

    [Fact]
    public void Nothing_begins_before_the_time_is_known()
    {
        var carnival = Day(2026, 1, 12);
        Start(carnival, null);
        Wait(3600);
        // 12 January lies inside the carnival, yet the device clock alone opens nothing, not even
        // after an hour.
        Assert.Equal("", Running());
        Assert.False(accursed.ActivateAmplifier());
        Assert.Equal((TimeSpan.MaxValue, DateTime.MaxValue), (portal.GetTimeUntilNextKeyReset(), portal.GetNextKeyResetTime()));
        SetClocks(carnival, carnival);
        host.Frame();
        Assert.Equal("dark_carnival", Running());
    }

    [Fact]
    public void A_month_in_detail()
    {
        // Without network time the months are still laid out, going by the device's date; only the
        // running of events waits for the network.
        Start(Day(2021, 3, 15), null);
        Assert.Equal(
            ["dreamworld_ii 12 Feb-19 Feb", "bizarro_world 12 Mar-19 Mar", "pirates_cove 9 Apr-16 Apr", "dark_carnival 14 May-21 May", "dreamworld_ii 11 Jun-18 Jun", "bizarro_world 9 Jul-16 Jul"],
            List(portal));
        Assert.Equal(["22 Feb-27 Feb", "22 Mar-27 Mar", "26 Apr-1 May", "24 May-29 May", "28 Jun-3 Jul", "26 Jul-31 Jul"], List(accursed).Select(static one => one.Replace("accursed ", "")));
        // Holidays come before weekends in this list, so it isn't in order of time. A weekend ends
        // on Sunday at 23:59, which is why 20 February shows 21 February as its end.
        Assert.Equal(["valentines 13 Feb-16 Feb", "easter 3 Apr-6 Apr", "independence 3 Jul-6 Jul", "dummy_daze 20 Feb-21 Feb", "dummy_daze 6 Mar-7 Mar"], List(monsters).Take(5));
        Assert.Equal(["wealthy_weekend 6 Feb-7 Feb", "wealthy_weekend 27 Feb-28 Feb"], List(gold).Take(2));
        // The id joins the event's name with its start and end in seconds since the year 1; the
        // two differ by 604,800, a week.
        Assert.Equal("dreamworld_ii_63748684800_63749289600", portal.event_scheduler.schedule[0].instance_id);

        static List<string> List(EventHost host) =>
            [.. host.event_scheduler.schedule.Select(static one => string.Create(CultureInfo.InvariantCulture, $"{one.event_id} {one.start:d MMM}-{one.end:d MMM}"))];
    }

    /// <summary>Who doesn't know warps yet gets none cheaper, and nothing else in their place.</summary>
    [Theory]
    [InlineData(true, "warp 3 Feb, gems 10 Feb, gacha 24 Feb, warp 3 Mar, gems 10 Mar, gacha 24 Mar")]
    [InlineData(false, "gems 10 Feb, gacha 24 Feb, gems 10 Mar, gacha 24 Mar, gems 7 Apr, gacha 21 Apr")]
    public void Wednesdays_are_cheap(bool knows_warps, string sales)
    {
        // Has to come before Start, which lays out the sales.
        if (knows_warps) profile.SetTutorialProgress("warps", 1);
        Start(Day(2021, 3, 15), null);
        // The sales follow a cycle of four weeks, not the weeks of a month: warp, gems, a week
        // without, gacha. From 3 February that leads to gems on 7 April, the first Wednesday
        // there.
        Assert.Equal(sales, string.Join(", ", catalog.promotion_runner.promotions.Take(6)
            .Select(static sale => $"{sale.def_id.Split('_')[0]} {DateTime.MinValue.AddSeconds(sale.start_time).ToString("d MMM", CultureInfo.InvariantCulture)}")));
    }

    [Fact]
    public void Before_there_were_events_there_are_holidays()
    {
        Start(Day(2021, 1, 31), null);
        // The portal of 12 February 2021 is listed for a start in March, but not for this one. The
        // weekends are missing as well.
        Assert.Empty(portal.event_scheduler.schedule);
        Assert.Equal(["valentines", "easter", "christmas"], monsters.event_scheduler.schedule.Select(static one => one.event_id));
    }

    /// <summary>
    /// 2038 and 2285 hold the latest and the earliest date that Easter can have, 25 April and 22
    /// March.
    /// </summary>
    [Theory]
    [InlineData(2021, "4 Apr", "25 Nov")]
    [InlineData(2022, "17 Apr", "24 Nov")]
    [InlineData(2023, "9 Apr", "23 Nov")]
    [InlineData(2024, "31 Mar", "28 Nov")]
    [InlineData(2025, "20 Apr", "27 Nov")]
    [InlineData(2038, "25 Apr", "25 Nov")]
    [InlineData(2285, "22 Mar", "26 Nov")]
    public void Moving_feasts(int year, string easter, string thanksgiving) => Assert.Equal((easter, thanksgiving), (
        AutomatedCalendar.GetCatholicEaster(year).ToString("d MMM", CultureInfo.InvariantCulture),
        AutomatedCalendar.GetAmericanThanksgiving(year).ToString("d MMM", CultureInfo.InvariantCulture)));
}
