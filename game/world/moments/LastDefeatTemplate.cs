/*
 * Builds the line of text about a defeat, invisible and letting touches through, until
 * LastDefeat.Note raises the alpha of the group that both share.
 */
using Engine;

namespace Vostle;

/// <summary>On the grass before the fighters.</summary>
[Content]
public static class LastDefeatTemplate
{
    public static void Register() => Templates.Register("hud/upper/last_defeat", static () =>
    {
        var (text, group) = (Text.Thin("", Align.Right), new Group { Alpha = 0, TakesTouches = false });
        return new("") { Rectangle.At(60, 157, 205, 10), group, new LastDefeat { text = text, group = group }, text.Fill(name: "text") };
    });
}
