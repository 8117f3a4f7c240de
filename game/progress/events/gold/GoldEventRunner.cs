using Engine;

namespace Vostle;

/// <summary>Weekends on which kills are worth more.</summary>
public sealed class GoldEventRunner : EventHost
{
    private const int priority = 2;

    public Template gold_event_ad_fab;
    public bool is_event_active;
    public float gold_multiplier = 2;

    public float GetCurrentGoldEventMultiplier() => is_event_active ? gold_multiplier : 1;

    public void AddEvent(string name, DateTime start_time, DateTime end_time) => event_scheduler.ScheduleEvent(name, start_time, end_time);

    protected override bool CanRun() => IsOnlineAndPastFirstTutorial();

    protected override void OnEventStartListener(EventScheduleEntry entry)
    {
        ShowAd(MakeAd(entry.event_id, gold_event_ad_fab, priority), entry);
        ForgetOldAds(entry);
        is_event_active = true;
    }

    protected override void OnEventEndListener(EventScheduleEntry entry)
    {
        house_ad_runner.RemoveAd(entry.instance_id);
        is_event_active = false;
    }

    protected override (string title, string body)? GetReminder(string event_id) =>
        GetReminderTexts(event_id) is { title: not "", body: not "" } texts ? texts : null;
}

public static class GoldEventUtil
{
    /// <summary>From Saturday to the last minute of Sunday.</summary>
    public static void ScheduleGoldWeekend(GoldEventRunner runner, DateTime start_time) =>
        runner.AddEvent("wealthy_weekend", start_time, start_time.AddDays(2).AddMinutes(-1));
}
