/*
 * Checks the book of promised revivals, kept per pair of ids: Track opens a promise, Fulfill turns
 * it into a counted revival and Cancel drops it.
 */
using Engine;
using Vostle;

namespace Tests;

public sealed class ResurrectionTrackerTests : FightStage
{
    [Fact]
    public void Only_a_promised_revival_counts_and_any_open_promise_keeps_a_monster_awaited()
    {
        Revivals.Fulfill(1, 10);
        Revivals.Track(1, 10);
        Revivals.Track(1, 11);
        // Asked with -1 the count holds only fulfilled revivals, here 0; asked for the pair (1,
        // 10) it includes the promise still open.
        Assert.Equal((0, 1), (Revivals.GetNumResurrections(1, -1), Revivals.GetNumResurrections(1, 10)));
        Revivals.Fulfill(1, 10);
        Assert.True(Revivals.IsPendingResurrection(1));
        Revivals.Cancel(1, 11);
        Revivals.Fulfill(1, 11);
        Assert.False(Revivals.IsPendingResurrection(1));
        Assert.Equal((1, 1, 0), (Revivals.GetNumResurrections(1, -1), Revivals.GetNumResurrections(1, 10), Revivals.GetNumResurrections(1, 11)));
    }

    [Fact]
    public void At_home_all_is_forgotten_and_nobody_is_awaited_any_more()
    {
        host.Frame();
        var given_up = new List<long>();
        Revivals.on_cancel += given_up.Add;
        Revivals.Track(1, -1);
        Revivals.Fulfill(1, -1);
        Revivals.Track(2, 5);
        Enter(3);
        Assert.Equal(1, Revivals.GetNumResurrections(1, -1));
        Enter(0);
        Assert.Equal(0, Revivals.GetNumResurrections(1, -1));
        // Only 2 is given up, since the promise for 1 was already fulfilled when home was reached.
        Assert.Equal([2], given_up);
    }

    private void Enter(int distance)
    {
        // The new place is set before the event is raised, so listeners already read the new
        // distance.
        arena.chunk.idx = new(0, distance, WorldID.REGULAR);
        World.on_change_chunk.Raise(arena.chunk, 1);
    }
}
