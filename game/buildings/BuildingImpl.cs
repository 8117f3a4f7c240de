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
}
