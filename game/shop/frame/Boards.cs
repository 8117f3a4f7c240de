using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Things side by side on the boards of a stage, closer together where there is little room.</summary>
public sealed class Boards : LayoutGroup
{
    /// <summary>The widest gap between two things, in layout units.</summary>
    public float furthest = 22;

    /// <summary>Boards in the light of rays, cut evenly at both sides, and the shelf on which things stand.</summary>
    public static SceneObject Stage(Rectangle place, Image rays, SceneObject shelf, float front = 3, SceneObject? behind = null)
    {
        shelf.Add(Rectangle.Fill(bottom: front));
        shelf.Add(new Boards());
        return new("stage")
        {
            place, Skin.Fill(Tone.Outline),
            new SceneObject("view")
            {
                Rectangle.Fill(1, 1, 1, 1).Clipping(),
                new SceneObject("rays") { new Rectangle { AnchorMin = new(0.5f, 0), AnchorMax = new(0.5f, 0), Pivot = new(0.5f, 0), Fit = Fit.Both }, rays },
                behind, shelf,
            },
        };
    }

    /// <summary>A thing over its shadow, which lies <paramref name="sunk"/> units up in the picture: some leave room for stars below their feet.</summary>
    public static SceneObject Standing(Image thing, int sunk = 0) => new("thing")
    {
        new Rectangle { Fit = Fit.Both }, new Column(),
        new SceneObject("shadow")
        {
            new Rectangle { AnchorMin = new(0.5f, 0), AnchorMax = new(0.5f, 0), Anchored = new(0, sunk), SizeOffset = new(22, 5), InLayout = false },
            Skin.Of("window_shadow"),
        },
        thing.Free("picture"),
    };

    protected override Vector2 Arrange(Vector2 area)
    {
        float free = area.X;
        int count = 0;
        foreach (var child in Owner.Children)
        {
            if (!Takes(child)) continue;
            free -= child.Get<Rectangle>()!.Size.X;
            count++;
        }
        float gap = MathF.Floor(MathF.Min(free / (count + 1), furthest)), x = MathF.Floor((free - gap * (count - 1)) / 2);
        foreach (var child in Owner.Children)
        {
            if (!Takes(child)) continue;
            var rect = child.Get<Rectangle>()!;
            var size = rect.Size;
            Put(rect, x, area.Y - size.Y);
            x += size.X + gap;
        }
        return area;
    }
}
