/*
 * Checks which status effects a body refuses because of its trait, and what the trait does to
 * whoever inflicts them. Each test calls Meet to set up two parties, then Give to hand out traits,
 * and then AddEffect, whose second argument is the inflicter or null. Where chance matters, the
 * draws are set before the step that uses them.
 */
using Vostle;

namespace Tests;

public sealed class ImmunityTraitTests : DuelStage
{
    /// <summary>
    /// Builds new effects on every call, so no case gets an effect that another body has already
    /// carried. The order is also the order in which the expected strings name them.
    /// </summary>
    private static StatusEffect[] Troubles() =>
    [
        new ConfuseEffect(3, null, TraitID.NONE), new StuporEffect(3, null, TraitID.NONE), new StunEffect(3, TraitID.NONE),
        new BleedingEffect(3, 0, 0, null, null, TraitID.NONE),
    ];

    [Theory]
    [InlineData(TraitID.PLUNDER, "Bleeding")]
    [InlineData(TraitID.SACRED_SYMBOL, "Bleeding")]
    [InlineData(TraitID.ETERNAL_FLAME, "Confuse Stupor Stun")]
    [InlineData(TraitID.NEUROTOXIC, "Stun Bleeding")]
    [InlineData(TraitID.SIREN, "Stun Bleeding")]
    [InlineData(TraitID.LAST_SUPPER, "")]
    [InlineData(TraitID.SHIMMER, "")]
    [InlineData(TraitID.SINE_ANIMA, "")]
    public void Not_everything_takes_hold(TraitID trait, string takes)
    {
        Meet();
        Give(Us, trait);
        // With null as the inflicter there is nobody to answer, so the result shows just what is
        // refused: ETERNAL_FLAME keeps out the bleeding and lets the other three through.
        foreach (var trouble in Troubles()) Us.AddEffect(trouble, null);
        Assert.Equal(takes, Troubles(Us));
    }

    [Fact]
    public void Whoever_curses_a_plunderer_pays_with_the_whole_party()
    {
        Meet(their_count: 2);
        // A copy, so that the checks keep their bodies whatever becomes of the party's own list.
        var them = theirs.members.ToList();
        Give(Us, TraitID.PLUNDER);
        long gold = VostleUtil.GetProfile().data.gold;
        Us.AddEffect(new StunEffect(3, TraitID.NONE), Them);
        Assert.All(them, body => Assert.Equal(20, body.instance.max_hp - body.instance.hp));
        Assert.True(VostleUtil.GetProfile().data.gold >= gold + 2);

        Us.instance.str = 10;
        for (int i = 0; i < 4; i++) Us.Attack(Them);
        Assert.Equal(80, Loss(them[1], () => Us.AddEffect(new StunEffect(3, TraitID.NONE), Them)));
    }

    /// <summary>Each blow may bring a new curse, and each curse new blows.</summary>
    [Fact]
    public void A_plunderer_and_a_sticky_party_come_to_rest()
    {
        Meet(their_count: 5);
        Give(Us, TraitID.PLUNDER);
        foreach (var body in theirs.members) Give(body, TraitID.STICKY);
        // The lowest draw lets the chances succeed, which is the worst case for an endless
        // exchange.
        Luck(0);
        Us.Attack(Them);
        // 10 is the blow itself and 20 a single answer to a curse.
        Assert.Equal(10 + 20, Them.instance.max_hp - Them.instance.hp);
    }

    [Fact]
    public void Flames_answer_each_other_once_and_spare_the_tiger()
    {
        Meet();
        foreach (var body in new[] { Us, Them }) Give(body, TraitID.ETERNAL_FLAME);
        var procs = Procs();
        Us.AddEffect(new BleedingEffect(3, 0, 0, null, null, TraitID.NONE), Them);
        Assert.Equal(2, procs.Count);

        // Both parties go before Meet builds the next pair.
        ours.Destroy();
        theirs.Destroy();
        Meet(foes: CharacterPersonality.TIGER);
        Give(Us, TraitID.ETERNAL_FLAME);
        Us.AddEffect(new BleedingEffect(3, 0, 0, null, null, TraitID.NONE), Them);
        Assert.Empty(Them.active_effects);
    }

    [Fact]
    public void Nobody_resists_a_siren()
    {
        Meet();
        Watch(Them).resistance = 0.9f;
        // A resistance of 0.9 leaves 1 of the usual 10; with SIREN the full 10 lands.
        Assert.Equal(1, Loss(Them, () => Us.Attack(Them)));
        Give(Us, TraitID.SIREN);
        Assert.Equal(10, Loss(Them, () => Us.Attack(Them)));
    }
}
