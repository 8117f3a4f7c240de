using System.Numerics;

namespace Vostle;

public partial class WorldCharacter
{
    public void MoveToward(Vector2 dir) => locomotion.MoveToward(dir with { Y = GetLane() ?? dir.Y });

    public void MoveTo(Vector2 dest) => locomotion.MoveTo(dest);

    public void MoveTo(int tile_idx) => locomotion.MoveTo(new(World.tile_width * tile_idx, GetLane() ?? 0));

    /// <summary>The height at which its place in the train lies.</summary>
    private float? GetLane() => party?.GetCarIdx(party.GetIndex(this))?.Owner.Y;

    public bool IsMoving() => locomotion.IsMoving();

    /// <summary>A halt ends the hop under way and puts the body onto its tile.</summary>
    public void StopMoving(bool halt) => locomotion.StopMoving(halt);

    public void AlignWithTile() => Owner.X = World.tile_width * world.GetNearestTileIdx(Owner.Position);
}
