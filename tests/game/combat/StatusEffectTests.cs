/*
 * Checks what status effects do to bodies in a duel: when they act and end, whom they hurt and by
 * how much, and what the traits hear. A test calls Meet to set up both sides, adds effects with
 * AddEffect, and then moves time by frames, by host.Run or by Step on one body. Loss wraps such a
 * step and gives the hp it cost. A Probe put on a body by Watch records its events, refuses
 * effects or reacts in the middle of a hit.
 */
using Vostle;

namespace Tests;

public sealed class StatusEffectTests : DuelStage
{
    private static DoTEffect Dot(int stabs, bool immediate, DamageElement element, long damage = 10) =>
        DoTEffect.Create(damage, 1, stabs, immediate, element, null, null, TraitID.NONE, null);

    /// <summary>
    /// At 60 frames a second and one second between stabs, an immediate effect hurts in frame 1 and
    /// then every 60 frames, a delayed one first in frame 60. Zero stabs still hurt once, in frame
    /// 1.
    /// </summary>
    public static TheoryData<StatusEffect, int[]> Rhythms => new()
    {
        { Dot(4, true, DamageElement.FIRE), [1, 61, 121, 181] },
        { Dot(4, false, DamageElement.POISON), [60, 120, 180, 240] },
        { Dot(0, false, DamageElement.POISON), [1] },
    };

    [Theory, MemberData(nameof(Rhythms), DisableDiscoveryEnumeration = true)]
    public void What_hurts_again_and_again_keeps_its_rhythm(StatusEffect effect, int[] frames)
    {
        Meet();
        Them.AddEffect(effect, null);
        var stabs = new List<int>();
        // The last stab is due in frame 240, so 300 frames would also show one too many.
        for (int frame = 1; frame <= 300; frame++)
            if (Loss(Them, () => host.Frame()) > 0) stabs.Add(frame);
        Assert.Equal(frames, stabs);
        Assert.Empty(Them.active_effects);
    }

    /// <summary>In quarters of a second, which add up without a rest.</summary>
    [Fact]
    public void Some_effects_end_on_time_and_others_just_after()
    {
        Meet();
        StatusEffect[] on_time = [new StunEffect(1, TraitID.NONE), new ChillEffect(1, 0.5f, TraitID.NONE), new DeafEffect(1, TraitID.NONE), new BlindEffect(1, TraitID.NONE)];
        StatusEffect[] after = [new BleedingEffect(1, 0, 0, null, null, TraitID.NONE), new WeakenEffect(1, 0.5f, TraitID.NONE), new DemoralizeEffect(1, 0.5f, TraitID.NONE), new StuporEffect(1, null, TraitID.NONE)];
        foreach (var effect in on_time.Concat(after)) Them.AddEffect(effect, null);
        // Four quarters make exactly the duration of 1. The first group ends when that is reached,
        // the second only when it is passed, which takes the fifth step.
        for (int i = 0; i < 4; i++) Them.Step(0.25f);
        Assert.Equal(after, Them.active_effects);
        Them.Step(0.25f);
        Assert.Empty(Them.active_effects);
    }

    [Fact]
    public void Traits_hear_of_every_effect_also_of_those_that_do_not_take_hold()
    {
        Meet();
        var probe = Watch(Us);
        var first = new StunEffect(5, TraitID.NONE);
        Us.AddEffect(first, null);
        Us.AddEffect(new StunEffect(9, TraitID.NONE), null);
        Us.AddEffect(new ChillEffect(5, 0.5f, TraitID.NONE), null);
        probe.is_immune = true;
        Us.AddEffect(new DeafEffect(5, TraitID.NONE), null);
        probe.is_immune = false;
        // The blessing guards our side only: the same kind of effect is refused for Us and takes
        // hold on Them.
        World.num_holy_water_blessings = 1;
        Us.AddEffect(new BlindEffect(5, TraitID.NONE), null);
        Them.AddEffect(new BlindEffect(5, TraitID.NONE), null);
        Assert.Equal(["StunEffect taken", "StunEffect again", "ChillEffect taken", "DeafEffect refused", "BlindEffect refused"], probe.heard);
        Assert.Equal([first, Us.active_effects[1]], Us.active_effects);
        Assert.Single(Them.active_effects);
    }

    [Fact]
    public void Whoever_bleeds_hurts_itself_with_every_swing()
    {
        Meet(hp: 1000);
        BleedingEffect Wound(TraitID trait) => new(10, 0.08f, 2, null, Them, trait);
        // The first wound costs 0.08 * 1000 = 80 hp at once. The second from the same trait costs
        // nothing at once.
        Assert.Equal(80, Loss(Us, () => Us.AddEffect(Wound(TraitID.GORE), Them)));
        Assert.Equal(0, Loss(Us, () => Us.AddEffect(Wound(TraitID.GORE), Them)));
        float speed = (float)Us.instance.atk_spd;
        Assert.Equal(speed * 2, Us.GetAttackSpeed());
        // Both wounds are active and each takes 20 per swing, though the attack speed was doubled
        // only once.
        Assert.Equal(2 * 20, Loss(Us, () => Us.Attack(Them)));

        Us.RemoveEffect(Us.active_effects[0]);
        Us.instance.str = 10_000;
        // One wound is left. Even with a strength of 10_000 the swing costs no more than 600, less
        // than the 1000 - 80 - 40 = 880 hp remaining.
        Assert.Equal(600, Loss(Us, () => Us.Attack(Them)));
    }

    [Fact]
    public void What_a_swing_brings_upon_its_own_monster_begins_with_the_next_one()
    {
        Meet(hp: 1000);
        Watch(Us).on_hear = what =>
        {
            // The count check keeps it to one wound, added while the first swing is still under
            // way. That swing costs 0 and only the next one 20.
            if (what == "attack" && Us.active_effects.Count == 0) Us.AddEffect(new BleedingEffect(10, 0, 2, null, Them, TraitID.REND), Them);
        };
        Assert.Equal((0, 20), (Loss(Us, () => Us.Attack(Them)), Loss(Us, () => Us.Attack(Them))));
    }

    [Fact]
    public void A_doll_passes_hits_on_to_companions_once()
    {
        Meet(their_count: 3);
        var them = theirs.members.ToList();
        foreach (var body in them.Take(2)) body.AddEffect(new VoodooDollEffect(10, 0.5f, Us, TraitID.VOODOO), Us);
        long[] before = [.. them.Select(body => body.instance.hp)];
        them[0].TakeDamage(Hit(100), false, false, null);
        // Half of the 100 goes to both companions, with or without a doll. The second body has a
        // doll too but does not pass its 50 on, or the losses would be higher.
        Assert.Equal([100, 50, 50], them.Select((body, i) => before[i] - body.instance.hp));
        // The direct hit had no attacker, so only the two passed-on halves stand in the history of
        // whoever placed the dolls.
        Assert.Equal([50, 50], Us.damage_history.Select(entry => entry.damage.GetTotal()));
        them[0].TakeDamage(Hit(100, DamageType.NONE), false, false, null);
        // A hit of type NONE is not passed on, so the companion's loss stays at 50.
        Assert.Equal(50, before[1] - them[1].instance.hp);
    }

    [Theory]
    [InlineData(CharacterPersonality.WARRIOR, 100, 90)]
    [InlineData(CharacterPersonality.CYCLOPS, 50, 47)]
    public void Ectoplasm_feeds_the_party_that_threw_it(CharacterPersonality victim, long first, long second)
    {
        Meet(our_count: 2, hp: 1000, foes: victim);
        foreach (var body in ours.members) body.instance.hp = 500;
        Them.AddEffect(new EctoplasmEffect(1.5f, 1, 0.1f, 0.0225f, 0.5f, Us, TraitID.ECTOPLASM), Us);
        // Each stab takes a tenth of the hp left: 100 of 1000, then 90 of 900. A CYCLOPS loses
        // half that share: 50 of 1000, then 47.5 of 950, cut to 47.
        Assert.Equal(first, Loss(Them, () => host.Frame()));
        Assert.Equal(second, Loss(Them, () => host.Run(3)));
        // Two stabs each give both members 0.0225 * 1000 = 22.5, cut to 22, so 500 becomes 544
        // whatever the victim lost.
        Assert.Equal([544, 544], ours.members.Select(body => body.instance.hp));
    }

    [Theory]
    [InlineData(CharacterPersonality.WARRIOR, 400)]
    [InlineData(CharacterPersonality.CYCLOPS, 200)]
    public void Misfortune_doubles_hits_and_its_own_end(CharacterPersonality victim, long end)
    {
        Meet(hp: 1000, foes: victim);
        Them.AddEffect(new MisfortuneEffect(5, 2, 0.2f, Us, TraitID.FORTUNA), Us);
        Assert.Equal(20, Loss(Them, () => Them.TakeDamage(Sure(10), false, false, null)));
        Assert.Equal(0, Loss(Them, () => host.Run(4.9f)));
        // The end comes at 5 seconds, between 4.9 and 5.1. It takes 0.2 * 1000 = 200, doubled by
        // the effect itself to 400, and half of that from a CYCLOPS.
        Assert.Equal(end, Loss(Them, () => host.Run(0.2f)));
    }

    [Fact]
    public void Befuddled_monsters_strike_their_own_side_on_the_account_of_whoever_did_it()
    {
        Meet(their_count: 3);
        var them = theirs.members.ToList();
        them[0].AddEffect(new ConfuseEffect(5, Us, TraitID.LOBOTOMIZE), Us);
        them[1].AddEffect(new StuporEffect(5, Us, TraitID.MESMERIZE), Us);
        Assert.Equal([them[0]], them[0].GetTarget(ours));
        // A confused body targets only itself, while one in stupor picks one of its whole side,
        // itself included. A hundred draws make it all but certain that each of the three turns
        // up.
        Assert.Equal(them.ToHashSet(), Enumerable.Range(0, 100).Select(_ => Assert.Single(them[1].GetTarget(ours))).ToHashSet());
        Assert.Equal(5, Loss(them[2], () => them[1].Attack(them[2])));
        // The blow landed by them[1] is entered for Us, who caused the stupor, under the trait of
        // that effect.
        Assert.Equal([TraitID.MESMERIZE], Us.damage_history[^1].damage.traits);
    }

    [Fact]
    public void A_dispell_ends_debuffs_and_a_cure_afflictions()
    {
        Meet();
        var probe = Watch(Them);
        StatusEffect[] debuffs = [new StunEffect(5, TraitID.NONE), new BlindEffect(5, TraitID.NONE), new ConfuseEffect(5, null, TraitID.NONE)];
        StatusEffect[] afflictions = [new BleedingEffect(5, 0, 0, null, null, TraitID.NONE), Dot(3, false, DamageElement.POISON), new EctoplasmEffect(5, 1, 0, 0, 1, null, TraitID.NONE)];
        foreach (var effect in debuffs.Concat(afflictions)) Them.AddEffect(effect, null);
        // The dispell has to come first, so that the afflictions are seen to outlast it before the
        // cure takes them.
        Them.TakeDispell(null, probe);
        Assert.Equal(afflictions, Them.active_effects);
        Them.TakeCure(null, probe);
        Assert.Empty(Them.active_effects);
        // Effects taken away early must also report themselves finished, although their 5 seconds
        // have not passed.
        Assert.All(debuffs.Concat(afflictions), effect => Assert.True(effect.IsFinished()));
    }

    [Fact]
    public void A_cure_brought_on_by_a_stab_ends_the_others_too()
    {
        Meet();
        var probe = Watch(Them);
        probe.on_hear = what =>
        {
            // The cure empties the effect list while the first stab is still being dealt. The
            // other two effects were due in the same frame but must not act any more, so the loss
            // is 10 and not 30.
            if (what == "hit") Them.TakeCure(null, probe);
        };
        for (int i = 0; i < 3; i++) Them.AddEffect(Dot(3, true, DamageElement.POISON), null);
        Assert.Equal(10, Loss(Them, () => host.Run(3)));
        Assert.Empty(Them.active_effects);
    }
}
