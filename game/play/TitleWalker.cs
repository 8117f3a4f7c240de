using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>One of those who set out on the first picture, while the game loads.</summary>
public sealed class TitleWalker : Component, IFrame
{
    /// <summary>Seconds of a hop, and between two.</summary>
    private const float hop_time = 0.28f, rest = 0.22f;
    /// <summary>How far and how high a hop goes, in art pixels.</summary>
    private const float length = 9, height = 8;
    /// <summary>From the picture's upper edge to the path, in art pixels.</summary>
    private const float path = 390;

    // From the last walker to the leader, in art pixels: where each starts, and how high on the path it walks.
    private static readonly (string kind, float x, float feet)[] party =
        [("snail", 4, 47), ("wizard", 42, 38), ("toad", 78, 47), ("griffin", 118, 38), ("warrior", 162, 45)];

    private double start;

    public Rectangle place;
    public Rectangle body;
    public float x;
    /// <summary>Seconds until the first hop.</summary>
    public float delay;

    public static IEnumerable<SceneObject> Party() => party.Select(static (walker, i) =>
    {
        var sprite = Sprites.Get("loading", "loader_" + walker.kind)!;
        var place = new Rectangle { AnchorMin = new(0, 1), AnchorMax = new(0, 1), Anchored = new(walker.x, walker.feet - path), SizeOffset = Vector2.Zero };
        var body = new Rectangle { AnchorMin = new(0.5f), AnchorMax = new(0.5f), Pivot = sprite.Pivot, SizeOffset = new(sprite.Width, sprite.Height) };
        var shadow = Sprites.Get("world", "contact_shadow_4")!;
        return new SceneObject(walker.kind)
        {
            place, new TitleWalker { place = place, body = body, x = walker.x, delay = (party.Length - i) * 0.09f },
            new SceneObject("shadow") { Rectangle.Middle(shadow.Width, shadow.Height), new Image { Sprite = shadow } },
            new SceneObject("body") { body, new Image { Sprite = sprite } },
        };
    });

    protected override void Started() => start = Clock.RealNow;

    public void Frame(float dt)
    {
        float time = MathF.Max(0, (float)(Clock.RealNow - start) - delay), hops = MathF.Floor(time / (hop_time + rest));
        float part = MathF.Min(1, (time - hops * (hop_time + rest)) / hop_time);
        place.Anchored = place.Anchored with { X = MathF.Round(x + (hops + part) * length) };
        body.Anchored = new(0, MathF.Round(4 * part * (1 - part) * height));
    }
}
