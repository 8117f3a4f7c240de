using Engine;

namespace Vostle;

[Content]
public static class CCPADialogTemplate
{
    private const string explanation =
        "Your game is saved on this device. It leaves it only for the cloud backup, which you can switch off, and when you move it to another device.\n\n"
        + "You may ask at any time that nothing about you is collected or sold.";

    public static void Register() => Templates.Register("ccpa_dialog", static () =>
    {
        var page = new CCPAPage
        {
            terms_button = Buttons.Door("Terms"), privacy_button = Buttons.Door("Privacy"),
            opt_out_button = Buttons.Door("Opt out"), play_button = Buttons.Main("Done"),
        };
        page.play_button.Owner.Add(new AndroidBackButton());
        var panel = Plates.Dialog(Ribbon.Heading("Your data")).At(13, 140, 244, 172).With(
            Text.Lines(explanation).Fill(16, 20, 16, 76, "explanation"),
            page.terms_button.At(14, 99, 70, 23, "terms_button"), page.privacy_button.At(87, 99, 70, 23, "privacy_button"),
            page.opt_out_button.At(160, 99, 70, 23, "opt_out_button"), page.play_button.At(65, 131, 114, 27, "play_button"));
        panel.Add(page);
        return new("")
        {
            Rectangle.Fill(), new Group(), new Image { Color = Tone.Dimmer, TakesTouches = true }, new CCPAOverlay { page = page },
            new SceneObject("page") { Rectangle.Middle(PlayInterface.width, PlayInterface.height), panel },
        };
    });
}
