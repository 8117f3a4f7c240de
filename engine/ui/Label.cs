using System.Globalization;
using System.Numerics;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// A text in bitmap letters. It understands &lt;size=8&gt;, &lt;color=#RRGGBB&gt;, &lt;color=green&gt; and &lt;voffset=2&gt;, nested.
/// Setting the text that it already has costs nothing.
/// </summary>
public sealed class Label : Graphic
{
    private static readonly TextBlock measured = new();
    private readonly TextBlock block = new();
    private char[] letters = [];
    private int length;
    private string? text = "";
    private float size = 8, builtWidth;
    private bool isBold, wraps, isBuilt, isNeverLarge, readsTags = true;

    public string Text
    {
        get => text ??= new(letters, 0, length);
        set
        {
            if (ReferenceEquals(text, value) || !Set(value)) return;
            text = value;
        }
    }

    /// <summary>Below 8 the small font, from 16 twice the normal one, from 32 four times.</summary>
    public float Size { get => size; set => Change(ref size, value); }

    public bool IsBold { get => isBold; set => Change(ref isBold, value); }

    /// <summary>Breaks lines that are wider than its rectangle.</summary>
    public bool Wraps { get => wraps; set => Change(ref wraps, value); }

    /// <summary>Off for what players have typed.</summary>
    public bool ReadsTags { get => readsTags; set => Change(ref readsTags, value); }

    /// <summary>The largest sizes look like the normal one, for a loud word in a small place.</summary>
    public bool IsNeverLarge { get => isNeverLarge; set => Change(ref isNeverLarge, value); }

    public Align Align { get; set; }

    /// <summary>A copy one pixel lower, in this colour.</summary>
    public Rgba? Shadow { get; set; }

    /// <summary>A rim around every letter, in this colour; in place of the shadow.</summary>
    public Rgba? Ring { get; set; }

    public override Vector2 PreferredSize
    {
        get
        {
            Build();
            return block.Size;
        }
    }

    /// <summary>The foot of the last character's right side, seen from the pivot: the place of a "continue" mark.</summary>
    public Vector2 LastCharacter
    {
        get
        {
            Build();
            if (block.Lines.Length == 0) return Vector2.Zero;
            var line = block.Lines[^1];
            var rect = Owner.Rect!;
            return new(rect.Min.X + LineStart(rect.Size.X, line) + line.Width, rect.Max.Y - BlockTop(rect.Size.Y) - line.Baseline);
        }
    }

    /// <summary>Changes the text without making a string; false when it was the same.</summary>
    public bool Set(ReadOnlySpan<char> value)
    {
        if (value.SequenceEqual(letters.AsSpan(0, length))) return false;
        if (letters.Length < value.Length) letters = new char[Math.Max(16, value.Length * 2)];
        value.CopyTo(letters);
        (length, text) = (value.Length, null);
        Rebuild();
        return true;
    }

    /// <summary>Takes an interpolated text and makes no string of it.</summary>
    public void Write(ref DefaultInterpolatedStringHandler value)
    {
        Set(value.Text);
        value.Clear();
    }

    public void SetNumber(long number, bool grouped = false)
    {
        Span<char> digits = stackalloc char[32];
        number.TryFormat(digits, out int count, grouped ? "N0" : "D", CultureInfo.InvariantCulture);
        Set(digits[..count]);
    }

    /// <summary>The size that a text would have here, wrapped at a width.</summary>
    public Vector2 Measure(ReadOnlySpan<char> value, float width = float.PositiveInfinity)
    {
        measured.Build(value, new(size, isBold, readsTags, isNeverLarge), width);
        return measured.Size;
    }

    /// <summary>Where the next letter would stand after a text.</summary>
    internal float PenAfter(ReadOnlySpan<char> value)
    {
        measured.Build(value, new(size, isBold, readsTags, isNeverLarge), float.PositiveInfinity);
        return measured.Pen;
    }

    internal override void Resized()
    {
        if (wraps) TellPreferred();
    }

    internal override void Draw(Batch batch, in Affine toScreen, float alpha)
    {
        Build();
        if (block.Letters.Length == 0) return;
        var rect = Owner.Rect!;
        var box = ScreenBox.Of(toScreen, rect, batch.Unit);
        var pen = new LetterPen(batch, toScreen, box, rect.Min.X, rect.Max.Y);
        float top = BlockTop(box.Height);
        var color = Color * Shade;
        if (Ring is { } ring) DrawLetters(pen, box.Width, top, ring.Fade(color.A * alpha), Coat.Ring);
        else if (Shadow is { } shadow) DrawLetters(pen, box.Width, top, shadow.Fade(color.A * alpha), Coat.Shadow);
        DrawLetters(pen, box.Width, top, color.Fade(alpha), Coat.Face);
    }

    private enum Coat { Ring, Shadow, Face }

    private void DrawLetters(in LetterPen pen, float width, float top, in Rgba color, Coat coat)
    {
        foreach (ref readonly var line in block.Lines)
        {
            float left = LineStart(width, line);
            foreach (ref readonly var letter in block.Letters[line.First..line.End])
            {
                float x = left + letter.X, y = top + letter.Top;
                var (sprite, zoom) = (letter.Glyph.Sprite, letter.Zoom);
                if (coat == Coat.Face) pen.Draw(sprite, x, y, zoom, letter.Color is { } own ? own with { A = color.A } : color);
                else if (coat == Coat.Shadow) pen.Draw(sprite, x, y + zoom, zoom, color);
                else if (letter.Glyph.Ring is { } ring) pen.Draw(ring, x - zoom, y - zoom, zoom, color);
            }
        }
    }

    private float LineStart(float width, in TextLine line) => MathF.Floor((width - line.Width) * Align.Share().X);

    private float BlockTop(float height) => MathF.Floor((height - block.Size.Y) * Align.Share().Y);

    private void Build()
    {
        float width = wraps && Owner?.Rect is { } rect && (rect.Fit & Fit.Width) == 0 ? rect.Size.X : float.PositiveInfinity;
        if (isBuilt && builtWidth == width) return;
        (isBuilt, builtWidth) = (true, width);
        block.Build(letters.AsSpan(0, length), new(size, isBold, readsTags, isNeverLarge), width);
    }

    private void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Rebuild();
    }

    private void Rebuild()
    {
        isBuilt = false;
        TellPreferred();
    }
}
