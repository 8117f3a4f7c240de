/*
 * Builds the mode button, the pause button and a golden ring, and hands them to a
 * TravelModifierControls on the root object. That component writes the texts, sets the colours and
 * decides when the root is shown; here the parts only get their places and their first looks.
 */
using Engine;

namespace Vostle;

/// <summary>The buttons for push and hold mode and for the pause, under the counters at the right.</summary>
[Content]
public static class TravelControlsTemplate
{
    public static void Register() => Templates.Register("hud/upper/travel_controls", Build);

    private static SceneObject Build()
    {
        // The captions stay empty here, because Sync and SyncPauseButton write them.
        var (mode, arrows, question) = (Text.Caption("", Align.Centre, Tone.Main), Text.Ringed(), Text.Caption("", Align.Centre, Tone.Main));
        var names = Line.Of(mode, arrows);
        names.Spacing = 4;
        var toggle = Buttons.Make(new ConfirmedButton(), ButtonColor.GREEN, names, question);
        (toggle.content_container, toggle.confirm_indicator) = (names.Owner, question.Owner.Hidden());
        var tip = new Tooltipped();
        tip.Init("Push: on to the next outpost.\nHold: home before it, to gather and grow.", HorizontalAlignment.MIDDLE, VerticalAlignment.BOTTOM, default);
        toggle.Owner.Add(tip);
        // The ring is placed one unit outside the mode button on each side, at 43 with width 50
        // around 44 with width 48.
        var strobe = Skin.GoldRing();
        // Begins transparent, as the endless tween in TravelModifierControls.Init fades it towards
        // 1 and back.
        strobe.Color = strobe.Color with { A = 0 };

        var (pause, bars) = (Text.Caption("", Align.Centre, Tone.Main), Text.Ringed());
        var face = Line.Stack(bars, pause);
        face.Spacing = 5;
        var button = Buttons.Door(face);
        // On means that the game runs. Plum for on and gold for off match the colours that
        // SyncPauseButton gives the face.
        var pauses = new QVToggle
        {
            on_spr = Skin.Sprite("button_plum"), on_down_spr = Skin.Sprite("button_plum_pressed"),
            off_spr = Skin.Sprite("button_gold"), off_down_spr = Skin.Sprite("button_gold_pressed"),
        };
        // The toggle shares the door's object, since the controls reach the button's RaisedFace
        // and Rectangle through it.
        button.Owner.Add(pauses);
        // The game begins at home, where these buttons aren't shown.
        return new("", active: false)
        {
            Rectangle.At(141, 22, 92, 30),
            new TravelModifierControls
            {
                travel_mode_toggle = toggle, push_toggle_label = mode, push_toggle_icon = arrows, push_toggle_confirm_label = question,
                travel_mode_strobe = strobe,
                pause_toggle = pauses, pause_toggle_label = pause, pause_toggle_icon = bars, overlay_highlighter_fab = Templates.Get("overlay_highlighter"),
            },
            button.At(0, 0, 42, 30, "pause"), toggle.At(44, 0, 48, 30).AroundMiddle(), strobe.At(43, -1, 50, 32),
        };
    }
}
