/*
 * Checks traits that turn a hit back on the attacker, cancel it or make it heal. Each test gives
 * Us a trait, sets the roll with Luck and lets Them strike through TakeDamage, then compares what
 * both sides have lost. Us.damage_history serves as the second witness, for it holds what Us has
 * dealt in return. The last two tests cover hits that cannot be avoided and hits that another
 * trait has already cancelled.
 */
using Vostle;

namespace Tests;

public sealed class ReflectionTraitTests : DuelStage
{
    /// <summary>
    /// Puts a roll a hair below or above a chance, so that one test sees both sides of the
    /// threshold.
    /// </summary>
    private const double just = 0.001;

    /// <summary>What hits of 100 cost the victim and the attacker. One point gets through all resistance, but nothing of a hit that was cancelled.</summary>
    [Theory]
    [InlineData(TraitID.WEASEL, -1, 0, DamageType.PHYSICAL, true, 0, 100)]
    [InlineData(TraitID.WEASEL, 1, 0, DamageType.PHYSICAL, true, 0, 5)]
    [InlineData(TraitID.WEASEL, -1, 0, DamageType.PHYSICAL, false, 100, 0)]
    [InlineData(TraitID.DEFLECT, 5, 0.1, DamageType.PHYSICAL, false, 50, 100)]
    [InlineData(TraitID.DEFLECT, 5, 0.1, DamageType.PHYSICAL, true, 0, 0)]
    [InlineData(TraitID.BLOWBACK, -1, 0.3, DamageType.MAGICAL, false, 1, 40)]
    [InlineData(TraitID.BLOWBACK, -1, 0.3, DamageType.PHYSICAL, false, 100, 0)]
    [InlineData(TraitID.HARDEN, 5, 0.15, DamageType.PHYSICAL, false, 0, 0)]
    [InlineData(TraitID.REPURPOSE, 5, 0.1, DamageType.PHYSICAL, false, -100, 0)]
    [InlineData(TraitID.REPURPOSE, 5, 0.1, DamageType.PHYSICAL, true, 0, 0)]
    [InlineData(TraitID.ENLIGHTENED, -1, 0.25, DamageType.PHYSICAL, false, 0, 100)]
    [InlineData(TraitID.ENLIGHTENED, -1, 0.25, DamageType.MAGICAL, false, -100, 0)]
    [InlineData(TraitID.ENLIGHTENED, -1, 0.25, DamageType.PHYSICAL, true, 0, 0)]
    public void Hits_come_back_or_do_good(TraitID trait, int level, double chance, DamageType type, bool is_miss, long loss, long returned)
    {
        Meet(hp: 1000);
        // Half health leaves room to be healed; a heal of 100 then shows as a loss of -100.
        Us.instance.hp = 500;
        Give(Us, trait, level);
        Luck(chance - just);
        void Strike() => Us.TakeDamage(Hit(100, type), false, is_miss, Them);
        // The tuple is evaluated from left to right, so the strike has happened by the time the
        // attacker's HP is read.
        Assert.Equal((loss, returned), (Loss(Us, Strike), 1000 - Them.instance.hp));
        Assert.Equal(returned, Us.damage_history.Sum(entry => (long)entry.damage.GetTotal()));
        // A chance of 0 marks the rows without a threshold, where there is no roll to exceed.
        if (chance == 0 || trait == TraitID.BLOWBACK) return;
        Luck(chance + just);
        // Above the chance the trait keeps still: a hit costs its full 100 and a miss nothing.
        Assert.Equal(is_miss ? 0 : 100, Loss(Us, Strike));
    }

    [Theory]
    [InlineData(TraitID.WEASEL, true)]
    [InlineData(TraitID.DEFLECT, false)]
    public void What_comes_back_kills_nobody_at_once(TraitID trait, bool is_miss)
    {
        Meet(hp: 500);
        Give(Us, trait, 20);
        Luck(0);
        var hit = Hit(300);
        (hit.secondary_amount, hit.secondary_type) = (700, DamageType.PHYSICAL);
        // Lets the victim outlive a hit of 300 + 700, which is more than the 500 HP it was given.
        Us.instance.max_hp = Us.instance.hp = 10_000;
        // Of 1000 points only 300 come back, in the proportions of the hit: 300 * 0.3 = 90 of the
        // first amount, which leaves 210 for the secondary.
        Assert.Equal(300, Loss(Them, () => Us.TakeDamage(hit, false, is_miss, Them)));
        Assert.Equal(90, Us.damage_history.Single().damage.amount, 1e-3);
    }

    [Fact]
    public void Nothing_stops_what_is_unavoidable_but_hardness()
    {
        Meet(hp: 1000);
        Luck(0);
        foreach (var (trait, loss) in new[] { (TraitID.DEFLECT, 100), (TraitID.HARDEN, 0) })
        {
            // Both traits are tried on the same body, so the first must be gone before the second
            // is given.
            Us.trait_impls.Clear();
            Give(Us, trait);
            Assert.Equal(loss, Loss(Us, () => Us.TakeDamage(new(100, DamageType.PHYSICAL, DamageElement.NONE) { is_unavoidable = true }, false, false, Them)));
        }
    }

    /// <summary>What wards off a hit or passes it on leaves one point of it, but none where there was nothing left.</summary>
    [Theory]
    [InlineData(TraitID.TURTLE_TIME)]
    [InlineData(TraitID.EXOSKELETON)]
    [InlineData(TraitID.DEFLECT)]
    [InlineData(TraitID.VOODOO)]
    public void Of_a_cancelled_hit_no_other_trait_makes_one_again(TraitID other)
    {
        // The second member gives the doll somebody to pass the hit on to, which is why the HP of
        // both whole parties are checked at the end.
        Meet(our_count: 2, hp: 1000);
        Luck(0);
        Give(Us, TraitID.HARDEN);
        // The doll works as an effect on its victim, so here it is laid on Us directly instead of
        // being given as a trait.
        if (other == TraitID.VOODOO) Us.AddEffect(new VoodooDollEffect(5, 0.2f, null, other), null);
        else Give(Us, other, -1);
        // The shell stands only after a frame. Turtle time is started by hand, and for the other
        // cases the cast gives null and nothing happens.
        host.Frame();
        (Us.trait_impls[^1] as TurtleTime)?.Start();
        Us.TakeDamage(Hit(100), false, false, Them);
        Assert.All(ours.members.Concat(theirs.members), body => Assert.Equal(1000, body.instance.hp));
    }
}
