using Engine;

namespace Vostle;

/// <summary>Banners for what happened, one after the other.</summary>
public sealed partial class NotificationsView : Component, IFrame
{
    /// <summary>Height of a banner's upper edge over the interface below the world, in layout units.</summary>
    private const float above_bottom = 25;

    private readonly Queue<NotificationData> queued_notifications = [];
    private double last_notification_time = -1;
    private Notification? banner;
    private VostleProfileModel? profile;
    private Rectangle bottom_container;

    public Template achievement_banner_fab;
    public Sprite achievement_icon;
    public Sprite aether_icon;
    public Rectangle notification_container;
    /// <summary>Seconds that a banner stays, on the real clock.</summary>
    public double ttl = 3;

    /// <summary>A banner lies over the maps.</summary>
    public bool IsShowing => last_notification_time >= 0;

    public void Queue(NotificationData data) => queued_notifications.Enqueue(data);

    public void Frame(float dt)
    {
        double now = Clock.RealNow;
        if (IsShowing ? now - last_notification_time <= ttl : queued_notifications.Count == 0) return;
        banner.OrNone()?.Dismiss();
        last_notification_time = -1;
        if (!queued_notifications.TryDequeue(out var next)) return;

        last_notification_time = now;
        banner = Templates.Make<Notification>(achievement_banner_fab, notification_container.Owner);
        float scale = EngineUtil.GetRootScale();
        banner.Get<Rectangle>()!.Anchored = new(0, -(Screen.Height - bottom_container.SizeOffset.Y * scale) / scale + above_bottom);
        banner.Init(next);
    }
}
