/*
 * Checks traits that burn or bleed: whom they reach, how the fire spreads, and what health they
 * give back. Some tests call OnAttack or TransmitBurn directly to look at the effect without a
 * blow, while the last one goes through a whole attack. Parties, traits and rolls are set before
 * each act, and host.Run lets time pass where burning has to do its damage.
 */
using Vostle;

namespace Tests;

public sealed class BurningTraitTests : DuelStage
{
    [Fact]
    public void A_fire_bath_burns_the_whole_enemy_party_and_warms_its_own()
    {
        Meet(our_count: 2, their_count: 3, hp: 1000);
        // Leaves room for healing, which would not show at full health.
        foreach (var body in ours.members) body.instance.hp = 100;
        Us.instance.str = 5;
        var bath = Give<FireBath>(Us, TraitID.FIRE_BATH);
        var them = theirs.members.ToList();
        Luck(0.2, 0.9);
        bath.OnAttack([them[1].instance], Hit(25), false, new() { damage = Hit(25) });
        Assert.All(them, body => Assert.IsType<DoTEffect>(Assert.Single(body.active_effects)));
        host.Run(5);
        // Each enemy burns for 50, also those that weren't hit. Both of ours gain 15, a tenth of
        // the 150 lost together.
        Assert.Equal([950, 950, 950], them.Select(body => body.instance.hp));
        Assert.Equal([115, 115], ours.members.Select(body => body.instance.hp));
    }

    [Fact]
    public void Who_avoids_the_hit_neither_bleeds_nor_burns()
    {
        Meet();
        var procs = Procs();
        // Every roll would win, so it must be the missing or avoided response that stops the
        // traits.
        Luck(0);
        foreach (var trait in new TraitImpl[] { Give<FireBath>(Us, TraitID.FIRE_BATH), Give<Cleave>(Us, TraitID.CLEAVE) })
            foreach (var response in new[] { null, new WorldCharacter.TakeDamageResponse { did_avoid = true, damage = Hit(9) } })
                trait.OnAttack([Them.instance], Hit(9), false, response);
        Assert.Empty(Them.active_effects);
        Assert.Empty(procs);
    }

    /// <summary>Also when somebody in front of the victim waits for its revival.</summary>
    [Theory]
    [InlineData(2, new[] { 1, 3 })]
    [InlineData(0, new[] { 1 })]
    [InlineData(4, new[] { 3 })]
    public void Fire_spreads_to_the_neighbours(int victim, int[] burning)
    {
        Meet(their_count: 6);
        Revivals.Track(Them.instance.id, -1);
        Them.PrettyDie(null);
        // Taken after the death, so the indices count the five that still stand. Victim 4 is
        // therefore the last and has a neighbour on one side only.
        var them = theirs.members.ToList();
        Luck(0.05);
        FireDoTHelpers.TransmitBurn(them[victim], 0.05f, 1, 3, 10, null, TraitID.BURN, null);
        Assert.Equal(burning, them.Select((body, i) => (body, i)).Where(x => x.body.active_effects.Count > 0).Select(x => x.i));
        Assert.All(burning, i => Assert.Equal(4, ((DoTEffect)them[i].active_effects[0]).num_stabs));
    }

    [Theory]
    [InlineData(1, new int[0])]
    [InlineData(2, new int[0])]
    [InlineData(3, new[] { 1 })]
    [InlineData(5, new[] { 1, 2, 3 })]
    public void Cleave_strikes_between_the_first_and_the_last(int enemies, int[] struck)
    {
        Meet(their_count: enemies);
        var cleave = Give<Cleave>(Us, TraitID.CLEAVE);
        // Leaves out both ends of the row: five enemies give 1, 2 and 3, while two have nobody
        // between them.
        Assert.Equal(struck.Select(i => theirs.members[i].instance), cleave.GetTargets(theirs.instance));
        Assert.Equal(5, Us.ApplyDamageFilter(Hit(10), Them.instance).amount);
        for (int i = 0; i < enemies; i++)
            Assert.Equal(struck.Contains(i), cleave.DamageFilter(Hit(1), Us.instance, theirs.members[i].instance).traits.Contains(TraitID.CLEAVE));
    }

    [Fact]
    public void The_blood_that_cleave_draws_heals_it()
    {
        Meet(hp: 1000);
        Us.instance.hp = 500;
        Luck(0.1);
        Give(Us, TraitID.CLEAVE);
        // The blow is halved to 5, and the bleeding takes the other 79.
        Assert.Equal(5 + 79, Loss(Them, () => Us.Attack(Them)));
        Assert.Equal(519, Us.instance.hp);
    }
}
