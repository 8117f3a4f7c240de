/*
 * Builds the panel about the player's data and registers a dialog made of it. Register lays the
 * panel over a dimmer that takes touches and gives its page to a CCPAOverlay on the root, while
 * GDPRTemplate calls Panel alone and puts the result among its own pages.
 */
using Engine;

namespace Vostle;

[Content]
public static class CCPADialogTemplate
{
    public static void Register() => Templates.Register("ccpa_dialog", static () =>
    {
        var (page, panel) = Panel("Done");
        page.play_button.Owner.Add(new AndroidBackButton());
        return new("")
        {
            Rectangle.Fill(), new Group(), new Image { Color = Tone.Dimmer, TakesTouches = true }, new CCPAOverlay { page = page },
            new SceneObject("page") { Rectangle.Middle(PlayInterface.width, PlayInterface.height), panel },
        };
    });

    public static (CCPAPage Page, SceneObject Panel) Panel(string leave)
    {
        var page = new CCPAPage
        {
            terms_button = Buttons.Door("Terms"), privacy_button = Buttons.Door("Privacy"), opt_out_button = Buttons.Door("Opt out"),
            play_button = Buttons.Main(leave), text = Text.Lines(),
        };
        var panel = Plates.Dialog(Ribbon.Heading("Your data")).At(13, 140, 244, 172).With(
            page.text.Fill(16, 20, 16, 76, "explanation"),
            page.terms_button.At(14, 99, 70, 23, "terms_button"), page.privacy_button.At(87, 99, 70, 23, "privacy_button"),
            page.opt_out_button.At(160, 99, 70, 23, "opt_out_button"), page.play_button.At(65, 131, 114, 27, "play_button"));
        // The page sits on the panel itself, so GDPROverlay can switch the whole panel through
        // ccpa_page.Owner.
        panel.Add(page);
        return (page, panel);
    }
}
