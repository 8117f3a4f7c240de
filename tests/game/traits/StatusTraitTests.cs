/*
 * Checks the effects that a blow leaves on its victim or the victim's whole party: how likely they
 * are, how strong, and who is spared. A test gives Us the trait, sets its chance roll with Luck
 * and the rolls of the blow itself with Rolls, attacks, and reads the names of the effects through
 * Troubles. Rolls just above and just below the chance show where the threshold lies.
 */
using Vostle;

namespace Tests;

/// <summary>What a blow can leave behind on one monster, or on its whole party.</summary>
public sealed class StatusTraitTests : DuelStage
{
    /// <summary>
    /// Distance from the stated chance, small enough to pin it down from both sides.
    /// </summary>
    private const double just = 0.001;

    [Theory]
    [InlineData(TraitID.DARKNESS, 1, 0.06, "Blind")]
    [InlineData(TraitID.DARKNESS, -1, 0.25, "Blind")]
    [InlineData(TraitID.LOBOTOMIZE, -1, 0.2, "Confuse")]
    [InlineData(TraitID.LOBOTOMIZE, -1, 0.1, "Confuse", CharacterPersonality.CYCLOPS)]
    [InlineData(TraitID.MESMERIZE, -1, 0.2, "Stupor")]
    [InlineData(TraitID.MESMERIZE, -1, 0.1, "Stupor", CharacterPersonality.CYCLOPS)]
    [InlineData(TraitID.SLIME, 1, 0.25, "Chill")]
    [InlineData(TraitID.SHARP_TONGUE, 1, 0.25, "Demoralize")]
    [InlineData(TraitID.HAMSTRING, 5, 0.1, "Stun")]
    [InlineData(TraitID.SILENCE, 5, 0.1, "Stun", CharacterPersonality.MAGE)]
    [InlineData(TraitID.AUTOTOMY, -1, 0.2, "Stun")]
    [InlineData(TraitID.VOODOO, -1, 0.2, "VoodooDoll")]
    public void A_hit_may_leave_something_behind(
        TraitID trait, int level, double chance, string trouble, CharacterPersonality foes = CharacterPersonality.WARRIOR)
    {
        Meet(their_count: 2, foes: foes);
        Give(Us, trait, level);
        // Just above the chance the blow lands but leaves nothing.
        Luck(chance + just);
        Us.Attack(Them);
        // The third roll, 0.01, makes this blow miss. Luck(0) would set off the trait if a miss
        // could, so the clean victim shows that it has to hit.
        Rolls(0.9, 0.9, 0.01);
        Luck(0);
        Us.Attack(Them);
        Assert.Equal("", Troubles(Them));
        Rolls(0.9);
        Luck(chance - just);
        Us.Attack(Them);
        // The neighbour stays untouched: these traits trouble only the one who is struck.
        Assert.Equal((trouble, ""), (Troubles(Them), Troubles(theirs.members[1])));
    }

    [Theory]
    [InlineData(TraitID.HAMSTRING, CharacterPersonality.MAGE)]
    [InlineData(TraitID.SILENCE, CharacterPersonality.WARRIOR)]
    [InlineData(TraitID.VOODOO, CharacterPersonality.WARRIOR)]
    public void Some_are_safe_from_it(TraitID trait, CharacterPersonality foe)
    {
        Meet(foes: foe);
        Give(Us, trait);
        // The lowest roll fires whatever can fire, so an empty result means that this foe cannot
        // be affected.
        Luck(0);
        Us.Attack(Them);
        Assert.Equal("", Troubles(Them));
    }

    [Fact]
    public void A_limb_is_thrown_only_at_whom_it_can_stun()
    {
        Meet(hp: 1000);
        Give(Us, TraitID.AUTOTOMY);
        Luck(0);
        // The limb costs 300 of the thrower's 1000 HP. The second blow finds the foe stunned
        // already, so nothing is thrown and nothing paid.
        Assert.Equal(300, Loss(Us, () => Us.Attack(Them)));
        Assert.Equal(0, Loss(Us, () => Us.Attack(Them)));
    }

    [Theory]
    [InlineData(TraitID.DISTRACTION, 0.2, "Blind", false)]
    [InlineData(TraitID.LUXURIA, 0.2, "Blind Deaf", false)]
    [InlineData(TraitID.GROWL, 0.2, "Chill", true)]
    [InlineData(TraitID.WAIL, 0.2, "Demoralize", true)]
    [InlineData(TraitID.HOWL, 0.2, "Weaken", true)]
    [InlineData(TraitID.HOWL, 0.1, "Weaken", true, CharacterPersonality.CYCLOPS)]
    [InlineData(TraitID.PRIDE, 0.1, "Weaken", true)]
    [InlineData(TraitID.PRIDE, 0.05, "Weaken", true, CharacterPersonality.CYCLOPS)]
    public void A_curse_reaches_the_whole_party(
        TraitID trait, double chance, string trouble, bool also_when_missed, CharacterPersonality foes = CharacterPersonality.WARRIOR)
    {
        Meet(their_count: 3, foes: foes);
        Give(Us, trait, -1);
        Luck(chance + just);
        Us.Attack(Them);
        Assert.All(theirs.members, body => Assert.Equal("", Troubles(body)));
        Luck(chance - just);
        // The third roll makes the first of the two attacks miss, the fourth lets the second one
        // land.
        Rolls(0.9, 0.9, 0.01, 0.9);
        Us.Attack(Them);
        // After the miss only the traits marked also_when_missed have worked. After the hit all
        // have, and those that had worked before do not stack a second effect.
        Assert.All(theirs.members, body => Assert.Equal(also_when_missed ? trouble : "", Troubles(body)));
        Us.Attack(Them);
        Assert.All(theirs.members, body => Assert.Equal(trouble, Troubles(body)));
    }

    /// <summary>What is left of the victim's attack speed, of its heals or of its damage, at level 1 and at level 20.</summary>
    [Theory]
    [InlineData(TraitID.SLIME, 0.88, 0.5)]
    [InlineData(TraitID.GROWL, 0.88, 0.5)]
    [InlineData(TraitID.STICKY, 0.5, 0.5)]
    [InlineData(TraitID.SHARP_TONGUE, 0.82, 0.25)]
    [InlineData(TraitID.WAIL, 0.82, 0.25)]
    [InlineData(TraitID.HOWL, 0.5, 0.5)]
    [InlineData(TraitID.PRIDE, 0.5, 0.5)]
    public void They_suffer_more_with_every_level(TraitID trait, double first, double last)
    {
        Meet();
        // The level is changed on the live trait, so one duel serves both levels.
        var instance = Give<TraitImpl>(Us, trait).instance;
        Luck(0);
        foreach (var (level, left) in new[] { (1, first), (20, last) })
        {
            instance.level = level;
            Us.Attack(Them);
            // Both sides strike, whichever blow it is that sets the trait off.
            Them.Attack(Us);
            float speed = Them.ApplyStatusEffectAttackSpeedFilter(1), heal = Them.ApplyIncomingHealFilter(1000) / 1000f;
            // A trait lowers just one of the three values and leaves the others at 1, so the
            // product shows it without asking which. WAIL at level 1, for example, gives 1 * 0.82
            // * 1.
            Assert.Equal(left, speed * heal * Them.ApplyDamageFilter(Hit(1), Us.instance).amount, 1e-5);
            // Single also proves that there is exactly one effect. It has to go, or level 20 would
            // be measured on top of level 1.
            Them.RemoveEffect(Them.active_effects.Single());
        }
    }

    [Fact]
    public void Who_dies_of_the_blow_takes_the_curse_along()
    {
        Meet(their_count: 2, hp: 5);
        // Taken before the blow, for once the first has died the list is shorter and this index is
        // gone.
        var other = theirs.members[1];
        Give(Us, TraitID.WAIL);
        Luck(0);
        // The blow takes more than the 5 HP, and a curse that otherwise reaches the whole party
        // spares the survivor.
        Us.Attack(Them);
        Assert.Equal((1, ""), (theirs.members.Count, Troubles(other)));
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(0.99, 4)]
    public void Ectoplasm_takes_one_or_more(double luck, int slimed)
    {
        Meet(their_count: 4);
        Give(Us, TraitID.ECTOPLASM);
        // The first value is low enough to set the trait off, the second decides how many it
        // takes: 0 gives one, 0.99 all four.
        Luck(0.1, luck);
        Us.Attack(Them);
        Assert.Equal(slimed, theirs.members.Count(body => Troubles(body) == "Ectoplasm"));
    }

    [Theory]
    [InlineData(TraitID.PRIDE, 1210)]
    [InlineData(TraitID.MBF, 1322)]
    public void Two_friends_make_a_party_feel_better(TraitID trait, long hp)
    {
        Meet(our_count: 2, hp: 1000);
        // Each bearer raises the health of the whole party, and the two raises multiply: 1000 *
        // 1.1 * 1.1 = 1210, and 1000 * 1.15 * 1.15 = 1322.5, cut to 1322.
        foreach (var body in ours.members) Give(body, trait);
        Assert.All(ours.members, body => Assert.Equal(hp, body.GetMaxHP()));
    }
}
