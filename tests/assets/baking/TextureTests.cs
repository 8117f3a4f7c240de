/*
 * Bakes generated pictures into an atlas and checks what comes out. One test reads the bytes back
 * and compares each entry and its pixels with the input; the other bakes the same set in two
 * orders and expects equal bytes.
 */
using Assets;
using CsCheck;
using Engine;

namespace Tests;

public class TextureTests
{
    private static readonly Gen<(int Width, int Height)[]> sizes = Gen.Select(Gen.Int[1, 90], Gen.Int[1, 90]).Array[1, 120];

    [Fact]
    public void EverySpriteIsReadBackAsItWasDrawn() => sizes.Sample(all =>
    {
        // Borders run from 0 to 4, every second picture is tiled and every third has its own
        // pivot, so the settings mix. The pixels must come from the paired picture, not from the
        // art's own 1 x 1 drawing.
        var drawn = all.Select((size, i) => (Art: new Art("shelf", $"n{i}", () => new(1, 1)) { Border = i % 5, Tiled = i % 2 == 0, Pivot = i % 3 == 0 ? (i, 2.5f) : null }, Picture: Filled(size.Width, size.Height, i))).ToList();
        var (pixels, entries) = AtlasFile.Read(new MemoryStream(TextureBaker.Make(drawn)));

        // The atlas adds one entry of its own, the white one checked below.
        Assert.Equal(drawn.Count + 1, entries.Length);
        foreach (var (art, picture) in drawn)
        {
            var entry = entries.Single(one => one.Name == art.Name);
            Assert.Equal((art.Shelf, art.Border, art.Tiled), (entry.Shelf, entry.Border, entry.Tiled));
            // Without a pivot the centre is expected: a 5 x 8 picture gives (2.5, 4).
            Assert.Equal(art.Pivot ?? (picture.Width / 2f, picture.Height / 2f), (entry.PivotX, entry.PivotY));
            Assert.Equal(picture.Pixels, pixels.Cut(entry.X, entry.Y, entry.Width, entry.Height).Pixels);
        }
        var white = entries.Single(one => one.Name == AtlasFile.White);
        Assert.Equal(uint.MaxValue, pixels[white.X, white.Y]);
    }, iter: 100);

    /// <summary>Pictures are drawn side by side, so whichever is done first comes first.</summary>
    [Fact]
    public void TheOrderInWhichPicturesAreDoneDoesNotShow()
    {
        // The three share a name, so sorting by name alone would leave their order to the input.
        var drawn = new[] { "forest", "outpost", "swamp" }.Select((shelf, i) => (new Art(shelf, "tree", () => new(1, 1)), Filled(8, 8, i))).ToList();
        Assert.Equal(TextureBaker.Make(drawn), TextureBaker.Make([.. drawn.AsEnumerable().Reverse()]));
    }

    /// <summary>Its own colours, so that a neighbour that runs into it is seen; over 256 of them in large sets.</summary>
    private static Picture Filled(int width, int height, int seed)
    {
        var picture = new Picture(width, height);
        for (int i = 0; i < picture.Pixels.Length; i++) picture.Pixels[i] = Picture.Pixel((uint)(seed * 4 + i % 4));
        return picture;
    }
}
