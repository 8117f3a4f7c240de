/*
 * Turns textured quads and turned sprites into pixels of Target, whose uints hold red in the
 * lowest byte, then green, blue and alpha. Begin goes before the drawing: it fits Target and the
 * two scratch arrays to the screen and fills the picture. A quad goes through Double where a texel
 * is exactly two by two pixels, and through Stretch otherwise; a sprite under a matrix is looked
 * up pixel by pixel. Texels are tinted first and then blended over what is there, so the order of
 * the calls decides what covers what.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Engine;

/// <summary>Draws into memory, nearest texel, the same on every machine. Nearly everything is drawn at exactly twice its size: that has a fast path.</summary>
internal sealed class Raster : IPainter
{
    /// <summary>A share of a texel. A pixel whose middle falls between two texels thus always takes the same one.</summary>
    internal const float TexelShift = 0.01f;

    /// <summary>
    /// Scratch space shared by the calls: the source column of each pixel in a span, and below it a
    /// tinted line. Both are as long as the screen is wide, so a clipped quad may not be wider.
    /// </summary>
    private int[] columns = new int[Screen.Width];
    private uint[] row = new uint[Screen.Width];

    /// <summary>
    /// Begin replaces this object when the screen's size has changed, so a reference kept from
    /// before then goes stale.
    /// </summary>
    public Picture Target { get; private set; } = new(Screen.Width, Screen.Height);

    public void Begin(Rgba background)
    {
        if (Target.Width != Screen.Width || Target.Height != Screen.Height)
        {
            Target = new(Screen.Width, Screen.Height);
            columns = new int[Screen.Width];
            row = new uint[Screen.Width];
        }
        // Alpha is forced to 255, and the blending below relies on it: it never reads the target's
        // alpha.
        Array.Fill(Target.Pixels, 0xff000000 | Byte(background.B) << 16 | Byte(background.G) << 8 | Byte(background.R));
    }

    /// <summary>
    /// Each Draw writes its pixels at once, so nothing is left waiting.
    /// </summary>
    public void Flush() { }

    public void Draw(Texture texture, in Quad quad, in Rgba color)
    {
        var tint = new Tint(color);
        // Texels per pixel: 0.5 means doubled, and a negative step means mirrored, which takes the
        // slow path.
        float stepU = (quad.U1 - quad.U0) / (quad.Right - quad.Left), stepV = (quad.V1 - quad.V0) / (quad.Bottom - quad.Top);
        int left = quad.ClipLeft, top = quad.ClipTop, right = quad.ClipRight, bottom = quad.ClipBottom;
        if (stepU != 0.5f || stepV != 0.5f || quad.U0 != (int)quad.U0 || quad.V0 != (int)quad.V0)
        {
            Stretch(texture, quad, left, top, right, bottom, stepU, stepV, tint);
            return;
        }
        // An odd edge that clipping has left is drawn apart, so that the rest is whole texels.
        if ((left - quad.Left & 1) != 0) Stretch(texture, quad, left, top, ++left, bottom, stepU, stepV, tint);
        // Each strip moves its edge inwards, so no pixel is blended twice where strips meet. With
        // quad.Top 10 and a clip at 13, row 13 is the lower half of texel row 1; it is drawn
        // alone, and the rest starts at 14 with texel row 2.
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
        // Columns only rise or only fall along a span, so equal ends mean that one texel fills the
        // whole width.
        bool isFill = columns[0] == columns[width - 1];
        ref uint pixels = ref MemoryMarshal.GetArrayDataReference(texture.Pixels);
        // No texel row is -1, so the first pass always fills the line. It is then reused for as
        // long as the rows of the screen fall on the same texel row.
        for (int y = top, last = -1; y < bottom; y++)
        {
            int texel = Texel(quad.V0, quad.V1, y - quad.Top, stepV);
            if (texel != last)
            {
                // Nothing checks bounds from here on: only the clamp in Texel keeps the index
                // within the quad's texels, which must lie inside the texture.
                ref uint source = ref Unsafe.Add(ref pixels, texel * texture.Width);
                if (isFill) row.AsSpan(0, width).Fill(tint.On(Unsafe.Add(ref source, columns[0])));
                else
                    for (int i = 0; i < width; i++) row[i] = tint.On(Unsafe.Add(ref source, columns[i]));
                last = texel;
            }
            Lay(row.AsSpan(0, width), ref Target.Pixels[y * Target.Width + left]);
        }
    }

    private static int Texel(float from, float to, int pixel, float step)
    {
        // Takes the texel under the pixel's middle. From 0 at step 0.5, pixels 0 and 1 give 0.26
        // and 0.76, so texel 0; pixel 2 gives 1.26, so texel 1.
        float at = from + (pixel + 0.5f) * step + TexelShift;
        // The clamp keeps neighbours in the atlas from showing at the edges. Mirrored from 8 to 0
        // at step -0.01, pixel 0 gives 8.005, which must become 7. The inner Max keeps the range
        // valid when from and to are equal.
        return from <= to ? Math.Clamp((int)at, (int)from, Math.Max((int)from, (int)MathF.Ceiling(to) - 1)) : Math.Clamp((int)at, (int)to, (int)MathF.Ceiling(from) - 1);
    }

    /// <summary>
    /// Needs an even width and height, which the caller has seen to: each pass writes two rows.
    /// </summary>
    private void Double(Texture texture, int left, int top, int right, int bottom, int u, int v, in Tint tint)
    {
        int count = (right - left) / 2, stride = Target.Width;
        for (int y = top; y < bottom; y += 2, v++)
        {
            var source = texture.Pixels.AsSpan(v * texture.Width + u, count);
            // An untinted line is read straight from the texture; a tinted one goes through the
            // scratch line, since the texture itself must stay as it is.
            if (!tint.IsPlain)
            {
                for (int i = 0; i < source.Length; i++) row[i] = tint.On(source[i]);
                source = row.AsSpan(0, count);
            }
            ref uint upper = ref Target.Pixels[y * stride + left];
            LayDouble(source, ref upper, ref Unsafe.Add(ref upper, stride));
        }
    }

    /// <summary>Four texels at once: nearly all hide everything or nothing, and only the others are mixed.</summary>
    private static void LayDouble(ReadOnlySpan<uint> texels, ref uint upper, ref uint lower)
    {
        int i = 0;
        for (; i + 4 <= texels.Length; i += 4)
        {
            var four = Vector128.LoadUnsafe(ref MemoryMarshal.GetReference(texels), (nuint)i);
            var (clear, solid) = Look(four);
            if (clear == Vector128<uint>.AllBitsSet) continue;
            ref uint above = ref Unsafe.Add(ref upper, 2 * i), below = ref Unsafe.Add(ref lower, 2 * i);
            // One half-transparent texel sends all four to the mixing. That is right for the
            // others too: alpha 0 gives back what is below, and 255 the texel.
            if ((clear | solid) != Vector128<uint>.AllBitsSet)
            {
                MixDouble(four, ref above, ref below);
                continue;
            }
            // Texels a b c d become a a b b and c c d d, and their masks are spread in the same
            // way to stay in step.
            Vector128<uint> left = Vector128.Shuffle(four, Vector128.Create(0u, 0, 1, 1)), isLeft = Vector128.Shuffle(solid, Vector128.Create(0u, 0, 1, 1));
            Vector128<uint> right = Vector128.Shuffle(four, Vector128.Create(2u, 2, 3, 3)), isRight = Vector128.Shuffle(solid, Vector128.Create(2u, 2, 3, 3));
            Put(left, isLeft, ref above);
            Put(right, isRight, ref Unsafe.Add(ref above, 4));
            Put(left, isLeft, ref below);
            Put(right, isRight, ref Unsafe.Add(ref below, 4));
        }
        // The up to three texels left over: of 10, two rounds take 8 and this loop the last 2.
        for (; i < texels.Length; i++)
        {
            Lay(texels[i], ref Unsafe.Add(ref upper, 2 * i));
            Lay(texels[i], ref Unsafe.Add(ref upper, 2 * i + 1));
            Lay(texels[i], ref Unsafe.Add(ref lower, 2 * i));
            Lay(texels[i], ref Unsafe.Add(ref lower, 2 * i + 1));
        }
    }

    private static void Lay(ReadOnlySpan<uint> pixels, ref uint target)
    {
        int i = 0;
        for (; i + 4 <= pixels.Length; i += 4)
        {
            var four = Vector128.LoadUnsafe(ref MemoryMarshal.GetReference(pixels), (nuint)i);
            var (clear, solid) = Look(four);
            if (clear == Vector128<uint>.AllBitsSet) continue;
            if ((clear | solid) == Vector128<uint>.AllBitsSet) Put(four, solid, ref Unsafe.Add(ref target, i));
            else Mix(four, ref Unsafe.Add(ref target, i));
        }
        for (; i < pixels.Length; i++) Lay(pixels[i], ref Unsafe.Add(ref target, i));
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static (Vector128<uint> Clear, Vector128<uint> Solid) Look(Vector128<uint> pixels)
    {
        // Each mask has all bits set in the lanes where it holds, so the two together leave gaps
        // just where alpha is 1 to 254.
        var alpha = pixels >>> 24;
        return (Vector128.Equals(alpha, Vector128<uint>.Zero), Vector128.Equals(alpha, Vector128.Create(255u)));
    }

    /// <summary>
    /// Only for lanes that are clear or solid: whatever is not solid keeps the target's pixel.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static void Put(Vector128<uint> pixels, Vector128<uint> solid, ref uint target) =>
        Vector128.ConditionalSelect(solid, pixels, Vector128.LoadUnsafe(ref target)).StoreUnsafe(ref target);

    /// <summary>A method of its own, or the loop around it would keep its values in memory.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static void MixDouble(Vector128<uint> texels, ref uint upper, ref uint lower)
    {
        Vector128<uint> left = Vector128.Shuffle(texels, Vector128.Create(0u, 0, 1, 1)), right = Vector128.Shuffle(texels, Vector128.Create(2u, 2, 3, 3));
        Mix(left, ref upper);
        Mix(right, ref Unsafe.Add(ref upper, 4));
        Mix(left, ref lower);
        Mix(right, ref Unsafe.Add(ref lower, 4));
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static void Lay(uint pixel, ref uint target)
    {
        uint alpha = pixel >> 24;
        if (alpha == 255) target = pixel;
        else if (alpha != 0) target = Mix(target, pixel, alpha);
    }

    public void Draw(Sprite sprite, in Affine square, in Clip clip, in Rgba color)
    {
        var tint = new Tint(color);
        // The box around the four corners: each edge vector widens it only on the side it points
        // to. With A 30, C -10 and X 100 it runs from 90 to 130.
        float right = MathF.Max(0, square.A) + MathF.Max(0, square.C) + square.X, left = MathF.Min(0, square.A) + MathF.Min(0, square.C) + square.X;
        float top = MathF.Max(0, square.B) + MathF.Max(0, square.D) + square.Y, bottom = MathF.Min(0, square.B) + MathF.Min(0, square.D) + square.Y;
        int x0 = (int)MathF.Max(left, clip.Left), x1 = (int)MathF.Ceiling(MathF.Min(right, clip.Right));
        int y0 = (int)MathF.Max(bottom, clip.Bottom), y1 = (int)MathF.Ceiling(MathF.Min(top, clip.Top));
        for (int y = y0; y < y1; y++)
            for (int x = x0; x < x1; x++)
            {
                // Leads the pixel's middle back into the unit square; what falls outside belongs
                // to the box but not to the sprite.
                Vector2 at = square.Back(new(x + 0.5f, y + 0.5f));
                if (at.X < 0 || at.X >= 1 || at.Y < 0 || at.Y >= 1) continue;
                // The square's y goes up but texture rows go down. At y 0 the row comes out one
                // past the last, hence the Min in the next line.
                int u = sprite.Left + (int)(at.X * sprite.Width), v = sprite.Top + (int)((1 - at.Y) * sprite.Height);
                uint pixel = tint.On(sprite.Texture.Pixels[Math.Min(v, sprite.Top + sprite.Height - 1) * sprite.Texture.Width + u]);
                Lay(pixel, ref Target.Pixels[(Target.Height - 1 - y) * Target.Width + x]);
            }
    }

    /// <summary>
    /// Rounds to the nearest, so 0.5 gives 128. The share must be from 0 to 1, as nothing is
    /// clamped and a larger one would spill into the next channel.
    /// </summary>
    private static uint Byte(float share) => (uint)(share * 255 + 0.5f);

    /// <summary>
    /// Divides by 255 and rounds, without a division, for products up to 255 * 255. For 25600 it is
    /// 25728 + 100 = 25828, and &gt;&gt; 8 gives 100.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static uint By255(uint x) => x + 128 + (x + 128 >> 8) >> 8;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static uint Mix(uint below, uint above, uint alpha)
    {
        uint rest = 255 - alpha;
        // Red and blue share one uint, 16 bits each. Their weights add up to 255, so a sum is at
        // most 65025 + 128 and can't carry into the other.
        uint redBlue = (above & 0xff00ff) * alpha + (below & 0xff00ff) * rest + 0x800080;
        redBlue = redBlue + (redBlue >> 8 & 0xff00ff) >> 8 & 0xff00ff;
        return 0xff000000 | redBlue | By255((above >> 8 & 255) * alpha + (below >> 8 & 255) * rest) << 8;
    }

    /// <summary>The same sums for four pixels.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static void Mix(Vector128<uint> above, ref uint target)
    {
        var below = Vector128.LoadUnsafe(ref target);
        Vector128<uint> alpha = above >>> 24, rest = Vector128.Create(255u) - alpha, outer = Vector128.Create(0xff00ffu), low = Vector128.Create(255u);
        var redBlue = (above & outer) * alpha + (below & outer) * rest + Vector128.Create(0x800080u);
        redBlue = redBlue + (redBlue >>> 8 & outer) >>> 8 & outer;
        // Shifting down by 8 and up again drops the fraction and puts green back in its place.
        var green = (above >>> 8 & low) * alpha + (below >>> 8 & low) * rest + Vector128.Create(128u);
        (Vector128.Create(0xff000000u) | redBlue | green + (green >>> 8) >>> 8 << 8).StoreUnsafe(ref target);
    }

    /// <summary>A colour that multiplies pixels; white costs nothing.</summary>
    private readonly struct Tint(in Rgba color)
    {
        private readonly uint r = Byte(color.R), g = Byte(color.G), b = Byte(color.B), a = Byte(color.A);
        /// <summary>
        /// Every channel must be at least 1, alpha included, for pixels to pass unchanged.
        /// </summary>
        public readonly bool IsPlain = color is { R: >= 1, G: >= 1, B: >= 1, A: >= 1 };

        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        public uint On(uint pixel) => IsPlain ? pixel
            : By255((pixel >> 24) * a) << 24 | By255((pixel >> 16 & 255) * b) << 16 | By255((pixel >> 8 & 255) * g) << 8 | By255((pixel & 255) * r);
    }
}
