/*
 * Turns scheduled notifications into entries of Reminders and drops them all when the player
 * starts the game or comes back to it. Until Init has run, nothing can be scheduled.
 */
using Engine;

namespace Vostle;

/// <summary>While the window is minimised, its entry among the running programs shows the text.</summary>
public sealed class NotificationHubWindowImpl : INotificationHubImpl
{
    /// <summary>What belongs to none of these kinds is not shown.</summary>
    private static readonly NotificationChannel[] channels =
    [
        new("gameplay", "Gameplay", "Reminders about things that happen during the normal course of gameplay."),
        new("promotions", "Promotions", "Reminders about temporary deals in the shop."),
    ];

    private bool has_inited;

    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    public void Init()
    {
        // The shown reminder is read for the analytics before the reminders are cancelled.
        NoteEngagement();
        CancelAllNotifications();
        has_inited = true;
    }

    public void OnPause(bool pause)
    {
        if (pause) return;
        NoteEngagement();
        CancelAllNotifications();
    }

    /// <summary>A reminder was shown, and the player is back.</summary>
    private static void NoteEngagement()
    {
        if (Reminders.Shown is { } reminder) VostleAnalytics.NotificationEngagement(reminder.Topic);
    }

    public int ScheduleNotification(string title, string body, string category, string topic, DateTime fire_time)
    {
        var due = Util.AsUtc(fire_time);
        // A reminder due this very moment still counts. One for "gameplay" in an hour is added;
        // the same one with an unknown category, or due a second ago, gives -1.
        bool will_come = has_inited && due >= Clock.Utc && Array.Exists(channels, channel => channel.id == category);
        return will_come ? Reminders.Add($"{title} - {body}", due, topic) : -1;
    }

    public void CancelScheduledNotification(int id) => Reminders.Cancel(id);

    public void CancelAllNotifications() => Reminders.CancelAll();

    /// <summary>
    /// The player's choice is read here; ScheduleNotification itself goes only by has_inited, the
    /// time and the category.
    /// </summary>
    public bool CanSendNotifications() => has_inited && Profile.data.notifications_enabled;

    public void SetNotificationsEnabled(bool val, Action<bool> on_complete)
    {
        // The choice is saved at once, and the callback runs before this method returns.
        Profile.data.notifications_enabled = val;
        Profile.SaveLocal();
        on_complete(val);
    }
}

public sealed record NotificationChannel(string id, string name, string description);
