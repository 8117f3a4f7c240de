using Engine;

namespace Vostle;

/// <summary>Follows one kind of event through the calendar, and calls back whoever has minimised the game before the next one.</summary>
public abstract class EventHost : Component, IFrame, IAppPause
{
    /// <summary>A reminder comes when the event has surely begun.</summary>
    private const int minutes_after_start = 1;

    public HouseAdRunner house_ad_runner;
    public NotificationHub notification_hub;
    public readonly EventScheduler event_scheduler = new(new QVTimeProvider());

    protected static VostleProfileModel Profile => VostleUtil.GetProfile();

    /// <summary>Whether the network's time is known.</summary>
    public bool IsOnline() => QVTime.instance.NetworkNowSecs > 0;

    public bool IsOnlineAndPastFirstTutorial() => IsOnline() && Profile.GetTutorialProgress("startup") > 0;

    protected override void Created()
    {
        event_scheduler.on_event_start += OnEventStartListener;
        event_scheduler.on_event_end += OnEventEndListener;
    }

    public virtual void Frame(float dt)
    {
        if (CanRun()) event_scheduler.Step(Clock.RealDt);
    }

    public void Paused(bool paused)
    {
        if (!paused || !notification_hub.CanSendNotifications() || !CanRun()) return;
        if (event_scheduler.FindNextUpcomingScheduleEntry() is not { } next || GetReminder(next.event_id) is not { } reminder) return;
        notification_hub.ScheduleNotification(
            reminder.title, reminder.body, "gameplay", next.event_id, next.start.AddMinutes(minutes_after_start));
    }

    /// <summary>Whether the time is known and the player far enough.</summary>
    protected abstract bool CanRun();

    /// <summary>What calls players back: none when this event calls nobody.</summary>
    protected abstract (string title, string body)? GetReminder(string event_id);

    /// <summary>The event's own texts, empty where nobody has written any.</summary>
    protected static (string title, string body) GetReminderTexts(string event_id)
    {
        string term = event_id.ToUpperInvariant();
        return (Texts.Get(term + "_NOTIFICATION_TITLE"), Texts.Get(term + "_NOTIFICATION_BODY"));
    }

    /// <summary>Called when an event begins, and after a restart in the middle of it.</summary>
    protected abstract void OnEventStartListener(EventScheduleEntry entry);

    protected abstract void OnEventEndListener(EventScheduleEntry entry);

    /// <summary>A dialog that tells of an event, once each time it comes.</summary>
    internal static HouseAdDef MakeAd(string ad_id, Template dialog_fab, int priority) => new()
    {
        ad_id = ad_id, max_num_shows = 1, min_num_shows = 1, dialog_fab = dialog_fab, priority = priority, on_click = static dialog => dialog.Close(),
    };

    protected void ShowAd(HouseAdDef ad, EventScheduleEntry entry) => house_ad_runner.AddAd(ad with { ad_id = entry.instance_id });

    /// <summary>Whoever has seen last year's dialog shall see this one, too.</summary>
    protected void ForgetOldAds(EventScheduleEntry entry) =>
        HouseAdRunnnerUtils.ClearHistoryStartsWithButNot(house_ad_runner, entry.event_id, entry.instance_id);
}
