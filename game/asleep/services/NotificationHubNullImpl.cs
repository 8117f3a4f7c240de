namespace Vostle;

/// <summary>For a platform that can't remind anybody. The player's choice is kept all the same.</summary>
public sealed class NotificationHubNullImpl : INotificationHubImpl
{
    public void Init() { }

    public void OnPause(bool pause) { }

    public int ScheduleNotification(string title, string body, string category, string topic, DateTime fire_time) => -1;

    public void CancelScheduledNotification(int id) { }

    public void CancelAllNotifications() { }

    public bool CanSendNotifications() => false;

    public void SetNotificationsEnabled(bool val, Action<bool> on_complete)
    {
        VostleUtil.GetProfile().data.notifications_enabled = val;
        on_complete(val);
    }
}
