namespace Vostle;

/// <summary>How a platform reminds a player who is away.</summary>
public interface INotificationHubImpl
{
    void Init();

    /// <summary>True when the game goes to the background, false when it comes back.</summary>
    void OnPause(bool pause);

    /// <summary>Its id, or -1 when it won't come.</summary>
    /// <param name="fire_time">Best in universal time: an hour added to a local one may cross the beginning of summer time.</param>
    int ScheduleNotification(string title, string body, string category, string topic, DateTime fire_time);

    void CancelScheduledNotification(int id);

    void CancelAllNotifications();

    bool CanSendNotifications();

    void SetNotificationsEnabled(bool val, Action<bool> on_complete);
}
