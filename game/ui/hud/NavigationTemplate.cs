/*
 * Builds the row of navigation buttons and passes the same button objects to MainNav, which wires
 * their clicks and keeps them up to date. One helper makes every button, with a dot or a lock only
 * where asked for. Those choices must agree with MainNav: it expects a dot on ads, buildings,
 * quests and settings, and a lock on shop, buildings and quests.
 */
using Engine;

namespace Vostle;

/// <summary>The seven buttons of the navigation. The party's is a little wider.</summary>
[Content]
public static class NavigationTemplate
{
    public static void Register() => Templates.Register("hud/lower/main_nav", Build);

    private static SceneObject Build()
    {
        // This label is the caption of the inventory button and also the meter that MainNav
        // rewrites.
        var fill_meter = Text.Caption("0/0", Align.Bottom, Tone.Main);
        fill_meter.IsNeverLarge = true;
        var ads_button = Button("ads", Caption("GIFTS"), Dot.Make());
        var shop_button = Button("shop", Caption("SHOP"), can_be_locked: true);
        var inventory_button = Button("inventory", fill_meter);
        var party_button = Button("party", Caption("PARTY"), width: 37);
        var buildings_button = Button("buildings", Caption("BASE"), Dot.Make(), can_be_locked: true);
        var quests_button = Button("quests", Caption("QUEST"), Dot.Make(), can_be_locked: true);
        var settings_button = Button("settings", Caption("SETUP"), Dot.Make());
        // Six buttons of 32 and one of 37 make 229, and six gaps of 6 fill up the 265. MainNav
        // computes its spacing from the same 229, so a changed button width must be changed there
        // too.
        return new("")
        {
            Rectangle.At(3, 432, 265, 44), new Row { Spacing = 6 },
            new MainNav
            {
                ads_button = ads_button, shop_button = shop_button, inventory_button = inventory_button, party_button = party_button,
                buildings_button = buildings_button, quests_button = quests_button, settings_button = settings_button,
                inventory_fill_meter = fill_meter,
            },
            ads_button.Free(), shop_button.Free(), inventory_button.Free(), party_button.Free(),
            buildings_button.Free(), quests_button.Free(), settings_button.Free(),
        };
    }

    private static Label Caption(string text) => Text.Caption(text, Align.Bottom, Tone.Main);

    /// <summary>
    /// The name also picks the picture: "quests" takes "nav_quests" and calls its object
    /// "quests_button".
    /// </summary>
    private static QVButton Button(string name, Label caption, RedDotIndicator? dot = null, int width = 32, bool can_be_locked = false)
    {
        var (reason, padlock) = (Caption(""), Icon.Lock);
        // The lock covers the same area as the icon and starts hidden. Its reason hangs on it, and
        // a button that can't be locked gets null instead.
        var button = Buttons.Holding(ButtonColor.PLUM,
            Icon.Picture("nav_" + name).In(0, 3, width, 22, "icon"),
            caption.At(0, 16, width, 19, "caption"),
            can_be_locked ? padlock.In(0, 3, width, 22, "lock").Hidden().With(LastLine(reason, width)) : null);
        if (can_be_locked) padlock.Owner.Add(new InPlaceOf { other = caption.Owner });
        var place = button.Sized(width, 44, name + "_button");
        place.Add(new Group());
        if (dot != null) place.Add(dot.Owner);
        // MainNav fetches this component without a null check, so a button whose lock it syncs
        // must have it.
        if (can_be_locked) place.Add(new LockedButton { lock_icon = padlock, reason_label = reason });
        return button;
    }

    /// <summary>Why a button is locked, cut down to its last line: "Buildings, map 13" is too long, and a house is drawn above it.</summary>
    private static SceneObject LastLine(Label reason, int width) => new("reason")
    {
        new Rectangle { SizeOffset = new(width - 4, 8), Anchored = new(0, -20), Clips = true }, reason.Fill(bottom: 3),
    };
}
