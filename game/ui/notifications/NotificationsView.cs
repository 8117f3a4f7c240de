using Engine;

namespace Vostle;

/// <summary>Banners for what happened, one after the other.</summary>
public sealed class NotificationsView : Component
{
    public void Init(PlayScene play_scene) { }
}
