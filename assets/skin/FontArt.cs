using Engine;

namespace Assets;

/// <summary>
/// Every letter is a white picture called after its font and its character code: "font_body_65".
/// The next letter stands one pixel to the right of it. "font_body_65_ring" is the ring around it, 1 larger on each side.
/// </summary>
public sealed class FontArt : IArtSource
{
    public string Texture => "main";

    public IEnumerable<Art> All()
    {
        var body = Read("skin/fonts/body.txt");
        var bold = body.ToDictionary(glyph => glyph.Key, glyph => Doubled(glyph.Value));
        foreach (var (letter, own) in Read("skin/fonts/bold.txt")) bold[letter] = own;
        var small = Read("skin/fonts/small.txt");
        for (char letter = 'a'; letter <= 'z'; letter++) small.TryAdd(letter, small[char.ToUpperInvariant(letter)]);
        body[' '] = ["..", ".."];
        bold[' '] = ["...", "..."];
        small[' '] = [".", "."];
        return Font("body", body).Concat(Font("bold", bold)).Concat(Font("small", small));
    }

    private static IEnumerable<Art> Font(string name, Dictionary<char, string[]> glyphs) => glyphs.SelectMany(glyph => (Art[])
    [
        new("gui_atlas", $"font_{name}_{(int)glyph.Key}", () => Letter(glyph.Value)),
        new("gui_atlas", $"font_{name}_{(int)glyph.Key}_ring", () => Ring(glyph.Value)),
    ]);

    private static Dictionary<char, string[]> Read(string path) => EmbeddedText.Lines(path).ToDictionary(line => line[0], line => line[2..].Split('/'));

    private static string[] Doubled(string[] rows) =>
        [.. rows.Select(row => string.Concat(Enumerable.Range(0, row.Length + 1).Select(x => (x < row.Length && row[x] == '#') || (x > 0 && row[x - 1] == '#') ? '#' : '.')))];

    private static Picture Letter(string[] rows)
    {
        var letter = new Picture(rows[0].Length, rows.Length);
        letter.Grid(0, 0, rows, dot => dot == '#' ? uint.MaxValue : 0);
        return letter;
    }

    /// <summary>Only the ring: a fading text would show it through the letter.</summary>
    private static Picture Ring(string[] rows)
    {
        var letter = Letter(rows);
        var ring = letter.Ringed(uint.MaxValue, corners: true);
        for (int y = 0; y < letter.Height; y++)
            for (int x = 0; x < letter.Width; x++)
                if (letter.Full(x, y)) ring[x + 1, y + 1] = 0;
        return ring;
    }
}
