namespace Vostle;

/// <summary>Holidays and weekends on which special monsters walk the land.</summary>
public sealed class MonsterEventRunner : EventHost
{
    public void ScheduleEvent(string event_id, DateTime start_time, DateTime end_time) => event_scheduler.ScheduleEvent(event_id, start_time, end_time);

    public EventScheduleEntry? FindScheduleEntry(DateTime when) => event_scheduler.FindScheduleEntry(Util.ToUniversalSecs(when));

    protected override bool CanRun() => IsOnlineAndPastFirstTutorial();

    /// <summary>The kinds outlive the scene; without this, an event that ends while it is loaded anew would never end.</summary>
    protected override void Destroyed()
    {
        if (event_scheduler.GetCurrentScheduleEntry() is { } running) Untransform(MonsterEventDefStore.Get(running.event_id));
    }

    protected override void OnEventStartListener(EventScheduleEntry entry)
    {
        var running = MonsterEventDefStore.Get(entry.event_id);
        foreach (var kind in running.monsters) running.Transform(CharacterDefStore.Get(kind));
        if (running.house_ad_def is { } ad) ShowAd(ad, entry);
        ForgetOldAds(entry);
    }

    protected override void OnEventEndListener(EventScheduleEntry entry)
    {
        Untransform(MonsterEventDefStore.Get(entry.event_id));
        house_ad_runner.RemoveAd(entry.instance_id);
    }

    private static void Untransform(MonsterEvent ended)
    {
        foreach (var kind in ended.monsters) ended.Untransform(CharacterDefStore.Get(kind));
    }

    protected override (string title, string body)? GetReminder(string event_id)
    {
        var (title, body) = GetReminderTexts(event_id);
        return (title == "" ? "Mini event" : title, body == "" ? "Special monsters are popping up everywhere." : body);
    }
}

public static class MonsterEventUtil
{
    /// <summary>From Saturday to the last minute of Sunday.</summary>
    public static void ScheduleDummyWeekend(MonsterEventRunner runner, DateTime start_time) =>
        runner.ScheduleEvent("dummy_daze", start_time, start_time.AddDays(2).AddMinutes(-1));
}
