using Engine;

namespace Vostle;

/// <summary>Who lives in the story's pictures: they breathe, walk in, and start with fright.</summary>
internal static class StoryActors
{
    /// <summary>Pixels from the picture's upper edge to the line from which feet are counted, and by which a shadow lies higher than the feet.</summary>
    private const int sill = 400, breath_row = 2;
    /// <summary>Pictures a second, and by how much neighbours differ in it.</summary>
    private const float breaths = 1.8f, odd_breaths = 0.13f;

    /// <summary>A monster that breathes. Its feet are counted from the picture's left edge, and upwards from where the interface begins in the game.</summary>
    public static SceneObject Actor(CharacterPersonality kind, int x, int feet, bool mirrored = false)
    {
        var sprite = CharacterDataHelpers.GetSprite(kind, 0)!;
        var breath = AtlasProvider.Get(sprite.Shelf, sprite.Name + "_breath") ?? sprite;
        var place = new Rectangle
        {
            AnchorMin = new(0, 1), AnchorMax = new(0, 1), Pivot = sprite.Pivot, Anchored = new(x, feet - sill), SizeOffset = new(sprite.Width, sprite.Height),
        };
        // No two monsters breathe in step.
        var breathing = new AnimatedImage { frames = [sprite, breath], fps = breaths + x % 5 * odd_breaths };
        var body = new SceneObject(sprite.Name) { place, new Image { Sprite = sprite, TakesTouches = false }, breathing };
        if (mirrored) body.ScaleX = -1;
        return body;
    }

    /// <summary>The shadow of a monster, flat on the ground below its feet.</summary>
    public static SceneObject Shadow(int x, int feet, int width = 24) =>
        new Image { Sprite = Skin.Sprite("window_shadow"), TakesTouches = false }.In(x - width / 2, sill - feet - breath_row, width, 5, "shadow");
}

/// <summary>Lets a monster come in from the left in hops. It can't wait to go on.</summary>
public sealed class HopsIn : Component
{
    private const float hop = 7, time_per_hop = 0.3f, rest = 1.6f;
    private const int way = 26, hops = 8;

    protected override void Started()
    {
        var place = Owner.Position;
        Owner.X -= hops * way;
        Owner.Jump(place, hop, hops * time_per_hop, hops).Ease(EaseKind.Linear)
            .OnComplete(() => Tweens.Sequence().Gap(rest + hops * time_per_hop).Append(Owner.Jump(place, hop, time_per_hop)).Loops(Tweens.Endless).Bind(Owner));
    }
}

/// <summary>Moves the creeping dark on slowly. It never quite stands still.</summary>
public sealed class Creeps : Component
{
    private const float time = 12, unrest = 5, unrest_time = 2.5f;

    public float way;

    protected override void Started() => Owner.SlideX(way, time).Relative().Ease(EaseKind.OutSine)
        .OnComplete(() => Owner.SlideX(MathF.Sign(way) * unrest, unrest_time).Relative().Ease(EaseKind.InOutSine).Loops(Tweens.Endless, LoopMode.BackAndForth));
}

/// <summary>Small lights that rise and go out: sparks of a fire, or flies on a warm evening.</summary>
public sealed class Embers : Component, IFrame
{
    private const int count = 14;
    private const float sway = 5, golden = 0.618034f;

    private readonly List<Image> lights = [];

    public Rgba color;
    public float time;
    /// <summary>Seconds in which a light rises all the way.</summary>
    public float seconds = 6;
    public bool use_unscaled_time;

    protected override void Created()
    {
        var sparks = Sprites.Frames("gui_atlas", "sparkle");
        for (int i = 0; i < count; i++)
        {
            var light = new Image { Sprite = sparks[i % 2], TakesTouches = false };
            lights.Add(light);
            Owner.Add(new SceneObject("ember") { new Rectangle { AnchorMin = new(0, 0), AnchorMax = new(0, 0), Fit = Fit.Both }, light });
        }
    }

    public void Frame(float dt)
    {
        time += use_unscaled_time ? Clock.RealDt : dt;
        var size = Get<Rectangle>()!.Size;
        for (int i = 0; i < count; i++)
        {
            float risen = (time / seconds + i * golden) % 1, x = i * golden * 3 % 1 * size.X + sway * MathF.Sin(time + i);
            lights[i].Get<Rectangle>()!.Anchored = new(MathF.Round(x), MathF.Round(risen * size.Y));
            lights[i].Color = color with { A = MathF.Sin(risen * MathF.PI) };
        }
    }
}
