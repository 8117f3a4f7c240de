namespace Engine;

/// <summary>A letter as it is drawn: itself, and the ring around it, which is one pixel larger on every side.</summary>
internal sealed record Glyph(Sprite Sprite, Sprite? Ring);

/// <summary>A bitmap font. Its letters are sprites on the shelf "gui_atlas", called by their character's code: font_body_65.</summary>
internal sealed class Font(string name, int pitch, int capital, int space)
{
    private const string Shelf = "gui_atlas";

    public static readonly Font Body = new("font_body", 11, 7, 3), Bold = new("font_bold", 11, 7, 4), Small = new("font_small", 7, 5, 2),
        Large = new("font_large", 22, 14, 6);

    private readonly Dictionary<char, Glyph?> glyphs = [];

    static Font() => Host.OnReset(() =>
    {
        foreach (var font in new[] { Body, Bold, Small, Large }) font.glyphs.Clear();
    });

    /// <summary>From line to line.</summary>
    public int Pitch { get; } = pitch;

    /// <summary>Height of a capital: from the top of the letters' pictures to the line they stand on.</summary>
    public int Capital { get; } = capital;

    public int Space { get; } = space;

    /// <summary>The font of a size, and how much it is enlarged: only whole steps keep letters clean.</summary>
    public static (Font Font, int Zoom) Of(float size, bool bold) => size switch
    {
        < 8 => (Small, 1),
        < 16 => (bold ? Bold : Body, 1),
        // Twice as large without doubled pixels, where somebody has drawn such letters.
        < 32 when !bold && Large.Get('0') != null => (Large, 1),
        < 32 => (bold ? Bold : Body, 2),
        _ => (bold ? Bold : Body, 4),
    };

    /// <summary>Small letters stand in as capitals where the font has only those, and a question mark for what it doesn't know.</summary>
    public Glyph? Get(char letter)
    {
        if (!glyphs.TryGetValue(letter, out var glyph)) glyphs[letter] = glyph = Find(letter) ?? Find(char.ToUpperInvariant(letter)) ?? Find('?');
        return glyph;
    }

    private Glyph? Find(char letter)
    {
        string full = $"{name}_{(int)letter}";
        return Sprites.Get(Shelf, full) is { } sprite ? new(sprite, Sprites.Get(Shelf, full + "_ring")) : null;
    }
}
