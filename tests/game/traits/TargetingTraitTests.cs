/*
 * Checks traits that choose whom to strike or that depend on a place in line, and those that hide
 * their bearer. GetTargets makes the choice and may also decide what the following attack does, so
 * tests that attack after it keep to that order. Chosen enemies are compared by their place in the
 * party, damage factors by filtering a hit of 1. The tests of hiding let the host run and look at
 * picture, losses and speed before and after.
 */
using Engine;
using Vostle;

namespace Tests;

public sealed class TargetingTraitTests : DuelStage
{
    /// <summary>Whom it wants to strike, and with which factor each.</summary>
    [Theory]
    [InlineData(TraitID.BACKSTAB, 5, 0.9, "4", "1")]
    [InlineData(TraitID.BACKSTAB, 1, 0.9, "0", "1")]
    [InlineData(TraitID.EAGLE_EYE, 3, 0.25, "2", "1")]
    [InlineData(TraitID.EAGLE_EYE, 3, 0.26, "", "")]
    [InlineData(TraitID.POLAR, 3, 0, "0 2", "2.5 2.5")]
    [InlineData(TraitID.POLAR, 1, 0, "", "")]
    [InlineData(TraitID.MULTI_HITTER, 3, 0, "0 1 2", "0.3 0.3 0.3")]
    [InlineData(TraitID.MULTI_HITTER, 1, 0, "", "")]
    [InlineData(TraitID.WHIP_CRACK, 5, 0.5, "0 1 2 3 4", "1 2 4 8 16")]
    [InlineData(TraitID.WHIP_CRACK, 5, 0.51, "0", "1")]
    [InlineData(TraitID.WHIP_CRACK, 1, 0, "", "")]
    public void They_choose_by_place(TraitID trait, int enemies, double luck, string chosen, string factors)
    {
        Meet(their_count: enemies);
        var impl = Give<TraitImpl>(Us, trait);
        Luck(luck);
        // An empty list means that the trait makes no choice, as when EAGLE_EYE rolls 0.26 against
        // 0.25 or a lone enemy leaves nothing to spread over.
        var targets = impl.GetTargets(theirs.instance);
        Assert.Equal(chosen, string.Join(' ', targets.Select(target => theirs.instance_members.IndexOf(target))));
        // The hit is 1, so what comes out is the factor itself. Rounding is needed because a float
        // 0.3 turned into a double would print as 0.30000001192092896.
        Assert.Equal(factors, string.Join(' ', targets.Select(target => Math.Round(Us.ApplyDamageFilter(Hit(1), target).amount, 3))));
    }

    [Theory]
    [InlineData(TraitID.DOUBLE_TROUBLE, 2, 2)]
    [InlineData(TraitID.ENTANGLE, 1, 3)]
    [InlineData(TraitID.JELLY_WHIP, 1, 3)]
    public void Some_choose_at_random(TraitID trait, int fewest, int most)
    {
        Meet(their_count: 5);
        var impl = Give<TraitImpl>(Us, trait);
        // Real draws are wanted here instead of one fixed roll, but from a fixed seed, so that the
        // counts are the same in each run.
        Engine.EngineRandom.Source = new Engine.SeededRandom(1);
        var seen = new HashSet<CharacterInstance>();
        var counts = new HashSet<int>();
        for (int i = 0; i < 100; i++)
        {
            var targets = impl.GetTargets(theirs.instance);
            // Nobody may be chosen twice in one go.
            Assert.Equal(targets.Count, targets.Distinct().Count());
            counts.Add(targets.Count);
            seen.UnionWith(targets);
        }
        // A hundred rounds must reach both the smallest and the largest number, and pick each of
        // the five at least once.
        Assert.Equal((fewest, most, 5), (counts.Min(), counts.Max(), seen.Count));
    }

    /// <summary>In front it shields its party, at the back it drives it on, and alone it does both.</summary>
    [Theory]
    [InlineData(2, 0, 0.25, 1)]
    [InlineData(2, 1, 0, 2.5)]
    [InlineData(1, 0, 0.25, 2.5)]
    public void Polar_is_worth_most_at_the_ends(int count, int place, double resistance, double factor)
    {
        Meet(our_count: count);
        Give(ours.members[place], TraitID.POLAR);
        // The first in line gives the whole party the resistance, the last gives it the factor.
        // Alone, the bearer is first and last at once and gives both.
        Assert.All(ours.members, body => Assert.Equal(resistance, body.GetMagicalResistance(null), 1e-5));
        Assert.All(ours.members, body => Assert.Equal(factor, body.ApplyDamageFilter(Hit(1), Them.instance).amount, 1e-5));
    }

    [Fact]
    public void Whom_it_entangles_it_also_robs()
    {
        Meet(their_count: 2);
        var impl = Give<Entangle>(Us, TraitID.ENTANGLE);
        long gold = VostleUtil.GetProfile().data.gold;
        Luck(0.31);
        // The roll is made here and carried out by the attack: 0.31 leaves the enemy free and the
        // purse as it was, 0.3 stuns and robs.
        impl.GetTargets(theirs.instance);
        Us.Attack(Them);
        Assert.Equal((0, gold), (Them.active_effects.Count, VostleUtil.GetProfile().data.gold));
        Luck(0.3);
        impl.GetTargets(theirs.instance);
        Us.Attack(Them);
        Assert.IsType<StunEffect>(Them.active_effects.Single());
        Assert.True(VostleUtil.GetProfile().data.gold > gold);
    }

    /// <summary>The picture fades, and whoever strikes strikes nothing.</summary>
    [Theory]
    [InlineData(TraitID.BLINK, 3)]
    [InlineData(TraitID.WHIP_CRACK, 1)]
    public void Who_vanishes_cant_be_hit(TraitID trait, float seconds)
    {
        // So much health that nobody falls during the exchange of blows.
        Meet(their_count: 3, hp: 1_000_000);
        var impl = Give<TraitImpl>(Us, trait);
        Luck(0.2);
        impl.GetTargets(theirs.instance);
        Us.Attack(theirs.members[1]);
        host.Run(0.3f);
        // After 0.3 seconds the picture is fully transparent, and a chance of 0.05 to avoid has
        // become certainty.
        Assert.Equal((0f, 1f), (Us.character_renderer.Color.A, Us.ApplyTraitAvoidChance(0.05f)));
        Assert.Equal(0, Loss(Us, () => Them.Attack(Us)));
        host.Run(seconds);
        Assert.Equal((1f, 0.05f), (Us.character_renderer.Color.A, MathF.Round(Us.ApplyTraitAvoidChance(0.05f), 5)));
    }

    [Fact]
    public void Nothing_is_left_of_who_vanishes_until_it_forgets_how()
    {
        Meet([Make(CharacterPersonality.ANGEL)], [Make(kind)]);
        var blink = new TraitInstance(TraitDefStore.Get(TraitID.BLINK), 1);
        // Learned through the instance, so that the same trait can be unlearned below.
        Us.instance.LearnTrait(blink);
        Assert.True(Seen() > 2);
        Luck(0.2);
        Us.Attack(Them);
        host.Run(0.3f);
        // Counts the visible sprites below the stand, so a part that did not fade with the rest
        // would show.
        Assert.Equal(0, Seen());
        // Unlearning has to bring the picture back within 0.3 seconds, even though the vanishing
        // has only just begun.
        Us.instance.UnlearnTrait(blink);
        host.Run(0.3f);
        Assert.True(Seen() > 2);

        int Seen() => Us.stand.GetAllInChildren<SpriteRenderer>().Count(static part => part.Sprite != null && part.Color.A > 0);
    }

    [Fact]
    public void A_turtle_hides_for_eight_seconds_in_eighteen()
    {
        Meet();
        Give(Us, TraitID.TURTLE_TIME);
        Luck(0.1);
        long Hurt() => Loss(Us, () => Us.TakeDamage(Hit(100), false, false, Them));
        // Evaluated from left to right: the first blow costs its full 100 and starts the hiding,
        // the second gets only 1 through, and the attack speed has doubled by then.
        Assert.Equal((100L, 1L, 2f), (Hurt(), Hurt(), Us.GetAttackSpeed()));
        host.Run(7.9f);
        Assert.Equal(1, Hurt());
        host.Run(0.2f);
        // At 8.1 seconds it is out again and stays out: two blows in a row cost 100, although the
        // roll would allow it to hide.
        Assert.Equal((100L, 100L, 1f), (Hurt(), Hurt(), Us.GetAttackSpeed()));
        host.Run(10);
        // At 18.1 seconds the rest is over, and a blow sends it back into hiding.
        Assert.Equal((100, 1), (Hurt(), Hurt()));
    }

    [Theory]
    [InlineData(1, new int[0])]
    [InlineData(2, new[] { 0, 1 })]
    [InlineData(5, new[] { 0, 4 })]
    public void A_constrictor_strikes_both_ends(int enemies, int[] struck)
    {
        Meet(their_count: enemies);
        var trait = Give<Constrictor>(Us, TraitID.CONSTRICTOR);
        Assert.Equal(struck.Select(i => theirs.members[i].instance), trait.GetTargets(theirs.instance));
        var tagged = theirs.members.Where(body => trait.DamageFilter(Hit(1), Us.instance, body.instance).traits.Count > 0);
        // Both ends are struck but only the far one is tagged: of five enemies that is number 4,
        // not number 0.
        Assert.Equal(struck.Skip(1).Select(i => theirs.members[i]), tagged);
    }
}
