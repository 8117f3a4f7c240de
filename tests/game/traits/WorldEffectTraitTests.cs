/*
 * Tests traits whose attack becomes an object in the world, such as a wave, a shot or a beam, that
 * deals its damage later. Strike calls a trait's OnAttack without dealing the hit itself, so the
 * losses measured come from the object. The tests check when the damage arrives, that it arrives
 * once, and that the objects vanish afterwards. The last two build the projectiles from templates
 * and drive them without a trait.
 */
using System.Numerics;
using Engine;
using Vostle;

namespace Tests;

/// <summary>Attacks that the world itself carries out.</summary>
public sealed class WorldEffectTraitTests : DuelStage
{
    /// <summary>
    /// Just under the threshold: a draw of 0.3 does nothing, as the test of the rest shows, while
    /// this one sets the attack off.
    /// </summary>
    private const double chance = 0.299;

    private static long[] Losses(IEnumerable<WorldCharacter> bodies) => [.. bodies.Select(body => body.instance.max_hp - body.instance.hp)];

    /// <summary>
    /// The hit is returned because OnAttack may alter it in place, and later readers see the
    /// altered amount and type.
    /// </summary>
    private Damage Strike(TraitID trait, WorldCharacter owner, WorldCharacter target, float amount = 40)
    {
        var hit = Hit(amount);
        Give<WorldEffectTrait>(owner, trait).OnAttack([target.instance], hit, false, null);
        return hit;
    }

    /// <summary>Later traits of the same attack see what has become of the hit.</summary>
    [Theory]
    [InlineData(TraitID.REAP, 80, DamageType.MAGICAL, 80, 1)]
    [InlineData(TraitID.CONCUSSION, 80, DamageType.PHYSICAL, 80, 4)]
    [InlineData(TraitID.LASER_VISION, 40, DamageType.PHYSICAL, 200, 3)]
    [InlineData(TraitID.UNDERLICK, 40, DamageType.PHYSICAL, 40, 1)]
    [InlineData(TraitID.SONIC_BOOM, 40, DamageType.PHYSICAL, 40, 1)]
    [InlineData(TraitID.SPECTRE, 40, DamageType.PHYSICAL, 40, 1)]
    [InlineData(TraitID.ROCKFALL, 40, DamageType.MAGICAL, 0, 1)]
    [InlineData(TraitID.WALL_OF_SOUND, 40, DamageType.MAGICAL, 40 + 100_000, 1)]
    public void A_lone_enemy_is_struck(TraitID trait, float amount, DamageType type, long loss, float seconds)
    {
        Meet();
        // Taken before the strike and compared at the end, so an object left behind in the chunk
        // is noticed.
        int things = arena.chunk.Owner.Children.Count;
        Luck(chance);
        var hit = Strike(trait, Us, Them);
        Assert.Equal((amount, type), (hit.amount, hit.type));
        host.Run(seconds);
        // ROCKFALL turns the hit magical but costs the enemy nothing here. The others deal their
        // damage within the given time.
        Assert.Equal(loss, Losses(theirs.members)[0]);
        host.Run(3);
        // Three more seconds must add no further loss.
        Assert.Equal(loss, Losses(theirs.members)[0]);
        Assert.Equal(things, arena.chunk.Owner.Children.Count);
    }

    /// <summary>A boss is drawn far behind the place where it stands.</summary>
    [Theory]
    [InlineData(TraitID.REAP)]
    [InlineData(TraitID.CONCUSSION)]
    [InlineData(TraitID.UNDERLICK)]
    public void A_boss_is_struck_where_it_is_seen(TraitID trait)
    {
        Meet(foes: CharacterPersonality.CYCLOPS);
        Luck(chance);
        Strike(trait, Us, Them);
        host.RunUntil(() => Them.instance.hp < Them.instance.max_hp, 5);
        // The struck object is found by the trait's name in lower case, and it has to stand at the
        // middle of the drawn boss, within 0.01.
        Assert.Equal(Them.GetMiddle().X, arena.chunk.Owner.Child(trait.ToString().ToLowerInvariant())!.X, 0.01f);
    }

    [Fact]
    public void Whatever_flies_stays_behind_when_the_party_leaves()
    {
        Meet();
        Luck(chance);
        foreach (var trait in (TraitID[])[TraitID.REAP, TraitID.CONCUSSION, TraitID.LASER_VISION, TraitID.SONIC_BOOM, TraitID.SPECTRE, TraitID.WALL_OF_SOUND]) Strike(trait, Them, Us);
        Them.Throw(Us);
        Us.TakeDamage(Hit(40), false, false, Them);
        host.Run(0.1f);
        // Proves that enough is in the air, or the zero after the chunk's end would say nothing.
        Assert.True(Flying() >= 8);
        Assert.NotEmpty(FloatingTexts.Container.Children);
        // A fresh blow right before the chunk goes, so a floating text that has only just been
        // made must vanish as well.
        Us.TakeDamage(Hit(40), false, false, Them);
        arena.chunk.Destroy();
        host.Run(0.1f);
        Assert.Equal(0, Flying());
        Assert.Empty(FloatingTexts.Container.Children);

        // Counts visible sprites that belong to no character, which leaves the effects and
        // whatever was thrown.
        int Flying() => World.Owner.GetAllInChildren<SpriteRenderer>().Count(static part => part.Sprite != null && part.Owner.GetInParents<WorldCharacter>() == null);
    }

    [Fact]
    public void A_plain_blow_is_the_least_they_do()
    {
        Meet();
        Luck(chance);
        Us.instance.str = 10;
        // With str 10 the hit keeps its 40, where the usual str raises it to 80. The enemy still
        // loses 80.
        Assert.Equal(40, Strike(TraitID.REAP, Us, Them).amount);
        host.Run(1);
        Assert.Equal([80], Losses(theirs.members));
    }

    [Fact]
    public void They_rest_for_a_second()
    {
        Meet();
        Luck(0.3);
        var trait = Give<Reap>(Us, TraitID.REAP);
        trait.OnAttack([Them.instance], Hit(40), false, null);
        // A failed draw leaves the timer at zero, so the next attack may try at once.
        Assert.Equal(0, trait.ttl);
        Luck(chance);
        trait.OnAttack([Them.instance], Hit(40), false, null);
        host.Run(0.9f);
        // This attack comes 0.9 seconds after the successful one and is refused, so the loss stays
        // at a single 80.
        trait.OnAttack([Them.instance], Hit(40), false, null);
        host.Run(2);
        Assert.Equal([80], Losses(theirs.members));
    }

    [Fact]
    public void A_beam_burns_until_its_victim_falls_and_its_owner_does_nothing_else()
    {
        Meet(their_count: 1, hp: 90);
        Luck(chance);
        Strike(TraitID.LASER_VISION, Us, Them);
        // The owner can't attack while the beam lasts. Its speed returns to 1 once the victim has
        // fallen.
        Assert.Equal(0, Us.GetAttackSpeed());
        var victim = Them.instance;
        host.Run(0.6f);
        // The beam works in steps: 50 of the 90 hp are gone by now, and the rest follows within
        // the next half second.
        Assert.Equal(40, victim.hp);
        host.Run(0.5f);
        Assert.Equal((0, 1f), (victim.hp, Us.GetAttackSpeed()));
        host.Run(0.6f);
        Assert.Null(World.Owner.GetInChildren<WorldLaserVision>());
    }

    /// <summary>It strikes at once whoever stands to its right, and the others when it gets there.</summary>
    [Fact]
    public void A_wave_runs_to_the_left()
    {
        Meet(our_count: 3, their_count: 1);
        var us = ours.members.ToList();
        var struck = new List<WorldCharacter>();
        var wave = Templates.Make(Templates.Get("attacks/wall_of_sound"), World.Owner);
        // The wave starts just right of the second member, so the enemy and the first member
        // already lie behind it.
        wave.Position = new(us[1].Owner.X + 0.05f, 0);
        wave.Get<WorldProjectile>()!.Init([.. us, Them], struck.Add);
        host.Run(0.03f);
        // They are struck from right to left, although the enemy was passed last to Init. The
        // second member is 0.05 away and not reached yet.
        Assert.Equal([Them, us[0]], struck);
        // Whoever leaves before the wave arrives is not struck, and its absence must not disturb
        // the wave.
        ours.RemoveMember(us[2]);
        World.RemoveWorldCharacter(us[2]);
        host.Run(3);
        Assert.Equal([Them, us[0], us[1]], struck);
        host.Run(1.1f);
        Assert.False(wave.Exists());
    }

    [Fact]
    public void A_shot_flies_to_where_its_target_stood()
    {
        Meet();
        var target = Them;
        var hits = new List<WorldCharacter>();
        var shot = Templates.Make(Templates.Get("attacks/concussion"), World.Owner);
        shot.Position = target.Owner.Position - new Vector2(2.4f, 0.08f);
        shot.Get<WorldConcussion>()!.Init(target, hits.Add);
        // The target dies while the shot is under way. The shot still needs about a second for the
        // 2.4 units and then reports the dead target.
        target.PrettyDie(null);
        host.Run(0.95f);
        Assert.Empty(hits);
        host.Run(0.1f);
        Assert.Equal([target], hits);
        host.Run(1);
        Assert.False(shot.Exists());
    }
}
