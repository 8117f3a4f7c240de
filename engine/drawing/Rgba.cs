/*
 * Holds a colour and the arithmetic on it; nothing here clamps, so results may leave the range
 * from 0 to 1.
 */
using System.Numerics;

namespace Engine;

/// <summary>A colour of floats, 0 to 1; alpha not multiplied in.</summary>
public readonly record struct Rgba(float R, float G, float B, float A = 1)
{
    /// <summary>
    /// Clear is white with no alpha, so a mix from it to White changes alpha alone.
    /// </summary>
    public static readonly Rgba White = new(1, 1, 1), Clear = new(1, 1, 1, 0), Black = new(0, 0, 0);

    /// <summary>From 0xRRGGBB, as colours are written in tables.</summary>
    public static Rgba Hex(uint rgb, float alpha = 1) => new((rgb >> 16 & 255) / 255f, (rgb >> 8 & 255) / 255f, (rgb & 255) / 255f, alpha);

    public static Rgba Bytes(int r, int g, int b, int a = 255) => new(r / 255f, g / 255f, b / 255f, a / 255f);

    internal static Rgba From(Vector4 v) => new(v.X, v.Y, v.Z, v.W);

    internal Vector4 ToVector() => new(R, G, B, A);

    public Rgba Fade(float alpha) => this with { A = A * alpha };

    /// <summary>
    /// Alpha doesn't weigh the other channels: halfway from Black to Clear is a half-transparent
    /// grey.
    /// </summary>
    public static Rgba Mix(Rgba a, Rgba b, float share) => From(Vector4.Lerp(a.ToVector(), b.ToVector(), share));

    public static Rgba operator *(Rgba a, Rgba b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);
}
