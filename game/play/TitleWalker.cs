using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>One of those who set out on the first picture, while the game loads.</summary>
public sealed class TitleWalker : Component, IFrame
{
    private const float hop_time = 0.28f, rest = 0.22f, length = 9, height = 8, sill = 390;

    // From the last one to the leader: where it starts, and how high on the path it walks.
    private static readonly (string kind, float x, float feet)[] party =
        [("snail", 4, 47), ("wizard", 42, 38), ("toad", 78, 47), ("griffin", 118, 38), ("warrior", 162, 45)];

    private double start;

    public Rectangle place;
    public Rectangle body;
    public float x;
    public float delay;

    public static IEnumerable<SceneObject> Party() => party.Select(static (walker, i) =>
    {
        var sprite = Sprites.Get("loading", "loader_" + walker.kind)!;
        var place = new Rectangle { AnchorMin = new(0, 1), AnchorMax = new(0, 1), Anchored = new(walker.x, walker.feet - sill), SizeOffset = Vector2.Zero };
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
