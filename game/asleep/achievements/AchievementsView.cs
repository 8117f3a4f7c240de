/*
 * Runs its own AchievementSystem and shows what is reached as banners, one at a time. The handler
 * set in Started queues a notification and passes the event on through on_achieve; Frame later
 * takes from the queue and times the banner.
 */
using Engine;

namespace Vostle;

/// <summary>Quests with banners of their own, for a scene in which the game itself doesn't run.</summary>
public sealed class AchievementsView : Component, IFrame
{
    private readonly AchievementSystem achievements = new();
    private readonly Queue<AchievementNotificationData> queued_notifications = [];
    /// <summary>
    /// Negative means that no banner is being timed.
    /// </summary>
    private double last_notification_time = -1;
    private AchievementNotification? banner;

    public Template achievement_banner_fab = Templates.Get("achievement_banner");
    public Action<Achievement>? on_achieve;
    /// <summary>How long a banner stays.</summary>
    public double ttl = 3;

    protected override void Started()
    {
        achievements.on_achieve += achievement =>
        {
            queued_notifications.Enqueue(new(achievement));
            on_achieve.Raise(achievement);
        };
        // Comes after the handler is attached, so a quest reached during Init is queued as well.
        achievements.Init(this);
    }

    protected override void Destroyed() => achievements.DeInit();

    public void Frame(float dt)
    {
        double now = QVTime.instance.NowSecs;
        // With no banner timed, waits for the queue; otherwise waits out ttl. A banner shown at 10
        // with a ttl of 3 holds the next one back until 13.
        if (last_notification_time < 0 ? queued_notifications.Count == 0 : now - last_notification_time < ttl) return;
        banner.OrNone()?.Dismiss();
        last_notification_time = -1;
        if (!queued_notifications.TryDequeue(out var next)) return;
        last_notification_time = now;
        banner = Templates.Make<AchievementNotification>(achievement_banner_fab, EngineUtil.GetRootCanvas()!.Owner);
        banner.Init(next);
    }
}
