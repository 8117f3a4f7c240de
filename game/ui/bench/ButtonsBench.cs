using Engine;

namespace Vostle;

/// <summary>Every colour of button in every state.</summary>
public sealed class ButtonsBench : SceneTest
{
    public override void Open()
    {
        var page = BenchPage.Open();
        foreach (var color in Enum.GetValues<ButtonColor>())
        {
            float y = 8 + 32 * (int)color;
            page.Add(Text.Caption(color.ToString()).At(4, y + 9, 30, 5));
            for (int state = 0; state < 4; state++)
            {
                var button = Buttons.Make(new StillButton((ControlState)state), color, "Level");
                page.Add(button.At(38 + state * 57, y, 52, 24));
            }
        }
    }

    /// <summary>Always looks as if it were in this state.</summary>
    private sealed class StillButton(ControlState shown) : QVButton
    {
        protected override void StateChanged(ControlState state, bool instant) => base.StateChanged(shown, instant);
    }
}
