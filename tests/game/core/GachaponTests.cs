using Vostle;

namespace Tests;

public sealed class GachaponTests
{
    private static Gachapon Box(bool auto_reset = true)
    {
        var box = new Gachapon(auto_reset);
        box.Add(new(0, 2));
        box.Add(new(1, 1));
        return box;
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(1 / 3.0, 0)]
    [InlineData(2 / 3.0, 1)]
    public void Every_capsule_is_equally_likely(double draw, int expected) =>
        Assert.Equal(expected, Box().Pull(new SteeredRandom(draw)));

    [Fact]
    public void An_empty_box_refills_once_and_goes_on()
    {
        var box = Box();
        int resets = 0;
        box.on_reset += () => resets++;
        int[] pulled = [box.Pull(), box.Pull(), box.Pull()];
        Assert.Equal([0, 0, 1], pulled.Order());
        Assert.Equal(0, resets);
        box.Pull();
        Assert.Equal((1, 2), (resets, box.GetNumPullsRemaining()));
    }

    [Fact]
    public void An_empty_box_without_refill_refuses()
    {
        var box = Box(auto_reset: false);
        for (int i = 0; i < 3; i++) box.Pull();
        Assert.Equal("can't pull from empty box", Assert.Throws<InvalidOperationException>(() => box.Pull()).Message);
        Assert.Equal(0, box.GetNumPullsRemaining());
    }

    [Fact]
    public void A_forced_kind_comes_even_when_none_is_left()
    {
        var box = Box();
        Assert.Equal((1, 1), (box.Pull(null, 1), box.Pull(null, 1)));
        Assert.Equal(-1, box.GetNumRemainingOfID(1));
        Assert.Equal("invalid capsule chosen for pulling", Assert.Throws<InvalidOperationException>(() => box.Pull(null, 7)).Message);
    }

    [Fact]
    public void A_half_drawn_box_is_found_again()
    {
        var box = Box();
        box.Load([new() { id = 0, quantity = 2 }, new() { id = 9, quantity = 5 }]);
        Assert.Equal((0, 1), (box.GetNumRemainingOfID(0), box.GetNumRemainingOfID(1)));
    }

    /// <summary>The owner clears the saved history whenever the box refills, also in the midst of loading it.</summary>
    [Fact]
    public void A_history_that_emptied_the_box_is_cleared()
    {
        List<GachaHistoryEntry> history = [new() { id = 0, quantity = 2 }, new() { id = 1, quantity = 1 }, new() { id = 0, quantity = 1 }];
        var box = Box();
        box.on_reset += history.Clear;
        box.Load(history);
        Assert.Empty(history);
        Assert.Equal((2, 1), (box.GetNumRemainingOfID(0), box.GetNumRemainingOfID(1)));
    }
}
