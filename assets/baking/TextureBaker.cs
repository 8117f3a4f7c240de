/*
 * Packs drawn pictures into one sheet and returns it, with its entries, as the bytes of an atlas
 * file. The width is estimated first, then the packer fixes every place and thereby the height,
 * and only then is the sheet created and painted.
 */
using Engine;

namespace Assets;

/// <summary>Gathers the pictures that share a texture and writes them into one file.</summary>
public static class TextureBaker
{
    public const int Largest = 2048;

    public static byte[] Make(IReadOnlyCollection<(Art Art, Picture Picture)> drawn)
    {
        int area = drawn.Sum(one => (one.Picture.Width + Packer.Gap) * (one.Picture.Height + Packer.Gap));
        // The tenth on top allows for holes: 300 pictures of 15 x 15 need 76800 with gaps, times
        // 1.1 is 84480, more than 256 * 256, so the width becomes 512. A picture as wide as the
        // texture also doubles it, since its gap column would not fit.
        int width = 256;
        while (width < Largest && (width * width < area * 1.1f || drawn.Any(one => one.Picture.Width >= width))) width *= 2;

        var packer = new Packer(width);
        // Must be the first call: an empty packer answers 0, 0, where the white block is painted
        // below. Its entry names only the middle pixel, which has white all round.
        packer.Place(3, 3);
        var entries = new List<AtlasEntry> { new("", AtlasFile.White, 1, 1, 1, 1) };
        var places = new List<(Picture, int X, int Y)>();
        foreach (var (art, picture) in InOrder(drawn))
        {
            var (x, y) = packer.Place(picture.Width, picture.Height);
            places.Add((picture, x, y));
            var entry = new AtlasEntry(art.Shelf, art.Name, x, y, picture.Width, picture.Height) { Border = art.Border, Tiled = art.Tiled };
            // Read after drawing, because a late pivot is known only then.
            entries.Add(art.Pivot is { } pivot ? entry with { PivotX = pivot.X, PivotY = pivot.Y } : entry);
        }
        if (packer.Height > Largest) throw new InvalidOperationException($"the texture would be {packer.Height} high; {Largest} is the most");

        var sheet = new Picture(width, packer.Height);
        for (int i = 0; i < 9; i++) sheet[i % 3, i / 3] = uint.MaxValue;
        foreach (var (picture, x, y) in places) sheet.Put(picture, x, y);
        using var file = new MemoryStream();
        AtlasFile.Write(file, sheet, entries);
        return file.ToArray();
    }

    /// <summary>Large ones first, since they are the hardest to place. Pictures come in any order, yet the same ones must give the same file.</summary>
    private static IEnumerable<(Art Art, Picture Picture)> InOrder(IEnumerable<(Art Art, Picture Picture)> drawn) => drawn
        .OrderByDescending(one => one.Picture.Height).ThenByDescending(one => one.Picture.Width)
        .ThenBy(one => one.Art.Name, StringComparer.Ordinal).ThenBy(one => one.Art.Shelf, StringComparer.Ordinal);
}
