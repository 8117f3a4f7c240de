/*
 * Stacks the children along one axis in two passes: the first sums their sizes and gaps, the
 * second places them, because alignment needs the total before the first child can stand.
 */
using System.Numerics;

namespace Engine;

/// <summary>Its children side by side, from the left.</summary>
public sealed class Row() : LineLayout(0);

/// <summary>Its children one below the other, from the top.</summary>
public sealed class Column() : LineLayout(1);

/// <summary>Along one axis: 0 across, 1 down.</summary>
public abstract class LineLayout(int along) : LayoutGroup
{
    protected override Vector2 Arrange(Vector2 area)
    {
        int across = 1 - along;
        var need = Vector2.Zero;
        int count = 0;
        foreach (var child in Owner.ChildList)
        {
            if (!Takes(child)) continue;
            var size = child.Rect!.Size;
            // Only later children add a gap: sizes 10 and 20 with a gap of 4 need 34.
            need[along] += size[along] + (count++ > 0 ? Gaps[along] : 0);
            // A child stretched across takes that size from the group itself; counting it would
            // keep a fitted group from ever shrinking.
            if (!IsStretched(child.Rect, across)) need[across] = MathF.Max(need[across], size[across]);
        }

        var share = Align.Share();
        float at = (area[along] - need[along]) * share[along];
        foreach (var child in Owner.ChildList)
        {
            if (!Takes(child)) continue;
            var size = child.Rect!.Size;
            Vector2 place = default;
            (place[along], place[across]) = (at, (area[across] - size[across]) * share[across]);
            Put(child.Rect, place.X, place.Y, keepsWidth: along == 1, keepsHeight: along == 0);
            at += size[along] + Gaps[along];
        }
        return need;
    }

    private static bool IsStretched(Rectangle rect, int axis) => rect.AnchorMin[axis] != rect.AnchorMax[axis];
}
