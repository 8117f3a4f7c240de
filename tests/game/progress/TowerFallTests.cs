/*
 * Lets the party fall in the tower and follows it through the wheel back home. FallInTheTower ends
 * with the wheel open and the draw fixed; ComeHome waits for the home map and checks prize, health
 * and a closed wheel. Between the two, each test disturbs the spin in its own way.
 */
using Engine;
using Vostle;

namespace Tests;

/// <summary>From a defeat in the tower everybody comes home, with a prize, whatever happens meanwhile.</summary>
public sealed class TowerFallTests : JourneyStage
{
    /// <summary>
    /// Looked up at each use, since a resize may replace the scene and a kept reference would go
    /// stale.
    /// </summary>
    private static WheelOfWoe Wheel => Objects.Find<WheelOfWoe>()!;

    private void FallInTheTower()
    {
        Travel(new(0, 3, WorldID.TOWER));
        Profile.GetParty(1).members.Clear();
        Profile.data.gems = 0;
        Fall();
        Assert.True(host.RunUntil(static () => Wheel != null, 5));
        host.Run(1);
        // 0.9 falls into the last slice, 5 small gems, which is the sum expected later. It is set
        // last, so that the fall itself does not use it.
        EngineRandom.Source = new SteeredRandom(0.9);
    }

    private void ComeHome()
    {
        Assert.True(host.RunUntil(static () => HasParty && Map.idx.IsHome(), 20));
        host.Run(2);
        Assert.Equal((5, true), (Profile.data.gems, Map.idx.IsHome()));
        Assert.Null(Objects.Find<WheelOfWoe>());
        Assert.All(Party.instance_members, static one => Assert.Equal(one.max_hp, one.hp));
    }

    [Fact]
    public void One_tap_brings_a_prize_and_the_way_home()
    {
        FallInTheTower();
        // Further taps must not start a second spin.
        for (int i = 0; i < 3; i++) host.Tap(Wheel.spin_button.Owner);
        ComeHome();
    }

    [Fact]
    public void Another_window_in_the_middle_of_the_spin_costs_nothing()
    {
        FallInTheTower();
        host.Tap(Wheel.spin_button.Owner);
        host.Run(1);
        host.Resize(720, 1280);
        host.Run(1);
        Play(3);
        ComeHome();
    }

    /// <summary>A key or a finger may have found the way past the wheel.</summary>
    [Fact]
    public void Who_has_gone_home_already_and_out_again_stays_there()
    {
        FallInTheTower();
        host.Tap(Wheel.spin_button.Owner);
        Scene.DespawnAndRespawnAtHome();
        Assert.True(host.RunUntil(static () => HasParty && Map.idx.IsHome(), 4));
        Party.Move(1);
        Assert.True(host.RunUntil(static () => Profile.data.gems == 5, 15));
        Assert.True(host.RunUntil(static () => Map.idx == At(1), 10));
        // The extra seconds would show the end of the wheel dragging the party home again.
        host.Run(3);
        Assert.Equal(At(1), Map.idx);
    }
}
