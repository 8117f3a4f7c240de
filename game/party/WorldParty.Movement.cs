using System.Numerics;

namespace Vostle;

public partial class WorldParty
{
    /// <summary>Left -1, right 1.</summary>
    public int party_direction = 1;
    public bool party_is_moving;
    /// <summary>Negative until the first bounce.</summary>
    public double bounce_start_time = -1;

    public void Move(int direction) { }

    public void Attack(WorldCharacter target) { }

    public void SetDirection(int direction) { }

    public void Teleport(Vector2 dest) { }

    public int GetDirection() => members.Count == 0 ? 0 : party_direction;

    /// <summary>The leader's tile.</summary>
    public int GetTileIdx() => world.GetNearestTileIdx(GetLeader()!.Owner.Position);

    /// <summary>Members bounce in one rhythm.</summary>
    public double GetNextBouncePulseTime() => 0;
}
