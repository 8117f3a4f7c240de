using Engine;

namespace Vostle;

/// <summary>The styles in which the game writes.</summary>
public static class Text
{
    internal const float Small = 6, Normal = 8, Large = 16;

    /// <summary>The usual style, for sentences, numbers and tabs.</summary>
    public static Label Body(string text = "", Align align = Align.TopLeft, Rgba? color = null) =>
        new() { Text = text, Size = Normal, Align = align, Color = color ?? Tone.Main, Shadow = Tone.Outline };

    /// <summary>Several lines, broken at the width of their place.</summary>
    public static Label Lines(string text = "", Align align = Align.TopLeft, Rgba? color = null) =>
        new() { Text = text, Size = Normal, Align = align, Color = color ?? Tone.Quiet, Shadow = Tone.Outline, Wraps = true };

    public static Label Title(string text = "", Align align = Align.TopLeft, Rgba? color = null) =>
        new() { Text = text, Size = Normal, IsBold = true, Align = align, Color = color ?? Tone.Main, Shadow = Tone.Outline };

    /// <summary>Bold with a ring, for buttons, ribbons and everything that stands on the world. A button gives it the ring of its colour.</summary>
    public static Label Ringed(string text = "", Align align = Align.Centre, Rgba? color = null) =>
        new() { Text = text, Size = Normal, IsBold = true, Align = align, Color = color ?? Tone.Main, Ring = Tone.Outline };

    /// <summary>Thin with a ring: numbers on bars, prices where bold ones have no room.</summary>
    public static Label Thin(string text = "", Align align = Align.Centre, Rgba? color = null) =>
        new() { Text = text, Size = Normal, Align = align, Color = color ?? Tone.Main, Ring = Tone.Outline };

    /// <summary>Small letters, for words of at most nine.</summary>
    public static Label Caption(string text = "", Align align = Align.TopLeft, Rgba? color = null) =>
        new() { Text = text, Size = Small, Align = align, Color = color ?? Tone.Quiet, Shadow = Tone.Outline };

    /// <summary>A small number in the corner of a picture.</summary>
    public static Label Count(string text = "") =>
        new() { Text = text, Size = Small, Align = Align.BottomRight, Color = Tone.Bright, Ring = Tone.Outline };

    /// <summary>Large figures, two units a stroke.</summary>
    public static Label Figures(string text = "", Align align = Align.Centre, Rgba? color = null) =>
        new() { Text = text, Size = Large, Align = align, Color = color ?? Tone.Bright, Ring = Tone.Outline };

    /// <summary>Dark letters on paper.</summary>
    public static Label OnPaper(string text = "", Align align = Align.TopLeft) =>
        new() { Text = text, Size = Normal, Align = align, Color = Tone.Ink, Wraps = true };
}
