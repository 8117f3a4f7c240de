using Engine;

namespace Vostle;

/// <summary>What can stand in a line: a part of the kit, or plain words.</summary>
public readonly record struct Piece(Component Part)
{
    public static implicit operator Piece(Component part) => new(part);

    public static implicit operator Piece(string words) => new(Text.Ringed(words));
}

/// <summary>Parts beside or below each other, centred.</summary>
public static class Line
{
    public static LayoutGroup Of(params ReadOnlySpan<Piece> pieces) => Fill(new Row { Spacing = 2, Align = Align.Centre }, pieces);

    public static LayoutGroup Stack(params ReadOnlySpan<Piece> pieces) => Fill(new Column { Spacing = 2, Align = Align.Centre }, pieces);

    /// <summary>A part under a small title, so far from it that the rings around their letters don't touch.</summary>
    public static LayoutGroup Titled(string title, Piece piece)
    {
        var stack = Stack(Text.Caption(title, Align.Centre, Tone.Main), piece);
        (stack.Spacing, stack.Insets) = (3, new(0, 1, 0, 0));
        return stack;
    }

    private static LayoutGroup Fill(LayoutGroup group, ReadOnlySpan<Piece> pieces)
    {
        var line = new SceneObject("line") { group };
        foreach (var piece in pieces) line.Add(piece.Part.Free(""));
        return group;
    }
}
