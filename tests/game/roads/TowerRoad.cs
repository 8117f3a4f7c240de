/*
 * Loses once, then climbs 20 floors in each of 3 towers, 60 climbs in a single test. Enter is the
 * shared way in: it refills the keys, waits until the team is at home and goes through the door.
 * Spin and Climb both start with it and rely on the game to bring the team home afterwards.
 */
using Engine;
using Vostle;

namespace Tests;

/// <summary>Up the whole tower, a floor a day. The first try ends with a spin for comfort.</summary>
public sealed class TowerRoad : Road
{
    private const int floors = 20, towers = 3;

    private static VostleProfileData Data => Profile.data;

    private static bool IsAtHome => HasParty && Map.idx.IsHome();

    private static IEnumerable<CharacterInstance> Team => Scene.GetPlayerParty()!.instance_members;

    [Fact]
    public void A_fall_a_spin_and_every_floor_to_the_top()
    {
        PlayAtHome();
        Uncover();
        Data.furthest_map_reached_idx = Data.mono_furthest_map_reached_idx = new(1, 3, WorldID.REGULAR);
        Spin();
        // The spin has to come first, as the wheel is reached by a team that falls, and at this
        // level it is meant to win.
        foreach (var one in Team) one.SetLevel(5_000_000_000_000);
        for (int floor = 0; floor < floors * towers; floor++) Climb(floor);
        host.Run(10);
        CloseOffers();
        Station("the whole tower");
        Press(Scene.fast_travel_ui.tower_button);
        Station("beyond the top");
    }

    private void Enter()
    {
        Profile.ReplenishTowerKeys();
        Assert.True(host.RunUntil(static () => IsAtHome && Scene.fast_travel_ui.tower_button.IsLive, 30));
        host.Run(1);
        CloseOffers();
        Press(Scene.fast_travel_ui.tower_button);
        Press(Objects.Find<TowerEntryScene>()!.enter_button);
        Assert.True(host.RunUntil(static () => HasParty && Map.idx.world_id == WorldID.TOWER, 10));
        // Entering uses up the refilled keys, so each climb depends on a new refill.
        Assert.Equal(0, Data.num_tower_keys);
    }

    private void Spin()
    {
        Enter();
        Station("too strong for them");
        Reach("the wheel", static () => Objects.Find<WheelOfWoe>() != null, 120);
        host.Run(1);
        var before = GetPrizes();
        Press(Objects.Find<WheelOfWoe>()!.spin_button);
        Station("it turns");
        Reach("a prize", () => GetPrizes() != before, 20);
        Reach("home again", static () => IsAtHome && Objects.Find<WheelOfWoe>() == null, 20);
    }

    /// <summary>
    /// Tuples compare by value, so a change in any one of the four counts as a prize, whatever the
    /// wheel gave.
    /// </summary>
    private static (long, long, int, int) GetPrizes() => (Data.gold, Data.gems, Data.num_tower_keys, Data.character_inventory.Count);

    private void Climb(int floor)
    {
        // The furthest index once this floor is beaten: floor 18 gives (0, 19), floor 19 gives (1,
        // 0), and the last one, 59, gives (3, 0).
        var next = new WorldChunkIndex((floor + 1) / floors, (floor + 1) % floors, WorldID.TOWER);
        int monsters = Data.character_inventory.Count;
        Enter();
        // Floors count from 0 here and from 1 in the names, so the pictures show floors 5, 10, 15
        // and so on.
        if (floor % 5 == 4) Station($"floor {floor + 1}");
        // Some of them rise again and again.
        Assert.True(host.RunUntil(() => Data.furthest_tower_map_reached_idx == next, 900, 1 / 30f), $"floor {floor + 1}");
        Assert.True(Data.character_inventory.Count > monsters);
        host.Run(2);
        if (floor % 5 == 4) Station($"floor {floor + 1} is beaten");
    }
}
