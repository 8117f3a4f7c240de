/*
 * Registers the "settings_scene" template and builds its tree on demand. Build makes the controls
 * first, hands them to a SettingsScene component through its fields, then places those same
 * objects in the tree, so the component works on what is shown. The main page comes from Settings,
 * which stacks rows in a column; the credits and display pages start hidden beside it.
 */
using Engine;

namespace Vostle;

[Content]
public static class SettingsSceneTemplate
{
    public static void Register() => Templates.Register("settings_scene", Build);

    private static SceneObject Build()
    {
        var heading = Text.Title("SETTINGS");
        var info = Text.Body("", color: Tone.Quiet);
        var back = Buttons.Back();
        var screen = new SettingsScene
        {
            heading = heading, debug_info_text = info, back_button = back, cheat_button = Buttons.Tool(Icon.Of("copy")),
            sfx_toggle = Switches.Switch(), bgm_toggle = Switches.Switch(), notifications_toggle = Switches.Switch(),
            promo_code_input = Fields.Typed("Promo code"), redeem_button = Buttons.Go("Redeem"),
            credits_button = Door("Credits"), display_button = Door("Display"), support_button = Door("Help"),
            privacy_button = Door("Privacy"), opt_out_button = Door("Your data"), quit_button = Buttons.Door(Icon.Close, Text.Thin("Quit")),
            ccpa_dialog_fab = Templates.Get("ccpa_dialog"),
        };
        // Settings reads the controls from the screen's fields, so it runs after the initializer
        // above. Its rows of 24, 50, 22, 22 and 22 with four gaps of 2 take 148 of the container's
        // 150 units; a further row needs a taller container.
        screen.settings_container = Settings(screen);
        Buttons.Loader(screen.redeem_button);
        screen.credits_container = CreditsTemplate.Make().Hidden();
        screen.display_container = DisplaySettingsTemplate.Make().Hidden();
        return new("")
        {
            Rectangle.Fill(), new FabScene(), screen, new PromoCodeHost(),
            heading.At(12, 200, 150, 10),
            screen.settings_container, screen.credits_container, screen.display_container,
            info.At(12, 365, 124, 21), screen.cheat_button.At(135, 365, 26, 22, "cheat_button"), back.At(8, 366, 26, 23).Hidden(),
        };
    }

    /// <summary>The first page: a column, so that what stands below the codes moves up when there is no field for them.</summary>
    private static SceneObject Settings(SettingsScene screen) => new("settings_container")
    {
        Rectangle.At(8, 211, 254, 150), new Column { Spacing = 2 },
        Row(24, Switch(0, "Sound", screen.sfx_toggle), Switch(85, "Music", screen.bgm_toggle), Switch(170, "Alerts", screen.notifications_toggle)),
        CloudBackupTemplate.Make().At(0, 0, 254, 50),
        Row(22, screen.promo_code_input.At(0, 0, 168, 22, "promo_code_input"), screen.redeem_button.At(170, 0, 83, 22, "redeem_button")),
        Row(22,
            screen.credits_button.At(0, 0, 83, 22, "credits_button"), screen.display_button.At(85, 0, 83, 22, "display_button"),
            screen.support_button.At(170, 0, 83, 22, "support_button")),
        Row(22,
            screen.privacy_button.At(0, 0, 83, 22, "privacy_button"), screen.opt_out_button.At(85, 0, 83, 22, "opt_out_button"),
            screen.quit_button.At(170, 0, 83, 22, "quit_button")),
    };

    /// <summary>
    /// Parts are placed by their own x within the row; the column stacks whole rows. Three parts 83
    /// wide at 0, 85 and 170 end at 253 of 254.
    /// </summary>
    private static SceneObject Row(float height, params ReadOnlySpan<SceneObject?> parts) => new SceneObject("row").At(0, 0, 254, height).With(parts);

    /// <summary>A switch beside its name. It takes touches on the whole row.</summary>
    private static SceneObject Switch(float x, string name, QVToggle toggle)
    {
        // The margins from the toggle to the edges of its 83 by 24 row: 49 left, 5 above, 83 - 49
        // - 28 = 6 right, 24 - 5 - 14 = 5 below. Change them along with the sizes in the next
        // line.
        toggle.Owner.Add(Reach.Beyond(49, 5, 6, 5));
        return new SceneObject(name) { Skin.Row(), Text.Body(name).At(7, 8, 42, 10, "name"), toggle.At(49, 5, 28, 14, "toggle") }.At(x, 0, 83, 24);
    }

    /// <summary>A button that leads away from the settings. Its words are thin, since they must not shout.</summary>
    private static QVButton Door(string name) => Buttons.Door(Text.Thin(name));
}
