namespace Vostle;

/// <summary>Which dates fall on which days of the week.</summary>
public static class DateTimeHelpers
{
    private const int weeks_per_year = 52;

    /// <summary>The first such weekday from this date on.</summary>
    public static DateTime GetNextDow(DateTime date, DayOfWeek dow) => date.AddDays((dow - date.DayOfWeek + 7) % 7);

    /// <summary>How many such weekdays a year has: 52 or 53.</summary>
    public static int GetNumInYear(DayOfWeek dow, int year)
    {
        var first = new DateTime(year, 1, 1);
        return weeks_per_year + (first.DayOfWeek == dow || DateTime.IsLeapYear(year) && first.AddDays(1).DayOfWeek == dow ? 1 : 0);
    }

    /// <summary>How many such weekdays these years have, the last year not counted.</summary>
    public static int GetNumBetweenYears(DayOfWeek dow, int start_year, int end_year) =>
        Enumerable.Range(start_year, end_year - start_year).Sum(year => GetNumInYear(dow, year));
}
