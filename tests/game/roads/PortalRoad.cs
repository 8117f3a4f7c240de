/*
 * Plays one event world per case, after moving the clock to a day on which its portal is expected.
 * The theory goes through Enter three times, and each time the team has to be at home first,
 * brought there by GoHome or by the game after the boss. Between the visits progress is written
 * straight into the profile, so that just the first map, the boss and the maps around the event's
 * end are really fought.
 */
using Engine;
using Vostle;

namespace Tests;

/// <summary>Through the portal of each event world: its first map, its boss, and on when the portal has closed behind the team.</summary>
public sealed class PortalRoad : Road
{
    private static AetherEntryScene? Entry => Objects.Find<AetherEntryScene>();

    private static VostleProfileData Data => Profile.data;

    [Theory]
    [InlineData(WorldID.DARK_CARNIVAL, 5)]
    [InlineData(WorldID.DREAMWORLD_II, 40)]
    [InlineData(WorldID.BIZARRO_WORLD, 68)]
    [InlineData(WorldID.PIRATES_COVE, 96)]
    public void There_and_back(WorldID world, int days)
    {
        // Each case puts its world into the picture names, or the four cases, which all count
        // their stations from 1, would overwrite each other's files.
        title += $" {world}";
        PlayAtHome();
        Profile.SetTutorialProgress("startup", 1);
        Profile.SetTutorialProgress("rarity_boost", 1);
        Data.furthest_outpost_reached_idx = new(0, 5, WorldID.REGULAR);
        Profile.AddGems(1000, SourcesAndSinks.CODE);
        Profile.SaveLocalInstant();
        StartAgain(days * 24);
        Play();
        foreach (var one in Scene.GetPlayerParty()!.instance_members) one.SetLevel(5_000_000);
        Reach("a portal is open", static () => Objects.Find<AetherPortal>() != null, 10);
        Uncover();

        Enter();
        Assert.Equal(new(0, 0, world), Map.idx);
        Reach("the first map is beaten", static () => Map.idx.distance_idx == 1 && HasParty, 120);
        Assert.Equal((3, new(0, 1, world)), (Data.tickets, Data.furthest_aether_map_reached_idx));
        host.Run(2);
        Station("the second one");
        GoHome();

        // Nobody wants to watch the next fifty.
        Data.furthest_aether_map_reached_idx = new(0, 49, world);
        Enter();
        Station("the boss");
        // Map 49 is the last of its depth, so beating it moves the furthest index from (0, 49) to
        // (1, 0).
        Reach("it is beaten", () => Data.furthest_aether_map_reached_idx == new WorldChunkIndex(1, 0, world), 180);
        var reward = VostleUtil.GetAetherEventHost()!.GetCurrentEvent()!.boss_reward;
        Assert.Contains(Data.character_inventory, one => one.def.personality == reward);
        // Tickets add up over the visits: 3 after the first map, 13 after the boss, and 19 once
        // the maps (1, 0) and (1, 1) are won as well.
        Assert.Equal(13, Data.tickets);
        Reach("home with its monster", static () => HasParty && Map.idx.IsHome(), 20);

        Enter();
        Assert.Equal(new(1, 0, world), Map.idx);
        // The clock jumps by just the time the event has left, while the team is still inside.
        QVTime.instance.NetworkNowSecs += VostleUtil.GetAetherEventHost()!.GetTimeUntilCurrentEventEnds().TotalSeconds;
        Reach("the portal closes", static () => VostleUtil.GetAetherEventHost()!.GetCurrentEvent() == null, 40);
        Reach("the team goes on", () => Map.idx == new WorldChunkIndex(1, 2, world) && HasParty, 300);
        Assert.Equal((19, new(1, 2, world)), (Data.tickets, Data.furthest_aether_map_reached_idx));
        GoHome();
        Assert.Null(Objects.Find<AetherPortal>());
    }

    private void Enter()
    {
        host.RunUntil(static () => Objects.Find<AetherPortal>() != null, 5);
        host.Run(0.5f);
        Press(Objects.Find<AetherPortal>()!.button);
        Station("what awaits one there");
        Press(Entry!.enter_button);
        Reach("through the portal", static () => HasParty && !Map.idx.IsHome(), 10);
    }

    private void GoHome()
    {
        Press(Scene.fast_travel_ui.home_button);
        Reach("home", static () => HasParty && Map.idx.IsHome(), 20);
    }
}
