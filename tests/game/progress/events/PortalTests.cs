/*
 * Covers the Aether portal from the player's side: tickets, daily keys, offers, the way in, and
 * the texts and reminders about it. Most tests set values in the profile, start the game at a
 * chosen hour around the carnival of 9 January 2026 or the dreamworld of 13 February, and read the
 * portal host. Several call StartAt again on the same profile, to tell what happens once per
 * portal from what happens at each start. The texts at the end are checked without a game.
 */
using Engine;
using Vostle;

namespace Tests;

public sealed class PortalTests : EventFixture
{
    private static readonly DateTime carnival = Day(2026, 1, 9), dream = Day(2026, 2, 13);

    private void StartAt(DateTime time) => Start(time, time);

    /// <summary>
    /// The rows stand on both sides of the steps between floors 8 and 9, 17 and 18, and 23 and 24.
    /// Floor 50 is beyond the last one and has no reward at all.
    /// </summary>
    [Theory]
    [InlineData(0, 3)]
    [InlineData(8, 3)]
    [InlineData(9, 4)]
    [InlineData(12, 5)]
    [InlineData(17, 6)]
    [InlineData(18, 8)]
    [InlineData(23, 9)]
    [InlineData(24, 10)]
    [InlineData(49, 10)]
    [InlineData(50, null)]
    public void Tickets(int floor, int? tickets) => Assert.Equal(tickets, (int?)AetherRewards.GetRewardsForFloorIdx(new(1, floor, WorldID.BIZARRO_WORLD))?.tickets);

    /// <summary>Only while a portal is open. The clock that gave out the last keys may have been ahead.</summary>
    [Theory]
    [InlineData("2026-01-10 23:59:00", "2026-01-10 23:59:30", false)]
    [InlineData("2026-01-10 23:59:00", "2026-01-11 00:00:01", true)]
    [InlineData("2026-01-11 00:00:01", "2026-01-11 23:59:59", false)]
    [InlineData("2027-05-01 00:00:00", "2026-01-11 12:00:00", true)]
    [InlineData("2026-01-12 00:00:01", "2026-01-11 23:59:59", true)]
    [InlineData("2026-01-03 12:00:00", "2026-01-05 12:00:00", false)]
    public void Keys_come_at_midnight(string last, string now, bool have_come)
    {
        Data.last_aether_reset_time = Util.ToUniversalSecs(Read(last));
        (Data.daily_aether_keys, Data.num_paid_aether_attempts_today) = (3, 2);
        StartAt(Read(now));
        host.Frame();
        // New keys also set the paid attempts back to 0; otherwise both values stay as they were.
        Assert.Equal(have_come ? (3, 0) : (0, 2), (Data.num_aether_keys, Data.num_paid_aether_attempts_today));

        static DateTime Read(string text) => DateTime.SpecifyKind(DateTime.Parse(text), DateTimeKind.Utc);
    }

    /// <summary>A start of the game in the middle of the event is none of the event.</summary>
    [Fact]
    public void Some_things_happen_once_each_time_a_portal_opens()
    {
        // The first entry belongs to an earlier carnival and must be dropped, so that the new ad
        // can be shown; the one for gems is none of the portal's business.
        Data.promotion_history = [new() { promotion_id = "dark_carnival_1_2" }, new() { promotion_id = "gems_1_2" }];
        StartAt(carnival.AddHours(5));
        var ad = ads.promotion_ads.Single(static ad => ad.ad_id.StartsWith("dark_carnival"));
        Assert.Equal((portal.GetCurrentScheduleEntry()!.instance_id, 1, 5), (ad.ad_id, ad.max_num_shows, ad.priority));
        Assert.Equal("gems_1_2", Assert.Single(Data.promotion_history).promotion_id);
        // The offer ends with the portal: a week less the five hours already gone.
        Assert.Equal((1, TimeSpan.FromHours(7 * 24 - 5)), (catalog.GetQuantity("aether_bundle"), Round(catalog.GetTimeUntilProductExpires("aether_bundle"))));

        catalog.SetQuantity("aether_bundle", 0);
        Data.promotion_history.Add(new() { promotion_id = ad.ad_id });
        StartAt(carnival.AddHours(9));
        // The catalog is new after the start, yet the sold bundle stays at 0, and the history
        // keeps both entries. The ad is there again because the runner is new as well.
        Assert.Equal((0, 2, 1), (catalog.GetQuantity("aether_bundle"), Data.promotion_history.Count, ads.promotion_ads.Count));

        Wait(7 * 86400);
        host.Frame();
        Assert.Empty(ads.promotion_ads);

        // Frames may have taken a little time, so minutes are close enough.
        static TimeSpan Round(TimeSpan left) => TimeSpan.FromMinutes(Math.Round(left.TotalMinutes));
    }

    [Fact]
    public void The_shop_offers_the_monsters_of_the_event_that_matters_most()
    {
        StartAt(carnival.AddHours(5));
        portal.NoteEngagement();
        StartAt(carnival.AddDays(10));
        // Ten days on the carnival is over, but it stays the best event because the player took
        // part in it.
        Assert.Equal(("dark_carnival", "dark_carnival"), (portal.GetLastEngagedEvent()!.event_id, portal.GetBestEvent()!.event_id));
        StartAt(dream.AddHours(1));
        // An event the player engaged in even outranks the open portal. When none is found, the
        // open one is best, and with no portal open the latest that has closed.
        Assert.Equal(("dark_carnival", "dreamworld_ii"), (portal.GetBestEvent()!.event_id, portal.GetCurrentEvent()!.event_id));
        Data.last_engaged_event_instance_id = "";
        Assert.Equal((null, "dreamworld_ii"), (portal.GetLastEngagedEvent(), portal.GetBestEvent()!.event_id));
        StartAt(dream.AddDays(8));
        Assert.Equal((null, "dreamworld_ii"), (portal.GetCurrentEvent(), portal.GetBestEvent()!.event_id));
    }

    [Fact]
    public void The_way_in_leads_to_the_furthest_map_of_the_open_world()
    {
        StartAt(Day(2026, 1, 20));
        // Without an open portal there is no way in, and asking for one is an error.
        Assert.Throws<InvalidOperationException>(() => portal.GetNextEntryChunkIdx());
        StartAt(dream.AddHours(1));
        (WorldChunkIndex saved, WorldChunkIndex entry)[] ways =
        [
            (new(0, 0, WorldID.NONE), new(0, 0, WorldID.DREAMWORLD_II)),
            (new(1, 7, WorldID.DREAMWORLD_II), new(1, 7, WorldID.DREAMWORLD_II)),
            (new(1, 7, WorldID.DARK_CARNIVAL), new(0, 0, WorldID.DREAMWORLD_II)),
        ];
        // Saved progress counts only for the world that is open now; anything else begins at depth
        // 0, distance 0.
        foreach (var (saved, entry) in ways)
        {
            Data.furthest_aether_map_reached_idx = saved;
            Assert.Equal(entry, portal.GetNextEntryChunkIdx());
        }
    }

    /// <summary>
    /// With 30 hours left it is 18:00, so new keys are 6 hours away. From 24 hours on, no midnight
    /// before the end would bring any, and the end is counted instead.
    /// </summary>
    [Theory]
    [InlineData(30, "MORE KEYS 06:00:00")]
    [InlineData(24, "EVENT ENDS 00:00:00")]
    [InlineData(5, "EVENT ENDS 05:00:00")]
    [InlineData(-20, "NO EVENT")]
    public void The_last_day_counts_down_to_the_end(int hours_left, string text)
    {
        // The last keys came on 14 January at noon, the same day as in the first row, so none are
        // due there.
        Data.last_aether_reset_time = Util.ToUniversalSecs(carnival.AddDays(5).AddHours(12));
        StartAt(carnival.AddDays(7).AddHours(-hours_left));
        Assert.Equal(text, AetherEntryScene.DescribeTimer(portal));
    }

    /// <summary>
    /// The short form with the year needs both the same month and the same year. The last row runs
    /// from December to December a year later, so the month is written twice.
    /// </summary>
    [Theory]
    [InlineData("2021-02-12", 7, "Feb 12-19, 2021")]
    [InlineData("2021-04-30", 7, "Apr 30-May 7")]
    [InlineData("2026-12-28", 365, "Dec 28-Dec 28")]
    public void Dates_on_the_dialog(string start, int days, string text)
    {
        var date = DateTime.Parse(start);
        Assert.Equal(text, EventTexts.DescribeDates(EventScheduleEntry.Make("", date, date.AddDays(days))));
    }

    /// <summary>
    /// Whole days plus one: 72 hours give 3 + 1, and 27 give 1 + 1. Below a day the hours are shown
    /// as they are, and a time already past becomes zero.
    /// </summary>
    [Theory]
    [InlineData(72, "4 days left")]
    [InlineData(27, "2 days left")]
    [InlineData(23, "23 hours left")]
    [InlineData(-1, "0 seconds left")]
    public void A_day_that_has_begun_counts(int hours, string text) => Assert.Equal(text, EventTexts.DescribeTimeLeft(TimeSpan.FromHours(hours), "days"));

    /// <summary>Each for its next event, and a minute late.</summary>
    [Fact]
    public void Who_has_minimised_the_game_is_called_back()
    {
        hub.Init();
        // The carnival is open at this hour, so the portal's reminder is for the next one, in
        // February.
        StartAt(Day(2026, 1, 10).AddHours(13));
        foreach (var one in (EventHost[])[portal, accursed, monsters, gold]) one.Paused(true);
        // The reminders stand in the order in which the hosts were paused, not by date. For the
        // monsters the nearest event counts, 24 January, though Valentine's comes first in their
        // schedule.
        Assert.Equal(
            [
                "Feb 13 00:01 Aether portal - A portal to the Aether has opened.",
                "Jan 26 00:01 Accursed Dominion - Accursed monsters have invaded the ulterbrink.",
                "Jan 24 00:01 Dummy Daze - Training dummies are wandering about all weekend. Collect them, they are lost without you.",
                "Jan 17 00:01 Wealthy Weekend - Monsters drop twice as much gold until Sunday night.",
            ],
            Reminders.Waiting.Select(static reminder => FormattableString.Invariant($"{reminder.Due:MMM d HH:mm} {reminder.Text}")));
    }
}
