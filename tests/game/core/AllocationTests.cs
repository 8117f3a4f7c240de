using Engine;
using Vostle;

namespace Tests;

public sealed class AllocationTests : GameFixture
{
    /// <summary>Also while many tutorials wait for their time.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_quiet_game_makes_no_garbage(bool has_much_to_learn)
    {
        host.Frame();
        if (has_much_to_learn) Profile.data.tutorial_progress.RemoveAll(static pair => pair.Key is not ("startup" or "rarity_boost"));
        PlayAtHome();
        host.Run(10);
        Assert.Equal(has_much_to_learn, Objects.Find<TutorialRunner>()!.active_tutorials.Count > 15);
        Assert.Equal(0, host.AllocatedBytes(120));
        host.Draws = true;
        host.Run(1);
        Assert.Equal(0, host.AllocatedBytes(60));
    }
}
