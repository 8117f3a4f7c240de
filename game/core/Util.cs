namespace Vostle;

/// <summary>Plain operations that need no scene.</summary>
public static partial class Util
{
    public static readonly int seconds_per_minute = 60;
    public static readonly int minutes_per_hour = 60;
    public static readonly int seconds_per_hour = seconds_per_minute * minutes_per_hour;
    public static readonly int hours_per_day = 24;
    public static readonly int seconds_per_day = seconds_per_hour * hours_per_day;

    /// <summary>Ticks of 100 ns, whatever the name says.</summary>
    public static readonly long nanoseconds_per_second = 10_000_000;

    /// <summary>Whole seconds since the year 1, the time base of everything that is saved.</summary>
    public static double ToUniversalSecs(DateTime date) => AsUtc(date).Ticks / nanoseconds_per_second;

    /// <summary>The date of a moment in that time base.</summary>
    public static DateTime ToDate(double universal_secs) => new((long)(universal_secs * nanoseconds_per_second), DateTimeKind.Utc);

    public static double ToUnixEpoch(DateTime date) => (AsUtc(date) - DateTime.UnixEpoch).TotalSeconds;

    /// <summary>A date that names no zone is meant as UTC: events begin at the same moment on every computer.</summary>
    public static DateTime AsUtc(DateTime date) =>
        date.Kind == DateTimeKind.Local ? date.ToUniversalTime() : DateTime.SpecifyKind(date, DateTimeKind.Utc);
}
