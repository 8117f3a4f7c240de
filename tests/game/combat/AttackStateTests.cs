/*
 * Tests when fighters strike: the wait that follows from attack speed, the rhythm of a long fight,
 * and the moments when a swing is kept, refused or held back. Parties are placed with arena.Join
 * and arena.Oppose, and Appear comes before the fights so that the bodies can act. The state under
 * test is mostly attack_timer, whose ttl counts down to the next swing.
 */
using Engine;
using Vostle;

namespace Tests;

public sealed class AttackStateTests : FightStage
{
    /// <summary>
    /// The wait is one divided by the speed, so speed 2 gives 0.5 and speed 0.5 gives 2. Zero
    /// cannot be divided by and gives 0.5, while a negative speed gives no wait.
    /// </summary>
    [Theory]
    [InlineData(2, 0.5f)]
    [InlineData(0.5, 2)]
    [InlineData(0, 0.5f)]
    [InlineData(-1, 0)]
    public void The_time_to_the_next_swing_comes_from_the_attack_speed(double speed, float ttl)
    {
        var body = arena.Join(3, Make(kind, speed: speed)).members[0];
        new AttackState(body, body.state_machine, arena.Oppose(5, Make(kind))).ResetAttackTTL();
        Assert.Equal(ttl, body.attack_timer.ttl, 1e-6);
    }

    [Fact]
    public void A_fighter_swings_in_its_rhythm_and_a_stunned_one_never()
    {
        var (quick, still) = (Make(kind, 1_000_000, speed: 2), Make(kind, 1_000_000, speed: 0));
        arena.Join(4, quick);
        var foe = arena.Oppose(5, still).members[0];
        Appear();
        host.Run(0.5f);
        var hits = new List<double>();
        long hp = still.hp;
        for (int i = 0; i < 600; i++)
        {
            host.Frame();
            // A hit is known only by the health falling between two frames, so swings that do no
            // harm leave a longer gap.
            if (still.hp < hp) hits.Add(Clock.Now);
            hp = still.hp;
        }

        Assert.InRange(hits.Count, 14, 20);
        // Gaps are counted in periods of half a second and must lie at or just above a whole
        // number. A gap of 1.05 gives 2.1 and passes with 0.1, while 0.45 gives 0.9 and fails as
        // too early.
        Assert.All(hits.Zip(hits.Skip(1), (a, b) => (b - a) / 0.5), swings => Assert.InRange(swings - Math.Floor(swings), 0, 0.15));
        Assert.Equal(1_000_000, quick.hp);
        Assert.Equal(0, foe.attack_timer.speed);
    }

    [Fact]
    public void A_round_of_blows_goes_on_though_a_target_falls_meanwhile()
    {
        var us = arena.Join(4, Make(kind, 1_000_000)).members[0];
        var foes = arena.Oppose(5, Make(2, kind, 1_000_000, speed: 0)).members.ToList();
        Appear();
        host.Run(0.6f);
        // The second foe falls as soon as the probe hears something, in the middle of the round.
        // The round must still go through both targets: one attack is heard, then one refused.
        var probe = new Probe { on_hear = _ => foes[1].PrettyDie(null) };
        probe.Init(new(TraitDefStore.Get(TraitID.STEELY), 1), us.instance, World);
        us.trait_impls.Add(probe);
        ((AttackState)us.state_machine.current_state!).target_characters = [.. foes];
        // With no time left, the swing falls in the very next frame, where the probe is already
        // listening.
        us.attack_timer = us.attack_timer with { ttl = 0 };
        CryptoRandom.StandIn = new SteeredRandom([0.9]);
        host.Frame();
        Assert.Equal(["attack", "attack refused"], probe.heard);
    }

    [Fact]
    public void Who_attacks_again_from_the_same_tile_does_not_wait_anew()
    {
        var ours = arena.Join(4, Make(kind, 1_000_000));
        var foes = arena.Oppose(5, Make(kind, 1_000_000));
        Appear();
        host.Run(0.6f);
        var body = ours.members[0];
        float left = body.attack_timer.ttl;
        Assert.InRange(left, 0.1f, 0.9f);

        // Attacking again from the same tile keeps the time left. One tile further back the timer
        // starts over at 1.
        ours.Attack(foes.members[0]);
        Assert.Equal(left, body.attack_timer.ttl);
        body.Owner.X -= World.tile_width;
        ours.Attack(foes.members[0]);
        Assert.Equal(1, body.attack_timer.ttl);
    }

    [Fact]
    public void Nobody_swings_while_a_fallen_front_awaits_its_revival()
    {
        var ours = arena.Join(4, Make(3, kind, 1_000_000));
        var foe = Make(kind, 1_000_000, speed: 0);
        arena.Oppose(5, foe);
        Appear();
        host.Run(2);
        var front = ours.instance_members[0];
        // The same id and -1 are used to track and to fulfil the revival. Between the two there is
        // no leader, and the two members left do not strike.
        Revivals.Track(front.id, -1);
        ours.members[0].PrettyDie(null);
        host.Run(0.1f);
        long hp = foe.hp;
        host.Run(3);
        Assert.Equal((hp, null, 2), (foe.hp, ours.GetLeader(), ours.members.Count));

        // Health comes first, so that SyncToInstance can bring the front back, and only then is
        // the wait lifted. The revived one leads again from tile 4.
        front.hp = front.max_hp;
        ours.SyncToInstance();
        Revivals.Fulfill(front.id, -1);
        host.Run(4);
        Assert.Equal(front, ours.GetLeader()!.instance);
        Assert.Equal([4, 3, 2], ours.members.Select(TileOf));
        Assert.True(foe.hp < hp);
    }
}
