/*
 * Holds the fast way of drawing rows to the plain one: each test draws the same area once as a
 * whole and once in narrow pieces, then compares all pixels exactly. Draw gives either version a
 * raster and background of its own, so neither sees what the other left.
 */
using Engine;

namespace Tests;

public sealed class RasterTests
{
    private const int Width = 64, Height = 6;

    /// <summary>
    /// Untinted, translucent and tinted, since each asks for different arithmetic per pixel.
    /// </summary>
    private static readonly Rgba[] colors = [Rgba.White, Rgba.White with { A = 0.6f }, new(0.2f, 0.9f, 0.5f)];

    /// <summary>Long rows are drawn several pixels at a time; alone, every texel goes the plain way.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void A_row_looks_like_its_texels_drawn_one_by_one(int zoom)
    {
        var random = new Random(zoom);
        uint[] alphas = [0, 0, 0, 255, 255, 255, 255, 90];
        uint run = 0;
        var pixels = new uint[Width * Height];
        foreach (ref uint pixel in pixels.AsSpan())
        {
            // A new alpha is picked only about once in five pixels, so stretches of clear, opaque
            // and translucent texels arise, with borders at irregular places. The seed is the
            // zoom, so a failure can be repeated.
            if (random.Next(5) == 0) run = alphas[random.Next(alphas.Length)];
            pixel = run << 24 | (uint)random.Next(1 << 24);
        }
        var sprite = new Sprite { Name = "noise", Texture = new(Width, Height, pixels), Width = Width, Height = Height };
        foreach (var color in colors)
        {
            var whole = Draw(batch => batch.Draw(sprite, 5, 7, 5 + Width * zoom, 7 + Height * zoom, color));
            var texels = Draw(batch =>
            {
                for (int i = 0; i < Width; i++)
                    batch.Draw(sprite, 5 + i * zoom, 7, 5 + (i + 1) * zoom, 7 + Height * zoom, color, i / (float)Width, 0, (i + 1) / (float)Width, 1);
            });
            Assert.Equal(texels, whole);
        }
    }

    [Fact]
    public void A_fill_looks_like_its_pixels_drawn_one_by_one()
    {
        var white = new Sprite { Name = "white", Texture = new(1, 1, [0xffffffff]), Width = 1, Height = 1 };
        foreach (var color in colors)
        {
            // The area is 101 pixels wide, an odd number, so drawing several at a time leaves a
            // remainder.
            var whole = Draw(batch => batch.Draw(white, 3, 5, 104, 9, color));
            var columns = Draw(batch =>
            {
                for (int x = 3; x < 104; x++) batch.Draw(white, x, 5, x + 1, 9, color);
            });
            Assert.Equal(columns, whole);
        }
    }

    private static uint[] Draw(Action<Batch> draw)
    {
        var raster = new Raster();
        var batch = new Batch(raster);
        batch.Begin(new(0.3f, 0.5f, 0.8f));
        draw(batch);
        batch.End();
        return raster.Target.Pixels;
    }
}
