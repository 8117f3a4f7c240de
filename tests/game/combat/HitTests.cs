/*
 * Pins the arithmetic and the order of a hit, from the draws through armour and resistance to the
 * death it may cause. Scripted Rolls make a swing predictable, Loss measures the health it costs,
 * and probes from Watch supply resistances or record what a body hears. Traits, strength and draws
 * are set after Meet, because Meet clears the traits, zeroes the strength and sets its own Rolls.
 */
using Vostle;

namespace Tests;

public sealed class HitTests : DuelStage
{
    [Theory]
    [InlineData(0, 97)]
    [InlineData(5, 84)]
    public void A_critical_hit_passes_every_station_in_order(int fortitude, long loss)
    {
        Meet();
        (Us.instance.str, Them.instance.str) = (12, 20);
        Give(Us, TraitID.INTENSITY);
        Give(Us, TraitID.HEAVY_HITTER);
        Give(Them, TraitID.STEELY);
        if (fortitude > 0) Give(Them, TraitID.FORTITUDE, fortitude);
        Rolls(0, 0.5, 0.9);
        Assert.Equal(loss, Loss(Them, () => Us.Attack(Them)));
        // The attacker's history holds 97.2948 in both rows, so FORTITUDE lowers only what the
        // victim loses, 84 instead of 97, and not the recorded hit.
        Assert.Equal(97.2948f, Us.damage_history[^1].damage.GetTotal(), 1e-3);
    }

    [Theory]
    [InlineData(CharacterTribe.HUMAN, 5)]
    [InlineData(CharacterTribe.BEAST, 10)]
    public void A_map_may_weaken_the_blows_of_one_tribe(CharacterTribe tribe, long loss)
    {
        Meet();
        Us.world.GetCurrentChunk()!.condition = new TribalDisadvantage(tribe);
        Rolls(0.06, 0.5, 0.9);
        Assert.Equal(loss, Loss(Them, () => Us.Attack(Them)));
    }

    [Fact]
    public void A_swing_draws_for_critical_then_miss_and_only_then_for_avoidance()
    {
        Meet();
        var probe = Watch(Us);
        long Swing(params double[] draws)
        {
            var rolls = Rolls(draws);
            long loss = Loss(Them, () => Us.Attack(Them));
            probe.heard.Add($"{rolls.Drawn} draws");
            return loss;
        }

        // A first draw of 0.01 doubles the blow of 10, and 0.06 does not. The third avoids at 0.04
        // but not at 0.06. The second is harmless even at 0 until BlindEffect is there.
        Assert.Equal(20, Swing(0.01, 0.9, 0.9));
        Assert.Equal(10, Swing(0.06, 0, 0.06));
        Assert.Equal(0, Swing(0.06, 0, 0.04));
        Us.AddEffect(new BlindEffect(5, TraitID.NONE), null);
        Assert.Equal(0, Swing(0.06, 0));
        // The conditions pile up over the swings: no time passes, so the blindness is still there
        // when DEADLY_AIM does away with the third draw.
        Give(Us, TraitID.DEADLY_AIM);
        Assert.Equal(10, Swing(0.06, 0.99));
        Them.SetInvulnerable(true);
        Assert.Equal(0, Swing(0.06, 0));
        Assert.Equal(
            ["attack", "3 draws", "attack", "3 draws", "attack avoided", "3 draws", "attack avoided", "2 draws", "attack", "2 draws", "attack refused", "2 draws"],
            probe.heard.Where(what => !what.StartsWith("Blind")));
    }

    /// <summary>
    /// The rows fit an armour of a tenth of str or int, taken off before the resistance of 0.5. 112
    /// physical gives (112 - 12) * 0.5 = 50. Piercing 0.25 leaves armour 9 and resistance 0.25, so
    /// (100 - 9) * 0.75 = 68.25. The main part stops at 1, the secondary at 0, and poison skips the
    /// armour.
    /// </summary>
    public static TheoryData<Damage, float, float> Parts => new()
    {
        { Hit(10), 1, 0 },
        { new(Hit(100, DamageType.MAGICAL)) { secondary_amount = 5, secondary_type = DamageType.PHYSICAL }, 80, 0 },
        { new(Hit(100, DamageType.MAGICAL)) { secondary_amount = 112, secondary_type = DamageType.PHYSICAL }, 80, 50 },
        { Hit(100, element: DamageElement.POISON), 50, 0 },
        { Hit(100, DamageType.NONE), 100, 0 },
        { Hit(100, anti_resistance: 1), 100, 0 },
        { Hit(100, anti_resistance: 0.25f), 68.25f, 0 },
    };

    [Theory, MemberData(nameof(Parts), DisableDiscoveryEnumeration = true)]
    public void Each_part_of_a_hit_meets_its_own_defences(Damage damage, float amount, float secondary)
    {
        Meet();
        (Them.instance.str, Them.instance.@int) = (120, 200);
        Watch(Them).resistance = 0.5f;
        var response = Them.TakeDamage(damage, false, false, null)!;
        Assert.Equal((amount, secondary), (response.damage.amount, response.damage.secondary_amount));
    }

    [Fact]
    public void Resistances_multiply_and_weaknesses_add_up()
    {
        Meet();
        // The two halves let through 0.5 * 0.5 = 0.25, a resistance of 0.75, and the weakness then
        // takes off 0.2.
        foreach (float resistance in new[] { 0.5f, 0.5f, -0.2f }) Watch(Them).resistance = resistance;
        Assert.Equal(0.55f, Them.GetPhysicalResistance(null), 1e-6);
        // Piercing stops at 0 and leaves a weakness as it is, and the result is capped at 1.
        Assert.Equal((0, -0.5f, 1), (Them.PierceResistance(0.4f, 0.5f), Them.PierceResistance(-0.5f, 1), Them.PierceResistance(1.5f, 0)));
    }

    [Fact]
    public void Friends_are_struck_half_as_hard()
    {
        Meet(our_count: 2);
        Us.instance.str = 30;
        Assert.Equal(50, Loss(ours.members[1], () => Us.Attack(ours.members[1])));
        // The blow of 100 is halved first and the armour of 3 comes off afterwards; the other way
        // round would give 48.5.
        Assert.Equal(50 - 3, Loss(Us, () => Us.Attack(Us)));
    }

    [Fact]
    public void One_death_is_told_in_a_fixed_order()
    {
        Meet(hp: 5);
        var log = new List<string>();
        // The victim leaves its party's list on death, so Them could not be read again for the
        // checks at the end.
        var (killer, victim) = (Us, Them);
        Watch(killer).on_hear = log.Add;
        Watch(victim).on_hear = what => log.Add(what == "member dies" ? $"dies as one of {theirs.members.Count}" : what);
        theirs.on_die += () => log.Add($"beaten, {theirs.grid_train_cars.Count} cars");
        victim.self_drop_forced = true;
        killer.on_kill += (_, party) => log.Add($"{theirs.grid_train_cars.Count} cars, {party!.members.Count} left, {World.items.Count > 0} drops");
        killer.Attack(victim);
        Assert.Equal(
            ["before hit", "dies as one of 1", "beaten, 5 cars", "kill", "enemy dies", "0 cars, 0 left, True drops", "hit", "attack"], log);
        Assert.Null(victim.TakeDamage(Sure(1), false, false, killer));
        victim.PrettyDie(killer);
        Assert.Equal(8, log.Count);
    }

    [Fact]
    public void A_monster_that_a_trait_killed_within_the_hit_stays_at_nothing()
    {
        Meet(hp: 50);
        var victim = Them;
        Watch(victim).on_hear = what =>
        {
            if (what == "before hit") victim.PrettyDie(null);
        };
        Assert.NotNull(victim.TakeDamage(Sure(20), false, false, Us));
        Assert.Equal(0, victim.instance.hp);
    }

    [Fact]
    public void Everybody_may_die_within_one_hit()
    {
        Meet(our_count: 5, their_count: 5, hp: 10);
        var (us, them) = (ours.members.ToList(), theirs.members.ToList());
        var all = us.Concat(them).ToList();
        // Whoever is struck strikes everybody else.
        foreach (var body in all)
            Watch(body).on_hear = what =>
            {
                // The list holds the striker too, and the blows nest; the chain ends because the
                // dead take no more hits.
                if (what == "hit") all.ForEach(other => other.TakeDamage(Sure(20), false, false, body));
            };
        us[0].Attack(them[2]);
        Assert.All(all, body => Assert.Equal((true, 0L, null), (body.has_died, body.instance.hp, body.party)));
        Assert.True(ours.is_dead && theirs.is_dead);
        host.Run(1);
        Assert.Empty(World.characters);
    }
}
