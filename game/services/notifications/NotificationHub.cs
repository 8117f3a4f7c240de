using Engine;

namespace Vostle;

/// <summary>Reminders that the desktop shows while the game is minimised. Whoever has some schedules them then; with the player's return they are gone.</summary>
public sealed class NotificationHub : Component, IAppPause
{
    public bool has_inited;

    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    public void Init()
    {
        CancelAllNotifications();
        has_inited = true;
    }

    public void Paused(bool paused)
    {
        if (!paused) CancelAllNotifications();
    }

    /// <summary>Its id, or -1 when it won't come.</summary>
    public int ScheduleNotification(string title, string body, string category, string topic, DateTime fire_time) =>
        has_inited && fire_time.ToUniversalTime() >= Clock.Utc ? Reminders.Add($"{title} - {body}", fire_time.ToUniversalTime()) : -1;

    public void CancelScheduledNotification(int id) => Reminders.Cancel(id);

    public void CancelAllNotifications() => Reminders.CancelAll();

    public bool CanSendNotifications() => has_inited && Profile.data.notifications_enabled;

    public void SetNotificationsEnabled(bool val, Action<bool> on_complete)
    {
        Profile.data.notifications_enabled = val;
        Profile.SaveLocal();
        on_complete(val);
    }
}
