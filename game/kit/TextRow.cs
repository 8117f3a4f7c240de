using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>An entry of a list that is as high as its texts, which stand below each other. Buttons and icons beside them are no part of the layout.</summary>
public sealed class TextRow : LayoutGroup
{
    /// <summary>The height that the buttons beside the texts need, in layout units.</summary>
    public float least_height;

    /// <summary>Makes an entry of this width. <paramref name="left"/> and <paramref name="right"/> lie between its edges and its texts.</summary>
    public static SceneObject Make(Image back, float width, float left, float right, float least_height = 0, params ReadOnlySpan<SceneObject> texts)
    {
        var row = new SceneObject
        {
            new Rectangle { SizeOffset = new(width, least_height), Fit = Fit.Height }, back,
            new TextRow { least_height = least_height, Insets = new(left, 4, right, 4) },
        };
        return row.With(texts);
    }

    /// <summary>A text whose lines are broken at this width.</summary>
    public static SceneObject Lines(Label text, float width, string name) => new(name) { new Rectangle { SizeOffset = new(width, 8), Fit = Fit.Height }, text };

    protected override Vector2 Arrange(Vector2 area)
    {
        float y = 0;
        foreach (var child in Owner.Children)
        {
            if (!Takes(child)) continue;
            Put(child.Get<Rectangle>()!, 0, y);
            y += child.Get<Rectangle>()!.Size.Y + Gaps.Y;
        }
        return new(area.X, MathF.Max(y - Gaps.Y, least_height - Insets.Top - Insets.Bottom));
    }

    /// <summary>Places a part beside the texts, half way down at the right edge.</summary>
    public static SceneObject Beside(Component part, float w, float h, string name)
    {
        var x = part.From(1, 0.5f, -4, 0, w, h, name);
        x.Get<Rectangle>()!.InLayout = false;
        return x;
    }
}
