using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Gives all children equal shares of its width, so many in a row. Few children don't grow beyond a place in a full row.</summary>
public sealed class Shares : LayoutGroup
{
    /// <summary>0: as many as there are.</summary>
    public int columns;
    public float widest = float.MaxValue;

    protected override Vector2 Arrange(Vector2 area)
    {
        int count = columns > 0 ? columns : Math.Max(1, Owner.Children.Count(Takes)), i = 0;
        float width = MathF.Min(widest, MathF.Floor((area.X - Gaps.X * (count - 1)) / count)), y = 0, row = 0;
        foreach (var child in Owner.Children)
        {
            if (!Takes(child) || child.Get<Rectangle>() is not { } rect) continue;
            if (i > 0 && i % count == 0) (y, row) = (y + row + Gaps.Y, 0);
            float height = rect.Height;
            rect.Size = new(width, height);
            Put(rect, i++ % count * (width + Gaps.X), y);
            row = MathF.Max(row, height);
        }
        return new(area.X, y + row);
    }
}
