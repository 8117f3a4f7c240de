using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A letter in its place: units from the left end of its line and from the top of the block, y down.</summary>
internal record struct Letter(Glyph Glyph, Font Font, int Zoom, float X, float Top, float Rise, Rgba? Color)
{
    public readonly float Right => X + Glyph.Sprite.Width * Zoom;
}

internal readonly record struct TextLine(int First, int End, float Width, float Baseline);

internal readonly record struct TextSettings(float Size, bool IsBold, bool ReadsTags, bool IsNeverLarge)
{
    /// <summary>The size of plain text.</summary>
    private const float Normal = 8;

    public (Font Font, int Zoom) FontOf(float size) => Font.Of(IsNeverLarge ? MathF.Min(size, Normal) : size, IsBold);
}

/// <summary>A text broken into lines of letters.</summary>
internal sealed class TextBlock
{
    private readonly List<Letter> letters = [];
    private readonly List<TextLine> lines = [];
    private readonly Stack<TextStyle> outer = [];

    public ReadOnlySpan<Letter> Letters => CollectionsMarshal.AsSpan(letters);

    public ReadOnlySpan<TextLine> Lines => CollectionsMarshal.AsSpan(lines);

    /// <summary>From the first line's capitals to the last line's foot.</summary>
    public Vector2 Size { get; private set; }

    /// <summary>Where the next letter of the last line would stand.</summary>
    public float Pen { get; private set; }

    /// <summary>Breaks lines between words where they would be wider than this.</summary>
    public void Build(ReadOnlySpan<char> text, in TextSettings settings, float width)
    {
        letters.Clear();
        lines.Clear();
        outer.Clear();
        Size = Vector2.Zero;
        var style = new TextStyle(settings.Size, 0, null);
        float x = 0, wordX = 0;
        int lineStart = 0, wordStart = 0;
        for (int i = 0; i < text.Length; i++)
        {
            if (settings.ReadsTags && text[i] == '<' && ReadTag(text[i..], ref style) is > 0 and var length)
            {
                i += length - 1;
                continue;
            }
            var (font, zoom) = settings.FontOf(style.Size);
            if (text[i] == '\n')
            {
                EndLine(lineStart, letters.Count, font, zoom);
                (x, wordX, lineStart, wordStart) = (0, 0, letters.Count, letters.Count);
                continue;
            }
            if (text[i] == ' ')
            {
                x += font.Space * zoom;
                (wordX, wordStart) = (x, letters.Count);
                continue;
            }
            if (font.Get(text[i]) is not { } glyph) continue;
            var letter = new Letter(glyph, font, zoom, x, 0, style.Rise, style.Color);
            letters.Add(letter);
            x += (glyph.Sprite.Width + 1) * zoom;
            if (letter.Right <= width || wordStart == lineStart) continue;

            EndLine(lineStart, wordStart, font, zoom);
            foreach (ref var moved in CollectionsMarshal.AsSpan(letters)[wordStart..]) moved.X -= wordX;
            (x, wordX, lineStart) = (x - wordX, 0, wordStart);
        }
        Pen = x;
        var (lastFont, lastZoom) = settings.FontOf(style.Size);
        if (text.Length > 0) EndLine(lineStart, letters.Count, lastFont, lastZoom);
    }

    /// <summary>The length of the tag that begins here, 0 when it is plain text.</summary>
    private int ReadTag(ReadOnlySpan<char> text, ref TextStyle style)
    {
        int end = text.IndexOf('>');
        if (end < 0) return 0;
        var tag = text[1..end];
        if (TextStyle.IsClosing(tag))
        {
            if (outer.Count > 0) style = outer.Pop();
            return end + 1;
        }
        if (!style.TryOpen(tag, out var changed)) return 0;
        outer.Push(style);
        style = changed;
        return end + 1;
    }

    /// <summary>The largest letters of a line decide how far it is from the one above; an empty line is as high as the text around it.</summary>
    private void EndLine(int first, int end, Font font, int zoom)
    {
        var line = CollectionsMarshal.AsSpan(letters)[first..end];
        float pitch = line.Length == 0 ? font.Pitch * zoom : 0, capital = line.Length == 0 ? font.Capital * zoom : 0, width = 0;
        foreach (ref var letter in line)
        {
            pitch = MathF.Max(pitch, letter.Font.Pitch * letter.Zoom);
            capital = MathF.Max(capital, letter.Font.Capital * letter.Zoom);
            width = MathF.Max(width, letter.Right);
        }
        float baseline = lines.Count == 0 ? capital : lines[^1].Baseline + pitch;
        foreach (ref var letter in line) letter.Top = baseline - letter.Font.Capital * letter.Zoom - letter.Rise;
        lines.Add(new(first, end, width, baseline));
        Size = new(MathF.Max(Size.X, width), baseline);
    }
}
