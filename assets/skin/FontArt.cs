using Engine;

namespace Assets;

/// <summary>
/// Every letter is a white picture called after its font and its character code: "font_body_65".
/// The next letter stands one pixel to the right of it. "font_body_65_ring" is the ring around it, 1 larger on each side.
/// Fonts are body, bold, small and large.
/// </summary>
public sealed class FontArt : IArtSource
{
    public string Texture => "main";

    private static readonly Dictionary<string, Dictionary<char, string[]>> fonts = ReadFonts();

    public IEnumerable<Art> All() => fonts.SelectMany(font => font.Value.SelectMany(glyph => Glyph(font.Key, glyph.Key, () => Letter(glyph.Value))))
        .Concat(fonts["body"].SelectMany(glyph => Glyph("large", glyph.Key, () => Large(glyph.Value))));

    private static Art[] Glyph(string font, char letter, Func<Picture> draw) =>
        [new(Shelves.Gui, $"font_{font}_{(int)letter}", draw), new(Shelves.Gui, $"font_{font}_{(int)letter}_ring", () => Ring(draw()))];

    /// <summary>A line of text as a picture, for drawings that carry writing.</summary>
    public static Picture Write(string font, string text, uint colour, uint shadow = 0)
    {
        var glyphs = text.Select(letter => fonts[font][letter]).ToList();
        var line = new Picture(glyphs.Sum(rows => rows[0].Length + 1), glyphs.Select(rows => rows.Length + 1).DefaultIfEmpty(1).Max());
        foreach (var (ink, down) in ((uint, int)[])[(shadow, 1), (colour, 0)])
        {
            int x = 0;
            foreach (var rows in glyphs)
            {
                line.Grid(x, down, rows, dot => dot == '#' ? ink : 0);
                x += rows[0].Length + 1;
            }
        }
        return line;
    }

    private static Dictionary<string, Dictionary<char, string[]>> ReadFonts()
    {
        var body = Read("skin/fonts/body.txt");
        var bold = body.ToDictionary(glyph => glyph.Key, glyph => Doubled(glyph.Value));
        foreach (var (letter, own) in Read("skin/fonts/bold.txt")) bold[letter] = own;
        var small = Read("skin/fonts/small.txt");
        for (char letter = 'a'; letter <= 'z'; letter++) small.TryAdd(letter, small[char.ToUpperInvariant(letter)]);
        body[' '] = ["..", ".."];
        bold[' '] = ["...", "..."];
        small[' '] = [".", "."];
        return new() { ["body"] = body, ["bold"] = bold, ["small"] = small };
    }

    private static Dictionary<char, string[]> Read(string path) => EmbeddedText.Lines(path).ToDictionary(line => line[0], line => line[2..].Split('/'));

    private static string[] Doubled(string[] rows) =>
        [.. rows.Select(row => string.Concat(Enumerable.Range(0, row.Length + 1).Select(x => (x < row.Length && row[x] == '#') || (x > 0 && row[x - 1] == '#') ? '#' : '.')))];

    private static Picture Letter(string[] rows)
    {
        var letter = new Picture(rows[0].Length, rows.Length);
        letter.Grid(0, 0, rows, dot => dot == '#' ? uint.MaxValue : 0);
        return letter;
    }

    /// <summary>Body letters at twice the size, one column wider so that their gaps grow with them.</summary>
    private static Picture Large(string[] rows)
    {
        var large = new Picture(rows[0].Length * 2 + 1, rows.Length * 2);
        large.Put(Letter(rows).Doubled(), 0, 0);
        return large;
    }

    /// <summary>Only the ring: a fading text would show it through the letter.</summary>
    private static Picture Ring(Picture letter)
    {
        var ring = letter.Ringed(uint.MaxValue, corners: true);
        for (int y = 0; y < letter.Height; y++)
            for (int x = 0; x < letter.Width; x++)
                if (letter.Full(x, y)) ring[x + 1, y + 1] = 0;
        return ring;
    }
}
