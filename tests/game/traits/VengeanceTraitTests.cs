/*
 * Tests traits that answer to being hit, to dying or to a suffering party, and one that picks its
 * targets by place. Each test lets two parties meet, gives a trait to a body, and then deals
 * damage by hand or lets the host run. Random draws are fixed where chance matters. A body in the
 * world and the record behind it are distinct: a revived monster keeps its record.
 */
using Vostle;

namespace Tests;

public sealed class VengeanceTraitTests : DuelStage
{
    [Fact]
    public void A_zombie_returns_once_to_its_place()
    {
        Meet(our_count: 3);
        var record = ours.members[1].instance;
        Give(ours.members[1], TraitID.ZOMBIE);
        ours.members[1].PrettyDie(null);
        // The return falls between 0.45 and 0.7 seconds after death. Until then the party is one
        // short and the record stays at zero.
        host.Run(0.45f);
        Assert.Equal((2, 0L), (ours.members.Count, record.hp));
        host.Run(0.25f);
        Assert.Equal((record, record.max_hp), (ours.members[1].instance, record.hp));
        Assert.Equal(1, Revivals.GetNumResurrections(record.id, record.id));

        // The trait is given anew to the body now in that place, so the second death stays final
        // because of the counted revival and not for want of the trait.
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
        // A revival that is still to come keeps the party from counting as beaten, although nobody
        // stands.
        Assert.False(ours.is_dead);
        // Moving the chunk's index plays the party's leaving. The 0.2 seconds that follow are too
        // short for a revival, so the defeat comes from the move.
        arena.chunk.idx = new(0, 2, WorldID.REGULAR);
        host.Run(0.2f);
        Assert.True(ours.is_dead);
        host.Run(1);
        Assert.Equal((0L, 0), (record.hp, Revivals.GetNumResurrections(record.id, record.id)));
    }

    [Fact]
    public void The_tenth_hit_explodes_with_the_force_of_all_ten()
    {
        Meet(their_count: 3);
        Give(Us, TraitID.COOL_EXPLOSION);
        // The list is copied, so the same bodies are checked whatever becomes of the party.
        var them = theirs.members.ToList();
        void Strike(WorldCharacter? from) => Us.TakeDamage(Sure(7), false, false, from);
        for (int i = 0; i < 9; i++) Strike(Them);
        // Nine hits are stored by now. Neither this flagged hit nor the next one, which has no
        // striker, may set off the explosion.
        Us.TakeDamage(Hit(7), false, true, Them);
        Strike(null);
        Assert.All(them, body => Assert.Equal(body.instance.max_hp, body.instance.hp));
        Strike(Them);
        // The loss of 77 is eleven times 7, one share more than the nine hits and the last one
        // alone. Each enemy is stunned, too.
        Assert.All(them, body => Assert.Equal((body.instance.max_hp - 77, true), (body.instance.hp, body.active_effects.Single() is StunEffect)));
        // Nine further hits change nothing, so the count began again from zero after the
        // explosion.
        for (int i = 0; i < 9; i++) Strike(Them);
        Assert.Equal(Them.instance.max_hp - 77, Them.instance.hp);
    }

    [Fact]
    public void Two_parties_that_explode_come_to_rest()
    {
        // The huge hp keeps everybody alive through the chain, and a quarter of the range leaves
        // room for sums.
        Meet(our_count: 5, their_count: 5, hp: long.MaxValue / 4);
        foreach (var body in ours.members.Concat(theirs.members))
        {
            Give(body, TraitID.COOL_EXPLOSION);
            for (int i = 0; i < 9; i++) body.TakeDamage(Sure(100), false, false, null);
        }
        // All ten bodies are one hit short, so one attack can set off explosions that set off
        // others. The test would hang or overflow the stack if they fed each other forever.
        Us.Attack(Them);
        Assert.True(Them.instance.hp < Them.instance.max_hp - 900);
    }

    [Theory]
    [InlineData(CharacterPersonality.WARRIOR, 250)]
    [InlineData(CharacterPersonality.CYCLOPS, 125)]
    public void It_takes_its_killer_along(CharacterPersonality killer, long loss)
    {
        Meet(hp: 1000, foes: killer);
        Give(Us, TraitID.COOL_EXPLOSION);
        Us.TakeDamage(Sure(2000), false, false, Them);
        // The blow of 2000 kills a body of 1000 hp, and its killer still pays. The cyclops loses
        // half of what the warrior does.
        Assert.Equal(loss, Loss(Them, () => host.Run(0.1f)));
    }

    [Fact]
    public void Whoever_strikes_gluttony_may_get_stuck_but_not_by_fire()
    {
        Meet();
        Give(Us, TraitID.GLUTTONY, -1);
        // The same draw serves both hits, so the element is what makes the difference.
        Luck(0.15);
        Us.TakeDamage(Hit(5, element: DamageElement.FIRE), false, false, Them);
        Assert.Empty(Them.active_effects);
        Us.TakeDamage(Hit(5), false, false, Them);
        Assert.Equal(4, Assert.IsType<StunEffect>(Them.active_effects.Single()).duration);
    }

    [Fact]
    public void Cure_tries_again_every_two_seconds_while_somebody_suffers()
    {
        Meet(our_count: 3);
        Give(Us, TraitID.CURE, 20);
        // A second without any suffering passes first. It must not count towards the wait between
        // tries.
        host.Run(1);
        var patient = ours.members[2];
        patient.AddEffect(new BleedingEffect(60, 0, 0, null, null, TraitID.NONE), null);
        patient.AddEffect(new StunEffect(60, TraitID.NONE), null);
        // At level 20 the chance is 40%, so the try in the next frame fails with 0.41. From then
        // on 0.4 would succeed, but the next try is due two seconds later: not yet at 1.9, but by
        // 2.1.
        Luck(0.41);
        host.Frame();
        Luck(0.4);
        host.Run(1.9f);
        Assert.Equal(2, patient.active_effects.Count);
        host.Run(0.2f);
        // One try takes away one effect, here the bleeding that was added first.
        Assert.IsType<StunEffect>(patient.active_effects.Single());
    }

    [Theory]
    [InlineData(1, new int[0])]
    [InlineData(2, new[] { 0, 1 })]
    [InlineData(5, new[] { 0, 4 })]
    public void A_constrictor_strikes_both_ends(int enemies, int[] struck)
    {
        Meet(their_count: enemies);
        var trait = Give<Constrictor>(Us, TraitID.CONSTRICTOR);
        // A single enemy has no two ends, so nobody is struck.
        Assert.Equal(struck.Select(i => theirs.members[i].instance), trait.GetTargets(theirs.instance));
        // The filter marks the hit on the far end alone. The first target is struck without a
        // mark, hence the Skip.
        var tagged = theirs.members.Where(body => trait.DamageFilter(Hit(1), Us.instance, body.instance).traits.Count > 0);
        Assert.Equal(struck.Skip(1).Select(i => theirs.members[i]), tagged);
    }
}
