/*
 * Registers the layouts of the time-away page and of a single slot in its list of monsters. The
 * page carries the slot's template in its dialog, which makes the slots from it in Init. Texts
 * left empty here are filled there, too.
 */
using Engine;

namespace Vostle;

[Content]
public static class OfflineProgressTemplate
{
    public static void Register()
    {
        // Build looks up "found_list_item" when it runs, so that name must be registered by then.
        Templates.Register("offline_progress_scene", Build);
        Templates.Register("found_list_item", BuildSlot);
    }

    private static SceneObject Build()
    {
        // The widgets are made first because each is used twice: as a field of the dialog and as a
        // placed part of the page.
        var (header, gold, note) = (Text.Body("", Align.Top), Text.Figures(), Text.Lines("", Align.Top));
        var found = new SceneObject("found_list_container") { Rectangle.At(9, 259, 252, 42), new Row() };
        // The 30 is only a label. The dialog charges its own skip_price, so the two must be
        // changed together.
        var (watch, skip) = (Buttons.Main(Icon.Of("film"), "Watch show"), Buttons.Go(Line.Titled("SKIP SHOW", Prices.View("30"))));
        var close = Buttons.Stop(Icon.Close);
        return new("")
        {
            Rectangle.Fill(), new FabScene(),
            new OfflineProgressDialog
            {
                header = header, gold_text = gold, note_text = note, found_list_container = found, found_list_item_fab = Templates.Get("found_list_item"),
                watch_ad_button = watch, skip_ad_button = skip, close_button = close,
            },
            header.At(14, 203, 226, 10),
            Skin.Card(CharacterRarity.LEGENDARY).At(9, 216, 252, 38, "card").With(Line.Of(Icon.Picture("coins_large"), gold).Fill()),
            found, note.At(14, 310, 242, 22), Text.Body("Double the gold?", Align.Top, Tone.Bright).At(14, 333, 242, 10, "doubler_text"),
            watch.At(13, 349, 150, 34), skip.At(199, 351, 56, 30), close.At(242, 196, 19, 19),
        };
    }

    private static SceneObject BuildSlot()
    {
        // The three parts share one 42 by 42 square. FoundListItem switches on at most one of
        // them, so they don't cover each other.
        var (monster, no_room, locked) = (new Image(), Text.Lines("No\nroom", Align.Centre, Tone.Bad), Icon.Lock);
        var portrait = new CharacterPortrait { image = monster, trait_icon = new(), trait_outline = new() };
        var window = MonsterWindow.Named(portrait).Fill(name: "character_image");
        return new("")
        {
            Rectangle.At(0, 0, 42, 42), Skin.Well(), new FoundListItem { character_image = portrait, no_room_text = no_room, lock_icon = locked },
            window, no_room.Fill(4, 4, 4, 4), locked.In(0, 0, 42, 42),
        };
    }
}
