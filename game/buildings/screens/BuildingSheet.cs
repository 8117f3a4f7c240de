using Engine;

namespace Vostle;

/// <summary>A sheet with a button that closes it, as a tap beside it does.</summary>
public sealed class ClosableSheet : Component
{
    public QVButton close_button;
}

/// <summary>The parts that the panels of all buildings share.</summary>
public static class BuildingSheet
{
    private const int x = 8, y = 205, width = 254, height = 185, ribbon_above = 7;

    /// <summary>
    /// Fills the work area and leaves the quick slots free. Its content is placed as on the screen: x 19 to 251, y 221 to 346,
    /// and the row of buttons at 352.
    /// </summary>
    public static SceneObject Make(Ribbon heading, params ReadOnlySpan<SceneObject?> content)
    {
        var inside = new SceneObject("content") { Rectangle.At(-x, ribbon_above - y, 270, 480) }.With(content);
        var close = Buttons.Stop(Icon.Close);
        return new SceneObject("main_container", active: false)
        {
            new ClosableSheet { close_button = close },
            Rectangle.At(x, y - ribbon_above, width, height + ribbon_above),
            // Beside the ribbon the game is as dark as all around.
            new Image { Color = Rgba.Black with { A = 0.7f }, TakesTouches = true }.At(0, 0, width, ribbon_above, "dark"),
            Plates.Dialog(heading, close).At(0, ribbon_above, width, height), inside,
        };
    }

    /// <summary>What moves onto the building's card, whose places count from its corner.</summary>
    public static SceneObject Card(params ReadOnlySpan<SceneObject?> content) => new SceneObject("on_card") { Rectangle.Fill() }.With(content);

    /// <summary>The place of the button on the card that opens the sheet, beside the one that levels the building.</summary>
    public static SceneObject OnCard(this QVButton entrypoint_button) => entrypoint_button.At(78, 154, 30, 28, "entrypoint_button").Hidden();

    /// <summary>The place of the bar above that button, which shows how far the building's work has come.</summary>
    public static SceneObject OnCard(this ProgressBar external_bar) => external_bar.At(79, 146, 28, 5, "external_bar").Hidden();
}
