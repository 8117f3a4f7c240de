using System.Numerics;

namespace Engine;

/// <summary>What lies under a point, and who gets the touch.</summary>
public static class Ui
{
    /// <summary>A rectangle's area in screen pixels, y up.</summary>
    internal static Clip Area(SceneObject x, Camera view)
    {
        var matrix = view.Onto(x.Matrix);
        Vector2 min = matrix.At(x.Rect!.Min.X, x.Rect.Min.Y), max = matrix.At(x.Rect.Max.X, x.Rect.Max.Y);
        return new(MathF.Min(min.X, max.X), MathF.Min(min.Y, max.Y), MathF.Max(min.X, max.X), MathF.Max(min.Y, max.Y));
    }
}
