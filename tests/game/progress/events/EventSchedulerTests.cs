/*
 * Drives the scheduler alone, without a game, and checks when it reports starts and ends. The
 * class is its own clock: GetTime turns the field now into universal seconds, and Run raises it
 * second by second with one Step each. The callbacks write the second, a plus or minus and the
 * event's id into heard, so an expected string reads as a timeline. The last two tests cover the
 * weekday arithmetic in DateTimeHelpers.
 */
using Vostle;

namespace Tests;

public sealed class EventSchedulerTests : ITimeProvider
{
    private static readonly DateTime start = new(2021, 2, 12, 0, 0, 0, DateTimeKind.Utc);

    private readonly EventScheduler scheduler;
    /// <summary>
    /// Never cleared, so Run returns everything heard since the test began.
    /// </summary>
    private readonly List<string> heard = [];
    private double now;

    public EventSchedulerTests()
    {
        scheduler = new(this);
        scheduler.on_event_start += entry => heard.Add($"{now}+{entry.event_id}");
        scheduler.on_event_end += entry => heard.Add($"{now}-{entry.event_id}");
    }

    /// <summary>In seconds since the first event; less than nothing is unknown.</summary>
    public double GetTime() => now < 0 ? -1 : Util.ToUniversalSecs(start) + now;

    /// <summary>
    /// Takes seconds relative to the same origin as now, so the numbers in a test can be compared
    /// directly.
    /// </summary>
    private void Schedule(string id, double from, double to) => scheduler.ScheduleEvent(id, start.AddSeconds(from), start.AddSeconds(to));

    private string Run(double from, double until)
    {
        for (now = from; now <= until; now++) scheduler.Step(1);
        return string.Join(' ', heard);
    }

    /// <summary>However the looks fall, each border is noticed in the first frame after it.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(70)]
    [InlineData(95)]
    [InlineData(100)]
    public void Borders_are_noticed_at_once(double from)
    {
        Schedule("a", 100, 200);
        Schedule("b", 200, 240);
        // A start is exclusive and an end inclusive: at 200 event a is over, but b begins only at
        // 201.
        Assert.Equal("101+a 200-a 201+b 240-b", Run(from, 400));
    }

    [Fact]
    public void Of_two_at_a_time_the_first_on_the_list_runs()
    {
        Schedule("a", 100, 200);
        Schedule("a", 100, 200);
        Schedule("b", 50, 300);
        // An earlier place on the list beats an earlier start: a pushes b aside at 101. When a
        // ends, b is already past its start and returns in the same second. The doubled a is heard
        // only once.
        Assert.Equal("51+b 101-b 101+a 200-a 200+b 300-b", Run(0, 400));
    }

    [Fact]
    public void Who_comes_late_finds_the_event_running()
    {
        Schedule("a", 100, 200);
        for (int i = 0; i < 10; i++)
        {
            // Any negative value makes GetTime answer -1, the sign for unknown.
            now = -1;
            scheduler.Step(30);
        }
        Assert.Equal((TimeSpan.MaxValue, null, null), (scheduler.GetTimeUntilNextEvent(), scheduler.FindNextUpcomingScheduleEntry(), scheduler.FindMostRecentPastScheduleEntry()));
        // The steps before may have left a wait until the next look; without this, the start might
        // be noticed later than 150.
        scheduler.time_until_next_step = 0;
        Assert.Equal("150+a 200-a", Run(150, 300));
    }

    [Fact]
    public void What_was_is_and_will_be()
    {
        Schedule("late", 300, 400);
        Schedule("early", 100, 150);
        Schedule("middle", 160, 200);
        now = 170;
        // False brings the current event up to date without telling the listeners.
        scheduler.SyncCurrentEvent(false);
        Assert.Empty(heard);
        Assert.Equal("early middle late", string.Join(' ', new[] { scheduler.FindMostRecentPastScheduleEntry(), scheduler.GetCurrentScheduleEntry(), scheduler.FindNextUpcomingScheduleEntry() }.Select(static entry => entry!.event_id)));
        // 200 - 170 = 30 and 300 - 170 = 130.
        Assert.Equal((30, 130), (scheduler.GetTimeUntilCurrentEventEnds().TotalSeconds, scheduler.GetTimeUntilNextEvent().TotalSeconds));
        // The schedule keeps the order of adding, so early is still second although it comes first
        // in time.
        Assert.Same(scheduler.schedule[1], scheduler.FindScheduleEntryByInstanceId($"early_{63748684800 + 100}_{63748684800 + 150}"));
        Assert.Null(scheduler.FindScheduleEntryByInstanceId(""));
        now = 200;
        scheduler.SyncCurrentEvent(true);
        // At 200 middle has ended, and asking for the rest of no event is an error, not a zero.
        Assert.Throws<InvalidOperationException>(() => scheduler.GetTimeUntilCurrentEventEnds());
    }

    /// <summary>
    /// A year has 53 of the weekday it begins on, and a leap year also of the next: 2024 began on a
    /// Monday, so Monday and Tuesday have 53.
    /// </summary>
    [Theory]
    [InlineData(2021, DayOfWeek.Friday, 53)]
    [InlineData(2022, DayOfWeek.Saturday, 53)]
    [InlineData(2024, DayOfWeek.Monday, 53)]
    [InlineData(2024, DayOfWeek.Tuesday, 53)]
    [InlineData(2024, DayOfWeek.Wednesday, 52)]
    [InlineData(2028, DayOfWeek.Saturday, 53)]
    [InlineData(2023, DayOfWeek.Monday, 52)]
    public void Weekdays_of_a_year(int year, DayOfWeek dow, int count)
    {
        Assert.Equal(count, DateTimeHelpers.GetNumInYear(dow, year));
        // The end year is exclusive, so two counts from 2021 differ by exactly the year in
        // question.
        Assert.Equal(count, DateTimeHelpers.GetNumBetweenYears(dow, 2021, year + 1) - DateTimeHelpers.GetNumBetweenYears(dow, 2021, year));
    }

    [Fact]
    public void The_next_weekday_may_be_today()
    {
        var wednesday = new DateTime(2021, 2, 3, 5, 0, 0);
        // The time of day is kept: both answers are at 05:00.
        Assert.Equal((wednesday, wednesday.AddDays(6)), (DateTimeHelpers.GetNextDow(wednesday, DayOfWeek.Wednesday), DateTimeHelpers.GetNextDow(wednesday, DayOfWeek.Tuesday)));
    }
}
