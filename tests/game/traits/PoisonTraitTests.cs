/*
 * Tests traits whose attacks leave lasting harm, and PURGE, which can also kill outright. The
 * lasting harm comes in portions while the host runs, so a test attacks, lets time pass and then
 * reads health or effects. The draws decide in turn whether each consequence happens, so their
 * order has to match the order in which a trait asks.
 */
using Vostle;

namespace Tests;

public sealed class PoisonTraitTests : DuelStage
{
    /// <summary>What a hit of 100 costs each enemy in the seconds after it. In single precision three fifths of it are less than 60.</summary>
    [Theory]
    [InlineData(TraitID.VENOMOUS, 1, new[] { 4 * 52, 0 })]
    [InlineData(TraitID.VENOMOUS, -1, new[] { 4 * 90, 0 })]
    [InlineData(TraitID.HEMOTOXIC, 1, new[] { 4 * 200, 0 })]
    [InlineData(TraitID.NEUROTOXIC, 1, new[] { 4 * 200, 0 })]
    [InlineData(TraitID.BURN, 1, new[] { 4 * 22, 0 })]
    [InlineData(TraitID.BURN, 20, new[] { 4 * 59, 0 })]
    [InlineData(TraitID.ETERNAL_FLAME, -1, new[] { 4 * 100, 0 })]
    [InlineData(TraitID.INFERNO, 1, new[] { 4 * 40, 4 * 40 })]
    [InlineData(TraitID.PURGE, 1, new[] { 4 * 200, 4 * 200 })]
    public void A_hit_hurts_on_for_some_seconds(TraitID trait, int level, int[] losses)
    {
        Meet(their_count: 2);
        var impl = Give<TraitImpl>(Us, trait, level);
        var them = theirs.members.ToList();
        // PURGE first draws for killing outright, and 0.4 must fail there. The next draw, 0.2,
        // brings the lasting harm.
        if (trait == TraitID.PURGE) Luck(0.4, 0.2, 0.9);
        else Luck(0.2, 0.9);
        // Calls the trait without a real attack, so the hit of 100 itself costs nothing and the
        // losses are just the four portions. Each portion is cut to a whole number by itself,
        // hence 4 * 59 for BURN and not 4 * 60.
        impl.OnAttack([Them.instance], Hit(100), false, new() { damage = Hit(1) });
        host.Run(6);
        Assert.Equal(losses, them.Select(body => (int)(body.instance.max_hp - body.instance.hp)));
    }

    [Fact]
    public void A_purge_fells_two_of_a_party_it_has_just_met()
    {
        Meet(their_count: 5);
        Give(Us, TraitID.PURGE);
        Luck(0.33);
        Us.Attack(Them);
        Assert.Equal(3, theirs.members.Count);
        // The same draw fells nobody now, because the party is no longer new to the trait.
        Us.Attack(Them);
        Assert.Equal(3, theirs.members.Count);
    }

    [Fact]
    public void A_purge_spares_bosses_and_its_own_side()
    {
        Meet(our_count: 2, their_count: 2, foes: CharacterPersonality.CYCLOPS);
        Give(Us, TraitID.PURGE);
        // A draw that would succeed, so the cyclopes and the friend live because they are exempt,
        // not by luck.
        Luck(0.3);
        Us.Attack(Them);
        Us.Attack(ours.members[1]);
        Assert.Equal((2, 2), (ours.members.Count, theirs.members.Count));
    }

    [Fact]
    public void Toxin_goes_to_the_head_at_once_or_with_a_stab()
    {
        Meet();
        Give(Us, TraitID.NEUROTOXIC);
        // 0.2 poisons and 0.9 keeps the stupor away at first.
        Luck(0.2, 0.9);
        Us.Attack(Them);
        host.Run(1.5f);
        Assert.DoesNotContain(Them.active_effects, effect => effect is StuporEffect);
        // No second attack follows: a later portion of the poison draws again and brings the
        // stupor.
        Luck(0.2);
        host.Run(1);
        Assert.Contains(Them.active_effects, effect => effect is StuporEffect);
    }
}
