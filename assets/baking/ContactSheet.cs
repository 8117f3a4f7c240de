/*
 * Lays pictures out in two passes, because the sheet's size must be known before it is created.
 * The first pass breaks them into rows and measures; the second places each picture and its
 * caption. All measures are unzoomed pixels and are multiplied by the zoom only when drawing.
 */
using Engine;

namespace Assets;

/// <summary>Many pictures side by side on meadow green, feet on one line, their names below.</summary>
public static class ContactSheet
{
    private const int Gap = 6, Caption = 8;
    private static readonly uint ground = Picture.Pixel(0x6f9a58);

    public static Picture Draw(IReadOnlyList<(string Name, Picture Picture)> pictures, int zoom = 2, int width = 800)
    {
        var rows = new List<List<(Picture Picture, Picture Name)>>();
        // Starting with a full row makes the first picture open one, so rows[^1] exists. A picture
        // wider than the limit gets its own row and widens the sheet.
        int used = width, widest = width;
        foreach (var (name, picture) in pictures)
        {
            var caption = FontArt.Write("small", name.StartsWith("font_") ? "" : name, Palette.Text, Palette.Outline);
            int wide = Math.Max(picture.Width, caption.Width) + Gap;
            if (used + wide > width)
            {
                rows.Add([]);
                used = Gap;
            }
            rows[^1].Add((picture, caption));
            used += wide;
            widest = Math.Max(widest, used);
        }
        // One row of pictures 20 high at zoom 2 gives (20 + 8 + 6 + 6) * 2 = 80 pixels.
        var sheet = new Picture(widest * zoom, (rows.Sum(row => row.Max(one => one.Picture.Height) + Caption + Gap) + Gap) * zoom);
        Array.Fill(sheet.Pixels, ground);
        int y = Gap;
        foreach (var row in rows)
        {
            int x = Gap, foot = y + row.Max(one => one.Picture.Height);
            foreach (var (picture, name) in row)
            {
                int wide = Math.Max(picture.Width, name.Width);
                sheet.Lay(picture, (x + (wide - picture.Width) / 2) * zoom, (foot - picture.Height) * zoom, zoom);
                sheet.Lay(name, (x + (wide - name.Width) / 2) * zoom, (foot + 2) * zoom, zoom);
                x += wide + Gap;
            }
            y = foot + Caption + Gap;
        }
        return sheet;
    }
}
