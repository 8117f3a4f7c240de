/*
 * Opens the whole game, adds a button to its canvas, lays the highlighter round it and then ends
 * that again.
 */
using Engine;

namespace Vostle;

/// <summary>All is dark but one button; a tap beside it ends that.</summary>
public sealed class HighlighterBench : SceneTest
{
    public override void Open()
    {
        BenchPage.OpenGame();
        OverlayHighlighter? highlighter = null;
        SceneObject? subject = null;
        // The next step uses the canvas without a null check, so it has to wait for this.
        Until("the game is there", () => EngineUtil.GetGUICanvas() != null);
        Step("highlight", () =>
        {
            var gui = EngineUtil.GetGUICanvas()!.Owner;
            gui.Add(subject = Buttons.Make(ButtonColor.GOLD, "Party").At(100, 300, 60, 30));
            highlighter = Templates.Make<OverlayHighlighter>(Templates.Get("overlay_highlighter"), gui);
            highlighter.Init(subject.Get<Rectangle>()!, 0.54f, highlighter.PrettyDestroy);
        });
        Step("end", () => highlighter!.PrettyDestroy());
        // Holds too when a tap has already ended it.
        Until("it is gone", () => !highlighter.Exists(), 1);
    }
}
