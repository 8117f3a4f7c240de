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
                var button = Buttons.Make(color, "Level");
                page.Add(button.At(38 + state * 57, y, 52, 24));
                if (state == 3) button.Interactable = false;
                else button.Hold((ControlState)state);
            }
        }
    }
}
