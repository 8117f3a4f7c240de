/*
 * Checks traits that answer an incoming hit: a shell worth three times the bearer's health, a blow
 * handed back to the attacker's party, and a counterstroke set off by a miss. Meet comes first and
 * fills both parties, then Give puts the trait on Us and Luck fixes the roll where chance matters.
 * The hit goes through TakeDamage or straight into the trait's filter, and the result is read from
 * HP, damage_history or effects.
 */
using Vostle;

namespace Tests;

public sealed class ReactionTraitTests : DuelStage
{
    [Theory]
    [InlineData(300, 40, 10, 1, 0, true)]
    [InlineData(300, 60, 50, 1, 0, true)]
    [InlineData(99, 60, 50, 1, 11, false)]
    [InlineData(99, 150, 20, 51, 20, false)]
    [InlineData(99, 99, 0, 0, 0, false)]
    public void A_shell_takes_three_times_the_health(int shield, float amount, float secondary, float left, float secondary_left, bool holds)
    {
        // A shell is worth three times the health, so 99 needs 33 HP. It is spent on the first
        // amount, then on the secondary: 60 and 50 against 99 leave 11 of the secondary, while 150
        // and 20 leave 51 and the whole 20.
        Meet(their_count: 2, hp: shield / 3);
        var shell = Give<Exoskeleton>(Us, TraitID.EXOSKELETON, -1);
        var hit = new Damage(Hit(amount)) { secondary_amount = secondary };
        // Until a frame has run the shell does not stand, and the hit passes whole.
        Assert.Equal(amount, shell.LateIncomingDamageFilter(new(hit), Us.instance, null).amount);
        host.Frame();
        var rest = shell.LateIncomingDamageFilter(new(hit), Us.instance, Them.instance);
        Assert.Equal((left, secondary_left, holds), (rest.amount, rest.secondary_amount, shell.IsShieldActive()));
        // A shell that holds leaves the enemies alone; one that breaks puts an effect on both of
        // them.
        Assert.All(theirs.members, body => Assert.Equal(holds, body.active_effects.Count == 0));
    }

    [Fact]
    public void A_broken_shell_grows_again_and_heals()
    {
        Meet(hp: 100);
        var shell = Give<Exoskeleton>(Us, TraitID.EXOSKELETON, -1);
        host.Frame();
        // The shell takes 300 of the 350, and the other 50 come off the 100 HP.
        Us.TakeDamage(Sure(350), false, false, null);
        Assert.Equal((50L, false), (Us.instance.hp, shell.IsShieldActive()));
        // The two runs close in on the ten seconds it takes to grow: nothing at 9.9, shell and
        // full health at 10.1.
        host.Run(9.9f);
        Assert.Equal(50, Us.instance.hp);
        host.Run(0.2f);
        Assert.Equal((100L, true), (Us.instance.hp, shell.IsShieldActive()));
    }

    [Fact]
    public void A_shell_of_a_giant_does_not_overflow()
    {
        // Three times this health is more than a long can hold; a product that wrapped round would
        // be negative, and the shell would not stand.
        Meet(hp: long.MaxValue / 2);
        var shell = Give<Exoskeleton>(Us, TraitID.EXOSKELETON, -1);
        host.Frame();
        Assert.True(shell.IsShieldActive());
    }

    [Fact]
    public void A_returned_blow_goes_through_the_attackers_party()
    {
        Meet(their_count: 3);
        Give(Us, TraitID.CASUS_BELLI, -1);
        var them = theirs.members.ToList();
        foreach (var body in them) body.instance.str = 100;
        Luck(0.3);
        Assert.Equal(1, Loss(Us, () => Us.TakeDamage(Hit(100), false, false, Them)));
        // The returned blow loses 10 with each place it goes back in line, and Us.damage_history
        // lists the same three amounts as dealt by Us.
        Assert.Equal([90, 80, 70], them.Select(body => body.instance.max_hp - body.instance.hp));
        Assert.Equal([90, 80, 70], Us.damage_history.Select(entry => entry.damage.GetTotal()));
    }

    [Fact]
    public void Nothing_is_returned_of_what_was_avoided_or_could_not_be()
    {
        Meet();
        Give(Us, TraitID.CASUS_BELLI, -1);
        // With this roll the trait would fire if it could, so the silence comes from the blows
        // themselves: a miss, a Sure one and one of its own.
        Luck(0);
        Us.TakeDamage(Hit(100), false, true, Them);
        Us.TakeDamage(Sure(100), false, false, Them);
        Us.TakeDamage(Hit(100), false, false, Us);
        Assert.Equal(Them.instance.max_hp, Them.instance.hp);
        Assert.Equal(200, Us.instance.max_hp - Us.instance.hp);
    }

    [Fact]
    public void Whoever_misses_it_makes_it_flip_out_at_the_last_in_line()
    {
        Meet(their_count: 3);
        var trait = Give<Flipout>(Us, TraitID.FLIP_OUT, -1);
        // The two chances to avoid combine as independent ones: 1 - 0.95 * 0.85 = 0.1925.
        Assert.Equal(1 - 0.95f * 0.85f, Us.ApplyTraitAvoidChance(0.05f), 1e-6);
        Assert.Empty(trait.GetTargets(theirs.instance));
        // The miss arms the trait, which named no target before. One attack then goes to the last
        // in line for 20 instead of 10, and after it the aim is back on the first.
        Us.TakeDamage(Hit(5), false, true, Them);
        var last = theirs.members[2];
        Assert.Equal([last], Us.GetTarget(theirs));
        Assert.Equal(20, Loss(last, () => Us.Attack(last)));
        Assert.Equal([TraitID.FLIP_OUT], Us.damage_history[^1].damage.traits);
        Assert.Equal(10, Loss(last, () => Us.Attack(last)));
        Assert.Equal([Them], Us.GetTarget(theirs));
    }
}
