/*
 * Checks that blind tapping where a fast travel button will appear never buys a journey. The party
 * is felled far out, then a minute of taps rains on that spot while it returns home. Gems must
 * stay exact, whereas gold may grow.
 */
using Engine;
using Vostle;

namespace Tests;

/// <summary>Whoever taps for speed goes on tapping while the team falls and home comes up.</summary>
public sealed class TappingHomeTests : GameFixture
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void No_journey_is_paid_for_by_taps_that_were_meant_for_the_fight(bool isOutpost)
    {
        PlayAtHome();
        (Profile.data.gems, Profile.data.gold) = (100, 1000000);
        Profile.data.furthest_map_reached_idx = new(0, 60, WorldID.REGULAR);
        Profile.data.furthest_outpost_reached_idx = new(0, 12, WorldID.REGULAR);
        var place = Ui.Centre((isOutpost ? Scene.fast_travel_ui.furthest_outpost_button : Scene.fast_travel_ui.furthest_map_button).Owner);
        Scene.world.SetChunkIdx(new(0, 60, WorldID.REGULAR), 1, false);
        Scene.GetPlayerParty()!.Move(1);
        // Iterates over a copy, since a death may change the party's members.
        foreach (var member in Scene.GetPlayerParty()!.GetViewMembers().ToArray()) member.PrettyDie(null);
        bool has_fallen = false;
        // 514 rounds of seven frames at 1/60 second make about a minute.
        for (int i = 0; i < 60 * 60 / 7; i++)
        {
            host.Tap(place);
            for (int j = 0; j < 7; j++) host.Frame(1 / 60f);
            has_fallen |= Scene.world.GetCurrentChunk()!.idx.IsHome();
        }
        Assert.Equal((true, 100L, true), (has_fallen, Profile.data.gems, Profile.data.gold >= 1000000));
    }
}
