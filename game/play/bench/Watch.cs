using Engine;

namespace Vostle;

/// <summary>Looks at a running game after every frame and logs an error when something hangs, is lost or is paid twice.</summary>
/// <param name="longest_pause">
/// How many seconds something may hold the game without the player's own pause button. He may look at many cards one after the other.
/// </param>
public sealed class Watch(double longest_pause = 600)
{
    /// <summary>Seconds: how long something may hang, from one look at the player's possessions to the next, and from one at the save.</summary>
    private const double patience = 30, between_counts = 1, between_readings = 600;

    private readonly Dictionary<string, double> since = [];
    private readonly HashSet<string> told = [];
    private readonly HashSet<(WorldChunkIndex map, string portal)> paid = [];
    private readonly HashSet<long> marching = [];
    private WorldGenerator? watched;
    // An absence is no waiting. Nobody gets on while the game is paused, or while the shop has the screen for itself.
    private double now, played, last_count, last_reading;

    public void Look(PlayScene scene)
    {
        now += Math.Min(Clock.RealDt, 0.1f);
        if (scene.world.IsLive) played += Clock.Dt;
        if (watched != scene.world_generator) Listen(watched = scene.world_generator);
        LookForHangs(scene);
        var profile = VostleUtil.GetProfile();
        if (IsDue(ref last_count, between_counts)) LookForLosses(profile);
        if (IsDue(ref last_reading, between_readings))
            Mind(profile.Read(ProfileJson.Write(profile.data)) is not { IsPoorer: false }, "the next start would find the save damaged");
    }

    private bool IsDue(ref double last, double interval)
    {
        if (now - last < interval) return false;
        last = now;
        return true;
    }

    private void Listen(WorldGenerator generator)
    {
        generator.on_payout_tower_level += (floor, _, _) => Pay(floor, "");
        // Behind each new portal all maps pay again.
        generator.on_payout_aether_level += (map, _, _) => Pay(map, VostleUtil.GetProfile().data.last_engaged_event_instance_id);
    }

    private void Pay(WorldChunkIndex map, string portal) => Mind(!paid.Add((map, portal)), $"{map.world_id} {map} is paid twice {portal}".TrimEnd());

    private void LookForHangs(PlayScene scene)
    {
        var generator = scene.world_generator;
        Await(generator.IsTransitioning(), "the change of maps hangs", played);
        Await(scene.is_spawning, "the party neither comes nor goes", played);
        Await(scene.is_respawning, "the way home hangs", played);
        Await(scene.is_changing, "the change of parties hangs", played);
        Await(scene.GetPlayerParty()?.GetLeader() == null && !IsPlayerAsked(), "nobody leads", played);
        Await(Clock.Scale == 0 && !Pauser.instance.IsHeldBy(TravelModifierControls.pause_tag), "the game stands still", now, longest_pause);
        bool is_closed = EngineUtil.GetGUICanvas() is { Owner.IsLive: true } canvas && canvas.Get<Group>() is { IsOpen: false };
        Await(scene.world.IsLive && is_closed, "nothing can be pressed", now);
    }

    /// <summary>A new player has nobody before he has chosen.</summary>
    private static bool IsPlayerAsked() =>
        VostleUtil.GetProfile().data.character_inventory.Count == 0 || Objects.Find<AscentConsentScene>() != null || Objects.Find<WheelOfWoe>() != null;

    private void LookForLosses(VostleProfileModel profile)
    {
        var data = profile.data;
        Mind(data.gold < 0 || data.gems < 0 || data.tickets < 0 || data.num_tower_keys < 0, "somebody is in debt");
        foreach (long id in marching) Mind(profile.GetCharacterInstance(id) == null, $"monster {id} vanished out of a party");
        marching.Clear();
        foreach (var party in data.parties) marching.UnionWith(party.members);
        foreach (long id in marching) Mind(!data.character_inventory.Exists(one => one.id == id), $"a party lists monster {id}, whom nobody owns");
        var owned = data.character_inventory.Concat(data.character_vault).Concat(data.reroll_inventory).Select(static one => one.id).ToList();
        Mind(owned.Distinct().Count() < owned.Count, "a monster is there twice");
    }

    private void Await(bool is_so, string trouble, double time, double seconds = patience)
    {
        if (!is_so) since.Remove(trouble);
        else if (!since.TryAdd(trouble, time)) Mind(time - since[trouble] > seconds, trouble);
    }

    /// <summary>Each trouble is told once.</summary>
    private void Mind(bool is_so, string trouble)
    {
        if (is_so && told.Add(trouble)) Log.Error($"{trouble}, after {Clock.Now:0} s");
    }
}
