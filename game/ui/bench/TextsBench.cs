/*
 * Writes a sample of each text style beside its name, then buttons of growing width and a note
 * with a long sentence, and checks pixels and texts. One running y places it all from top to
 * bottom, so a taller style pushes down what follows.
 */
using Engine;

namespace Vostle;

/// <summary>All styles of writing, with the longest that may stand there.</summary>
public sealed class TextsBench : ScreenBench
{
    private const string sentence = "Monsters that are at home heal by themselves, all others only while their team rests beside the tower.";

    public override void Open()
    {
        var page = BenchPage.Open();
        (string name, Label label, int height)[] styles =
        [
            ("BODY", Text.Body("48,213,950"), 12), ("LINES", Text.Lines(sentence), 45), ("TITLE", Text.Title("Mystery Apothecary"), 12),
            ("RINGED", Text.Ringed("Sacrifice 1,250%", Align.TopLeft), 14), ("THIN", Text.Thin("310K/500K", Align.TopLeft), 14),
            ("CAPTION", Text.Caption("TAP SPEED"), 10), ("FIGURES", Text.Figures("4.82M", Align.TopLeft), 22),
            ("TAGS", Text.Lines("<color=yellow>12</color> of <color=green>15</color> found, <color=red>3</color> lost"), 14),
        ];
        float y = 8;
        foreach (var (name, label, height) in styles)
        {
            page.Add([Text.Caption(name).At(6, y + 1, 50, 5), label.At(60, y, 204, height)]);
            // Each style takes its own height and a gap of 4; after the eight of them y is 183.
            y += height + 4;
        }
        string[] buttons = ["Level", "Sell 1,250 monsters", "Go to the furthest map"];
        // Longer words get wider buttons: 60, 120 and 180.
        for (int i = 0; i < buttons.Length; i++) page.Add(Buttons.Main(buttons[i]).At(6, y + i * 32, 60 + i * 60, 28));
        // Three buttons 32 apart and 28 high take 92, which leaves 8 above the note.
        y += 100;
        page.Add(Plates.Note(Text.Lines(sentence)).At(6, y, 258, 42));
        CheckPixels();
        CheckTexts();
    }
}
