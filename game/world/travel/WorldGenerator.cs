using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Leads the party from map to map.</summary>
public sealed partial class WorldGenerator : Component, IFrame
{
    /// <summary>Raised when the screen is covered and the new map isn't there yet, with whether that one is accursed.</summary>
    public Action<WorldChunkIndex, bool>? on_fade_complete;
    public Action<WorldChunkIndex>? on_beat_tower_level;
    public Action<WorldChunkIndex>? on_beat_aether_level;
    /// <summary>Raised with the floor, the gems and the monsters.</summary>
    public Action<WorldChunkIndex, long, List<CharacterInstance>>? on_payout_tower_level;
    /// <summary>Raised with the map, the tickets and its boss.</summary>
    public Action<WorldChunkIndex, long, CharacterInstance?>? on_payout_aether_level;
    /// <summary>Raised when hold mode sends the party home.</summary>
    public Action? on_farm;

    public World world;
    public WorldParty party;
    public PlayScene play_scene;
    public TransitionOverlay transition_overlay;
    public AccursedEventHost accursed_event_host;
    public AetherEventHost aether_event_host;
    public TravelMode travel_mode;
    public bool is_inited;
    public bool is_transitioning;
    /// <summary>True while the player is asked whether to go on to the next dimension.</summary>
    public bool awaiting_ascension;
    /// <summary>The direction of the last change of maps: 1 into a map, 0 for the return home.</summary>
    public int dir = 1;

    /// <summary>Called after every spawn of the player's party.</summary>
    public void Init(World world, WorldParty party)
    {
        this.world = world;
        this.party = party;
        travel_mode = VostleUtil.GetProfile().data.travel_mode;
        is_inited = true;
    }

    public void Frame(float dt)
    {
        // At the end of a map a question may wait, which nobody could answer in the player's pause.
        if (Pauser.instance.IsHeldBy(TravelModifierControls.pause_tag)) return;
        if (awaiting_ascension) KeepAsking();
        // While a party is led home, neither the old one nor the one at home can beat a map.
        if (!is_inited || awaiting_ascension || play_scene.is_respawning) return;
        if (party.GetLeader() == null || world.GetCurrentChunk() is not { } chunk) return;
        int side = GetPositionOfPartyLeaderRelativeToMapEdges(chunk);
        if (side < 0) play_scene.DespawnAndRespawnAtHome();
        if (side <= 0) return;
        var profile = VostleUtil.GetProfile();
        if (chunk.idx.world_id == WorldID.TOWER) BeatTowerMap(profile, chunk);
        else if (WorldDataHelpers.IsAether(chunk.idx.world_id)) BeatAetherMap(profile, chunk);
        else BeatRegularMap(profile, chunk);
    }

    /// <summary>-1 left of the map, 1 past its right edge, 0 on it and whenever it can't be told.</summary>
    public int GetPositionOfPartyLeaderRelativeToMapEdges(WorldChunk? current_chunk)
    {
        var leader = party.GetLeader();
        if (leader == null || !current_chunk.Exists() || is_transitioning || leader.IsInvulnerable() || !party.HasGridTrain()) return 0;
        if (party.GetTileIdx() != party.GetTileIdxOfCarIdx(0)) return 0;
        // The home map ends at the right edge of the screen.
        if (current_chunk.idx.IsHome() && EngineUtil.GetMainCamera() is { } camera
            && leader.Owner.WorldPosition.X > camera.ToWorld(new Vector2(Screen.Width, 0)).X) return 1;
        var (left, right) = current_chunk.GetLocalEdges();
        return leader.Owner.X > right ? 1 : leader.Owner.X < left ? -1 : 0;
    }

    public bool IsTransitioning() => is_transitioning;

    public void SetTravelMode(TravelMode mode) => travel_mode = mode;

    public TravelMode GetTravelMode() => travel_mode;
}
