/*
 * Turns the inside of a tag into a changed copy of a style. TextBlock asks IsClosing first and
 * then TryOpen, keeps the earlier style on a stack and returns to it at a closing tag. A tag that
 * TryOpen refuses is laid out as ordinary letters.
 */
using System.Globalization;

namespace Engine;

/// <summary>What tags have made of a label's style at one place of its text.</summary>
internal readonly record struct TextStyle(float Size, float Rise, Rgba? Color)
{
    /// <summary>Colours that texts call by name.</summary>
    private static readonly Dictionary<string, Rgba>.AlternateLookup<ReadOnlySpan<char>> named = new Dictionary<string, Rgba>
    {
        ["white"] = Rgba.White,
        ["black"] = Rgba.Black,
        ["red"] = Rgba.Hex(0xe8584a),
        ["green"] = Rgba.Hex(0x7fd15a),
        ["yellow"] = Rgba.Hex(0xffd75e),
    }.GetAlternateLookup<ReadOnlySpan<char>>();

    /// <summary>Reads "size=8" and the like; false when it is no tag but text.</summary>
    public bool TryOpen(ReadOnlySpan<char> tag, out TextStyle changed)
    {
        // Set before any return, so a refused tag hands back the style as it was.
        changed = this;
        int at = tag.IndexOf('=');
        if (at < 0) return false;
        var value = tag[(at + 1)..];
        // A known name with an unreadable value, such as size=big, falls through to default and
        // stays text.
        switch (tag[..at])
        {
            case "size" when TryNumber(value, out float size): changed = this with { Size = size }; return true;
            case "voffset" when TryNumber(value, out float rise): changed = this with { Rise = rise }; return true;
            case "color" when TryColor(value, out var color): changed = this with { Color = color }; return true;
            default: return false;
        }
    }

    public static bool IsClosing(ReadOnlySpan<char> tag) => tag is "/size" or "/voffset" or "/color";

    /// <summary>
    /// The invariant culture keeps the dot as decimal point on every machine; a sign is allowed, so
    /// voffset=-2 lowers letters.
    /// </summary>
    private static bool TryNumber(ReadOnlySpan<char> text, out float number) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out number);

    private static bool TryColor(ReadOnlySpan<char> text, out Rgba color)
    {
        color = default;
        if (text is not ['#', .. var digits]) return named.TryGetValue(text, out color);
        // Exactly six digits: #ff0000 is read, #fff is refused.
        if (digits.Length != 6 || !uint.TryParse(digits, NumberStyles.HexNumber, CultureInfo.InvariantCulture, out uint rgb)) return false;
        color = Rgba.Hex(rgb);
        return true;
    }
}
