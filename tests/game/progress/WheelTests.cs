/*
 * Tests the wheel on three levels: the slices made for a map, the draw among them, and the live
 * WheelOfWoe. Open resets gems and returns, fixes the random draw and runs the opening, so a test
 * can call StartSpin straight away. The prize shows in Data, and returns counts how often the
 * wheel has let the team go.
 */
using Engine;
using Vostle;

namespace Tests;

public sealed class WheelTests : UiFixture
{
    private int returns;

    private static VostleProfileData Data => VostleUtil.GetProfile().data;

    private WheelOfWoe Open(double draw = 0.9)
    {
        (Data.gems, returns) = (0, 0);
        EngineRandom.Source = new SteeredRandom(draw);
        var wheel = Templates.Make<WheelOfWoe>(Templates.Get("wheel_of_woe"), canvas);
        wheel.Init(() => returns++);
        host.Run(0.6f);
        return wheel;
    }

    /// <summary>
    /// The large gold is a million for each floor climbed, with 20 floors to a depth: depth 1,
    /// floor 2 gives 20 + 3, so 23 million. The small gold is a tenth of it.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 1_000_000, PrizeID.LESSER_DUMMY_RARE)]
    [InlineData(0, 9, 10_000_000, PrizeID.GREATER_DUMMY_EPIC)]
    [InlineData(1, 2, 23_000_000, PrizeID.GREATER_DUMMY_EPIC)]
    [InlineData(3, 19, 80_000_000, PrizeID.GREATER_DUMMY_MASTER)]
    [InlineData(150, 0, 3_001_000_000, PrizeID.LESSER_DUMMY_LEGENDARY)]
    public void Prizes_grow_with_the_floor(int depth, int floor, long gold, PrizeID dummy)
    {
        var slices = WheelSlices.Make(new(depth, floor, WorldID.TOWER));
        Assert.Equal([(PrizeID.KEY, 1), (PrizeID.LARGE_GEM, 15), (PrizeID.LARGE_GOLD, gold), (dummy, 1), (PrizeID.SMALL_GOLD, gold / 10), (PrizeID.SMALL_GEM, 5)],
            slices.Select(slice => (slice.prize, slice.quantity)));
    }

    [Fact]
    public void Of_a_hundred_spins_each_prize_has_its_share()
    {
        var slices = WheelSlices.Make(new(0, 0, WorldID.TOWER));
        // Draws from the middle of each hundredth, 0.005 to 0.995, keep clear of the borders, so
        // each slice gets exactly its percentage.
        EngineRandom.Source = new SteeredRandom([.. Enumerable.Range(0, 100).Select(i => (i + 0.5) / 100)]);
        var drawn = Enumerable.Range(0, 100).Select(_ => WheelSlices.Draw(slices)).ToList();
        Assert.Equal([20, 10, 15, 2, 28, 25], Enumerable.Range(0, 6).Select(slice => drawn.Count(one => one == slice)));
    }

    [Fact]
    public void The_light_stops_in_the_drawn_segment()
    {
        // 0.999 lies at the very end of the last slice, so the light has to stop at 39, the last
        // of 40.
        var wheel = Open(draw: 0.999);
        Assert.Equal((32, 70), (WheelOfWoe.GetNumSteps(0, 40), WheelOfWoe.GetNumSteps(19, 40)));
        wheel.StartSpin();
        int last = -1;
        Assert.True(host.RunUntil(() =>
        {
            var lit = Enumerable.Range(0, 40).Where(i => wheel.perimeter_lights[i].Color.A > 0).ToList();
            // Frames with no lamp or several lamps lit say nothing about the position and are
            // passed over.
            if (lit.Count == 1) last = lit[0];
            return Data.gems > 0;
        }, 15));
        Assert.Equal(39, last);
    }

    [Fact]
    public void It_turns_once_pays_once_and_lets_the_team_go()
    {
        var wheel = Open();
        for (int i = 0; i < 2; i++) wheel.StartSpin();
        Assert.Equal((0, 0), (Data.gems, returns));
        Assert.True(host.RunUntil(() => returns > 0, 15));
        Assert.Equal(5, Data.gems);
        // Two more seconds would reveal a second payment or return, and by then the wheel has to
        // be gone.
        host.Run(2);
        Assert.Equal((5, 1, false), (Data.gems, returns, wheel.Exists()));
    }

    /// <summary>
    /// The shares add up to borders at 0.2, 0.3, 0.45 and 0.47, so the four draws hit the first
    /// four slices in turn.
    /// </summary>
    [Theory]
    [InlineData(0.1, "+1", "Tower key")]
    [InlineData(0.25, "+15", "Gems")]
    [InlineData(0.35, "+1M", "Gold")]
    [InlineData(0.46, "+1", "Lesser Dummy")]
    public void The_prize_is_named_for_a_good_second(double draw, string quantity, string name)
    {
        var wheel = Open(draw);
        wheel.StartSpin();
        Assert.True(host.RunUntil(() => wheel.prize.IsLive, 15));
        // The team is still held while the prize is shown, and 1.5 seconds later the wheel has not
        // begun to fade.
        Assert.Equal((quantity, name, 0), (wheel.prize.quantity_text.Text, wheel.prize.name_text.Text, returns));
        host.Run(1.5f);
        Assert.Equal((true, 1f), (wheel.prize.IsLive, wheel.Get<Group>()!.Alpha));
        var prize = wheel.prize.Get<Rectangle>()!;
        Assert.DoesNotContain(wheel.perimeter_lights.Concat(wheel.inner_ring_lights), lamp => prize.Holds(lamp.Owner.WorldPosition));
    }

    [Theory]
    [InlineData(true, 5)]
    [InlineData(false, 0)]
    public void Whatever_ends_it_takes_nobodys_prize(bool is_drawn, int gems)
    {
        var wheel = Open();
        if (is_drawn) wheel.StartSpin();
        host.Run(0.2f);
        // Leaving the game pays a prize already drawn at once but does not release the team;
        // destroying the wheel does that, without paying again. Without a spin there is no prize,
        // yet the team is still released.
        host.Away(hours: 0.01);
        Assert.Equal((gems, 0), (Data.gems, returns));
        Objects.Destroy(wheel.Owner);
        host.Run(0.1f);
        Assert.Equal((gems, 1), (Data.gems, returns));
    }
}
