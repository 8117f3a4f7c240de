using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Gives all children equal shares of its width, so many in a row. What is left over goes to some of them, one unit each.</summary>
public sealed class Shares : LayoutGroup
{
    /// <summary>The number of children in a row; 0 for all of them.</summary>
    public int columns;
    /// <summary>The widest share, in layout units.</summary>
    public float widest = 10_000;

    protected override Vector2 Arrange(Vector2 area)
    {
        int count = columns > 0 ? columns : Math.Max(1, Owner.Children.Count(Takes)), i = 0;
        float room = MathF.Min(area.X + Gaps.X, (widest + Gaps.X) * count), y = 0, row = 0;
        foreach (var child in Owner.Children)
        {
            if (!Takes(child) || child.Get<Rectangle>() is not { } rect) continue;
            if (i > 0 && i % count == 0) (y, row) = (y + row + Gaps.Y, 0);
            float height = rect.Height, left = MathF.Floor(room * (i % count) / count), right = MathF.Floor(room * (i++ % count + 1) / count);
            rect.Size = new(right - left - Gaps.X, height);
            Put(rect, left, y);
            row = MathF.Max(row, height);
        }
        return new(area.X, y + row);
    }
}
