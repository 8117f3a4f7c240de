using System.Numerics;

namespace Engine;

/// <summary>A place in the plane with turn and scale: local point (x, y) lies at (A x + C y + X, B x + D y + Y).</summary>
public struct Affine
{
    public float A, B, C, D, X, Y;

    public static readonly Affine One = new() { A = 1, D = 1 };

    public static Affine Of(float x, float y, float scaleX, float scaleY, float degrees)
    {
        if (degrees == 0) return new() { A = scaleX, D = scaleY, X = x, Y = y };
        var (sin, cos) = MathF.SinCos(degrees * (MathF.PI / 180));
        return new() { A = cos * scaleX, B = sin * scaleX, C = -sin * scaleY, D = cos * scaleY, X = x, Y = y };
    }

    /// <summary>What lies at <paramref name="inner"/> inside something that lies at <paramref name="outer"/>.</summary>
    public static Affine Join(in Affine outer, in Affine inner) => new()
    {
        A = outer.A * inner.A + outer.C * inner.B,
        B = outer.B * inner.A + outer.D * inner.B,
        C = outer.A * inner.C + outer.C * inner.D,
        D = outer.B * inner.C + outer.D * inner.D,
        X = outer.A * inner.X + outer.C * inner.Y + outer.X,
        Y = outer.B * inner.X + outer.D * inner.Y + outer.Y,
    };

    public readonly Vector2 At(float x, float y) => new(A * x + C * y + X, B * x + D * y + Y);

    /// <summary>From outside back to the local point.</summary>
    public readonly Vector2 Back(Vector2 world)
    {
        float size = A * D - B * C, x = world.X - X, y = world.Y - Y;
        return size == 0 ? default : new((D * x - C * y) / size, (A * y - B * x) / size);
    }

    public readonly bool IsUpright => B == 0 && C == 0;

    public readonly Vector2 Scale => new(MathF.Sqrt(A * A + B * B), MathF.Sqrt(C * C + D * D));
}
