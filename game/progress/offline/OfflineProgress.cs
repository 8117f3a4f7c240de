using Engine;

namespace Vostle;

/// <summary>Pays for the time away.</summary>
[HookOrder(HookOrderAttribute.Last)]
public sealed class OfflineProgress : Component, ILate, IAppPause
{
    public PlayScene play_scene;
    public NotificationHub notification_hub;

    public void Init(PlayScene play_scene, NotificationHub notification_hub)
    {
        this.play_scene = play_scene;
        this.notification_hub = notification_hub;
    }

    public void Late(float dt) { }

    public void Paused(bool paused) { }

    public double GetOfflineTime() => 0;

    public bool HasUnlockedOfflineProgress() => false;

    public float GetMaxOfflineTime() => 12 * Util.seconds_per_hour;

    public long GetOfflineGold(double time_away, int furthest_map_idx) => 0;

    /// <summary>An empty entry stands for a monster that found no room.</summary>
    public List<CharacterInstance?> RunOfflineCaptures(double time_away, int furthest_map_idx) => [];

    public void DetermineAndShowRewards(double time_away, bool no_time_limit) { }
}
