using System.Numerics;

namespace Engine;

/// <summary>Its children in rows, as many in each as fit its width.</summary>
public sealed class Grid : LayoutGroup
{
    protected override Vector2 Arrange(Vector2 area)
    {
        float height = Walk(area, place: false, top: 0, out float width);
        Walk(area, place: true, (area.Y - height) * Align.Share().Y, out _);
        return new(width, height);
    }

    private float Walk(Vector2 area, bool place, float top, out float widest)
    {
        var children = Owner.ChildList;
        float height = 0;
        widest = 0;
        for (int first = 0, next; first < children.Count; first = next)
        {
            var row = Measure(children, first, area.X, out next);
            if (row.Y < 0) break;
            if (height > 0) height += Gaps.Y;
            if (place) PutRow(children, first, next, (area.X - row.X) * Align.Share().X, top + height);
            height += row.Y;
            widest = MathF.Max(widest, row.X);
        }
        return height;
    }

    /// <summary>The size of the row that begins at this child, and the child after it. Height -1: nobody is left.</summary>
    private Vector2 Measure(List<SceneObject> children, int first, float room, out int next)
    {
        var row = new Vector2(0, -1);
        for (next = first; next < children.Count; next++)
        {
            if (!Takes(children[next])) continue;
            var size = children[next].Rect!.Size;
            float right = row.Y < 0 ? size.X : row.X + Gaps.X + size.X;
            if (row.Y >= 0 && right > room) break;
            row = new(right, MathF.Max(row.Y, size.Y));
        }
        return row;
    }

    private void PutRow(List<SceneObject> children, int first, int end, float x, float y)
    {
        for (int i = first; i < end; i++)
        {
            if (!Takes(children[i])) continue;
            Put(children[i].Rect!, x, y);
            x += children[i].Rect!.Size.X + Gaps.X;
        }
    }
}
