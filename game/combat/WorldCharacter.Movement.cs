using System.Numerics;

namespace Vostle;

public partial class WorldCharacter
{
    public void MoveToward(Vector2 dir) { }

    public void MoveTo(Vector2 dest) => locomotion.MoveTo(dest);

    public void MoveTo(int tile_idx) { }

    public bool IsMoving() => locomotion.IsMoving();

    /// <summary>A halt ends the hop under way and puts the body onto its tile.</summary>
    public void StopMoving(bool halt) => locomotion.StopMoving(halt);

    public void AlignWithTile() { }
}
