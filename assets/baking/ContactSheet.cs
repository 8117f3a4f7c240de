using Engine;

namespace Assets;

/// <summary>Many pictures side by side on meadow green, feet on one line.</summary>
public static class ContactSheet
{
    private const int Gap = 6;
    private static readonly uint ground = Picture.Pixel(0x6f9a58);

    public static Picture Draw(IReadOnlyList<Picture> pictures, int zoom = 2, int width = 800)
    {
        var rows = new List<List<Picture>>();
        int used = width;
        foreach (var picture in pictures)
        {
            if (used + picture.Width + Gap > width) { rows.Add([]); used = Gap; }
            rows[^1].Add(picture);
            used += picture.Width + Gap;
        }
        int widest = Math.Max(width, pictures.Count == 0 ? 0 : pictures.Max(picture => picture.Width + 2 * Gap));
        var sheet = new Picture(widest * zoom, (rows.Sum(row => row.Max(picture => picture.Height) + Gap) + Gap) * zoom);
        Array.Fill(sheet.Pixels, ground);
        int y = Gap;
        foreach (var row in rows)
        {
            int x = Gap, tallest = row.Max(picture => picture.Height);
            foreach (var picture in row)
            {
                sheet.Lay(picture, x * zoom, (y + tallest - picture.Height) * zoom, zoom);
                x += picture.Width + Gap;
            }
            y += tallest + Gap;
        }
        return sheet;
    }
}
