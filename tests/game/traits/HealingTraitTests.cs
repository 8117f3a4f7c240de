/*
 * Checks traits that heal, cleanse or strengthen their party. Wound takes health from ours by
 * position and Missing tells what each still lacks, so most healing is judged by the difference.
 * Some traits act within Us.Attack, while the aura and the cleansers act on their own as host.Run
 * lets time pass. Intervals are pinned by stopping shortly before and shortly after the expected
 * moment.
 */
using Vostle;

namespace Tests;

public sealed class HealingTraitTests : DuelStage
{
    private void Wound(params long[] missing)
    {
        for (int i = 0; i < missing.Length; i++) ours.members[i].instance.hp -= missing[i];
    }

    /// <summary>
    /// Worked out anew at each reading, in party order.
    /// </summary>
    private long[] Missing => [.. ours.members.Select(body => body.instance.max_hp - body.instance.hp)];

    /// <summary>Intelligence 10 heals 80 at the highest level.</summary>
    [Theory]
    [InlineData(TraitID.HEALER, 20, new long[] { 30, 40, 50 }, new long[] { 0, 0, 40 })]
    [InlineData(TraitID.HEALER, 20, new long[] { 0, 80, 50 }, new long[] { 0, 0, 50 })]
    [InlineData(TraitID.HEALER, 20, new long[] { 90, 10, 10 }, new long[] { 10, 10, 10 })]
    [InlineData(TraitID.HEALER, 1, new long[] { 5, 5, 5 }, new long[] { 0, 2, 5 })]
    [InlineData(TraitID.OPTIMIZED_HEAL, 1, new long[] { 50, 50, 100 }, new long[] { 38, 50, 100 })]
    [InlineData(TraitID.OPTIMIZED_HEAL, -1, new long[] { 50, 50, 100 }, new long[] { 0, 50, 30 })]
    [InlineData(TraitID.HOLY_SPIRIT, 1, new long[] { 100, 50, 50 }, new long[] { 92, 50, 50 })]
    [InlineData(TraitID.HOLY_SPIRIT, 20, new long[] { 100, 50, 50 }, new long[] { 20, 50, 50 })]
    [InlineData(TraitID.DIVINE_INSPIRATION, -1, new long[] { 100, 50, 50 }, new long[] { 0, 0, 0 })]
    public void Attacks_heal(TraitID trait, int level, long[] missing, long[] left)
    {
        // The ghoul in the middle is of another kind than the healer, which OPTIMIZED_HEAL passes
        // over. The enemy has health enough to outlast any blow here.
        Meet([Make(kind, 1000), Make(CharacterPersonality.GHOUL, 1000), Make(kind, 1000)], [Make(kind, 1_000_000)]);
        Us.instance.@int = 10;
        Wound(missing);
        Give(Us, trait, level);
        Luck(0);
        Rolls(0.9, 0.9, 0.01);
        Us.Attack(Them);
        // HEALER spends one amount along the row: of 80, the first takes 30, the second 40, and
        // the third gets the last 10 of its 50. At level 1 it is 8, so 5, 5, 5 becomes 0, 2, 5.
        // OPTIMIZED_HEAL at level -1 gives 50 to the first and 70 to the third.
        Assert.Equal(left, Missing);
    }

    /// <summary>By the hit, by what the victim has, and by what the thief can take.</summary>
    [Theory]
    [InlineData(1, 99, 1000, 6)]
    [InlineData(20, 99, 1000, 15)]
    [InlineData(20, 100_000, 1000, 150)]
    [InlineData(20, 100_000, 1_000_000, 300)]
    public void Stolen_health_has_its_limits(int level, float hit, long victims_hp, long healed)
    {
        Meet(hp: 1000);
        Us.instance.hp = 100;
        Them.instance.max_hp = victims_hp;
        var trait = Give<HealthSteal>(Us, TraitID.HEALTH_STEAL, level);
        Luck(0.25);
        // The response says 1 while the hit says 99, and 15 are healed at level 20, so the hit is
        // what counts. A huge hit is held to 150 by a victim with 1000 health, and to 300 by the
        // thief's own 1000.
        trait.OnAttack([Them.instance], Hit(hit), false, new() { damage = Hit(1) });
        Assert.Equal(100 + healed, Us.instance.hp);
    }

    [Theory]
    [InlineData(1000, 0.01)]
    [InlineData(200, 0.15)]
    [InlineData(50, 0.15)]
    public void Inspiration_comes_in_need(long hp, double chance)
    {
        // Full health gives a chance of 0.01. At 200 of 1000 it is 0.15, and at 50 it is no
        // higher.
        Meet(hp: 1000);
        Us.instance.hp = hp;
        Give(Us, TraitID.DIVINE_INSPIRATION);
        var procs = Procs();
        Luck(chance + 0.001);
        Us.Attack(Them);
        Assert.Empty(procs);
        Luck(chance - 0.001);
        Us.Attack(Them);
        Assert.Single(procs);
    }

    [Theory]
    [InlineData(TraitID.DIVINE_INSPIRATION, 1.7, 1.7)]
    [InlineData(TraitID.BUSHIDO, 1.55, 1)]
    [InlineData(TraitID.HEALER, 0.5, 1)]
    [InlineData(TraitID.OPTIMIZED_HEAL, 0.6, 1)]
    public void What_it_means_for_blows(TraitID trait, double own, double friends)
    {
        Meet(our_count: 2);
        Give(Us, trait);
        // Healers pay with weaker blows of their own, BUSHIDO strengthens its bearer alone, and
        // DIVINE_INSPIRATION the friend as well.
        Assert.Equal([own, friends], ours.members.Select(body => Math.Round(body.ApplyDamageFilter(Hit(1), Them.instance).amount, 5)));
    }

    [Theory]
    [InlineData(1, 8, 3)]
    [InlineData(20, 80, 1.8f)]
    public void An_aura_heals_everybody_every_few_seconds(int level, long heal, float interval)
    {
        Meet(our_count: 2, hp: 1000);
        Us.instance.@int = 10;
        Wound(500, 50);
        Give(Us, TraitID.HEALING_AURA, level);
        host.Run(2.9f);
        // The first healing comes after about three seconds at both levels; the shorter interval
        // of level 20 shows only from the second one on.
        Assert.Equal([500, 50], Missing);
        host.Run(0.2f);
        // Healing stops at full health: the second of ours lacks 50, so 80 leave it at 0 and not
        // below.
        Assert.Equal([500 - heal, Math.Max(0, 50 - heal)], Missing);
        host.Run(interval);
        Assert.Equal([500 - 2 * heal, Math.Max(0, 50 - 2 * heal)], Missing);
    }

    [Theory]
    [InlineData(TraitID.LIBERALITAS, 1, 0.3, 2)]
    [InlineData(TraitID.SHOCK_THERAPY, 1, 0.3, 2)]
    [InlineData(TraitID.DISPELL, 1, 0.21, 3)]
    [InlineData(TraitID.DISPELL, 20, 0.4, 3)]
    [InlineData(TraitID.CURE, 1, 0.21, 3)]
    [InlineData(TraitID.CURE, 20, 0.4, 3)]
    public void Cleansers_free_their_party(TraitID trait, int level, double chance, int left)
    {
        Meet(our_count: 2);
        Give(Us, trait, level);
        foreach (var body in ours.members)
        {
            body.AddEffect(new StunEffect(60, TraitID.NONE), null);
            body.AddEffect(new BleedingEffect(60, 0, 0, null, null, TraitID.NONE), null);
        }
        // One roll just misses the chance and the next just makes it. All four troubles are still
        // there after 1.9 seconds, and by 2.1 the success has taken away one or two, depending on
        // the trait.
        Luck(chance + 0.001, chance - 0.001);
        host.Run(1.9f);
        Assert.Equal(4, ours.members.Sum(body => body.active_effects.Count));
        host.Run(0.2f);
        Assert.Equal(left, ours.members.Sum(body => body.active_effects.Count));
    }

    [Fact]
    public void Cure_tries_again_every_two_seconds_while_somebody_suffers()
    {
        Meet(our_count: 3);
        Give(Us, TraitID.CURE, 20);
        // Nobody suffers yet, so this second must not count towards the wait.
        host.Run(1);
        var patient = ours.members[2];
        patient.AddEffect(new BleedingEffect(60, 0, 0, null, null, TraitID.NONE), null);
        patient.AddEffect(new StunEffect(60, TraitID.NONE), null);
        // The first try comes in the very next frame and has to fail at a chance of 0.4. Were it
        // to come later, the better luck set below would cure the patient too early.
        Luck(0.41);
        host.Frame();
        Luck(0.4);
        host.Run(1.9f);
        Assert.Equal(2, patient.active_effects.Count);
        host.Run(0.2f);
        // Cure takes the bleeding and leaves the stun.
        Assert.IsType<StunEffect>(patient.active_effects.Single());
    }
}
