/*
 * Covers traits that answer damage or the death of their owner, along with the soul strike, which
 * replaces an ordinary attack. The tests hit the owner through TakeDamage, naming the attacker as
 * the last argument, and then look at the attacker and its party. Some answers to a death arrive
 * while the host runs, so those tests measure the loss across a short Run. Two tests guard against
 * endless or repeated explosions.
 */
using Vostle;

namespace Tests;

public sealed class LastStandTraitTests : DuelStage
{
    [Theory]
    [InlineData(TraitID.BLOOD_PACT, CharacterPersonality.WARRIOR, 330, 330)]
    [InlineData(TraitID.BLOOD_PACT, CharacterPersonality.CYCLOPS, 165, 165)]
    [InlineData(TraitID.SUPERBIA, CharacterPersonality.WARRIOR, 330, 0)]
    [InlineData(TraitID.SUPERBIA, CharacterPersonality.CYCLOPS, 165, 0)]
    public void A_killer_pays_with_its_own_health(TraitID trait, CharacterPersonality killer, long loss, long loss_of_the_nimble)
    {
        // Both traits take 33% of the killer's 1000 health, and half of that from a cyclops.
        // SUPERBIA's revenge can be avoided, the pact's cannot, hence the two rounds.
        foreach (bool avoids in new[] { false, true })
        {
            Meet(hp: 1000, foes: killer);
            Give(Us, trait);
            Us.TakeDamage(Hit(5000), false, false, Them);
            // Set between the death and the Run, because the answer is delivered during the Run. A
            // roll of 0 avoids it, 0.9 does not.
            Rolls(avoids ? 0 : 0.9);
            Assert.Equal(avoids ? loss_of_the_nimble : loss, Loss(Them, () => host.Run(0.1f)));
            theirs.Destroy();
        }
    }

    [Fact]
    public void Whom_a_pact_kills_nobody_has_killed()
    {
        Meet(hp: 1000);
        Give(Us, TraitID.BLOOD_PACT);
        // Less than the 330 a pact takes, so the killer dies of it. It leaves its party but does
        // not add to the player's kills.
        Them.instance.hp = 100;
        Us.TakeDamage(Hit(5000), false, false, Them);
        host.Run(1);
        Assert.Equal((0, 0), (theirs.members.Count, VostleUtil.GetProfile().data.num_characters_killed));
    }

    [Fact]
    public void Superbia_makes_attackers_bleed()
    {
        Meet(hp: 1000);
        Give(Us, TraitID.SUPERBIA);
        Luck(0.2);
        // The draw is good for both hits, so the damage type NONE is what keeps the first from
        // causing bleeding.
        Us.TakeDamage(Hit(5, DamageType.NONE), false, false, Them);
        Assert.Empty(Them.active_effects);
        Us.TakeDamage(Hit(5), false, false, Them);
        Assert.IsType<BleedingEffect>(Them.active_effects.Single());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_last_laugh_heals_friends_and_blinds_monsters_only(bool is_ours)
    {
        Meet(our_count: 2, their_count: 2, hp: 1000);
        // The trait is tried on either side: friends are healed in both cases, but blindness
        // strikes just when the joker belongs to our party.
        var (party, enemy) = is_ours ? (ours, Them) : (theirs, Us);
        var friend = party.members[1];
        friend.instance.hp = 1;
        Give(party.members[0], TraitID.LAST_LAUGH);
        var joker = party.members[0];
        joker.TakeDamage(Hit(5), false, false, enemy);
        joker.TakeDamage(Hit(5000), false, false, enemy);
        Assert.Equal(1000, friend.instance.hp);
        Assert.Equal(is_ours, enemy.active_effects.Exists(effect => effect is BlindEffect));
    }

    [Theory]
    [InlineData(3, 3)]
    [InlineData(1, 0)]
    public void A_soul_strike_reaches_everybody_at_once(int enemies, int targets)
    {
        Meet(their_count: enemies);
        Luck(0.3);
        var trait = Give<SineAnima>(Us, TraitID.SINE_ANIMA);
        // Against a single enemy the list of targets is empty, although the strike is due, as the
        // speed of -1 shows.
        Assert.Equal((targets, -1f), (trait.GetTargets(theirs.instance).Count, Us.GetAttackSpeed()));
        // The strike below still carries the trait, because its draw of 0.3 was made beforehand.
        // 0.31 decides about the attack after it.
        Luck(0.31);
        Us.Attack(Them);
        Assert.Contains(TraitID.SINE_ANIMA, Us.damage_history.Single().damage.traits);
        Assert.Equal((0, 1f), (trait.GetTargets(theirs.instance).Count, Us.GetAttackSpeed()));
    }

    [Fact]
    public void The_tenth_hit_explodes_with_the_force_of_all_ten()
    {
        Meet(their_count: 3);
        Give(Us, TraitID.COOL_EXPLOSION);
        var them = theirs.members.ToList();
        void Strike(WorldCharacter? from) => Us.TakeDamage(Sure(7), false, false, from);
        for (int i = 0; i < 9; i++) Strike(Them);
        // Nine hits have landed. Neither an avoided hit nor one without an attacker may set off
        // the explosion.
        Us.TakeDamage(Hit(7), false, true, Them);
        Strike(null);
        Assert.All(them, body => Assert.Equal(body.instance.max_hp, body.instance.hp));
        Strike(Them);
        // Everybody in the attacker's party pays and is stunned, not just the one who struck.
        Assert.All(them, body => Assert.Equal((body.instance.max_hp - 77, true), (body.instance.hp, body.active_effects.Single() is StunEffect)));
        // Nine more hits change nothing, since the count began anew with the explosion.
        for (int i = 0; i < 9; i++) Strike(Them);
        Assert.Equal(Them.instance.max_hp - 77, Them.instance.hp);
    }

    [Fact]
    public void Two_parties_that_explode_come_to_rest()
    {
        // Health so large that no death can cut the chain short; the test is about the attack
        // returning at all.
        Meet(our_count: 5, their_count: 5, hp: long.MaxValue / 4);
        foreach (var body in ours.members.Concat(theirs.members))
        {
            Give(body, TraitID.COOL_EXPLOSION);
            for (int i = 0; i < 9; i++) body.TakeDamage(Sure(100), false, false, null);
        }
        Us.Attack(Them);
        // The nine hits above already cost 900, so anything beyond that came from the attack and
        // what it set off.
        Assert.True(Them.instance.hp < Them.instance.max_hp - 900);
    }

    [Theory]
    [InlineData(CharacterPersonality.WARRIOR, 250)]
    [InlineData(CharacterPersonality.CYCLOPS, 125)]
    public void It_takes_its_killer_along(CharacterPersonality killer, long loss)
    {
        Meet(hp: 1000, foes: killer);
        Give(Us, TraitID.COOL_EXPLOSION);
        // One deadly hit is enough here, without ten. The killer loses a quarter of its 1000
        // health, a cyclops an eighth.
        Us.TakeDamage(Sure(2000), false, false, Them);
        Assert.Equal(loss, Loss(Them, () => host.Run(0.1f)));
    }
}
