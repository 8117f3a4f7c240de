/*
 * Checks how a party keeps its orders in step while members fall, revive or are moved: the stored
 * instances, the living bodies in `members`, and the places in the walking train. Each test joins
 * a party to the arena, changes it, and compares those views with each other. Changes of order and
 * lead show at once, but bodies reach their new tiles only while the host runs, and tests that run
 * it call Appear first.
 */
using Vostle;

namespace Tests;

public sealed class PartyOrderTests : FightStage
{
    [Fact]
    public void A_member_has_one_place_in_the_party_one_in_the_train_and_one_among_the_bodies()
    {
        var members = Make(3, kind);
        members[0].hp = members[1].hp = 0;
        // Both front members have no hp, but only the second is promised a revival and so keeps a
        // place in the train.
        Revivals.Track(members[1].id, -1);
        var ours = arena.Join(9, members);

        var third = Assert.Single(ours.members);
        // The lost first member frees its place and the awaited second holds place 0, so the third
        // gets index 1 and tile 9 - 1 = 8. With place 0 held by nobody present there is no leader.
        Assert.Equal((members[2], 1, 8), (third.instance, ours.GetIndex(third), TileOf(third)));
        Assert.Null(ours.GetLeader());
        Assert.Equal([third.instance.id, -1, -1], new[] { 0, 1, -1 }.Select(i => ours.instance.GetIthLivingMember(i, World)));

        Revivals.Cancel(members[1].id, -1);
        Assert.Equal((third, 0), (ours.GetLeader(), ours.GetIndex(third)));
        Appear();
        host.Run(1);
        Assert.Equal(9, TileOf(third));
    }

    [Fact]
    public void When_the_front_falls_the_next_one_leads_on_and_the_train_closes_up()
    {
        var ours = arena.Join(5, Make(4, kind));
        Appear();
        ours.Move(1);
        host.Run(2);
        var second = ours.members[1];
        ours.members[0].PrettyDie(null);

        Assert.Equal(second, ours.GetLeader());
        host.Run(4);
        int front = TileOf(second);
        Assert.True(front > 10);
        Assert.IsType<MoveState>(second.state_machine.current_state);
        // Three bodies in a closed train span two tiles; the limit of 3 leaves one tile of slack
        // for a body in mid-step.
        Assert.All(ours.members, member => Assert.InRange(front - TileOf(member), 0, 3));
    }

    [Fact]
    public void The_front_moved_to_the_end_hands_over_the_lead()
    {
        var members = Make(3, kind);
        var ours = arena.Join(9, members);
        Appear();
        host.Run(0.5f);
        ours.instance.MoveMember(0, 2);

        Assert.Equal([members[1], members[2], members[0]], ours.members.Select(member => member.instance));
        Assert.Equal(members[1], ours.GetLeader()!.instance);
        host.Run(3);
        // The train ends on the tiles it began on, so the new leader has walked up to 9 and the
        // old one back to 7.
        Assert.Equal([9, 8, 7], ours.members.Select(TileOf));
        Assert.All(ours.members, member => Assert.True(member.IsIdling()));
    }

    [Fact]
    public void A_party_is_beaten_once_and_only_when_nobody_will_stand_up_again()
    {
        var members = Make(2, kind);
        var ours = arena.Join(9, members);
        Appear();
        int beaten = 0;
        ours.on_die += () => beaten++;
        Revivals.Track(members[0].id, members[1].id);
        ours.members[0].PrettyDie(null);
        // The first death removed its body from `members`, so index 0 now names the second one.
        ours.members[0].PrettyDie(null);
        Assert.Equal((0, false, 0), (beaten, ours.is_dead, ours.members.Count));

        // Dropping the last open promise is what beats the party; the later Destroy must not raise
        // `on_die` again.
        Revivals.Cancel(members[0].id, members[1].id);
        Assert.Equal((1, true, false), (beaten, ours.is_dead, ours.HasGridTrain()));
        ours.Destroy();
        Assert.Equal((1, 0), (beaten, ours.instance.GetIthLivingMember(0, World)));
    }

    [Fact]
    public void A_revived_front_takes_the_lead_from_whoever_walks_ahead()
    {
        var members = Make(3, kind);
        var ours = arena.Join(5, members);
        Appear();
        ours.Move(1);
        host.Run(1);
        ours.members[0].PrettyDie(null);
        host.Run(1);

        Revivals.Track(members[0].id, -1);
        // The hp must be back before SyncToInstance, which brings the body back among the members.
        members[0].hp = members[0].max_hp;
        ours.SyncToInstance();
        Revivals.Fulfill(members[0].id, -1);
        host.Run(5);

        Assert.Equal(members, ours.members.Select(member => member.instance));
        Assert.IsType<MoveState>(ours.members[0].state_machine.current_state);
        Assert.All(ours.members.Skip(1), member => Assert.IsType<FollowState>(member.state_machine.current_state));
        Assert.Equal(ours.members.Select(TileOf).OrderDescending(), ours.members.Select(TileOf));
    }

    [Theory]
    [InlineData(2, 10)]
    [InlineData(3, 12)]
    [InlineData(8, 18)]
    public void The_merchant_adds_to_the_gold_and_rounds_down_each_time(int merchant, int gold)
    {
        Build(BuildingID.MERCHANT, merchant);
        Assert.Equal(gold, arena.Join(1, Make(kind)).ApplyTraitGoldFilter(10));
    }
}
