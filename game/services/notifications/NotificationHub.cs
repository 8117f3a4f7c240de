using Engine;

namespace Vostle;

/// <summary>
/// Keeps the reminders for a player who is away. Features schedule theirs when the game goes to the background; the player's return cancels all.
/// </summary>
public sealed class NotificationHub : Component, IAppPause
{
    private INotificationHubImpl? impl;

    public void Init()
    {
        impl = new NotificationHubWindowImpl();
        impl.Init();
    }

    public void Paused(bool paused) => impl?.OnPause(paused);

    public int ScheduleNotification(string title, string body, string category, string topic, DateTime fire_time) =>
        impl?.ScheduleNotification(title, body, category, topic, fire_time) ?? -1;

    public void CancelScheduledNotification(int id) => impl?.CancelScheduledNotification(id);

    public void CancelAllNotifications() => impl?.CancelAllNotifications();

    public bool CanSendNotifications() => impl?.CanSendNotifications() == true;

    public void SetNotificationsEnabled(bool val, Action<bool> on_complete) => impl?.SetNotificationsEnabled(val, on_complete);
}
