using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>The player's party comes, goes and changes. A spawn and a despawn never overlap: they share a flag.</summary>
public partial class PlayScene
{
    /// <summary>Where the next party appears, in the world's own units: its height, and how far ahead of the last one.</summary>
    private const float lane = 0.5f, step_ahead = 0.1f;
    /// <summary>Seconds.</summary>
    private const float rest_before_journey = 0.2f, jump_time = 0.45f;
    private const int jumps_for_joy = 4;

    /// <summary>Where the party stands at home, in the world's own coordinates.</summary>
    public static readonly Vector2 spawn_location = new(2.96f, 0.5f);

    /// <summary>The party on the map. After a despawn it is still the old one, until the next spawn.</summary>
    public WorldParty? player_party;
    /// <summary>True while a spawn or a despawn runs.</summary>
    public bool is_spawning;
    /// <summary>True while the party is led home.</summary>
    public bool is_respawning;
    /// <summary>True while another saved party takes over.</summary>
    public bool is_changing;

    /// <summary>Whether the party neither comes nor goes, though it may be on its way to the next map.</summary>
    public bool IsPartyWhole => !is_spawning && !is_respawning && !is_changing;

    /// <summary>Whether the party can be sent somewhere else.</summary>
    public bool IsPartyFree => IsPartyWhole && !world_generator.IsTransitioning();

    public WorldParty? GetPlayerParty() => player_party;

    public bool IsChangingPlayerParty() => is_changing;

    /// <summary>The active saved party, or another one when that is empty. None in a game without monsters.</summary>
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

    public void DespawnAndRespawnAtHome() => Run(DespawnAndRespawnAtHome_());

    /// <summary>Leads the party to the home of the next dimension, where it jumps for joy.</summary>
    public void Ascend(int dimension) => Run(Ascend_(dimension));

    private IEnumerator<Wait> Ascend_(int dimension)
    {
        yield return Wait.For(Run(DespawnAndRespawnAtHome_()));
        Moments.Show($"Dimension {dimension}!", Tone.Bright, "victory_clip");
        for (int i = 0; i < jumps_for_joy; i++)
        {
            player_party?.Cheer();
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
            // The party is told so even when nobody leads it yet: whoever does later, or takes over from it, walks on.
            party.party_is_moving = is_moving;
            if (is_moving && party.GetLeader() is { state_machine.current_state: SpawnState spawn } first)
                spawn.next_state = new MoveState(first, first.state_machine);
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
        // The last member fell before the party had appeared.
        if (IsGone(party) && !party.GetIsDead()) Run(FollowFallen(party));
    }

    private static bool IsGone(WorldParty party) => party.GetIsDead() || party.GetViewMembers().Count == 0 && !party.HasPending();

    /// <summary>Answers a defeat, as soon as no party comes or goes: one may fall while it appears, or while it is being replaced.</summary>
    private IEnumerator<Wait> FollowFallen(WorldParty party)
    {
        while (is_changing || is_spawning || is_respawning) yield return Wait.Frame;
        if (party == player_party && !world_generator.awaiting_ascension) OnWipe();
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
        using var block = EngineUtil.BlockInterface();
        try
        {
            // A party that fell while it appeared has left no train, and the next one mustn't appear behind the enemies.
            float og_x = player_party?.GetCarIdx(0)?.Owner.X ?? player_party?.location.X - step_ahead ?? spawn_location.X;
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
            ChangePlayerParty(next, null, null);
            return;
        }
        if (world.GetCurrentChunk()?.idx.world_id != WorldID.TOWER || wheel_of_woe_fab == null)
        {
            Moments.Show("Defeated", Tone.Main, "defeat_clip");
            DespawnAndRespawnAtHome();
            return;
        }
        var fallen = player_party;
        Templates.Make<WheelOfWoe>(wheel_of_woe_fab, EngineUtil.GetGUICanvas()!.Owner).Init(() =>
        {
            // The party may have come home another way meanwhile, or the whole scene may have ended.
            if (IsLive && fallen == player_party) DespawnAndRespawnAtHome();
        });
    }

    /// <summary>The first party with somebody who can fight, or -1.</summary>
    private int FindNextStanding()
    {
        var profile = VostleUtil.GetProfile();
        for (int i = 0; i < profile.data.parties.Count; i++)
            if (profile.IsPartyUnlocked(i) && profile.GetParty(i).GetFirstLiveIdx(world) >= 0) return i;
        return -1;
    }

    private IEnumerator<Wait> DespawnAndRespawnAtHome_()
    {
        if (is_spawning || is_respawning) yield break;
        is_respawning = true;
        try
        {
            var despawn = Run(DespawnSteps(null));
            yield return Wait.RealSeconds(rest_before_journey);
            while (world_generator.IsTransitioning()) yield return Wait.Frame;
            var home = new WorldChunkIndex(VostleUtil.GetProfile().data.furthest_map_reached_idx.depth_idx, 0, WorldID.REGULAR);
            bool has_arrived = false;
            world_generator.TransitionToChunkIdx(home, 0, null, () => has_arrived = true, null);
            yield return Wait.For(despawn);
            while (!has_arrived) yield return Wait.Frame;
            FullyHealAllParties();
            if (FindPartyToSpawn() is { } party) yield return Wait.For(Run(SpawnSteps(party, spawn_location, false)));
        }
        finally { is_respawning = false; }
    }
}
