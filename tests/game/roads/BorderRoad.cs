/*
 * Walks one team out past the first outpost, lets it be beaten, and follows both ways back: the
 * paid trip to the outpost and the button home. Strength is steered through the levels alone, 40
 * to win and 1 to lose, while the fights themselves are left to the game.
 */
using Vostle;

namespace Tests;

/// <summary>Outward, past the first outpost, down, home, and out again.</summary>
public sealed class BorderRoad : Road
{
    private IEnumerable<CharacterInstance> Team => Scene.GetPlayerParty()!.instance_members;

    [Fact]
    public void Outpost_defeat_and_the_ways_back()
    {
        Play();
        Uncover();
        foreach (var one in Team) one.SetLevel(40);
        Press(Scene.fast_travel_ui.first_map_button);
        Reach("the first outpost is taken", () => Profile.data.furthest_outpost_reached_idx.distance_idx > 0, 400);
        var outpost = Profile.data.furthest_outpost_reached_idx;
        // Waits until an enemy has been hurt beyond the outpost, so the levels drop in the middle
        // of a fight.
        Reach("harder fights", () => Map.idx.distance_idx > outpost.distance_idx && Map.parties.Any(party => party.GetViewMembers().Any(one => one.instance.hp < one.GetMaxHP())), 60);

        foreach (var one in Team) one.SetLevel(1);
        // The party may already be gone when it is looked at, so a missing one counts as beaten.
        Reach("defeat", () => Scene.GetPlayerParty() is not { } party || party.GetIsDead(), 60);
        Reach("everybody is home and well", () => HasParty && Map.idx.IsHome() && Team.All(static one => one.hp == one.max_hp), 20);

        var travel = Scene.fast_travel_ui;
        Profile.AddGold(travel.fast_traveler.furthest_outpost_price, SourcesAndSinks.LOOT);
        host.Run(1);
        Press(travel.furthest_outpost_button, 3);
        Station("back at the outpost");
        // The trip ends one map past the outpost. Math.Min turns any gold left over into 0 and
        // lets a debt through: 12 gives 0, -5 gives -5.
        Assert.Equal((outpost.distance_idx + 1, 0), (Map.idx.distance_idx, (int)Math.Min(0, Profile.data.gold)));

        Press(travel.home_button, 4);
        Reach("home by itself", () => HasParty && Map.idx.IsHome(), 10);
        host.Run(1);
        Press(travel.first_map_button);
        Reach("on foot", () => Map.idx.distance_idx == 1, 15);
    }
}
