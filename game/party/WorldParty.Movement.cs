using System.Numerics;
using Engine;

namespace Vostle;

public partial class WorldParty
{
    /// <summary>Left -1, right 1.</summary>
    public int party_direction = 1;
    public bool party_is_moving;
    /// <summary>Negative until the first bounce.</summary>
    public double bounce_start_time = -1;

    public void Move(int direction)
    {
        party_is_moving = true;
        using var all = Snapshot.Of(members);
        for (int i = 0; i < all.Count; i++)
        {
            var member = all[i];
            if (i > 0) SetStateOnceSpawned(member, new FollowState(member, member.state_machine));
            else
            {
                member.SetDesiredDirection(direction);
                SetStateOnceSpawned(member, new MoveState(member, member.state_machine));
                party_direction = direction;
            }
        }
    }

    public void Attack(WorldCharacter target)
    {
        if (target.party is not { } enemies) return;
        target_party = enemies;
        using var all = Snapshot.Of(members);
        foreach (var member in all) SetStateOnceSpawned(member, new AttackState(member, member.state_machine, enemies));
    }

    /// <summary>All jump for joy.</summary>
    public void Cheer()
    {
        foreach (var member in members) member.Cheer();
    }

    public void SetDirection(int direction)
    {
        foreach (var member in members) member.SetDesiredDirection(direction);
        party_direction = direction;
    }

    public void Teleport(Vector2 dest)
    {
        foreach (var member in members) member.StopMoving(true);
        var leader = GetLeader() ?? throw new InvalidOperationException("can't call Teleport with null leader");
        leader.Owner.Position = new(world.GetNearestTileCenter(dest).X, dest.Y);
        SyncGridTrain(true, null);
        for (int i = 0; i < members.Count; i++) members[i].Owner.Position = grid_train_cars[Math.Min(last_car, i)].Owner.Position;
    }

    public int GetDirection() => members.Count == 0 ? 0 : party_direction;

    /// <summary>The leader's tile.</summary>
    public int GetTileIdx() => world.GetNearestTileIdx(GetLeader()!.Owner.Position);

    /// <summary>Members bounce in one rhythm.</summary>
    public double GetNextBouncePulseTime()
    {
        double period = 2 * WorldCharacter.idle_duration, now = Clock.Now;
        if (bounce_start_time < 0) bounce_start_time = now;
        return bounce_start_time + period * (Math.Floor((now - bounce_start_time) / period) + 1);
    }
}
