namespace Vostle;

public partial class AutomatedCalendar
{
    private const int days_ahead = 186, days_per_holiday = 3;

    private readonly List<(DateTime start, DateTime end)> holiday_windows = [];

    /// <summary>Each holiday's event begins on its eve.</summary>
    private void LayOutHolidays(DateTime first)
    {
        foreach (var holiday in holidays)
        {
            var date = GetNextHolidayDate(holiday, first);
            if (date < first || date - first >= TimeSpan.FromDays(days_ahead)) continue;
            var (start, end) = (date.AddDays(-1), date.AddDays(days_per_holiday - 1));
            monster_event_host.ScheduleEvent(holiday.ToString().ToLowerInvariant(), start, end);
            holiday_windows.Add((start, end));
        }
    }

    /// <summary>Whether a time and a holiday touch.</summary>
    private bool IsHoliday(DateTime start, DateTime end) => holiday_windows.Exists(holiday => holiday.start <= end && holiday.end >= start);

    /// <summary>The next date of a holiday, this day included; the earliest of all dates for one that doesn't exist.</summary>
    public static DateTime GetNextHolidayDate(QTXHoliday holiday_id, DateTime from)
    {
        var date = GetHolidayDate(holiday_id, from.Year);
        return date < from ? GetHolidayDate(holiday_id, from.Year + 1) : date;
    }

    private static DateTime GetHolidayDate(QTXHoliday holiday_id, int year) => holiday_id switch
    {
        QTXHoliday.VALENTINES => new(year, 2, 14),
        QTXHoliday.EASTER => GetCatholicEaster(year),
        QTXHoliday.INDEPENDENCE => new(year, 7, 4),
        QTXHoliday.HALLOWEEN => new(year, 10, 31),
        QTXHoliday.THANKSGIVING => GetAmericanThanksgiving(year),
        QTXHoliday.CHRISTMAS => new(year, 12, 25),
        _ => DateTime.MinValue,
    };

    /// <summary>The first Sunday after the full moon of spring, by the reckoning of the Gregorian calendar.</summary>
    public static DateTime GetCatholicEaster(int year)
    {
        int century = year / 100, golden = year % 19;
        int epact = (19 * golden + century - century / 4 - (century - (century + 8) / 25 + 1) / 3 + 15) % 30;
        int to_sunday = (32 + 2 * (century % 4) + 2 * (year % 100 / 4) - epact - year % 100 % 4) % 7;
        int late = (golden + 11 * epact + 22 * to_sunday) / 451;
        return new DateTime(year, 3, 22).AddDays(epact + to_sunday - 7 * late);
    }

    /// <summary>The fourth Thursday of November.</summary>
    public static DateTime GetAmericanThanksgiving(int year) => DateTimeHelpers.GetNextDow(new(year, 11, 1), DayOfWeek.Thursday).AddDays(3 * days_per_week);
}
