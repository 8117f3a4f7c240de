using Engine;

namespace Vostle;

/// <summary>Pays for the time away.</summary>
[HookOrder(HookOrderAttribute.Last)]
public sealed class OfflineProgress : Component, ILate, IAppPause
{
    public PlayScene play_scene;
    public NotificationHub notification_hub;

    /// <summary>The first party of a run comes into the world here.</summary>
    public void Init(PlayScene play_scene, NotificationHub notification_hub)
    {
        this.play_scene = play_scene;
        this.notification_hub = notification_hub;
        play_scene.FullyHealAllParties();
        // Who has never left home sees at once what this game is about.
        bool is_first_walk = VostleUtil.GetProfile().data.furthest_map_reached_idx is { depth_idx: 0, distance_idx: 0 };
        if (GetFirstParty() is { } party) play_scene.SpawnPlayerParty(party, PlayScene.spawn_location, is_first_walk);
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
