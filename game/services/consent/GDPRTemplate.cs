/*
 * Registers and builds the consent screen: a title picture, the first page with its texts and box,
 * and the data page from CCPADialogTemplate.Panel, hidden at first. Build fills the fields of one
 * GDPROverlay with the parts, then lays the same objects out, so a new part must be both assigned
 * and placed.
 */
using Engine;

namespace Vostle;

/// <summary>In reading order over the title picture, which the loading screen has left there.</summary>
[Content]
public static class GDPRTemplate
{
    public static void Register() => Templates.Register("gdpr_overlay", Build);

    private static SceneObject Build()
    {
        var toggle = Switches.CheckBox();
        toggle.RawSet(false);
        // Stretches the box's touch area over its whole row: 6 + 25 + 183 = 214 wide and 7 + 25 +
        // 6 = 38 high. Moving the box or resizing the row means new margins.
        toggle.Owner.Add(Reach.Beyond(6, 7, 183, 6));
        var (page, opt_out) = CCPADialogTemplate.Panel("Play");
        // Must come before the page's Created, which draws this text.
        page.offer = Texts.Get("OPT_OUT_INFO");
        var overlay = new GDPROverlay
        {
            terms_button = Buttons.Tool("Terms"), privacy_button = Buttons.Tool("Privacy"), consent_toggle = toggle,
            play_button = Buttons.Main("Play"), opt_out_button = Buttons.Door("Your data"), back_button = Buttons.Back(), ccpa_page = page,
        };
        opt_out.With(overlay.back_button.At(14, 133, 26, 23, "back_button"));
        overlay.gdpr_page = Plates.Dialog(Ribbon.Heading("Welcome")).At(13, 96, 244, 290).With(
            Stage().At(12, 18, 220, 66), Text.Lines(Texts.Get("CONSENT_INFO")).At(15, 92, 214, 30, "info"),
            overlay.terms_button.At(15, 130, 104, 26, "terms_button"), overlay.privacy_button.At(125, 130, 104, 26, "privacy_button"),
            Skin.Row().At(15, 166, 214, 38, "consent").With(
                Text.Body("I have read and accept both.").At(38, 15, 172, 10, "accept"), toggle.At(6, 7, 25, 25, "consent_toggle")),
            overlay.play_button.At(47, 214, 150, 34, "play_button"), overlay.opt_out_button.At(72, 259, 100, 20, "opt_out_button"));
        // Group and overlay sit on the root, so the fade and the Destroy at the end take title and
        // pages along.
        return new("")
        {
            Rectangle.Fill(), new Group(), new Image { Color = Tone.Outline, TakesTouches = true }, overlay,
            new SceneObject("title")
            {
                Rectangle.Middle(PlayInterface.width, PlayInterface.height), new Image { Sprite = Sprites.Get("loading", "loader_background") },
            },
            new SceneObject("pages") { Rectangle.Middle(PlayInterface.width, PlayInterface.height), overlay.gdpr_page, opt_out.Hidden() },
        };
    }

    /// <summary>The guide on a meadow.</summary>
    private static SceneObject Stage() => new("stage")
    {
        Skin.Window(),
        new SceneObject("inside") { Rectangle.Fill(1, 1, 1, 1).Clipping(), Icon.Picture("guide_happy").From(0.5f, 1, 0, -9, 54, 57, "guide") },
    };
}
