using Engine;

namespace Vostle;

internal static class DisplaySettingsTemplate
{
    private const int choice_width = 107;

    public static SceneObject Make()
    {
        var (toggle, choice, apply) = (Switches.Either("Window", "Full screen", 116, 20), Fields.Choice(choice_width), Buttons.Main("Apply"));
        return new("display_container")
        {
            Rectangle.Fill(), new DisplaySettings { windowed_toggle = toggle, resolution_dropdown = choice, apply_button = apply },
            new SceneObject("mode") { Skin.Row(), Text.Body("Mode").At(8, 9, 120, 10, "name"), toggle.At(133, 3, 116, 20, "toggle") }.At(8, 212, 254, 26),
            new SceneObject("resolution")
            {
                Skin.Row(), Text.Body("Resolution").At(8, 11, 120, 10, "name"), choice.At(142, 3, choice_width, 24, "choice"),
            }.At(8, 240, 254, 30),
            apply.At(190, 366, 71, 23, "apply_button"),
        };
    }
}
