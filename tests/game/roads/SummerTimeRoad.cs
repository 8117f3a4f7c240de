/*
 * Compares the reminders planned in a zone that is about to change its clocks with those planned
 * in UTC, where no hour is skipped or repeated. LiveIn switches the zone of the whole process, and
 * Leave makes the game plan its reminders and returns them as text. Both lists are taken from the
 * same running game, one right after the other.
 */
using Engine;
using Vostle;

namespace Tests;

/// <summary>The player leaves shortly before the clocks on the wall are changed.</summary>
public sealed class SummerTimeRoad : Road
{
    private readonly string? home = Environment.GetEnvironmentVariable("TZ");

    private static void LiveIn(string? zone)
    {
        Environment.SetEnvironmentVariable("TZ", zone);
        // TimeZoneInfo keeps the local zone it has once read, so without this the new TZ would go
        // unnoticed.
        TimeZoneInfo.ClearCachedData();
    }

    /// <summary>
    /// The variable outlives the test, so the zone is put back here, where it happens even after a
    /// failed assert.
    /// </summary>
    public override void Dispose()
    {
        LiveIn(home);
        base.Dispose();
    }

    /// <summary>In universal time: hours before both changes, and so late that an hour from then on is left out or comes twice.</summary>
    [Theory]
    [InlineData("Europe/Berlin", "2026-03-28T20:00Z")]
    [InlineData("Europe/Berlin", "2026-03-29T00:30Z")]
    [InlineData("Europe/Berlin", "2026-10-24T20:00Z")]
    [InlineData("Europe/Berlin", "2026-10-24T23:30Z")]
    [InlineData("Europe/Berlin", "2026-10-25T00:30Z")]
    [InlineData("America/New_York", "2026-03-08T06:30Z")]
    [InlineData("America/New_York", "2026-11-01T04:30Z")]
    [InlineData("America/New_York", "2026-11-01T05:30Z")]
    public void Reminders_come_when_it_is_time(string zone, string date)
    {
        LiveIn(zone);
        StartAgain((DateTimeOffset.Parse(date).UtcDateTime - Clock.Utc).TotalHours);
        Build(BuildingID.SECRET_LAB);
        PlayAtHome(captures_join: true);
        for (int i = 0; i < 2; i++) Catch();
        Profile.StartFusion(Catch(CharacterPersonality.MANTICORE), Catch(CharacterPersonality.MANTICORE));
        PromotionUtils.ScheduleWarpFlashSale(Objects.Find<QVIAPCatalogHost>()!.GetPromotionRunner(), Clock.Utc.AddDays(1));
        LiveIn("UTC");
        var expected = Leave();
        LiveIn(zone);
        Assert.Equal(expected, Leave());
        // Two empty lists would be equal as well.
        Assert.True(expected.Count > 4);
    }

    private static List<string> Leave()
    {
        // Clears what was planned before, or the second list would hold the first one's reminders
        // too.
        Reminders.CancelAll();
        foreach (var one in Objects.FindAll<Component>().OfType<IAppPause>()) one.Paused(true);
        return [.. Reminders.Waiting.Select(static one => FormattableString.Invariant($"{one.Due:u} {one.Text}"))];
    }
}
