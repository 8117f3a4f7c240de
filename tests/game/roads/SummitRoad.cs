/*
 * Starts near map 98 with a strong team and goes through the tower, the boss and the question
 * after him, with a restart while that question is open. No answer is given on the first run, so
 * the second one has to fight him again before the dimension can change. Trips go through the real
 * buttons, and the profile is written to just once, at the start.
 */
using Engine;
using Vostle;

namespace Tests;

/// <summary>A strong team climbs the tower's first floor, beats the last boss and moves on to the next dimension.</summary>
public sealed class SummitRoad : Road
{
    [Fact]
    public void Tower_boss_and_the_next_dimension()
    {
        PlayAtHome();
        Uncover();
        var data = Profile.data;
        data.furthest_map_reached_idx = data.mono_furthest_map_reached_idx = new(0, 98, WorldID.REGULAR);
        foreach (var one in Scene.GetPlayerParty()!.instance_members) one.SetLevel(5000);
        // Gems for the trip to the furthest map, at the price that the traveler itself names for
        // it.
        Profile.AddGems(Scene.fast_travel_ui.fast_traveler.furthest_map_price, SourcesAndSinks.CODE);
        host.Run(1);

        Press(Scene.fast_travel_ui.tower_button);
        Station("the door of the tower");
        Press(Objects.Find<TowerEntryScene>()!.enter_button);
        Reach("its first floor", static () => HasParty && Map.idx.world_id == WorldID.TOWER, 10);
        Reach("beaten", () => data.furthest_tower_map_reached_idx.distance_idx == 1, 120);
        Reach("home with the reward", static () => HasParty && Map.idx.IsHome(), 20);

        host.Run(1);
        Press(Scene.fast_travel_ui.furthest_map_button);
        Press(Scene.fast_travel_ui.furthest_map_button);
        Reach("the last boss", static () => HasParty && BiomeIDHelpers.IsBoss(Map.GetBiome()), 180);
        Reach("the way on", static () => Objects.Find<AscentConsentScene>() != null, 180);
        host.Run(3);
        // Who leaves without an answer finds the team at home, and has to beat him again.
        StartAgain(hours: 1);
        Play();
        Uncover();
        // The local is read again after the restart, since the old one may point to the profile of
        // the run before.
        data = Profile.data;
        Press(Scene.fast_travel_ui.furthest_map_button);
        Press(Scene.fast_travel_ui.furthest_map_button);
        // Press asserts that the button is interactable, so it is not enough to wait for the
        // scene.
        Reach("asked again", static () => Objects.Find<AscentConsentScene>() is { yes_button.IsInteractable: true }, 360);
        // An offer may have opened over the question and would take the tap.
        CloseOffers();
        Press(Objects.Find<AscentConsentScene>()!.yes_button);
        Reach("the next dimension", static () => HasParty && Map.idx is { depth_idx: 1, distance_idx: 0 }, 20);

        host.Run(1);
        long gold = data.gold;
        Press(Scene.fast_travel_ui.first_map_button);
        Reach("its first maps", static () => HasParty && Map.idx is { depth_idx: 1, distance_idx: 3 }, 180);
        Assert.True(data.gold > gold);
        Press(Scene.fast_travel_ui.home_button);
        Reach("home is there now", static () => HasParty && Map.idx is { depth_idx: 1, distance_idx: 0 }, 20);
    }
}
