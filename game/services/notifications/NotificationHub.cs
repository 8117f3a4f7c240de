using Engine;

namespace Vostle;

/// <summary>Reminders that the desktop shows while the game is away.</summary>
public sealed class NotificationHub : Component
{
    public void Init() { }

    /// <summary>Its id, or -1 when it won't come.</summary>
    public int ScheduleNotification(string title, string body, string category, string topic, DateTime fire_time) => -1;

    public void CancelScheduledNotification(int id) { }

    public void CancelAllNotifications() { }

    public bool CanSendNotifications() => false;

    public void SetNotificationsEnabled(bool val, Action<bool> on_complete) => on_complete(val);
}
