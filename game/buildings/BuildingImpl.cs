using Engine;

namespace Vostle;

/// <summary>What a standing building does by itself.</summary>
public abstract class BuildingImpl
{
    public virtual void Step(float dt) { }

    /// <summary>True when the game goes to the background, false when it comes back.</summary>
    public virtual void Pause(bool pause) { }

    /// <summary>Something waits to be fetched or begun: the way to the buildings gets a dot.</summary>
    public virtual bool IsReady() => false;

    /// <summary>Tells of finished work in banners. Once, when the play scene or the building is new.</summary>
    public virtual void Announce(NotificationsView notifications) { }

    /// <summary>Reminds a player who is away when something will be ready. To be called while the game goes to the background.</summary>
    protected static void Remind(string title, string body, string topic, double seconds)
    {
        if (VostleUtil.GetNotificationHub() is { } hub && hub.CanSendNotifications())
            hub.ScheduleNotification(title, body, "gameplay", topic, Clock.Utc.AddSeconds(seconds));
    }
}
