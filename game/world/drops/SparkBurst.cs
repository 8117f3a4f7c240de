using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Sparks that fly out of one point and go out on their way.</summary>
public sealed class SparkBurst : Component
{
    private const float golden_angle = 2.39996f, nearest = 0.4f;

    private readonly IReadOnlyList<Sprite> sparks = Sprites.Frames("gui_atlas", "sparkle");

    public float reach = 150;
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
