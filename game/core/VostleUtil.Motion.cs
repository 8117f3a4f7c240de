using System.Numerics;
using Engine;

namespace Vostle;

public static partial class VostleUtil
{
    /// <summary>An endless hop, a rest as long as the hop between two of them. The caller ends it.</summary>
    public static TweenSequence MakeBounceSequence(SceneObject rect, float magnitude, float period) =>
        Tweens.Sequence().Append(rect.Jump(Vector2.Zero, magnitude, period).Relative().Additive()).Gap(period).Loops(Tweens.Endless).Bind(rect);

    public static TweenSequence MakePulseSequence(SceneObject rect, float magnitude, float period) =>
        Tweens.Sequence().Append(rect.PunchScale(new Vector2(magnitude), period, vibrato: 5)).Gap(period).Loops(Tweens.Endless).Bind(rect);
}
