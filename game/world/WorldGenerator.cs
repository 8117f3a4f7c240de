using Engine;

namespace Vostle;

/// <summary>Leads the party from map to map.</summary>
public sealed class WorldGenerator : Component, IFrame
{
    /// <summary>The screen is covered, the new map not yet there. With whether it is accursed.</summary>
    public Action<WorldChunkIndex, bool>? on_fade_complete;
    public Action<WorldChunkIndex>? on_beat_tower_level;
    public Action<WorldChunkIndex>? on_beat_aether_level;
    /// <summary>The floor, the gems and the monsters.</summary>
    public Action<WorldChunkIndex, long, List<CharacterInstance>>? on_payout_tower_level;
    /// <summary>The map, the tickets and its boss.</summary>
    public Action<WorldChunkIndex, long, CharacterInstance?>? on_payout_aether_level;
    /// <summary>Hold mode sends the party home.</summary>
    public Action? on_farm;

    public World world;
    public WorldParty party;
    public TransitionOverlay transition_overlay;
    public AccursedEventHost accursed_event_host;
    public TravelMode travel_mode;
    public bool is_inited;
    public bool is_transitioning;
    /// <summary>The last map of a dimension was beaten, the player asked whether to go on.</summary>
    public bool awaiting_ascension;
    public int dir = 1;

    /// <summary>After every spawn of the player's party.</summary>
    public void Init(World world, WorldParty party)
    {
        this.world = world;
        this.party = party;
        travel_mode = VostleUtil.GetProfile().data.travel_mode;
        is_inited = true;
    }

    public void Frame(float dt) { }

    /// <summary>
    /// Does nothing while a transition runs. <paramref name="on_fade_complete"/>: the screen is covered;
    /// <paramref name="on_before_fade_in"/>: the new map stands, the party is on it.
    /// </summary>
    public void TransitionToChunkIdx(WorldChunkIndex wci, int dir, Action? on_fade_complete, Action? on_before_fade_in, Action? on_complete) { }

    public bool IsTransitioning() => is_transitioning;

    public void SetTravelMode(TravelMode mode) => travel_mode = mode;

    public TravelMode GetTravelMode() => travel_mode;
}
