using System.Numerics;
using Engine;

namespace Tests;

internal static class Areas
{
    /// <summary>Whether a point of the interface lies in a rectangle.</summary>
    public static bool Holds(this Rectangle area, Vector2 point)
    {
        var inside = area.Owner.Matrix.Back(point);
        return inside.X >= area.Min.X && inside.Y >= area.Min.Y && inside.X <= area.Max.X && inside.Y <= area.Max.Y;
    }
}
