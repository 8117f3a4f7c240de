using System.Globalization;

namespace Vostle;

/// <summary>Puts spans of time into words.</summary>
public static class TimespanHelpers
{
    private static readonly TimeUnit[] units =
    [
        new(1,        "seconds"),
        new(60,       "minutes"),
        new(3600,     "hours"),
        new(86400,    "days"),
        new(604800,   "weeks"),
        new(2592000,  "months"),
        new(31536000, "years"),
    ];

    // A year begins with day 365, though twelve months are 360 days: "0 years" would be nonsense.
    private static readonly TimeHumanizationLevel[] abs_levels =
    [
        new(60,           "Just now"),
        new(120,          "$minutes minute"),
        new(3600,         "$minutes minutes"),
        new(7200,         "$hours hour"),
        new(86400,        "$hours hours"),
        new(172800,       "$days day"),
        new(604800,       "$days days"),
        new(1209600,      "$weeks week"),
        new(2592000,      "$weeks weeks"),
        new(5184000,      "$months month"),
        new(31536000,     "$months months"),
        new(63072000,     "$years year"),
        new(int.MaxValue, "$years years"),
    ];

    private static readonly TimeHumanizationLevel[] past_levels =
        [.. abs_levels.Select((level, i) => i == 0 ? level : level with { format = level.format + " ago" })];

    private static readonly TimeHumanizationLevel[] future_levels =
    [
        new(1,  "$seconds seconds left"),
        new(2,  "$seconds second left"),
        new(60, "$seconds seconds left"),
        .. abs_levels.Skip(1).Select(level => level with { format = level.format + " left" }),
    ];

    public static string Humanize(TimeSpan span, IReadOnlyList<TimeHumanizationLevel>? levels = null)
    {
        levels ??= abs_levels;
        // A clock that was set back must not show negative times.
        double total = Math.Max(0, span.TotalSeconds);
        int i = 0;
        while (i < levels.Count - 1 && levels[i].ceiling <= total) i++;
        string text = levels[i].format;
        foreach (var unit in units)
            text = text.Replace("$" + unit.name, ((int)(total / unit.value)).ToString(CultureInfo.InvariantCulture));
        return text;
    }

    /// <summary>"05:00:00". A whole day reads like none.</summary>
    public static string ToClock(TimeSpan span) => span.ToString(@"hh\:mm\:ss", CultureInfo.InvariantCulture);

    public static string HumanizePast(TimeSpan span) => Humanize(span, past_levels);

    /// <summary>With "days" as the largest unit, 12 days stay 12 days and don't become a week.</summary>
    public static string HumanizeFuture(TimeSpan span, string largest_unit = "")
    {
        int unit = Array.FindIndex(units, u => u.name == largest_unit);
        if (unit < 0 || unit == units.Length - 1) return Humanize(span, future_levels);
        return Humanize(span, Array.FindAll(future_levels, level => level.ceiling <= units[unit + 1].value));
    }
}

/// <summary>How spans below <c>ceiling</c> seconds are worded.</summary>
public struct TimeHumanizationLevel(int ceiling, string format)
{
    public int ceiling = ceiling;
    public string format = format;
}
