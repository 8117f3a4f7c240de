/*
 * Guards that a running fight and a walking party allocate no memory. Each test lets the host run
 * first, so that the cost of starting up is not counted.
 */
using Vostle;

namespace Tests;

public sealed class SteadyFightTests : FightStage
{
    [Fact]
    public void Between_two_swings_nothing_is_allocated()
    {
        arena.Join(4, Make(5, CharacterPersonality.WARRIOR, 1_000_000, 0));
        arena.Oppose(5, Make(5, CharacterPersonality.MAGE, 1_000_000, 0));
        host.Run(5);
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 100; i++) host.Frame();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [Fact]
    public void A_party_that_walks_allocates_nothing()
    {
        var party = arena.Join(4, Make(5, CharacterPersonality.WARRIOR));
        party.Move(1);
        host.Run(20);
        int tile = party.GetTileIdx();
        Assert.Equal(0, host.AllocatedBytes(600));
        // A party standing still would pass the check above too, so this shows that it really
        // walked.
        Assert.True(party.GetTileIdx() > tile);
    }
}
