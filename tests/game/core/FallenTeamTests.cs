/*
 * Plays the real game through 25 random rounds of deaths, short falls and team changes, then
 * checks that the team in play still reaches another map. The seed decides the action, the body
 * and the wait of each round, so adding or moving a draw changes what every listed seed plays.
 */
using Engine;
using Vostle;

namespace Tests;

/// <summary>On the road both sides fall at any moment, some to stand up again, while the teams take turns.</summary>
public sealed class FallenTeamTests : GameFixture
{
    /// <summary>Seeds with which a team once stood still for ever, or two waited for each other.</summary>
    public static TheoryData<int> Seeds => [50, 63, 232, 235, 258, 277, 294, 310, 319, 364, 370, 395];

    [Theory, MemberData(nameof(Seeds))]
    public void A_team_goes_on_whatever_happens(int seed)
    {
        PlayAtHome();
        OpenSecondParty();
        for (int i = 0; i < 2; i++) Profile.GetParty(0).AddMember(Catch().id, -1);
        foreach (var one in Profile.data.character_inventory) one.SetLevel(3000);
        Scene.fast_travel_ui.GetFastTraveler().GoToFirstMap(static _ => { });
        host.Run(3);
        var random = new SeededRandom(seed);
        for (int i = 0; i < 25; i++)
        {
            // Both sides are listed anew each round, because the round before may have changed
            // them.
            var (ours, theirs) = (Scene.player_party!.GetViewMembers(), Scene.world.GetParties().SelectMany(static party => party.GetViewMembers()).ToList());
            // If the chosen side is empty no case matches, and the round is only a wait of less
            // than 1.5 seconds.
            switch (random.Next(6))
            {
                case 0 when ours.Count > 0: ours[random.Next(ours.Count)].PrettyDie(null); break;
                case 1 or 2 when ours.Count > 0: FallForAMoment(ours[random.Next(ours.Count)]); break;
                case 3 or 4 when theirs.Count > 0: FallForAMoment(theirs[random.Next(theirs.Count)]); break;
                case 5: Scene.ChangePlayerParty(Scene.player_party!.instance == Profile.GetParty(0) ? 1 : 0, null, null); break;
            }
            host.Run(random.Next(90) / 60f);
        }

        // Who was beaten begins anew.
        Assert.True(host.RunUntil(static () => HasParty, 30));
        // A beaten team may be back at home, so it is sent out again before the map to be left is
        // noted.
        if (Scene.world.GetCurrentChunk()!.idx.IsHome()) Scene.fast_travel_ui.GetFastTraveler().GoToFirstMap(static _ => { });
        var map = Scene.world.GetCurrentChunk();
        Assert.True(host.RunUntil(() => Scene.world.GetCurrentChunk() != map, 150));
    }

    private static void FallForAMoment(WorldCharacter body)
    {
        // A listed body may already have died, and must not be given a second revival.
        if (body.has_died) return;
        body.instance.hp = 0;
        // The revival has to begin before PrettyDie, so that the fall finds it pending and does
        // not count as final.
        new Revival(VostleUtil.GetResTracker()!, Scene.world, body.instance, body.instance) { is_certain = true }.Begin();
        body.PrettyDie(null);
    }
}
