using Engine;

namespace Vostle;

/// <summary>A missile that a monster in the back throws over the heads of its friends. It is a picture only: the blow itself is dealt without it.</summary>
public sealed class Bolt : Component
{
    /// <summary>In seconds.</summary>
    public const float flight_time = 0.2f;

    /// <summary>The height of the flight, in hundreds of art pixels.</summary>
    private const float height = 0.16f;

    private Action? land;

    public Sprite warrior;
    public Sprite mage;

    public void Fly(WorldCharacter from, WorldCharacter to)
    {
        var (begin, end) = (from.GetMiddle(), to.GetMiddle());
        Owner.Position = begin;
        // The picture looks to the left.
        Owner.Scale = new(end.X > begin.X ? -1 : 1, 1);
        Get<SpriteRenderer>()!.Sprite = from.instance.def.@class == CharacterClass.MAGE ? mage : warrior;
        Owner.Jump(end, height, flight_time).OnComplete(land ??= () => Pool.Return(Owner));
    }
}
