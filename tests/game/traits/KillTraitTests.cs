/*
 * Exercises traits that react to a kill or carry a count that alters damage. Most tests set the
 * draws, fell enemies through Kill and then read health, flags or procs. The streak test calls
 * OnKill and Step on the trait itself, while the last two change the item count or the place and
 * read the damage factor next to the trait's counter. Order matters: draws and starting health
 * must be set before the kill that uses them.
 */
using Vostle;

namespace Tests;

public sealed class KillTraitTests : DuelStage
{
    /// <summary>
    /// Them is looked up again on each call, so repeated calls fell one enemy after another. Us is
    /// named as the killer, and the damage exceeds any health used here.
    /// </summary>
    private void Kill() => Them.TakeDamage(Sure(float.MaxValue), false, false, Us);

    [Fact]
    public void The_last_supper_heals_and_cleanses_all_then_rests()
    {
        // Four enemies, one for each of the four kills below.
        Meet(our_count: 2, their_count: 4, hp: 1000);
        Give(Us, TraitID.LAST_SUPPER);
        var guest = ours.members[1];
        void Suffer()
        {
            guest.instance.hp = 1;
            // A stun of 60 outlasts the test, so if it is gone, it was cleansed and did not run
            // out.
            guest.AddEffect(new StunEffect(60, TraitID.NONE), null);
        }

        Suffer();
        // 0.31 fails and 0.3 succeeds, so the limit itself still counts as a success.
        Luck(0.31);
        Kill();
        Assert.Equal(1, guest.instance.hp);
        Luck(0.3);
        Kill();
        Assert.Equal((1000, 0), (guest.instance.hp, guest.active_effects.Count));
        Suffer();
        // The draw is still 0.3, yet nothing is healed: the trait is resting. After 2.1 seconds it
        // works again.
        Kill();
        Assert.Equal(1, guest.instance.hp);
        host.Run(2.1f);
        Kill();
        Assert.Equal(1000, guest.instance.hp);
    }

    [Theory]
    [InlineData(1, 0.109, 891)]
    [InlineData(20, 0.299, 701)]
    public void Savagery_spills_over_once(int level, double luck, long left)
    {
        Meet(their_count: 4, hp: 1001);
        var them = theirs.members.ToList();
        // Weak enough to die of the spill. Its death must not spill again, or the last two would
        // lose more than one share. That share is 11% of 1001 at level 1 and 30% at level 20,
        // without the fraction: 1001 - 110 = 891 and 1001 - 300 = 701.
        them[1].instance.hp = 100;
        Give(Us, TraitID.SAVAGE, level);
        Luck(luck);
        Kill();
        Assert.Equal([0, 0, left, left], them.Select(body => body.instance.hp));
    }

    [Theory]
    [InlineData(1, 15)]
    [InlineData(20, 110)]
    public void Scavengers_eat_from_every_kill_of_their_party(int level, long meal)
    {
        Meet(our_count: 2, their_count: 2, hp: 1001);
        // The scavenger is the second member while Us does the killing, so the meal comes from a
        // comrade's kill. It is 1.5% or 11% of 1001, rounded down to 15 or 110.
        var scavenger = ours.members[1];
        Give(scavenger, TraitID.SCAVENGER, level);
        scavenger.instance.hp = 800;
        Kill();
        Assert.Equal(800 + meal, scavenger.instance.hp);
        // At full health there is nothing to eat, and the trait must not even report a proc.
        scavenger.instance.hp = 1001;
        var procs = Procs();
        Kill();
        Assert.Empty(procs);
    }

    [Theory]
    [InlineData(CharacterPersonality.TIGER, 0.01, true)]
    [InlineData(CharacterPersonality.TIGER, 0.02, false)]
    [InlineData(CharacterPersonality.WARRIOR, 0, false)]
    [InlineData(CharacterPersonality.RAMESSES, 0, false)]
    public void Only_beasts_come_along(CharacterPersonality victim, double luck, bool comes)
    {
        Meet(foes: victim);
        Give(Us, TraitID.BEAST_TAMER);
        Luck(luck);
        // Kept from before the kill, since Them would no longer lead to the victim.
        var body = Them;
        Kill();
        Assert.Equal(comes, body.self_drop_forced);
    }

    [Theory]
    [InlineData(TraitID.VAINGLORY, 1, 25, 5, 20, 10)]
    [InlineData(TraitID.VAINGLORY, 1, 3, 1.6, 3, 10)]
    [InlineData(TraitID.KILLING_STREAK, 1, 100, 2.1, 74, 30)]
    [InlineData(TraitID.KILLING_STREAK, 20, 30, 4, 28, 30)]
    [InlineData(TraitID.KILLING_STREAK, 20, 2, 1.22, 2, 30)]
    public void A_streak_grows_to_a_limit_and_ends(TraitID trait, int level, int kills, double factor, int shown, float seconds)
    {
        Meet();
        var impl = Give<StreakTrait>(Us, trait, level);
        for (int i = 0; i < kills; i++) impl.OnKill(Them.instance, null);
        // The factor is capped and the counter stops with the kill that reaches the cap.
        // KILLING_STREAK at level 20 adds 0.11 a kill: two make 1.22, 27 make 3.97, and the 28th
        // would make 4.08 but is cut to 4, so 30 kills show 28.
        Assert.Equal((factor, shown), (Math.Round(Us.ApplyDamageFilter(Hit(1), Them.instance).amount, 5), impl.counter));
        // Just short of the time limit the streak is whole; just past it, everything is lost at
        // once, not kill by kill.
        impl.Step(seconds - 0.1f);
        Assert.Equal(shown, impl.counter);
        impl.Step(0.2f);
        Assert.Equal((1, 0), (Us.ApplyDamageFilter(Hit(1), Them.instance).amount, impl.counter));
    }

    [Theory]
    [InlineData(1, 8, 3.08, 8)]
    [InlineData(20, 8, 4.6, 8)]
    [InlineData(20, 20, 5, 20)]
    public void An_addict_counts_what_the_player_uses(int level, int items, double factor, int shown)
    {
        Meet();
        // Both sides get the trait, but items are used by the player, so the enemy's factor must
        // stay at 1.
        var impls = new[] { Us, Them }.Select(body => Give<Addict>(body, TraitID.ADDICT, level)).ToList();
        VostleUtil.GetProfile().data.num_items_used += items;
        host.Frame();
        // At level 20 each item adds 0.45: 8 items make 4.6, while 20 would make 10 and are cut to
        // 5. Unlike a streak, the counter goes on to 20.
        Assert.Equal(factor, Us.ApplyDamageFilter(Hit(1), Them.instance).amount, 1e-5);
        Assert.Equal(1, Them.ApplyDamageFilter(Hit(1), Us.instance).amount);
        Assert.Equal(shown, impls[0].counter);
    }

    [Theory]
    [InlineData(WorldID.TOWER, 3, 20)]
    [InlineData(WorldID.DARK_CARNIVAL, 3, 8)]
    [InlineData(WorldID.REGULAR, 3, 3)]
    public void Pressure_rises_with_the_distance(WorldID world, int distance, int depth)
    {
        Meet();
        // Set before Give, so the trait finds the place when it starts.
        arena.chunk.idx = new(0, distance, world);
        var impl = Give<UnderPressure>(Us, TraitID.UNDER_PRESSURE);
        // Damage shrinks by 1% per step of depth and resistance gains what damage loses: at depth
        // 3 the factor is 0.970299 and the resistance 0.029701.
        double factor = Math.Pow(0.99, depth);
        Assert.Equal(factor, Us.ApplyDamageFilter(Hit(1), Them.instance).amount, 1e-5);
        Assert.Equal(1 - factor, Us.GetMagicalResistance(null), 1e-5);
        Assert.Equal(depth, impl.counter);

        arena.chunk.idx = new(0, 1, WorldID.REGULAR);
        // Changing the index tells nobody, so the test raises the notification itself.
        World.on_change_chunk!(arena.chunk, 0);
        Assert.Equal(1, impl.counter);
        ours.Destroy();
        var procs = Procs();
        World.on_change_chunk!(arena.chunk, 0);
        Assert.Empty(procs);
        // The delegate is static and would hold on to a destroyed trait, so the trait must have
        // removed its handler.
        Assert.DoesNotContain(World.on_change_chunk!.GetInvocationList(), handler => handler.Target is UnderPressure);
    }
}
