/*
 * Follows traits that change whom one attack cycle strikes and how hard. LossesOfOneCycle asks for
 * the targets, attacks each of them and returns what every enemy lost, in party order. The tests
 * fix the draws first and compare the whole list.
 */
using Vostle;

namespace Tests;

public sealed class MultiTargetTraitTests : DuelStage
{
    /// <summary>
    /// Losses are matched by position and worked out when the result is read, so nobody may die
    /// during the cycle and the result must be read before the next blow.
    /// </summary>
    private IEnumerable<long> LossesOfOneCycle()
    {
        long[] before = [.. theirs.members.Select(body => body.instance.hp)];
        foreach (var target in Us.GetTarget(theirs)) Us.Attack(target);
        return theirs.members.Select((body, i) => before[i] - body.instance.hp);
    }

    [Theory]
    [InlineData(new[] { 0.4 }, new long[] { 10, 20, 40, 80, 160 })]
    [InlineData(new[] { 0.4, 0.4, 0.41 }, new long[] { 10, 20, 40, 0, 0 })]
    [InlineData(new[] { 0.41 }, new long[] { 10, 0, 0, 0, 0 })]
    public void A_stampede_grows_as_far_as_it_gets(double[] luck, long[] losses)
    {
        Meet(their_count: 5);
        Give(Us, TraitID.TRAMPLE, -1);
        var procs = Procs();
        // One draw for each further enemy: 0.4 goes on and doubles the blow, 0.41 stops it.
        // However far it gets, it is one proc.
        Luck(luck);
        Assert.Equal(losses, LossesOfOneCycle());
        Assert.Equal(losses[1] > 0 ? 1 : 0, procs.Count);
    }

    [Fact]
    public void Following_through_reaches_the_second()
    {
        Meet(their_count: 3);
        Give(Us, TraitID.FOLLOW_THROUGH, -1);
        Assert.Equal([10, 7, 0], LossesOfOneCycle());
    }

    [Fact]
    public void A_flurry_strikes_anybody_who_lives()
    {
        Meet(their_count: 3);
        Give(Us, TraitID.FLURRY, -1);
        // The draw picks a position: 0.99 of three is the last, and 0.5 of the two left after the
        // death is the second.
        Luck(0.99);
        Assert.Equal([0, 0, 10], LossesOfOneCycle());
        theirs.members[1].PrettyDie(null);
        Luck(0.5);
        Assert.Equal([0, 10], LossesOfOneCycle());
    }

    [Theory]
    [InlineData(TraitID.TRAMPLE)]
    [InlineData(TraitID.FOLLOW_THROUGH)]
    [InlineData(TraitID.FLURRY)]
    public void A_single_enemy_is_struck_as_usual(TraitID trait)
    {
        Meet();
        Give(Us, trait, -1);
        // Even with the best draw the attack stays ordinary and bears no trait's mark.
        Luck(0);
        Assert.Equal([10], LossesOfOneCycle());
        Assert.Empty(Us.damage_history[^1].damage.traits);
    }
}
