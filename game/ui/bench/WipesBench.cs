/*
 * Runs each kind of wipe once and waits until it has gone. Each one switches the text through its
 * callback, so after two of them it must read "Here" again; one skipped call would leave "There".
 */
using Engine;

namespace Vostle;

/// <summary>What covers the screen between two places.</summary>
public sealed class WipesBench : SceneTest
{
    public override void Open()
    {
        var page = BenchPage.Open();
        var place = Text.Figures("Here");
        page.Add(place.At(6, 200, 258, 30));
        foreach (string kind in (string[])["wind", "ripple"])
        {
            Step(kind, () => Wipe.Start(kind, () => place.Text = place.Text == "Here" ? "There" : "Here"));
            Until($"{kind} has gone", static () => !Wipe.IsAny, 2);
        }
        Check("here again", () => place.Text == "Here");
    }
}
