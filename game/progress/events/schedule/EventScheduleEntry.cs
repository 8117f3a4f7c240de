using System.Globalization;

namespace Vostle;

/// <summary>One time at which an event runs: after its start and before its end.</summary>
public sealed record EventScheduleEntry(string instance_id, string event_id, DateTime start, DateTime end)
{
    public static EventScheduleEntry Make(string event_id, DateTime start, DateTime end) => new(
        string.Create(CultureInfo.InvariantCulture, $"{event_id}_{(long)Util.ToUniversalSecs(start)}_{(long)Util.ToUniversalSecs(end)}"), event_id, start, end);
}
