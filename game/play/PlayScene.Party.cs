using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>The player's party comes, goes and changes. A spawn and a despawn never overlap: they share a flag.</summary>
public partial class PlayScene
{
    private const float lane = 0.5f, step_ahead = 0.1f, fighting_distance = World.tile_width + step_ahead, rest_before_journey = 0.2f, breath = 1.2f, jump_time = 0.45f;
    private const int jumps_for_joy = 4;

    /// <summary>At home, in the world's own coordinates.</summary>
    public static readonly Vector2 spawn_location = new(2.96f, 0.5f);

    /// <summary>After a despawn still the old one, until the next spawn.</summary>
    public WorldParty? player_party;
    /// <summary>A spawn or a despawn runs.</summary>
    public bool is_spawning;
    /// <summary>The party is on its way home.</summary>
    public bool is_respawning;
    public bool is_changing;

    /// <summary>The party neither comes nor goes, and can be sent somewhere else.</summary>
    public bool IsPartyFree => !is_spawning && !is_respawning && !is_changing && !world_generator.IsTransitioning();

    public WorldParty? GetPlayerParty() => player_party;

    public bool IsChangingPlayerParty() => is_changing;

    /// <summary>The active one, or another when nobody is in it. None in a game without monsters.</summary>
    public static PartyInstance? FindPartyToSpawn()
    {
        var profile = VostleUtil.GetProfile();
        var active = profile.GetParty(profile.data.active_party_id);
        return active.members.Count > 0 ? active : profile.GetUnlockedParties().FirstOrDefault(party => party.members.Count > 0);
    }

    public void SpawnPlayerParty(PartyInstance party_instance, Vector2 spawn_loc, bool is_moving) =>
        Run(SpawnSteps(party_instance, spawn_loc, is_moving));

    public void DespawnPlayerParty(Action? on_complete) => Run(DespawnSteps(on_complete));

    public void ChangePlayerParty(int i, Action<WorldParty>? after_despawn, Action? after_respawn) =>
        Run(ChangePlayerParty_(i, after_despawn, after_respawn));

    public void DespawnAndRespawnAtHome() => Run(DespawnAndRespawnAtHome_(0));

    /// <summary>Home, but first there is time to be glad.</summary>
    public void CelebrateAndRespawnAtHome() => Run(DespawnAndRespawnAtHome_(jumps_for_joy));

    /// <summary>Home in the next dimension, where it is nearly as new as on the first day.</summary>
    public void Ascend(int dimension) => Run(Ascend_(dimension));

    private IEnumerator<Wait> Ascend_(int dimension)
    {
        yield return Wait.For(Run(DespawnAndRespawnAtHome_(0)));
        Moments.Show($"Dimension {dimension}!", Tone.Bright, "victory_clip");
        if (player_party is { } party) yield return Wait.For(Run(Cheer(party, jumps_for_joy)));
    }

    private static IEnumerator<Wait> Cheer(WorldParty party, int jumps)
    {
        party.Rest(jumps * jump_time);
        for (int i = 0; i < jumps; i++)
        {
            foreach (var member in party.members) member.Cheer();
            yield return Wait.RealSeconds(jump_time);
        }
    }

    public void FullyHealAllParties()
    {
        foreach (var party in VostleUtil.GetProfile().GetUnlockedParties()) party.Respawn(world);
    }

    private IEnumerator<Wait> SpawnSteps(PartyInstance party_instance, Vector2 spawn_loc, bool is_moving)
    {
        if (is_spawning) throw new InvalidOperationException("can't call SpawnPlayerParty while is_spawning is true");
        is_spawning = true;
        var party = player_party = new WorldParty(world, party_instance, spawn_loc);
        party.on_die += () => Run(FollowFallen(party));
        try
        {
            if (is_moving && party.GetLeader() is { } first)
            {
                if (first.state_machine.current_state is SpawnState spawn) spawn.next_state = new MoveState(first, first.state_machine);
                party.party_is_moving = true;
            }
            party.SetInvulnerable(true);
            while (!IsGone(party) && party.GetLeader() is not { state_machine.current_state: not SpawnState }) yield return Wait.Frame;
        }
        finally { is_spawning = false; }
        if (party.GetLeader() is { } leader)
        {
            Follow(leader);
            BindParty(party);
        }
        party.SetInvulnerable(false);
        // Its last member fell between the order to appear and the appearance.
        if (IsGone(party) && !party.GetIsDead()) Run(FollowFallen(party));
    }

    private static bool IsGone(WorldParty party) => party.GetIsDead() || party.GetViewMembers().Count == 0 && !party.HasPending();

    /// <summary>A party may fall while it appears, or while it is already being replaced.</summary>
    private IEnumerator<Wait> FollowFallen(WorldParty party)
    {
        // The last fall is seen before the way home begins.
        if (party == player_party && !is_respawning && FindNextStanding() < 0)
        {
            Moments.Show("Defeated", Tone.Main, "defeat_clip");
            Objects.Find<LastDefeat>()?.Note(world);
            yield return Wait.RealSeconds(breath);
            // What the last blow has won still lies there.
            using var treasures = Snapshot.Of(world.items);
            foreach (var treasure in treasures)
                if (treasure.gold_amount > 0) treasure.Collect();
        }
        while (is_changing || is_spawning || is_respawning || Pauser.instance.IsHeldBy(TravelModifierControls.pause_tag)) yield return Wait.Frame;
        if (party == player_party && !world_generator.awaiting_ascension) OnWipe();
    }

    /// <summary>Enemies have moved up to where the fallen stood. Nobody appears behind them.</summary>
    private float FindFirstEnemy()
    {
        float first = float.MaxValue;
        foreach (var enemy in world.characters)
            if (enemy is { allegiance: CharacterAllegiance.MONSTER, has_died: false }) first = MathF.Min(first, enemy.Owner.X);
        return first;
    }

    private void BindParty(WorldParty party)
    {
        world_generator.Init(world, party);
        travel_modifier_controls.Init(world_generator);
        controls.Init(party, this);
    }

    private IEnumerator<Wait> DespawnSteps(Action? on_complete)
    {
        if (is_spawning || player_party is not { } party) yield break;
        is_spawning = true;
        try
        {
            party.SetInvulnerable(true);
            using (var members = Snapshot.Of(party.GetViewMembers()))
                foreach (var member in members)
                    if (!member.has_died) member.state_machine.SetState(new DespawnState(member, member.state_machine));
            while (!HasVanished(party)) yield return Wait.Frame;
            party.Destroy();
            on_complete.Raise();
        }
        finally { is_spawning = false; }
    }

    private static bool HasVanished(WorldParty party) => IsGone(party) || party.GetLeader() is { state_machine.current_state: not DespawnState };

    /// <summary>Another saved party takes the place of the one on the map.</summary>
    public IEnumerator<Wait> ChangePlayerParty_(int i, Action<WorldParty>? after_despawn, Action? after_respawn)
    {
        var profile = VostleUtil.GetProfile();
        if (is_changing || is_spawning || is_respawning || !profile.IsPartyUnlocked(i) || profile.GetParty(i).GetFirstLiveIdx(world) < 0) yield break;
        is_changing = true;
        travel_modifier_controls.Continue();
        using var block = EngineUtil.BlockInterface();
        try
        {
            float og_x = MathF.Min(player_party?.GetCarIdx(0)?.Owner.X ?? spawn_location.X, FindFirstEnemy() - fighting_distance);
            bool was_moving = player_party?.party_is_moving == true;
            yield return Wait.For(Run(DespawnSteps(null)));
            var spawn = Run(SpawnSteps(profile.GetParty(i), new(og_x + step_ahead, lane), was_moving));
            after_despawn.Raise(player_party!);
            yield return Wait.For(spawn);
            after_respawn.Raise();
            profile.SetActivePartyIdx(PartyIDHelpers.ToPartyID(i));
            profile.SaveLocal();
        }
        finally { is_changing = false; }
    }

    /// <summary>The next party that still stands takes over; after the last one everybody goes home, from the tower with a prize.</summary>
    private void OnWipe()
    {
        int next = FindNextStanding();
        if (next >= 0)
        {
            // Revived in the last moment, the same one goes on.
            if (next != PartyIDHelpers.ToIdx(VostleUtil.GetProfile().data.active_party_id)) TellDefeat($"Team {next + 1} takes over");
            ChangePlayerParty(next, null, null);
            return;
        }
        if (IsNothingWeakerAhead()) TellDefeat("Wormholes in the shop lead back");
        else if (IsPastBoss()) TellDefeat("BEST MAP leads past the boss");
        if (world.GetCurrentChunk()?.idx.world_id != WorldID.TOWER || wheel_of_woe_fab == null)
        {
            DespawnAndRespawnAtHome();
            return;
        }
        var fallen = player_party;
        Templates.Make<WheelOfWoe>(wheel_of_woe_fab, EngineUtil.GetGUICanvas()!.Owner).Init(() =>
        {
            // Whoever has gone home by himself meanwhile is not sent there again; nor is anybody when the whole scene ends.
            if (IsLive && fallen == player_party) DespawnAndRespawnAtHome();
        });
    }

    /// <summary>With the picture of who has won.</summary>
    private void TellDefeat(string what_now)
    {
        var winner = world.characters.Find(static body => body is { allegiance: CharacterAllegiance.MONSTER, has_died: false })?.instance ?? player_party!.instance_members.FirstOrDefault();
        if (winner != null) notifications.Queue(new("TEAM BEATEN", what_now, winner.def.personality) { is_quiet = true });
    }

    /// <summary>Whoever can't win the first fights of a later dimension gets no further by fighting: only a wormhole leads out of it.</summary>
    private bool IsNothingWeakerAhead() =>
        shop_overlay_launcher.shop_overlay_fab != null && world.GetCurrentChunk()?.idx is { world_id: WorldID.REGULAR, depth_idx: > 0, distance_idx: 1 };

    /// <summary>He stands there again until the outpost behind him is taken.</summary>
    private bool IsPastBoss() =>
        world.GetCurrentChunk()?.idx is { world_id: WorldID.REGULAR } here && WorldSegmentDefStores.Get(WorldID.REGULAR)!.IsPastBoss(here, VostleUtil.GetProfile().data.furthest_outpost_reached_idx);

    /// <summary>The first party with somebody who can fight, or -1.</summary>
    private int FindNextStanding()
    {
        var profile = VostleUtil.GetProfile();
        for (int i = 0; i < profile.data.parties.Count; i++)
            if (profile.IsPartyUnlocked(i) && profile.GetParty(i).GetFirstLiveIdx(world) >= 0) return i;
        return -1;
    }

    private IEnumerator<Wait> DespawnAndRespawnAtHome_(int jumps)
    {
        if (is_spawning || is_respawning) yield break;
        is_respawning = true;
        travel_modifier_controls.Continue();
        try
        {
            if (jumps > 0 && player_party is { } winners)
            {
                winners.SetInvulnerable(true);
                yield return Wait.For(Run(Cheer(winners, jumps)));
            }
            var despawn = Run(DespawnSteps(null));
            yield return Wait.RealSeconds(rest_before_journey);
            while (world_generator.IsTransitioning()) yield return Wait.Frame;
            var profile = VostleUtil.GetProfile();
            bool has_arrived = false;
            world_generator.TransitionToChunkIdx(new(profile.data.furthest_map_reached_idx.depth_idx, 0, WorldID.REGULAR), 0, null, () => has_arrived = true, null);
            yield return Wait.For(despawn);
            while (!has_arrived) yield return Wait.Frame;
            FullyHealAllParties();
            if (FindPartyToSpawn() is { } party) yield return Wait.For(Run(SpawnSteps(party, spawn_location, false)));
        }
        finally { is_respawning = false; }
    }
}
