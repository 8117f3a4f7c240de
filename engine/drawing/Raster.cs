using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Engine;

/// <summary>Draws into memory, nearest texel, the same on every machine. Nearly everything is drawn at exactly twice its size: that has a fast path.</summary>
internal sealed class Raster : IPainter
{
    /// <summary>So that a pixel's middle that falls between two texels always takes the same one.</summary>
    internal const float TexelShift = 0.01f;

    private int[] columns = new int[Screen.Width];

    public Picture Target { get; private set; } = new(Screen.Width, Screen.Height);

    public void Begin(Rgba background)
    {
        if (Target.Width != Screen.Width || Target.Height != Screen.Height)
        {
            Target = new(Screen.Width, Screen.Height);
            columns = new int[Screen.Width];
        }
        Array.Fill(Target.Pixels, 0xff000000 | Byte(background.B) << 16 | Byte(background.G) << 8 | Byte(background.R));
    }

    public void Flush() { }

    public void Draw(Texture texture, in Quad quad, in Rgba color)
    {
        var tint = new Tint(color);
        float stepU = (quad.U1 - quad.U0) / (quad.Right - quad.Left), stepV = (quad.V1 - quad.V0) / (quad.Bottom - quad.Top);
        int left = quad.ClipLeft, top = quad.ClipTop, right = quad.ClipRight, bottom = quad.ClipBottom;
        if (stepU != 0.5f || stepV != 0.5f || quad.U0 != (int)quad.U0 || quad.V0 != (int)quad.V0)
        {
            Stretch(texture, quad, left, top, right, bottom, stepU, stepV, tint);
            return;
        }
        // An odd edge that clipping has left is drawn apart, so that the rest is whole texels.
        if ((left - quad.Left & 1) != 0) Stretch(texture, quad, left, top, ++left, bottom, stepU, stepV, tint);
        if ((top - quad.Top & 1) != 0 && right > left) Stretch(texture, quad, left, top, right, ++top, stepU, stepV, tint);
        if ((right - left & 1) != 0) Stretch(texture, quad, --right, top, right + 1, bottom, stepU, stepV, tint);
        if ((bottom - top & 1) != 0 && right > left) Stretch(texture, quad, left, --bottom, right, bottom + 1, stepU, stepV, tint);
        if (right > left && bottom > top)
            Double(texture, left, top, right, bottom, (int)quad.U0 + (left - quad.Left) / 2, (int)quad.V0 + (top - quad.Top) / 2, tint);
    }

    private void Stretch(Texture texture, in Quad quad, int left, int top, int right, int bottom, float stepU, float stepV, in Tint tint)
    {
        int width = right - left;
        if (width <= 0 || bottom <= top) return;
        for (int i = 0; i < width; i++) columns[i] = Texel(quad.U0, quad.U1, left - quad.Left + i, stepU);
        // A plain fill: one texel for the whole row.
        if (columns[0] == columns[width - 1])
        {
            for (int y = top; y < bottom; y++)
                Fill(Target.Pixels.AsSpan(y * Target.Width + left, width), tint.On(texture.Pixels[Texel(quad.V0, quad.V1, y - quad.Top, stepV) * texture.Width + columns[0]]));
            return;
        }
        ref uint pixels = ref MemoryMarshal.GetArrayDataReference(texture.Pixels);
        ref int column = ref MemoryMarshal.GetArrayDataReference(columns);
        for (int y = top; y < bottom; y++)
        {
            ref uint source = ref Unsafe.Add(ref pixels, Texel(quad.V0, quad.V1, y - quad.Top, stepV) * texture.Width);
            ref uint target = ref Target.Pixels[y * Target.Width + left];
            for (int i = 0; i < width; i++)
            {
                uint pixel = tint.On(Unsafe.Add(ref source, Unsafe.Add(ref column, i)));
                ref uint below = ref Unsafe.Add(ref target, i);
                uint alpha = pixel >> 24;
                if (alpha == 255) below = pixel;
                else if (alpha != 0) below = Mix(below, pixel, alpha);
            }
        }
    }

    private static void Fill(Span<uint> row, uint pixel)
    {
        uint alpha = pixel >> 24, rest = 255 - alpha;
        if (alpha == 0) return;
        if (alpha == 255)
        {
            row.Fill(pixel);
            return;
        }
        // The same sums as in Mix, for several pixels at once.
        Vector<uint> redBlue = new((pixel & 0xff00ff) * alpha + 0x800080), green = new((pixel >> 8 & 255) * alpha + 128), low = new(0xff00ff);
        var wide = MemoryMarshal.Cast<uint, Vector<uint>>(row);
        foreach (ref var below in wide)
        {
            var rb = redBlue + (below & low) * rest;
            var g = green + (below >>> 8 & new Vector<uint>(255)) * rest;
            rb = rb + (rb >>> 8 & low) >>> 8 & low;
            below = new Vector<uint>(0xff000000) | rb | g + (g >>> 8) >>> 8 << 8;
        }
        foreach (ref uint below in row[(wide.Length * Vector<uint>.Count)..]) below = Mix(below, pixel, alpha);
    }

    private static int Texel(float from, float to, int pixel, float step)
    {
        float at = from + (pixel + 0.5f) * step + TexelShift;
        return from <= to ? Math.Clamp((int)at, (int)from, Math.Max((int)from, (int)MathF.Ceiling(to) - 1)) : Math.Clamp((int)at, (int)to, (int)MathF.Ceiling(from) - 1);
    }

    private void Double(Texture texture, int left, int top, int right, int bottom, int u, int v, in Tint tint)
    {
        int count = (right - left) / 2, stride = Target.Width;
        for (int y = top; y < bottom; y += 2, v++)
        {
            var source = texture.Pixels.AsSpan(v * texture.Width + u, count);
            var upper = MemoryMarshal.Cast<uint, ulong>(Target.Pixels.AsSpan(y * stride + left, 2 * count))[..count];
            var lower = MemoryMarshal.Cast<uint, ulong>(Target.Pixels.AsSpan((y + 1) * stride + left, 2 * count))[..count];
            for (int i = 0; i < source.Length; i++)
            {
                if (tint.IsPlain)
                {
                    while (i + 4 <= source.Length && TryFour(source, upper, lower, i)) i += 4;
                    if (i == source.Length) break;
                }
                uint pixel = source[i];
                if (pixel >> 24 == 0) continue;
                pixel = tint.On(pixel);
                uint alpha = pixel >> 24;
                if (alpha == 255) upper[i] = lower[i] = pixel | (ulong)pixel << 32;
                else if (alpha != 0)
                {
                    upper[i] = MixTwo(upper[i], pixel, alpha);
                    lower[i] = MixTwo(lower[i], pixel, alpha);
                }
            }
        }
    }

    /// <summary>Four texels at once, unless one of them is half transparent.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static bool TryFour(ReadOnlySpan<uint> source, Span<ulong> upper, Span<ulong> lower, int i)
    {
        var texels = Vector128.LoadUnsafe(ref MemoryMarshal.GetReference(source), (nuint)i);
        var alpha = Vector128.ShiftRightLogical(texels, 24);
        var (clear, solid) = (Vector128.Equals(alpha, Vector128<uint>.Zero), Vector128.Equals(alpha, Vector128.Create(255u)));
        if (clear == Vector128<uint>.AllBitsSet) return true;
        if ((clear | solid) != Vector128<uint>.AllBitsSet) return false;
        PutTwo(Vector128.Shuffle(texels, Vector128.Create(0u, 0, 1, 1)), Vector128.Shuffle(solid, Vector128.Create(0u, 0, 1, 1)), upper, lower, i);
        PutTwo(Vector128.Shuffle(texels, Vector128.Create(2u, 2, 3, 3)), Vector128.Shuffle(solid, Vector128.Create(2u, 2, 3, 3)), upper, lower, i + 2);
        return true;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static void PutTwo(Vector128<uint> pixels, Vector128<uint> solid, Span<ulong> upper, Span<ulong> lower, int i)
    {
        ref ulong above = ref Unsafe.Add(ref MemoryMarshal.GetReference(upper), i), below = ref Unsafe.Add(ref MemoryMarshal.GetReference(lower), i);
        Vector128.ConditionalSelect(solid.AsUInt64(), pixels.AsUInt64(), Vector128.LoadUnsafe(ref above)).StoreUnsafe(ref above);
        Vector128.ConditionalSelect(solid.AsUInt64(), pixels.AsUInt64(), Vector128.LoadUnsafe(ref below)).StoreUnsafe(ref below);
    }

    public void Draw(Sprite sprite, in Affine square, in Clip clip, in Rgba color)
    {
        var tint = new Tint(color);
        float right = MathF.Max(0, square.A) + MathF.Max(0, square.C) + square.X, left = MathF.Min(0, square.A) + MathF.Min(0, square.C) + square.X;
        float top = MathF.Max(0, square.B) + MathF.Max(0, square.D) + square.Y, bottom = MathF.Min(0, square.B) + MathF.Min(0, square.D) + square.Y;
        int x0 = (int)MathF.Max(left, clip.Left), x1 = (int)MathF.Ceiling(MathF.Min(right, clip.Right));
        int y0 = (int)MathF.Max(bottom, clip.Bottom), y1 = (int)MathF.Ceiling(MathF.Min(top, clip.Top));
        for (int y = y0; y < y1; y++)
            for (int x = x0; x < x1; x++)
            {
                Vector2 at = square.Back(new(x + 0.5f, y + 0.5f));
                if (at.X < 0 || at.X >= 1 || at.Y < 0 || at.Y >= 1) continue;
                int u = sprite.Left + (int)(at.X * sprite.Width), v = sprite.Top + (int)((1 - at.Y) * sprite.Height);
                uint pixel = tint.On(sprite.Texture.Pixels[Math.Min(v, sprite.Top + sprite.Height - 1) * sprite.Texture.Width + u]);
                if (pixel >> 24 == 0) continue;
                ref uint below = ref Target.Pixels[(Target.Height - 1 - y) * Target.Width + x];
                below = Mix(below, pixel, pixel >> 24);
            }
    }

    private static uint Byte(float share) => (uint)(share * 255 + 0.5f);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static uint By255(uint x) => x + 128 + (x + 128 >> 8) >> 8;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static uint Mix(uint below, uint above, uint alpha)
    {
        uint rest = 255 - alpha;
        uint redBlue = (above & 0xff00ff) * alpha + (below & 0xff00ff) * rest + 0x800080;
        redBlue = redBlue + (redBlue >> 8 & 0xff00ff) >> 8 & 0xff00ff;
        return 0xff000000 | redBlue | By255((above >> 8 & 255) * alpha + (below >> 8 & 255) * rest) << 8;
    }

    private static ulong MixTwo(ulong below, uint above, uint alpha) => Mix((uint)below, above, alpha) | (ulong)Mix((uint)(below >> 32), above, alpha) << 32;

    /// <summary>A colour that multiplies pixels; white costs nothing.</summary>
    private readonly struct Tint(in Rgba color)
    {
        private readonly uint r = Byte(color.R), g = Byte(color.G), b = Byte(color.B), a = Byte(color.A);
        public readonly bool IsPlain = color is { R: >= 1, G: >= 1, B: >= 1, A: >= 1 };

        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        public uint On(uint pixel) => IsPlain ? pixel
            : By255((pixel >> 24) * a) << 24 | By255((pixel >> 16 & 255) * b) << 16 | By255((pixel >> 8 & 255) * g) << 8 | By255((pixel & 255) * r);
    }
}
