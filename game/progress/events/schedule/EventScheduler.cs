using Engine;

namespace Vostle;

/// <summary>Tells when events begin and end, by a clock that may not be known yet.</summary>
public sealed class EventScheduler(ITimeProvider time_provider)
{
    /// <summary>Seconds between two looks at the clock, at most.</summary>
    private const double longest_wait = 30;

    public Action<EventScheduleEntry>? on_event_start;
    public Action<EventScheduleEntry>? on_event_end;

    /// <summary>All windows of this kind of event. Where two overlap, the first one counts.</summary>
    public readonly List<EventScheduleEntry> schedule = [];
    public EventScheduleEntry? current_schedule_entry;
    public double time_until_next_step;

    private DateTime? Now => time_provider.GetTime() is >= 0 and var secs ? Util.ToDate(secs) : null;

    public void ScheduleEvent(string event_id, DateTime start, DateTime end) => schedule.Add(EventScheduleEntry.Make(event_id, start, end));

    /// <summary>To be called once a frame.</summary>
    public void Step(float dt)
    {
        time_until_next_step -= dt;
        if (time_until_next_step > 0) return;
        SyncCurrentEvent(true);
        time_until_next_step = GetTimeUntilNextBorder();
    }

    /// <summary>Seconds until the next start or end, or the longest wait. One at this very moment counts: nothing begins before it has passed.</summary>
    private double GetTimeUntilNextBorder()
    {
        double wait = longest_wait;
        if (Now is not { } now) return wait;
        foreach (var entry in schedule)
        {
            if (entry.start >= now) wait = Math.Min(wait, (entry.start - now).TotalSeconds);
            if (entry.end >= now) wait = Math.Min(wait, (entry.end - now).TotalSeconds);
        }
        return wait;
    }

    public void SyncCurrentEvent(bool fire_delegates)
    {
        var (old, found) = (current_schedule_entry, FindCurrentScheduleEntry());
        if (old?.instance_id == found?.instance_id) return;
        current_schedule_entry = null;
        if (old != null && fire_delegates) on_event_end.Raise(old);
        current_schedule_entry = found;
        if (found != null && fire_delegates) on_event_start.Raise(found);
    }

    /// <summary>The running event as of the last step.</summary>
    public EventScheduleEntry? GetCurrentScheduleEntry() => current_schedule_entry;

    public EventScheduleEntry? FindCurrentScheduleEntry() => Now is { } now ? Find(now) : null;

    public EventScheduleEntry? FindScheduleEntry(double time_s) => Find(Util.ToDate(time_s));

    private EventScheduleEntry? Find(DateTime time)
    {
        foreach (var entry in schedule)
            if (entry.start < time && entry.end > time) return entry;
        return null;
    }

    public EventScheduleEntry? FindScheduleEntryByInstanceId(string? instance_id)
    {
        foreach (var entry in schedule)
            if (entry.instance_id == instance_id) return entry;
        return null;
    }

    public EventScheduleEntry? FindNextUpcomingScheduleEntry() =>
        Now is { } now ? schedule.Where(entry => entry.start > now).MinBy(static entry => entry.start) : null;

    /// <summary>Makes no garbage, since the open shop asks in every frame.</summary>
    public EventScheduleEntry? FindMostRecentPastScheduleEntry()
    {
        if (Now is not { } now) return null;
        EventScheduleEntry? last = null;
        foreach (var entry in schedule)
            if (entry.start < now && entry.end < now && (last == null || entry.end > last.end)) last = entry;
        return last;
    }

    /// <summary>The time until it ends: below zero between the end and the step that notices it; the largest span while the time is unknown.</summary>
    public TimeSpan GetTimeUntilCurrentEventEnds()
    {
        if (current_schedule_entry is not { } current) throw new InvalidOperationException("there's no current schedule entry so can't ask when it ends");
        return Now is { } now ? current.end - now : TimeSpan.MaxValue;
    }

    /// <summary>The time until the next event: the largest span when none is known.</summary>
    public TimeSpan GetTimeUntilNextEvent() => Now is { } now && FindNextUpcomingScheduleEntry() is { } next ? next.start - now : TimeSpan.MaxValue;
}
