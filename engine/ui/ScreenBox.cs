using System.Numerics;

namespace Engine;

/// <summary>
/// A rectangle on the screen. Its upper left corner lies on whole units of its canvas and its size is whole too,
/// or whatever is centred with an odd rest would stand half an art pixel off.
/// </summary>
internal readonly record struct ScreenBox(float X, float Y, float Width, float Height, float UnitX, float UnitY)
{
    /// <summary>A share of a unit. A corner exactly between two units thus always goes the same way, whatever the rounding before.</summary>
    private const float TieShift = 0.01f;

    /// <summary>Screen pixels of a place this many units right of the upper left corner, and below it.</summary>
    public float AtX(float x) => X + x * UnitX;

    public float AtY(float y) => Y - y * UnitY;

    public static ScreenBox Of(in Affine toScreen, Rectangle rect, float unit)
    {
        Vector2 min = rect.Min, size = rect.Size;
        float x = toScreen.A * min.X + toScreen.X, y = toScreen.D * (min.Y + size.Y) + toScreen.Y;
        // While something grows or shrinks, whole units would make it tremble.
        if (!IsWhole(toScreen.A / unit) || !IsWhole(toScreen.D / unit)) return new(x, y, size.X, size.Y, toScreen.A, toScreen.D);
        float stepX = unit / MathF.Abs(toScreen.A), stepY = unit / MathF.Abs(toScreen.D);
        return new(Whole(x, unit), Whole(y, unit), Whole(size.X, stepX), Whole(size.Y, stepY), MathF.Round(toScreen.A / unit) * unit, MathF.Round(toScreen.D / unit) * unit);
    }

    public Clip ToClip()
    {
        float left = Pixel(X), top = Pixel(Y), right = Pixel(AtX(Width)), bottom = Pixel(AtY(Height));
        return new(MathF.Min(left, right), MathF.Min(top, bottom), MathF.Max(left, right), MathF.Max(top, bottom));
    }

    private static float Pixel(float x) => MathF.Floor(x + 0.5f);

    private static float Whole(float x, float step) => MathF.Floor(x / step + 0.5f + TieShift) * step;

    private static bool IsWhole(float x) => MathF.Abs(x) > 0.5f && MathF.Abs(x - MathF.Round(x)) < 0.001f;
}
