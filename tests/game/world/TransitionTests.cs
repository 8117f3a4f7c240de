/*
 * Checks that journeys between maps survive whatever interrupts them, and that their callbacks
 * come in a fixed order. A test brings the party into some phase of a transition, triggers another
 * event, lets things settle and then looks at map, party and leftovers. Map, party and generator
 * come from the base class and are read afresh after the change.
 */
using Vostle;

namespace Tests;

public sealed class TransitionTests : JourneyStage
{
    private const string walking = "walking", covered = "covered", uncovered = "uncovered", going_home = "going home", changing = "changing";

    /// <summary>On the third map, or between it and the fourth.</summary>
    private void Bring(string situation)
    {
        Travel(At(2));
        if (situation is covered or uncovered) PassTheEnd();
        if (situation == going_home) Scene.DespawnAndRespawnAtHome();
        if (situation == changing) Scene.ChangePlayerParty(1, null, null);
        host.Run(situation switch { walking => 0, covered => 0.4f, uncovered => 0.9f, _ => 0.1f });
    }

    /// <summary>
    /// A journey under way wins over a new one: from "covered", travel to 7 still ends on 3. Going
    /// home does override it, but not a party change, which stays on 2. Travel asked for during a
    /// change does reach 7.
    /// </summary>
    [Theory]
    // What happens then, and the map on which the party goes on.
    [InlineData(walking, "travel", 7)]
    [InlineData(walking, "home", 0)]
    [InlineData(walking, "change", 2)]
    [InlineData(walking, "fall", 2)]
    [InlineData(walking, "pause", 2)]
    [InlineData(covered, "travel", 3)]
    [InlineData(covered, "home", 0)]
    [InlineData(covered, "change", 3)]
    [InlineData(covered, "fall", 3)]
    [InlineData(covered, "pause", 3)]
    [InlineData(uncovered, "travel", 3)]
    [InlineData(uncovered, "home", 0)]
    [InlineData(uncovered, "change", 3)]
    [InlineData(uncovered, "fall", 3)]
    [InlineData(going_home, "travel", 0)]
    [InlineData(going_home, "home", 0)]
    [InlineData(going_home, "change", 0)]
    [InlineData(changing, "travel", 7)]
    [InlineData(changing, "home", 2)]
    [InlineData(changing, "change", 2)]
    public void Whatever_comes_between_the_party_arrives_and_walks_on(string situation, string then, int distance)
    {
        Bring(situation);
        switch (then)
        {
            case "travel": Generator.TransitionToChunkIdx(At(7), 1, null, null, null); break;
            case "home": Scene.DespawnAndRespawnAtHome(); break;
            case "change": Scene.ChangePlayerParty(1, null, null); break;
            case "fall": Fall(); break;
            case "pause":
                Pauser.instance.Pause(true, "test");
                host.Run(2);
                // Checked while still paused: the party must already be on the row's map.
                Assert.Equal(distance, Map.idx.distance_idx);
                Pauser.instance.Pause(false, "test");
                break;
        }
        host.Frame();
        Settle();
        var (left, right) = Map.GetLocalEdges();
        Assert.Equal(At(distance), Map.idx);
        // A new map is entered at its beginning.
        Assert.InRange(Party.GetLeader()!.Owner.X, left, distance > 2 ? left + 1 : right);
        Assert.False(Party.IsInvulnerable());
        Assert.Equal((false, false), (Generator.awaiting_ascension, Party.GetIsDead()));
        // It stands at home, and elsewhere it goes on.
        Assert.Equal(distance > 0, Party.party_is_moving);
        // No body of a replaced party or a map left behind may remain in the world.
        Assert.All(Scene.world.characters, body => Assert.True(body.party == Party || Map.parties.Contains(body.party!)));
    }

    [Fact]
    public void A_map_is_noted_before_the_boxes_hear_of_it_and_they_before_it_stands()
    {
        Travel(At(4));
        var heard = new List<string>();
        // Records the best map next to the current one, which shows that the profile already says
        // 9 while the world still stands on 4.
        Generator.on_fade_complete += (idx, _) => heard.Add($"covered {idx.distance_idx} best {Profile.data.furthest_map_reached_idx.distance_idx} on {Map.idx.distance_idx}");
        Scene.world.on_change_chunk += (map, from) => heard.Add($"from {from} to {map.idx.distance_idx}");
        Generator.TransitionToChunkIdx(At(9), 1, () => heard.Add("covered"), () => heard.Add($"placed at {Scene.world.GetNearestTileIdx(Party.GetLeader()!.Owner.Position)}"), () => heard.Add("done"));
        // Asked for during a running transition, this one is dropped whole: neither of its
        // callbacks may run.
        Generator.TransitionToChunkIdx(At(1), 1, () => heard.Add("never"), null, () => heard.Add("never"));
        Settle();
        Assert.Equal(["covered 9 best 9 on 4", "covered", "from 4 to 9", "placed at 1", "done"], heard);
    }

    [Fact]
    public void Drops_stay_behind()
    {
        Travel(At(1));
        Scene.world.SpawnWorldGold(100, new(900, 0));
        // The 100 gold belongs to the map being left and must vanish. The 7 is spawned in the
        // callback that runs once the party is placed, so it belongs to the new map and stays.
        Generator.TransitionToChunkIdx(At(2), 1, null, () => Scene.world.SpawnWorldGold(7, new(900, 0)), null);
        Settle();
        Assert.Equal(7, Assert.Single(Scene.world.items).gold_amount);
    }
}
