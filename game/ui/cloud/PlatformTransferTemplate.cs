/*
 * Registers and builds the screen that PlatformTransferScene drives. Half makes both halves alike,
 * a card with the code, an explanation and a button, in the same place; only one is meant to be
 * active. The scene component is created first because the halves are built from its fields and
 * then stored in it.
 */
using Engine;

namespace Vostle;

[Content]
public static class PlatformTransferTemplate
{
    /// <summary>
    /// The mark between the percent signs must match the scene's auth_placeholder, which is
    /// replaced when the scene is set up.
    /// </summary>
    private const string basic_info = "Moves a game from one device to another. It needs a connection and your %AUTH_SERVICE% account.";
    private const string out_details = "Get a code here and type it in on your new device. You can do this only once, so note the code before you leave.";
    private const string in_details =
        "Type in the code from your old device. The game on this device is then replaced, and goes on with this %AUTH_SERVICE% account.";

    public static void Register() => Templates.Register("platform_transfer_scene", Build);

    private static SceneObject Build()
    {
        var back = Buttons.Back();
        var screen = new PlatformTransferScene
        {
            title_text = Text.Title(), basic_info_text = Text.Lines(basic_info), back_button = back,
            get_code_button = Buttons.Main("Get code"), use_code_button = Buttons.Main("Use code"),
            input_field = Fields.Typed("ABCD-EFGH", 12), code_output = Text.Figures("????-????"),
        };
        // The scene's Wait takes an AsyncButton from either button without checking for it.
        Buttons.Loader(screen.get_code_button);
        Buttons.Loader(screen.use_code_button);
        screen.out_content = Half(out_details, screen.code_output.At(0, 12, 254, 18, "code_output"), screen.get_code_button).Named("out_content");
        // Hidden from the start, so the two halves don't overlap before Init chooses.
        screen.in_content = Half(in_details, screen.input_field.At(77, 9, 100, 24, "input_field"), screen.use_code_button).Named("in_content").Hidden();
        return new("")
        {
            Rectangle.Fill(), new FabScene(), screen,
            screen.title_text.At(12, 200, 246, 10), screen.basic_info_text.At(14, 217, 242, 22),
            screen.out_content, screen.in_content, back.At(8, 366, 26, 23),
        };
    }

    /// <summary>
    /// The name "details" is needed: the scene looks up that child of in_content to fill in the
    /// account's name.
    /// </summary>
    private static SceneObject Half(string details, SceneObject code, QVButton button) => new("")
    {
        Rectangle.Fill(),
        new SceneObject("card") { Skin.Card(), code }.At(8, 245, 254, 42),
        Text.Lines(details).At(14, 294, 242, 60, "details"),
        button.At(150, 366, 111, 23, "button"),
    };
}
