namespace Tests;

public sealed class AllocationTests : GameFixture
{
    [Fact]
    public void A_quiet_game_makes_no_garbage()
    {
        PlayAtHome();
        host.Run(10);
        Assert.Equal(0, host.AllocatedBytes(120));
        host.Draws = true;
        host.Run(1);
        Assert.Equal(0, host.AllocatedBytes(60));
    }
}
