/*
 * Checks traits that answer when their bearer is attacked, and the decoys that draw attacks to
 * themselves. Attacks run from Them to ours, or TakeDamage is called directly to choose the
 * element and whether the hit was avoided. Us is the first of ours, so ours.members[1] stands
 * behind the leader.
 */
using Vostle;

namespace Tests;

public sealed class DecoyTraitTests : DuelStage
{
    private static readonly TraitID[] decoys = [TraitID.MISDIRECTION, TraitID.AVARICE];

    [Fact]
    public void Decoys_work_from_behind_their_leader()
    {
        Meet(our_count: 2, hp: 1000);
        foreach (var trait in decoys)
        {
            foreach (var body in ours.members) Give(body, trait);
            Luck(0.2, 0.5);
            // Both bear the trait, but only the one behind draws more attention, 2.5 times as
            // much.
            Assert.Equal((1, 2.5f), (Us.ApplyTraitAggroFilter(1), ours.members[1].ApplyTraitAggroFilter(1)));
            // Without this the next decoy would be measured together with the one before.
            foreach (var body in ours.members) body.trait_impls.Clear();
        }
    }

    [Fact]
    public void Misdirection_answers_plain_hits_even_those_it_avoids()
    {
        Meet(our_count: 2);
        Give(ours.members[1], TraitID.MISDIRECTION);
        // The decoy stays quiet when its leader is struck, and also when the blow comes from
        // another trait.
        Assert.Equal(0, Loss(Them, () => Them.Attack(Us)));
        Assert.Equal(0, Loss(Them, () => Them.Attack(ours.members[1], causative_trait: TraitID.COMBO_HITTER)));
        Rolls(0.9, 0.9, 0.01, 0.9);
        Assert.Equal(10, Loss(Them, () => Them.Attack(ours.members[1])));
        Assert.IsType<BlindEffect>(Them.active_effects.Single());
    }

    [Fact]
    public void Avarice_feeds_the_whole_party()
    {
        Meet(our_count: 2, hp: 1000);
        foreach (var body in ours.members) body.instance.hp = 500;
        Give(ours.members[1], TraitID.AVARICE);
        Them.Attack(ours.members[1]);
        // Both gain 200; the one that was struck has lost 10 before.
        Assert.Equal([700, 690], ours.members.Select(body => body.instance.hp));
    }

    [Fact]
    public void The_nimble_avoid_and_strike_back_critically()
    {
        Meet(our_count: 2);
        Give(Us, TraitID.NIMBLE);
        Assert.Equal([0.24, 0.05], ours.members.Select(body => Math.Round(body.ApplyTraitAvoidChance(0.05f), 5)));
        // The third argument marks the hit as avoided. It makes the next blow critical, and that
        // is spent at once: 20, then 10 again.
        Us.TakeDamage(Hit(1), false, true, Them);
        Assert.Equal(20, Loss(Them, () => Us.Attack(Them)));
        Assert.Equal(10, Loss(Them, () => Us.Attack(Them)));
    }

    [Theory]
    [InlineData(TraitID.OVERWHELM, CharacterPersonality.WARRIOR, 0.1, "StunEffect")]
    [InlineData(TraitID.OVERWHELM, CharacterPersonality.MAGE, 0.1, null)]
    [InlineData(TraitID.BEFUDDLE, CharacterPersonality.MAGE, 0.1, "StunEffect")]
    [InlineData(TraitID.BEFUDDLE, CharacterPersonality.WARRIOR, 0.1, null)]
    [InlineData(TraitID.STICKY, CharacterPersonality.MAGE, 0.25, "ChillEffect")]
    public void Some_attackers_regret_it(TraitID trait, CharacterPersonality foe, double chance, string? trouble)
    {
        Meet(foes: foe);
        Give(Us, trait, 10);
        // Each of the three hits before the empty check fails for one reason alone: bad luck,
        // fire, or being avoided. The fourth has none of these, so what remains to decide is the
        // attacker's kind, and a null trouble means the trait doesn't work on it.
        Luck(chance + 0.001);
        Us.TakeDamage(Hit(1), false, false, Them);
        Luck(chance - 0.001);
        Us.TakeDamage(Hit(1, element: DamageElement.FIRE), false, false, Them);
        Us.TakeDamage(Hit(1), false, true, Them);
        Assert.Empty(Them.active_effects);
        Us.TakeDamage(Hit(1), false, false, Them);
        Assert.Equal(trouble, Them.active_effects.SingleOrDefault()?.GetType().Name);
    }

    [Fact]
    public void Whoever_strikes_gluttony_may_get_stuck_but_not_by_fire()
    {
        Meet();
        Give(Us, TraitID.GLUTTONY, -1);
        Luck(0.15);
        // The same roll serves both hits, so the element makes the difference.
        Us.TakeDamage(Hit(5, element: DamageElement.FIRE), false, false, Them);
        Assert.Empty(Them.active_effects);
        Us.TakeDamage(Hit(5), false, false, Them);
        Assert.Equal(4, Assert.IsType<StunEffect>(Them.active_effects.Single()).duration);
    }
}
