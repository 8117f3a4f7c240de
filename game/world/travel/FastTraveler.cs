using Engine;

namespace Vostle;

/// <summary>Takes the party to far places, for a fare. What can't be done costs nothing.</summary>
public sealed class FastTraveler(PlayScene play_scene)
{
    /// <summary>Gems for the day's first entry without a key, and the factor by which each further one costs more.</summary>
    private const int first_entry_price = 15;
    private const float entry_price_growth = 1.5f;
    /// <summary>The first floor of the tower, counted from 0, that only players of the second dimension may enter.</summary>
    private const int floor_of_next_dimension = 5;
    /// <summary>Seconds for which a journey isn't saved: whoever quits before it has begun keeps the fare.</summary>
    private const float until_arrival = 1;

    private readonly World world = play_scene.world;
    private readonly WorldGenerator world_generator = play_scene.world_generator;
    private readonly AetherEventHost? aether_event_host = VostleUtil.GetAetherEventHost();

    /// <summary>Raised with the name of the destination.</summary>
    public Action<string>? on_travel;
    public readonly PlayScene play_scene = play_scene;

    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    private static WorldSegmentDefStore Map => WorldSegmentDefStores.Get(WorldID.REGULAR)!;

    public int furthest_map_price => 10;

    /// <summary>The fare to the map past the furthest outpost of the furthest dimension, or past its first one while none is claimed.</summary>
    public long furthest_outpost_price
    {
        get
        {
            WorldChunkIndex outpost = Profile.data.furthest_outpost_reached_idx, map = Profile.data.furthest_map_reached_idx;
            if (outpost.distance_idx != 0 && outpost.depth_idx >= map.depth_idx) return GetOutpostPrice(outpost);
            var home = new WorldChunkIndex(map.depth_idx, 0, WorldID.REGULAR);
            return GetOutpostPrice(home with { distance_idx = Map.GetNextOutpostIdx(home) });
        }
    }

    /// <summary>The fare to the map past an outpost: a part of the gold that lies between it and the next one.</summary>
    public long GetOutpostPrice(WorldChunkIndex dest_outpost_idx)
    {
        int next = Map.GetNextOutpostIdx(dest_outpost_idx);
        if (next == int.MaxValue) next = Map.GetWorldLength(dest_outpost_idx.depth_idx);
        int span = next - dest_outpost_idx.distance_idx;
        int middle = (Map.GetAbsoluteIdx(dest_outpost_idx) + Map.GetAbsoluteIdx(dest_outpost_idx with { distance_idx = next })) / 2;
        return RoundFare(span * GoldDropHelpers.AutoGoldDropToLong(middle, CharacterRarity.COMMON, false) * 13);
    }

    internal static long RoundFare(long gold) => Math.Max(1, (long)(gold * 0.3 / 500) * 500);

    /// <summary>Whether the party is at home, from where all journeys begin.</summary>
    public bool CanTravel() => play_scene.GetPlayerParty() != null && world.GetCurrentChunk().OrNone()?.idx.IsHome() == true;

    public bool CanAffordFurthestMap() => Profile.data.gems >= furthest_map_price;
    public bool CanAffordFurthestOutpost() => Profile.data.gold >= furthest_outpost_price;

    public bool CanAffordTower()
    {
        var price = GetTowerEntryPrice();
        return Profile.data.mono_furthest_map_reached_idx.depth_idx >= price.min_dimension_reached
            && CanPay(Profile.data.num_tower_keys, price.keys, price.gems);
    }

    public bool CanAffordAether()
    {
        var price = GetAetherEntryPrice();
        return aether_event_host?.GetCurrentEvent() != null && CanPay(Profile.data.num_aether_keys, price.keys, price.gems);
    }

    private static bool CanPay(int keys_held, int keys, int gems) => keys > 0 ? keys_held >= keys : Profile.data.gems >= gems;

    public static TowerEntryPrice GetTowerEntryPrice()
    {
        var data = Profile.data;
        var (keys, gems) = GetEntryPrice(data.num_tower_keys, data.num_paid_tower_attempts_today);
        bool needs_next_dimension = data.furthest_tower_map_reached_idx == new WorldChunkIndex(0, floor_of_next_dimension, WorldID.TOWER);
        return new() { keys = keys, gems = gems, min_dimension_reached = needs_next_dimension ? 1 : 0 };
    }

    public static AetherPrice GetAetherEntryPrice()
    {
        var (keys, gems) = GetEntryPrice(Profile.data.num_aether_keys, Profile.data.num_paid_aether_attempts_today);
        return new() { keys = keys, gems = gems };
    }

    /// <summary>A key, or gems that grow with each entry bought today.</summary>
    private static (int keys, int gems) GetEntryPrice(int keys_held, int num_paid_today) =>
        keys_held >= 1 ? (1, 0) : (0, (int)(first_entry_price * MathF.Pow(entry_price_growth, num_paid_today)));

    // Each journey calls back once, before it returns, with whether the party is under way.

    public void GoToFurthestMap(Action<bool> on_complete)
    {
        bool can_go = IsFree() && CanAffordFurthestMap();
        if (can_go)
        {
            Profile.PostponeSave(until_arrival);
            Profile.AddGems(-furthest_map_price, SourcesAndSinks.FAST_TRAVEL);
            Go(Profile.data.furthest_map_reached_idx);
            FillTapBattery();
            on_travel.Raise("furthest_map");
        }
        on_complete(can_go);
    }

    public void GoToFurthestOutpost(Action<bool> on_complete)
    {
        long price = furthest_outpost_price;
        bool can_go = IsFree() && Profile.data.gold >= price;
        if (can_go)
        {
            Profile.PostponeSave(until_arrival);
            Profile.AddGold(-price, SourcesAndSinks.FAST_TRAVEL);
            var outpost = Profile.data.furthest_outpost_reached_idx;
            Go(new(outpost.depth_idx, outpost.distance_idx + 1, WorldID.REGULAR));
            FillTapBattery();
            on_travel.Raise("furthest_outpost");
        }
        on_complete(can_go);
    }

    /// <summary>Sends the party out on foot. One that has just fallen or is being led home can't go.</summary>
    public void GoToFirstMap(Action<bool> on_complete)
    {
        bool can_go = play_scene.GetPlayerParty()?.GetLeader() is { state_machine.current_state: not DespawnState };
        if (can_go)
        {
            play_scene.GetPlayerParty()!.Move(1);
            on_travel.Raise("first_map");
        }
        on_complete(can_go);
    }

    public void GoToTower(Action<bool> on_complete)
    {
        var (data, price) = (Profile.data, GetTowerEntryPrice());
        var floor = data.furthest_tower_map_reached_idx;
        bool can_go = IsFree() && floor.distance_idx < WorldSegmentDefStores.Get(WorldID.TOWER)!.GetWorldLength(floor.depth_idx)
            && CanPay(data.num_tower_keys, price.keys, price.gems);
        if (can_go)
        {
            Profile.PostponeSave(until_arrival);
            if (price.keys > 0) Profile.AddTowerKeys(-price.keys, SourcesAndSinks.TOWER_ATTEMPT);
            else
            {
                Profile.AddGems(-price.gems, SourcesAndSinks.TOWER_ATTEMPT);
                data.num_paid_tower_attempts_today++;
            }
            Go(floor with { world_id = WorldID.TOWER });
            on_travel.Raise("tower");
            Profile.SaveLocal();
        }
        on_complete(can_go);
    }

    public void GoToAether(Action<bool> on_complete)
    {
        var (data, price) = (Profile.data, GetAetherEntryPrice());
        var entry = CanAffordAether() ? aether_event_host!.GetNextEntryChunkIdx() : new(0, 0, WorldID.NONE);
        bool can_go = IsFree() && entry.world_id != WorldID.NONE && WorldSegmentDefStores.Get(entry.world_id) != null;
        if (can_go)
        {
            Profile.PostponeSave(until_arrival);
            if (price.keys > 0) Profile.AddAetherKeys(-price.keys, SourcesAndSinks.AETHER_ATTEMPT);
            else
            {
                Profile.AddGems(-price.gems, SourcesAndSinks.AETHER_ATTEMPT);
                data.num_paid_aether_attempts_today++;
            }
            Go(entry);
            on_travel.Raise("aether");
            Profile.SaveLocal();
        }
        on_complete(can_go);
    }

    public void GoToHome()
    {
        play_scene.DespawnAndRespawnAtHome();
        on_travel.Raise("home");
    }

    /// <summary>A journey that begins during another one would be dropped after it was paid.</summary>
    private bool IsFree() => play_scene.IsPartyFree && play_scene.GetPlayerParty()?.GetIsDead() == false;

    private void Go(WorldChunkIndex idx) => world_generator.TransitionToChunkIdx(idx, 1, null, null, null);

    private void FillTapBattery() => play_scene.tap_battery.SetLevel(play_scene.tap_battery.GetMaxBonus() + 1);
}
