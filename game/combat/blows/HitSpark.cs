using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>The spark where a blow lands.</summary>
public sealed class HitSpark : Component
{
    /// <summary>In hundreds of art pixels.</summary>
    private const float in_front_of_middle = 0.07f, spread = 0.05f;

    private Action? end;

    public AnimatedSprite frames;

    public void Show(WorldCharacter victim)
    {
        // Several sparks on one body don't lie on each other.
        int turn = victim.damage_history.Count + victim.damage_views.Count;
        Owner.Position = victim.GetMiddle() + new Vector2(in_front_of_middle * victim.actual_direction, (turn % 3 - 1) * spread);
        frames.Stop();
        frames.Play(end ??= () => Pool.Return(Owner));
    }
}
