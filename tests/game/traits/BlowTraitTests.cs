/*
 * Plays small duels to check what traits add to an attack: splashes, further strikes, instant
 * kills, chosen victims and wounds. Each test sets up the parties with Meet, hands out traits with
 * Give, fixes the random rolls with Luck or Rolls, and then attacks and looks at health and
 * effects. A roll just below a chance has to succeed and one just above it to fail, which pins the
 * chance itself. Most expected losses build on a plain blow of 10 and a critical one of 20.
 */
using Vostle;

namespace Tests;

/// <summary>What else an attack can bring with it.</summary>
public sealed class BlowTraitTests : DuelStage
{
    /// <summary>
    /// Copies the party before acting, because the fallen leave theirs.members and the indices
    /// would shift. The losses come in the order of that copy.
    /// </summary>
    private long[] Losses(Action act)
    {
        var them = theirs.members.ToList();
        var before = them.ConvertAll(body => body.instance.hp);
        act();
        return [.. them.Select((body, i) => before[i] - body.instance.hp)];
    }

    [Theory]
    [InlineData(TraitID.POUND, new long[] { 30, 20, 20 }, "")]
    [InlineData(TraitID.RAMPAGE, new long[] { 30, 20, 20 }, "Stun")]
    [InlineData(TraitID.HEAVY_WAVES, new long[] { 40, 30, 30 }, "Deaf")]
    [InlineData(TraitID.MBF, new long[] { 40, 30, 30 }, "")]
    public void A_splash_hits_the_whole_party(TraitID trait, long[] losses, string trouble)
    {
        Meet(their_count: 3);
        Give(Us, trait);
        Luck(0.2, 0.99);
        // The victim takes the plain blow of 10 and the splash, the others the splash alone: 10 +
        // 20 against 20 for POUND.
        Assert.Equal(losses, Losses(() => Us.Attack(Them)));
        Assert.All(theirs.members, body => Assert.Equal(trouble, Troubles(body)));
    }

    [Fact]
    public void A_splash_that_kills_goes_on_but_a_killing_blow_never_splashes()
    {
        Meet(their_count: 4, hp: 25);
        Give(Us, TraitID.POUND);
        Them.instance.hp = Them.instance.max_hp = 5;
        // The first blow meets 5 health and kills, so nobody else loses any of their 25.
        Luck(0);
        Us.Attack(Them);
        Assert.All(theirs.members, body => Assert.Equal(25, body.instance.hp));
        theirs.members[1].instance.hp = 5;
        // Held before the attack, since its index changes when others fall. The next victim takes
        // 10 + 20 and dies of its 25, the one with 5 dies of the splash, and the last keeps 25 -
        // 20 = 5.
        var last = theirs.members[2].instance;
        Us.Attack(Them);
        Assert.Equal((1, 5L), (theirs.members.Count, last.hp));
    }

    /// <summary>Claws are sure to be critical, and the staff that swings along with them too. When it swings for the first blow, the claws join in.</summary>
    [Fact]
    public void Further_strikes_come_at_once_and_bring_no_third()
    {
        Meet();
        Give(Us, TraitID.BIG_MEATY_CLAWS);
        Luck(0.29);
        Assert.Equal(10 + 20, Loss(Them, () => Us.Attack(Them)));
        Give(Us, TraitID.STAFF_BASH, 20);
        // In order: the blow 10, the claws 20, the staff along with the claws 20, the staff for
        // the first blow 10, and the claws joining that staff 20. A third link in either chain
        // would raise the sum above 80.
        Assert.Equal(10 + 20 + 20 + 10 + 20, Loss(Them, () => Us.Attack(Them)));
        Luck(0.31);
        Assert.Equal(10, Loss(Them, () => Us.Attack(Them)));
    }

    [Theory]
    [InlineData(1, 0.01)]
    [InlineData(20, 0.2)]
    public void A_preemptive_strike_doesnt_wait(int level, double chance)
    {
        Meet();
        Luck(chance - 0.001);
        Give(Us, TraitID.PREEMPTIVE_STRIKE, level);
        // Asking for the speed makes the roll, and -1 means no waiting. The win is kept for the
        // next attack: luck turns bad right after, yet the first of the two attacks still carries
        // the trait and the second doesn't.
        Assert.Equal(-1, Us.GetAttackSpeed());
        Luck(chance + 0.001);
        var procs = Procs();
        Us.Attack(Them);
        Us.Attack(Them);
        Assert.Equal((1, 1), (procs.Count, Us.damage_history.Count(entry => entry.damage.traits.Contains(TraitID.PREEMPTIVE_STRIKE))));
        Assert.Equal(1, Us.GetAttackSpeed());
    }

    [Theory]
    [InlineData(TraitID.BUSHIDO, 0.1)]
    [InlineData(TraitID.VAINGLORY, 0.15)]
    public void A_new_enemy_may_fall_at_once(TraitID trait, double chance)
    {
        Meet(their_count: 3);
        var (first, second) = (theirs.members[0], theirs.members[1]);
        Give(Us, trait);
        Luck(chance + 0.001);
        Us.Attack(first);
        Luck(chance - 0.001);
        // The roll would win now, but this enemy has been struck before and is no longer new.
        Us.Attack(first);
        Assert.True(first.IsAlive());
        // A blow against an invulnerable enemy doesn't use up its newness: once the protection is
        // gone, the next one can still kill it.
        second.SetInvulnerable(true);
        Us.Attack(second);
        Assert.True(second.IsAlive());
        second.SetInvulnerable(false);
        Rolls(0.9, 0.9, 0.01, 0.9);
        Us.Attack(second);
        Assert.False(second.IsAlive());
    }

    [Fact]
    public void No_boss_falls_at_once()
    {
        Meet(foes: CharacterPersonality.CYCLOPS);
        Give(Us, TraitID.BUSHIDO);
        Luck(0);
        Us.Attack(Them);
        Assert.True(Them.IsAlive());
    }

    [Theory]
    [InlineData(TraitID.CANNIBAL, new int[0], 1)]
    [InlineData(TraitID.BAD_HUG, new[] { 0, 1, 2 }, 0.6)]
    [InlineData(TraitID.BLOODTHIRSTY, new[] { 1 }, 0.7)]
    public void Some_choose_their_victims(TraitID trait, int[] chosen, double factor)
    {
        Meet(their_count: 3);
        // Just the middle enemy is stunned, which is what BLOODTHIRSTY looks for; BAD_HUG takes
        // all three and CANNIBAL names nobody.
        theirs.members[1].AddEffect(new StunEffect(60, TraitID.NONE), null);
        var impl = Give<TraitImpl>(Us, trait);
        Assert.Equal(chosen.Select(i => theirs.members[i].instance), impl.GetTargets(theirs.instance));
        Assert.Equal(factor, Us.ApplyDamageFilter(Hit(1), Them.instance).amount, 1e-5);
    }

    [Theory]
    [InlineData(TraitID.DEEP_CUT, 1, 0.25)]
    [InlineData(TraitID.REND, 5, 0.05)]
    [InlineData(TraitID.GORE, 1, 0.2)]
    [InlineData(TraitID.SADIST, 1, 0.43)]
    [InlineData(TraitID.SADIST, 20, 1)]
    [InlineData(TraitID.CANNIBAL, 1, 0.1)]
    [InlineData(TraitID.JELLY_WHIP, 1, 0.1)]
    [InlineData(TraitID.BLOODTHIRSTY, 1, 0.2)]
    public void Wounds_have_their_conditions(TraitID trait, int level, double chance)
    {
        Meet(their_count: 2, hp: 1000);
        var impl = Give<TraitImpl>(Us, trait, level);
        // Calls the trait directly, without the blow around it, so health stays as the test sets
        // it.
        void Strike(bool is_critical = true) => impl.OnAttack([Them.instance], Hit(1), is_critical, new() { damage = Hit(1) });
        Luck(0);
        // Even the luckiest roll must draw no blood while the condition is unmet: a critical hit
        // for SADIST, a weakened or stunned victim for the other two.
        if (trait == TraitID.SADIST) Strike(is_critical: false);
        if (trait is TraitID.DEEP_CUT or TraitID.BLOODTHIRSTY) Strike();
        Assert.Empty(Them.active_effects);
        // From here on the conditions of all rows are met together. The first strike then misses
        // its chance by 0.001 and the second makes it, so exactly one bleeding is left beside the
        // stun.
        Them.instance.hp = 500;
        Them.AddEffect(new StunEffect(60, TraitID.NONE), null);
        impl.GetTargets(theirs.instance);
        Luck(chance + 0.001);
        Strike();
        Luck(chance - 0.001);
        Strike();
        Assert.Equal(1, Them.active_effects.Count(effect => effect is BleedingEffect));
    }
}
