/*
 * Covers what a body on the map looks like and how it behaves outside its blows: facing, size,
 * light, drawing order, spacing, spawning, resting, falling and choosing a target. Bodies come
 * from arena.Join for the own side and arena.Oppose for the enemy. Time passes only through
 * host.Frame and host.Run, so a check made without either demands an immediate effect. The last
 * test watches memory in a long fight instead of looks.
 */
using System.Numerics;
using Engine;
using Vostle;

namespace Tests;

public sealed class BodyTests : FightStage
{
    /// <summary>
    /// The parent of the picture carries the direction and the size: a negative ScaleX looks left,
    /// and an enemy CYCLOPS has 1.5 where one's own has 1.
    /// </summary>
    private static SceneObject Holder(WorldCharacter body) => body.character_renderer.Owner.Parent!;

    [Fact]
    public void A_body_looks_where_it_went_last_and_only_enemy_bosses_are_larger()
    {
        var (ours, foe) = (arena.Join(1, Make(CharacterPersonality.CYCLOPS)).members[0], arena.Oppose(9, Make(CharacterPersonality.CYCLOPS)).members[0]);
        host.Frame();
        Assert.Equal((new Vector2(1, 1), 0f), (Holder(ours).Scale, Holder(ours).X));
        Assert.Equal(new Vector2(-1.5f, 1.5f), Holder(foe).Scale);
        // The mirrored holder is shifted sideways by the picture's width over 200, so a width of
        // 100 gives 0.5.
        Assert.Equal(foe.character_renderer.Sprite!.Width / 200f, Holder(foe).X, 1e-6);

        ours.SetDesiredDirection(-1);
        // Direction zero means standing still and must keep the last facing, here left.
        ours.SetDesiredDirection(0);
        host.Frame();
        Assert.Equal(-1, Holder(ours).ScaleX);
    }

    [Fact]
    public void Who_fuses_on_the_map_looks_it_at_once()
    {
        var griffin = arena.Join(1, Make(CharacterPersonality.GRIFFIN)).members[0];
        var before = griffin.character_renderer.Sprite;
        griffin.instance.SetFusion(1, 2);
        // No frame runs between the fusion and this check, so the picture has to change within
        // SetFusion itself.
        Assert.NotSame(before, griffin.character_renderer.Sprite);
        Assert.Same(CharacterDataHelpers.GetSprite(CharacterPersonality.GRIFFIN, 1), griffin.character_renderer.Sprite);
    }

    /// <summary>
    /// The ELEPHANT is on both sides, while TOAD and RAT have no counterpart. Only the enemy
    /// ELEPHANT is lit, not before the parties meet and no longer once the own side has fallen.
    /// </summary>
    [Fact]
    public void Only_an_enemy_that_fights_its_own_kind_stands_in_a_warm_light()
    {
        var ours = arena.Join(2, Make(CharacterPersonality.ELEPHANT, 1_000_000), Make(CharacterPersonality.TOAD, 1_000_000));
        var foes = arena.Oppose(6, Make(CharacterPersonality.RAT, 1_000_000, 0.01), Make(CharacterPersonality.ELEPHANT, 1_000_000, 0.01));
        Appear();
        Assert.Equal([], Lit());
        ours.Move(1);
        Assert.True(host.RunUntil(() => Lit().Count > 0, 10));
        host.Run(1);
        Assert.Equal([foes.members[1]], Lit());
        foreach (var one in ours.members.ToArray()) one.PrettyDie(null);
        Assert.True(host.RunUntil(() => Lit().Count == 0, 5));

        List<WorldCharacter> Lit() => World.characters.FindAll(static one => one.light.Sprite != null);
    }

    [Fact]
    public void A_rare_monsters_glow_and_its_shadow_go_with_it()
    {
        var body = arena.Join(3, Make(CharacterPersonality.ANGEL)).members[0];
        Appear();
        var (glow, shadow) = (body.rarity_fx.animated_sprite_fg.Get<SpriteRenderer>()!, body.stand.Child("shadow")!.Get<SpriteRenderer>()!);
        Assert.Equal((1, 1), (glow.Color.A, shadow.Color.A));
        body.state_machine.SetState(new DespawnState(body, body.state_machine));
        host.Run(0.6f);
        Assert.Equal((0, 0), (glow.Color.A, shadow.Color.A));
    }

    [Fact]
    public void Who_falls_flies_on_in_every_frame()
    {
        var body = arena.Join(3, Make(kind)).members[0];
        Appear();
        body.PrettyDie(null);
        // The first frame after the death is not measured; from then on each of twenty frames must
        // carry the body a little to the left, without a halt or a jump.
        host.Frame();
        for (int i = 0; i < 20; i++)
        {
            float x = body.Owner.X;
            host.Frame();
            Assert.InRange(x - body.Owner.X, 0.005f, 0.05f);
        }
    }

    [Fact]
    public void Who_falls_fades_also_in_a_pause()
    {
        var body = arena.Join(3, Make(kind)).members[0];
        Appear();
        body.PrettyDie(null);
        // Scaled time stands still from here on. The loop ends only when the body is gone, so a
        // fall that used scaled time would never finish.
        Clock.Scale = 0;
        float last = 1;
        while (body.Exists())
        {
            // The colour is read before the frame that may remove the body, so last holds the
            // final alpha seen and shows that it did not vanish in full view.
            last = body.character_renderer.Color.A;
            host.Frame();
        }
        Assert.InRange(last, 0, 0.2f);
    }

    [Fact]
    public void However_wide_they_are_everybody_stands_a_tile_apart()
    {
        CharacterPersonality[] kinds = [CharacterPersonality.ELEPHANT, CharacterPersonality.T_REX, CharacterPersonality.RAT, CharacterPersonality.KRAKEN, CharacterPersonality.WIZARD];
        var (ours, foes) = (arena.Join(9, kinds.Select(one => Make(one))).members, arena.Oppose(10, kinds.Select(one => Make(one))).members);
        Appear();
        // The own party lines up to the left and the enemies to the right, hence the opposite
        // subtractions. Feet are compared because pictures of different widths have different
        // middles.
        for (int i = 1; i < kinds.Length; i++)
            Assert.Equal((0.3, 0.3), (Math.Round(ours[i - 1].Feet.X - ours[i].Feet.X, 3), Math.Round(foes[i].Feet.X - foes[i - 1].Feet.X, 3)));
    }

    /// <summary>
    /// The order is 30 times the distance below 0.5, with the fraction dropped: at 0.375 that is
    /// 3.75 and gives 3. Above 0.5 it turns negative, as -15 at height 1.
    /// </summary>
    [Theory]
    [InlineData(0.5f, 0)]
    [InlineData(0.375f, 3)]
    [InlineData(0, 15)]
    [InlineData(-0.5f, 30)]
    [InlineData(1, -15)]
    public void Who_stands_lower_stands_in_front(float y, int order)
    {
        var body = arena.Join(1, Make(kind)).members[0];
        body.SetParty(null);
        body.Owner.Y = y;
        body.Step(0);
        Assert.Equal(order, body.character_renderer.Order);
    }

    /// <summary>As when its blow is returned.</summary>
    private sealed class LastSwing(WorldCharacter body) : StateModel
    {
        public override void Step(float dt) => body.PrettyDie(null);
    }

    [Fact]
    public void A_boss_that_dies_of_its_own_swing_tumbles_about_its_middle()
    {
        var boss = arena.Oppose(9, Make(CharacterPersonality.CYCLOPS)).members[0];
        Appear();
        // The body dies inside the Step of its own state, so the fall begins while the state
        // machine is still at work.
        boss.state_machine.SetState(new LastSwing(boss));
        host.Frame();
        Assert.True(boss.has_died);
        var middle = boss.character_renderer.Owner;
        // The picture's middle must lie at height zero of the holder's parent. With a scale of 1.5
        // and a picture at 0.4, the holder has to be at -0.6.
        Assert.Equal(0, Holder(boss).Y + middle.Y * Holder(boss).ScaleY, 1e-5);
        Assert.Equal(40, boss.character_renderer.Order);
    }

    /// <summary>Slow as that is.</summary>
    [Fact]
    public void A_boss_is_seen_until_he_has_fallen()
    {
        var us = arena.Join(4, Make(kind)).members[0];
        var boss = arena.Oppose(9, Make(CharacterPersonality.CYCLOPS)).members[0];
        Appear();
        boss.PrettyDie(us);
        float alpha = 1;
        Assert.True(host.RunUntil(() =>
        {
            // Once the boss is gone its renderer is not read again, so alpha keeps the value of
            // the last frame in which it was there.
            if (boss.Exists()) alpha = boss.character_renderer.Color.A;
            return !boss.Exists();
        }, 2));
        Assert.InRange(alpha, 0, 0.3f);
    }

    [Fact]
    public void A_body_appears_unhurt_and_does_what_its_party_wants_only_then()
    {
        var ours = arena.Join(4, Make(2, kind));
        var body = ours.members[0];
        // The order to move is given during the spawn. At 0.4 seconds the body is still spawning
        // and cannot be hurt; by 0.6 it has taken up the order without a second call.
        ours.Move(1);
        host.Run(0.4f);
        Assert.True(body.IsInvulnerable());
        Assert.IsType<SpawnState>(body.state_machine.current_state);
        host.Run(0.2f);
        Assert.False(body.IsInvulnerable());
        Assert.IsType<MoveState>(body.state_machine.current_state);
    }

    [Fact]
    public void A_resting_party_bounces_like_a_wave_and_stands_upright_when_it_leaves()
    {
        var ours = arena.Join(9, Make(3, kind));
        Appear();
        host.Run(6);
        var heights = ours.members.Select(member => member.character_renderer.Owner.ScaleY).ToArray();
        // Three different heights at one moment prove that the members do not bounce in step.
        Assert.Equal(3, heights.Distinct().Count());
        Assert.All(heights, height => Assert.InRange(height, 0.89f, 1.16f));

        foreach (var member in ours.members) member.state_machine.SetState(new NullState(member, member.state_machine));
        // Leaving the rest does not snap the size back, so a short time is allowed until the scale
        // is exactly one.
        host.Run(0.3f);
        Assert.All(ours.members, member => Assert.Equal(Vector2.One, member.character_renderer.Owner.Scale));
    }

    [Fact]
    public void The_strongest_draw_is_hit_and_the_front_among_equals()
    {
        var body = arena.Join(4, Make(kind)).members[0];
        var foes = arena.Oppose(5, Make(3, kind));
        Assert.Equal([foes.members[0]], body.GetTarget(foes));
        Assert.Equal([foes.members[0]], body.GetTarget(null));
        // The flag is set directly instead of calling PrettyDie, so the fallen stay in the list
        // and GetTarget itself must pass over them. Without a party given, it finds the same foes,
        // and with nobody alive the result is empty, not null.
        foes.members[1].has_died = foes.members[0].has_died = true;
        Assert.Equal([foes.members[2]], body.GetTarget(foes));
        foes.members[2].has_died = true;
        Assert.Empty(body.GetTarget(foes));
        Assert.Empty(body.GetTarget(null));
    }

    [Fact]
    public void A_steady_fight_allocates_nothing_between_its_swings()
    {
        arena.Join(4, Make(5, kind, 1_000_000_000));
        arena.Oppose(5, Make(5, kind, 1_000_000_000));
        Appear();
        // Twenty seconds let first-time allocations happen before counting. Of the 600 frames then
        // measured, at most 150 may allocate, which leaves room for the swings; the huge health
        // keeps deaths out of it.
        host.Run(20);
        int quiet = 0;
        for (int i = 0; i < 600; i++)
            if (host.AllocatedBytes(1) == 0) quiet++;
        Assert.InRange(quiet, 450, 600);
    }
}
