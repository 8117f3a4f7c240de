/*
 * Lays out a grid with a row for each ButtonColor and a column for each of four states, then some
 * special buttons below it, and has the page checked for crooked pixels and unreadable texts.
 * StillButton holds a state's look without any touch.
 */
using Engine;

namespace Vostle;

/// <summary>Every colour of button in every state.</summary>
public sealed class ButtonsBench : ScreenBench
{
    public override void Open()
    {
        var page = BenchPage.Open();
        foreach (var color in Enum.GetValues<ButtonColor>())
        {
            // The enum's value picks the row: value 2 gives y = 72.
            float y = 8 + 32 * (int)color;
            page.Add(Text.Caption(color.ToString()).At(4, y + 9, 30, 5));
            for (int state = 0; state < 4; state++)
            {
                // The column's number is cast to ControlState, so the columns follow that enum's
                // order.
                var button = Buttons.Make(new StillButton((ControlState)state), color, "Level");
                page.Add(button.At(38 + state * 57, y, 52, 24));
            }
        }
        var saving = Buttons.Main("Keep this one");
        Buttons.Loader(saving).StartLoad();
        page.Add([
            Text.Caption("ASKS").At(4, 219, 30, 5),
            Buttons.Asking(ButtonColor.PLUM, "Team 1", Line.Of(Icon.Of("home"), "GO HOME?")).At(38, 210, 109, 24, "asks"),
            Text.Caption("LOADS").At(4, 251, 30, 5), saving.At(38, 242, 109, 24), LevelButton.Make().At(160, 210, 43, 26),
            Line.Of(Icon.Gems, Text.Figures("1,250")).At(160, 242, 100, 24),
        ]);
        CheckPixels();
        CheckTexts();
    }

    /// <summary>Always looks as if it were in this state.</summary>
    private sealed class StillButton(ControlState shown) : QVButton
    {
        /// <summary>
        /// Passes on the state it was made with and drops the real one.
        /// </summary>
        protected override void StateChanged(ControlState state, bool instant) => base.StateChanged(shown, instant);
    }
}
