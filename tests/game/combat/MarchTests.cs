/*
 * Pins how a party moves over the tiles: the hop rhythm, spacing and turning of its members, and
 * where its leader halts before enemies. The tests mostly start a party with Move, let the host's
 * clock run and compare tiles through TileOf; some shift, halt or fell a body by hand. An enemy
 * that is to return must be registered with Revivals, or its Revival begun, before PrettyDie.
 */
using System.Numerics;
using Engine;
using Vostle;

namespace Tests;

public sealed class MarchTests : FightStage
{
    [Fact]
    public void A_party_marches_up_to_its_enemies_beats_them_and_goes_on()
    {
        var ours = arena.Join(5, Make(3, kind, hp: 100_000));
        var foes = arena.Oppose(12, Make(2, kind, hp: 40));
        Appear();
        ours.Move(1);

        Assert.True(host.RunUntil(() => ours.GetLeader()!.state_machine.current_state is AttackState, 10));
        host.Run(1);
        Assert.Equal([11, 10, 9], ours.members.Select(TileOf));
        Assert.True(host.RunUntil(() => foes.is_dead, 60));
        host.Run(2);
        Assert.True(TileOf(ours.GetLeader()!) > 12);
    }

    /// <summary>The front of the enemies falls, or the one behind it, when one more tile lies between the parties.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void Nobody_walks_past_an_enemy_that_stands_up_again(int fallen)
    {
        var ours = arena.Join(3, Make(3, kind, hp: 100_000));
        // The party is one larger than the index, so the one to fall is the last, and with 0 the
        // only one.
        var foes = arena.Oppose(10, Make(fallen + 1, kind, hp: 100));
        Appear();
        ours.speed_bonus = 1;
        ours.Move(1);
        Assert.True(host.RunUntil(() => ours.members[0].Owner.X >= World.GetTileCenter(8).X, 10));
        host.Run(0.15f);
        var body = foes.members[fallen];
        body.instance.hp = 0;
        new Revival(Revivals, World, body.instance, body.instance).Begin();
        body.PrettyDie(null);

        // The run stops as soon as somebody is past, so a passing that would later be undone still
        // fails below.
        Assert.True(host.RunUntil(() => IsPast() || foes.is_dead, 30));
        Assert.False(IsPast());

        bool IsPast() => foes.GetLeader() is { } front && TileOf(ours.members[0]) >= TileOf(front);
    }

    [Fact]
    public void While_an_enemy_is_awaited_a_leader_stands_still_and_does_nothing()
    {
        var ours = arena.Join(3, Make(3, kind, hp: 100_000));
        var foes = arena.Oppose(10, Make(2, kind, hp: 100_000, speed: 0));
        Appear();
        ours.Move(1);
        // It is about to land right before the enemies.
        Assert.True(host.RunUntil(() => ours.members[0].Owner.X > World.GetTileCenter(8).X + 0.02f, 10));
        var last = foes.members[1].instance;
        // Track comes before PrettyDie so that the return is already awaited when the body falls.
        // Cancel below takes the same id and -1 to end the waiting.
        Revivals.Track(last.id, -1);
        foes.members[1].PrettyDie(null);
        host.Run(4);
        var leader = ours.GetLeader()!;
        // Tile 9 is next to the enemy on 10, so the leader is near enough to strike, yet the enemy
        // keeps its full health until the waiting ends.
        Assert.Equal((9, false, 100_000), (TileOf(leader), leader.IsMoving(), foes.members[0].instance.hp));
        Assert.IsType<MoveState>(leader.state_machine.current_state);

        Revivals.Cancel(last.id, -1);
        host.Run(4);
        Assert.True(foes.members[0].instance.hp < 100_000);
    }

    [Theory]
    [InlineData(0, 0.575, 0.45)]
    [InlineData(1, 0.45, 0.367)]
    public void The_front_hops_in_its_own_rhythm_and_the_others_keep_up(float speed_bonus, double front, double shortest)
    {
        var ours = arena.Join(5, Make(3, kind));
        Appear();
        ours.speed_bonus = speed_bonus;
        ours.Move(1);
        // ToList runs the lazy query now; without it no handler would be attached before the eight
        // seconds pass.
        var hops = ours.members.Select(member =>
        {
            var times = new List<double>();
            member.locomotion.on_hop += _ => times.Add(Clock.Now);
            return times;
        }).ToList();
        host.Run(8);

        // Up to two frames late: one until the pause is seen to be over, one for its rest.
        var gaps = hops.Select(times => times.Zip(times.Skip(1), (a, b) => b - a).ToList()).ToList();
        // Hops at 1.0, 1.575 and 2.15 give two gaps of 0.575. Only the front has an upper limit;
        // the others may wait longer but not hop faster than the shortest gap.
        Assert.All(gaps[0], gap => Assert.InRange(gap, front - 0.001, front + 2 / 60.0));
        Assert.All(gaps.Skip(1).SelectMany(gap => gap), gap => Assert.True(gap > shortest - 0.001));
        int lead = TileOf(ours.members[0]);
        Assert.All(ours.members, member => Assert.InRange(lead - TileOf(member), 0, 3));
    }

    [Theory]
    [InlineData(CharacterPersonality.WARRIOR, 7, 6, 5, 4, 3)]
    [InlineData(CharacterPersonality.CYCLOPS, 7, 4, 3, 2, 1)]
    public void The_train_stands_behind_its_leader_and_leaves_room_for_a_boss(CharacterPersonality front, params int[] tiles)
    {
        var foes = arena.Oppose(7, [Make(front), .. Make(4, kind)]);
        // The direction is set before Teleport, so the cars line up to the left of tile 7. Behind
        // the CYCLOPS two tiles stay free, 6 and 5.
        foes.SetDirection(1);
        foes.Teleport(World.GetTileCenter(7));

        Assert.Equal(tiles, Enumerable.Range(0, 5).Select(foes.GetTileIdxOfCarIdx));
        Assert.Equal([0.475f, 0.375f, 0.475f, 0.375f, 0.475f], foes.grid_train_cars.Select(car => car.Owner.Y));
        Assert.Equal(tiles, foes.members.Select(TileOf));
    }

    [Theory]
    [InlineData(4, false)]
    [InlineData(5, true)]
    public void Who_is_left_far_behind_jumps_to_its_place(int distance, bool jumps)
    {
        var ours = arena.Join(9, Make(2, kind));
        Appear();
        host.Run(0.5f);
        var last = ours.members[1];
        // The second stands on 8, so it is put on 4 or 3. After two frames only a jump can have
        // brought it back; after three seconds it must be there either way.
        last.Owner.X -= distance * World.tile_width;
        host.Frame();
        host.Frame();

        Assert.Equal(jumps, TileOf(last) == 8);
        host.Run(3);
        Assert.Equal(8, TileOf(last));
    }

    [Fact]
    public void A_party_that_turns_back_turns_car_by_car()
    {
        var ours = arena.Join(9, Make(3, kind));
        Appear();
        ours.Move(1);
        host.Run(1.5f);
        ours.Move(-1);
        host.Run(6);

        int front = TileOf(ours.members[0]);
        Assert.True(front < 5);
        Assert.Equal([-1, -1, -1], ours.members.Select(member => member.actual_direction));
        // Facing left, the followers stand on higher tiles, so the difference is taken the other
        // way round than on a march to the right.
        Assert.All(ours.members, member => Assert.InRange(TileOf(member) - front, 0, 3));
        Assert.All(ours.grid_train_cars, car => Assert.Equal(-1, car.direction));
    }

    [Fact]
    public void Nobody_hops_alone_and_a_halt_puts_a_hopper_back_onto_its_tile()
    {
        var ours = arena.Join(3, Make(1, kind));
        Appear();
        var body = ours.members[0];
        body.MoveTo(8);
        host.Run(0.3f);
        Assert.True(body.locomotion.GetHeight() > 0.02f);
        body.StopMoving(true);
        // No frame runs between the halt and these checks, so StopMoving itself must reset the
        // scale and centre the body on its tile.
        Assert.Equal((false, Vector2.One), (body.IsMoving(), body.character_renderer.Owner.Scale));
        Assert.Equal(World.GetTileCenter(TileOf(body)).X, body.Owner.X, 1e-5);

        body.SetParty(null);
        float x = body.Owner.X;
        body.MoveTo(20);
        host.Run(1);
        Assert.Equal(x, body.Owner.X);
    }
}
