/*
 * Registers one dialog template for each event world, and one each for the accursed event and the
 * two weekend events. All of them go through Make, which lays out ribbon, picture, date plate,
 * story and buttons. Events with varying dates pass a behaviour that shares the date label with
 * the layout; the weekend ones pass a fixed text and no behaviour.
 */
using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>The dialogs that tell of an event: a look at what it brings, and when.</summary>
[Content]
public static class EventAdTemplates
{
    public static void Register()
    {
        foreach (var world in WorldDataHelpers.aether_ids)
        {
            // The lowercased enum name serves as both picture name and template prefix:
            // DARK_CARNIVAL gives the picture "dark_carnival" and the template "dark_carnival_ad".
            // Renaming a world therefore changes both.
            string name = world.ToString().ToLowerInvariant();
            Templates.Register(name + "_ad", () =>
            {
                // Created inside the builder, so each dialog has its own label. The same instance
                // must go to Make and to date_text, or the behaviour would hold a label that isn't
                // on the dialog.
                var dates = Text.Body();
                return Make(
                    WorldIDHelpers.GetLocalizedString(world), name, WorldIDHelpers.GetLocalizedDescription(world), dates,
                    new AetherEventAd { date_text = dates });
            });
        }
        Templates.Register("accursed_ad", static () =>
        {
            var dates = Text.Body();
            return Make(
                "Accursed Dominion", "accursed", "Accursed monsters have invaded\nthe Ulterbrink. Bring one home!", dates,
                new AccursedAd { date_text = dates });
        });
        Templates.Register("dummy_daze_ad", static () =>
            Make("Dummy Daze", "dummy_daze", "Training dummies wander about\nall weekend. Collect them all!", Text.Body("Until Sunday")));
        Templates.Register("wealthy_weekend_ad", static () =>
            Make("Wealthy Weekend", "wealthy_weekend", "Monsters drop twice as much gold\nuntil Sunday night.", Text.Body("Until Sunday")));
    }

    private static SceneObject Make(string title, string picture, string story, Label dates, Component? behaviour = null)
    {
        var (close, go, text) = (Buttons.Stop(Icon.Close), Buttons.Main("Got it!"), Text.Lines(story, Align.Centre));
        var plate = Line.Of(dates);
        plate.Insets = new(6, 4, 6, 3);
        // Anchors and pivot all sit at (1, 1), which pins the plate by its corner to the same
        // corner of the view, 3 units inwards on both axes.
        plate.Owner.Add(new Rectangle { AnchorMin = Vector2.One, AnchorMax = Vector2.One, Pivot = Vector2.One, Anchored = new(-3, -3), Fit = Fit.Both });
        plate.Owner.Add(Skin.WorldPlate());
        // The fill of 222 by 114 shows as a border one unit wide around the inside of 220 by 112.
        // The picture is larger still, 250 by 130 from (-15, -15), so it sticks out on all sides
        // and Clipping cuts it. Story and button are both centred on 122, half the panel's width.
        var panel = Plates.Dialog(Ribbon.Heading(title), close).At(13, 120, 244, 214).AroundMiddle().With(
            new SceneObject("view")
            {
                Rectangle.At(11, 17, 222, 114), Skin.Fill(Tone.Outline),
                new SceneObject("inside")
                {
                    Rectangle.At(1, 1, 220, 112).Clipping(), new Image { Sprite = Sprites.Get("aether_splashes", picture) }.At(-15, -15, 250, 130, "picture"),
                },
                plate.Owner,
            },
            text.At(32, 136, 180, 33, "story"), go.At(57, 174, 130, 28, "buy_button"));
        var dialog = new Dialog { content = panel.Get<Rectangle>()!, blocker = new() };
        // Only the close button is wired here. The other one is handed to HouseAdOverlay as
        // buy_button, and the ad's own on_click, set in EventHost.MakeAd, closes the dialog.
        close.OnClick += dialog.Close;
        var root = new SceneObject
        {
            Rectangle.Fill(), new Image { Color = Tone.Dimmer, TakesTouches = true }, new Group(), dialog, dialog.blocker,
            new HouseAdOverlay { content_listing = text, buy_button = go },
            new SceneObject("middle") { Rectangle.Middle(PlayInterface.width, PlayInterface.height), panel },
        };
        if (behaviour != null) root.Add(behaviour);
        return root;
    }
}
