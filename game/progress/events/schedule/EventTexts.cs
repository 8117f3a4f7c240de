using System.Globalization;

namespace Vostle;

/// <summary>When an event runs, in words.</summary>
public static class EventTexts
{
    /// <summary>"Feb 12-19, 2021", or "Apr 30-May 7".</summary>
    public static string DescribeDates(EventScheduleEntry entry)
    {
        var (start, end) = (entry.start, entry.end);
        return start.Month == end.Month && start.Year == end.Year
            ? string.Create(CultureInfo.InvariantCulture, $"{start:MMM d}-{end.Day}, {start.Year:0000}")
            : string.Create(CultureInfo.InvariantCulture, $"{start:MMM d}-{end:MMM d}");
    }

    /// <summary>A day that has begun counts as a whole one.</summary>
    public static string DescribeTimeLeft(TimeSpan left, string largest_unit = "")
    {
        if (left >= TimeSpan.FromDays(1)) left += TimeSpan.FromDays(1);
        return TimespanHelpers.HumanizeFuture(left < TimeSpan.Zero ? TimeSpan.Zero : left, largest_unit);
    }

    /// <summary>A number that changes only when the words for the time left do.</summary>
    public static long CountUnits(TimeSpan left)
    {
        long secs = (long)left.TotalSeconds;
        foreach (int unit in (ReadOnlySpan<int>)[Util.seconds_per_day, Util.seconds_per_hour, Util.seconds_per_minute])
            if (secs >= unit) return secs - secs % unit;
        return secs;
    }
}
