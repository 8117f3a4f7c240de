using Engine;

namespace Vostle;

/// <summary>Pays for the time away.</summary>
[HookOrder(HookOrderAttribute.Last)]
public sealed class OfflineProgress : Component, ILate, IAppPause
{
    public PlayScene play_scene;
    public NotificationHub notification_hub;

    /// <summary>The first party of a run comes into the world here. A new player's sets out by itself, so that there is something to watch.</summary>
    public void Init(PlayScene play_scene, NotificationHub notification_hub)
    {
        this.play_scene = play_scene;
        this.notification_hub = notification_hub;
        play_scene.FullyHealAllParties();
        if (GetFirstParty() is { } party) play_scene.SpawnPlayerParty(party, PlayScene.spawn_location, VostleUtil.GetProfile().data.total_num_maps_travelled == 0);
    }

    /// <summary>The active one, or another when nobody is in it.</summary>
    private static PartyInstance? GetFirstParty()
    {
        var profile = VostleUtil.GetProfile();
        var active = profile.GetParty(profile.data.active_party_id);
        return active.members.Count > 0 ? active : profile.GetUnlockedParties().FirstOrDefault(party => party.members.Count > 0);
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
