/*
 * Checks who comes back from death, when, and with what. Fall kills a member and lets time pass
 * for the return; Living then shows the party as one character per record. The records in
 * ours.instance_members keep the fallen with 0 HP, while ours.members holds the bodies that stand,
 * so the tests follow a member by its record. Revivals counts the returns, and traits that come
 * back only once depend on that count.
 */
using Engine;
using Vostle;

namespace Tests;

public sealed class RevivalTraitTests : DuelStage
{
    /// <summary>
    /// Seconds after which a return, if there is one, is over.
    /// </summary>
    private const float back = 1;

    private List<CharacterInstance> Records => ours.instance_members;

    /// <summary>
    /// The member must be standing: it is looked up in the world by its id, and without a body
    /// there the call throws.
    /// </summary>
    private void Fall(int member, float wait = back)
    {
        World.GetWorldCharacter(Records[member].id)!.PrettyDie(null);
        host.Run(wait);
    }

    /// <summary>
    /// One character per record in party order, so "xx.x" means that the third has fallen.
    /// </summary>
    private string Living => string.Concat(Records.Select(record => record.hp > 0 ? "x" : "."));

    [Theory]
    [InlineData(TraitID.RESURRECTION, 0.3, "xxx", "xxxx")]
    [InlineData(TraitID.RESURRECTION, 0.31, "xxx", "xx.x")]
    [InlineData(TraitID.VITA_MACHINA, 0.3, "xxx", "xxxx")]
    [InlineData(TraitID.NECROMANCER, 0, "xxx", "xx.x")]
    public void The_first_fallen_returns_for_sure(TraitID trait, double luck, string first, string second)
    {
        // With RESURRECTION at 0.31 the first to fall returns regardless, but the second needs a
        // roll of 0.3 or less and stays down. NECROMANCER does not bring back a second even at 0.
        Meet(our_count: 4);
        Give(Us, trait);
        Luck(luck);
        Fall(1);
        Assert.Equal(first + "x", Living);
        Fall(2);
        Assert.Equal(second, Living);
        // Member 1 has returned once already, and no second return is granted to it.
        Fall(1);
        Assert.Equal('.', Living[1]);
    }

    [Theory]
    [InlineData(TraitID.RESURRECTION, "xx")]
    [InlineData(TraitID.NECROMANCER, "x.")]
    public void Some_go_on_when_the_party_leaves(TraitID trait, string living)
    {
        Meet(our_count: 2);
        Give(Us, trait);
        // The wait is short so that the party moves on while the return is still under way.
        Fall(1, 0.1f);
        arena.chunk.idx = new(0, 2, WorldID.REGULAR);
        host.Run(back);
        Assert.Equal(living, Living);
    }

    [Fact]
    public void Nobody_brings_back_the_soulless()
    {
        Meet(our_count: 2);
        Give(Us, TraitID.RESURRECTION);
        Give(ours.members[1], TraitID.SOULLESS);
        Fall(1);
        Assert.Equal("x.", Living);
    }

    [Fact]
    public void A_sacred_symbol_returns_with_all_who_have_fallen()
    {
        Meet(our_count: 4, hp: 1000);
        Give(Us, TraitID.SACRED_SYMBOL);
        // Member 1 is soulless and member 3 nearly dead, so one death of the bearer shows the
        // exception, the revival and the healing together.
        Records[1].traits.Add(new(TraitDefStore.Get(TraitID.SOULLESS), 1));
        Records[3].hp = 1;
        Fall(1);
        Fall(2);
        Assert.Equal("x..x", Living);
        // The healing of those who stand comes first, within 0.2 seconds; the fallen rise later.
        Fall(0, 0.2f);
        Assert.Equal(1000, Records[3].hp);
        host.Run(back);
        Assert.Equal("x.xx", Living);
        // The bearer and member 2 are back in their old order, and the soulless one leaves no gap.
        Assert.Equal([Records[0], Records[2], Records[3]], ours.members.Select(body => body.instance));
    }

    [Theory]
    [InlineData(1, 0.01, 1.24)]
    [InlineData(20, 0.2, 2)]
    public void Born_again_it_is_stronger(int level, double chance, double factor)
    {
        Meet(our_count: 2);
        // The record needs the trait too, so that the body that rises again still has it for the
        // next fall.
        Records[0].traits.Add(new(TraitDefStore.Get(TraitID.BORN_AGAIN), level));
        Give(Us, TraitID.BORN_AGAIN, level);
        Luck(chance - 0.001);
        Fall(0);
        Fall(0);
        // The factor multiplies with each return: two at level 1 make 1.24 * 1.24 = 1.5376, two at
        // level 20 make 4.
        Assert.Equal(factor * factor, Us.ApplyDamageFilter(Hit(1), Them.instance).amount, 1e-5);
        Assert.Equal(2, Us.trait_impls.OfType<BornAgain>().Single().counter);
        host.Run(back);
        Assert.Equal(2, Us.trait_impls.OfType<BornAgain>().Single().counter);
        Luck(chance + 0.001);
        Fall(0);
        Assert.Equal(".x", Living);
    }

    [Fact]
    public void At_home_its_icon_forgets_the_returns()
    {
        Meet();
        Records[0].traits.Add(new(TraitDefStore.Get(TraitID.BORN_AGAIN), 1));
        Give(Us, TraitID.BORN_AGAIN);
        int shown = 0;
        // Keeps the last counter announced. It starts at 0, so the 1 after the fall proves that a
        // message came, and the 0 at the end that another followed.
        Hub.Subscribe<TraitCounterMessage>(message => shown = message.counter);
        Fall(0, 3);
        Assert.Equal(1, shown);
        Revivals.Clear();
        ours.Respawn();
        host.Run(2);
        Assert.Equal(0, shown);
    }

    /// <summary>Each leap doubles again, for as long as the strikes are critical.</summary>
    [Fact]
    public void An_ascendant_leaps_from_enemy_to_enemy_and_returns_once()
    {
        Meet(their_count: 5);
        var them = theirs.members.ToList();
        Records[0].traits.Add(new(TraitDefStore.Get(TraitID.ASCENDANT), -1));
        // Called for what it sets up in the trait before the attack, not for the targets it
        // returns.
        Give<Ascendant>(Us, TraitID.ASCENDANT).GetTargets(theirs.instance);
        Rolls(0.5, 0.9, 0.9, 0.5, 0.9, 0.9, 0.9);
        Us.Attack(them[1]);
        // The leaps go down the line from the one attacked. Enemy 2 takes a critical 40, doubled
        // to 80; enemy 3 takes a plain 80, which ends the chain before enemy 4.
        Assert.Equal([0, 20, 2 * 40, 80, 0], them.Select(body => body.instance.max_hp - body.instance.hp));
        Fall(0);
        Assert.Equal("x", Living);
        Fall(0);
        Assert.Equal(".", Living);
    }

    [Fact]
    public void A_machine_turns_blows_into_heals()
    {
        Meet(our_count: 2, hp: 1000);
        foreach (var record in Records) record.hp = 500;
        Give(Us, TraitID.VITA_MACHINA);
        Luck(0.3);
        Us.TakeDamage(Hit(100), false, true, Them);
        Assert.Equal([500, 500], Records.Select(record => record.hp));
        // The blow costs nothing and heals each member by its 100; the miss before it healed
        // nobody.
        Us.TakeDamage(Hit(100), false, false, Them);
        Assert.Equal([600, 600], Records.Select(record => record.hp));
    }

    [Fact]
    public void A_zombie_returns_once_to_its_place()
    {
        Meet(our_count: 3);
        var record = ours.members[1].instance;
        Give(ours.members[1], TraitID.ZOMBIE);
        ours.members[1].PrettyDie(null);
        // At 0.45 seconds it is still down, at 0.7 it stands again with full health and in the
        // middle, not at the end of the line.
        host.Run(0.45f);
        Assert.Equal((2, 0L), (ours.members.Count, record.hp));
        host.Run(0.25f);
        Assert.Equal((record, record.max_hp), (ours.members[1].instance, record.hp));
        Assert.Equal(1, Revivals.GetNumResurrections(record.id, record.id));

        // Even with the trait given anew it stays down, since its one return is already counted.
        Give(ours.members[1], TraitID.ZOMBIE);
        ours.members[1].PrettyDie(null);
        host.Run(2);
        Assert.Equal((2, 0L), (ours.members.Count, record.hp));
    }

    [Fact]
    public void A_lone_zombie_is_not_beaten_unless_the_party_leaves()
    {
        Meet();
        var record = Us.instance;
        Give(Us, TraitID.ZOMBIE);
        Us.PrettyDie(null);
        // While a return is pending the party does not count as beaten. Leaving the place calls
        // the return off, and then it does.
        Assert.False(ours.is_dead);
        arena.chunk.idx = new(0, 2, WorldID.REGULAR);
        host.Run(0.2f);
        Assert.True(ours.is_dead);
        host.Run(1);
        Assert.Equal((0L, 0), (record.hp, Revivals.GetNumResurrections(record.id, record.id)));
    }
}
