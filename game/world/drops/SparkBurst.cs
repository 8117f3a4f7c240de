using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Sparks that fly out of one point and go out on their way.</summary>
public sealed class SparkBurst : Component
{
    /// <summary>In radians: by this angle from one to the next, sparks spread evenly.</summary>
    private const float golden_angle = 2.39996f;
    /// <summary>The part of the reach that the shortest way has.</summary>
    private const float nearest = 0.4f;

    private readonly IReadOnlyList<Sprite> sparks = Sprites.Frames("gui_atlas", "sparkle");

    /// <summary>In canvas units.</summary>
    public float reach = 150;
    /// <summary>In seconds.</summary>
    public float flight = 0.9f;

    public void Fire(Rgba color, int count)
    {
        for (int i = 0; i < count; i++)
        {
            float way = reach * (nearest + (1 - nearest) * (i * 7 % count) / count);
            var goal = new Vector2(MathF.Cos(i * golden_angle), MathF.Sin(i * golden_angle)) * way;
            var image = new Image { Sprite = sparks[i % sparks.Count], Color = i % 3 == 0 ? Tone.Main : color };
            var spark = Templates.Place(new("spark") { new Rectangle { Fit = Fit.Both }, image }, Owner);
            spark.Slide(goal, flight).Ease(EaseKind.OutQuad).Real();
            image.Fade(0, flight).Ease(EaseKind.InQuad).Real().OnComplete(() => Destroy(spark));
        }
    }
}
