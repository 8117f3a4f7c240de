/*
 * Tests traits that go off by chance during an attack or a dodge: gold for thieves and dodgers, a
 * delayed curse and a second strike. Gold is measured in the player's profile around a single
 * action, and the rest through health, procs and the damage history. The draws sit at or near each
 * trait's limit.
 */
using Vostle;

namespace Tests;

public sealed class ProcTraitTests : DuelStage
{
    private static long Gold => VostleUtil.GetProfile().data.gold;

    /// <summary>
    /// Returns just what the action brought in, so gold from earlier steps does not matter.
    /// </summary>
    private long GoldFor(Action act)
    {
        long gold = Gold;
        act();
        return Gold - gold;
    }

    /// <summary>What a place is worth comes from the regular world for one, from its own world for the other.</summary>
    [Theory]
    [InlineData(WorldID.REGULAR, 0, 7)]
    [InlineData(WorldID.TOWER, 2, 19)]
    [InlineData(WorldID.DARK_CARNIVAL, 1, 10)]
    public void Thieves_get_a_quarter_rounded_up_and_dodgers_rounded_down(WorldID world, int depth, int distance)
    {
        Meet();
        arena.chunk.idx = new(depth, distance, world);
        long WorthIn(WorldID id) => Them.instance.GetGoldDrop(World.GetSegmentDefStore(id)!.GetAbsoluteIdx(arena.chunk.idx));
        Give(Us, TraitID.THIEF, -1);
        Luck(0.3);
        // Adding 3 before the whole-number division rounds up: a worth of 10 gives 13 / 4 = 3. The
        // dodger's plain division below gives 2.
        Assert.Equal((WorthIn(WorldID.REGULAR) + 3) / 4, GoldFor(() => Us.Attack(Them)));
        // A thief among the enemies brings the player nothing.
        Assert.Equal(0, GoldFor(() => Give<Thief>(Them, TraitID.THIEF, -1).OnAttack([Us.instance], Hit(1), false, new() { damage = Hit(1) })));

        // Removes the thief's trait so that the dodge is measured alone.
        Us.trait_impls.Clear();
        Give(Us, TraitID.FLIP_OUT, -1);
        Assert.Equal(WorthIn(world) / 4, GoldFor(() => Us.TakeDamage(Hit(1), false, true, Them)));
    }

    [Fact]
    public void A_thief_gives_up_on_a_victim_after_a_hundred_times()
    {
        Meet();
        Give(Us, TraitID.THIEF, -1);
        Luck(0);
        var procs = Procs();
        Assert.True(GoldFor(() =>
        {
            for (int i = 0; i < 100; i++) Us.Attack(Them);
        }) >= 100);
        // The hundred successes are used up for this victim, so no gold comes, though the attempt
        // still counts as the 101st proc.
        Assert.Equal(0, GoldFor(() => Us.Attack(Them)));
        Assert.Equal(101, procs.Count);
    }

    [Fact]
    public void Fortuna_curses_but_does_not_prolong()
    {
        Meet(hp: 1000);
        Give(Us, TraitID.FORTUNA, -1);
        Luck(0.2);
        Us.Attack(Them);
        host.Run(3);
        Us.Attack(Them);
        Assert.Equal(970, Them.instance.hp);
        // The 400 falls due within 5.1 seconds of the first attack. The second, made after 3, must
        // not start the wait again.
        Assert.Equal(400, Loss(Them, () => host.Run(2.1f)));
    }

    [Fact]
    public void A_combo_is_two_strikes_never_three()
    {
        Meet();
        Give(Us, TraitID.COMBO_HITTER, 20);
        // The draw also holds for the second strike, which must not bring a third. Just that
        // second strike is marked with the trait.
        Luck(0.29);
        Assert.Equal(20, Loss(Them, () => Us.Attack(Them)));
        Assert.Equal([[], [TraitID.COMBO_HITTER]], Us.damage_history.Select(entry => entry.damage.traits));
        Luck(0.31);
        Assert.Equal(10, Loss(Them, () => Us.Attack(Them)));
    }
}
