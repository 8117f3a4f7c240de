using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>A ball that flies to where its target stood.</summary>
public sealed class WorldConcussion : Missile
{
    /// <summary>In the world's units a second.</summary>
    private const float speed = 2.4f;
    /// <summary>In seconds.</summary>
    private const float fade_time = 0.4f;
    private const float below = 0.08f;

    public void Init(WorldCharacter target_character, Action<WorldCharacter> on_impact)
    {
        var end = target_character.Feet - new Vector2(0, below);
        // The picture looks to the left.
        if (end.X > Owner.X) Owner.ScaleX *= -1;
        Get<SpriteRenderer>()!.Fade(1, fade_time).From(0);
        Owner.Move(end, 0).Speed(speed).Ease(EaseKind.Linear).OnComplete(() =>
        {
            on_impact.Raise(target_character);
            Burst();
        });
    }
}
