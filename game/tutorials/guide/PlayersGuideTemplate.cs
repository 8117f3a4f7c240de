/*
 * Registers the templates of the player's guide and builds them in code. Build assembles the book,
 * and each page builder takes its label, tab row and list from Parts, then connects a GuidePage
 * component to a listing. The listing holds the template for its rows and the list's content
 * object to put them in, and the row builders attach the component that the listing later looks up
 * to fill a row. Names passed to Templates.Get must match those in Register.
 */
using Engine;

namespace Vostle;

[Content]
public static class PlayersGuideTemplate
{
    private const int width = Book.width;

    public static void Register()
    {
        Templates.Register("guide_page_button", PageButton);
        Templates.Register("guide_monster", Monster);
        Templates.Register("guide_trait", Trait);
        Templates.Register("guide_item", Item);
        Templates.Register("players_guide", Build);
    }

    /// <summary>
    /// The order of pages sets their indices: Basics 0, Monsters 1, Traits 2, Items 3. The benches
    /// open pages by these numbers.
    /// </summary>
    private static SceneObject Build() => Book.Make("Player's Guide", Book.Chapters("Basics", "GUIDE_BASICS"), Monsters(), Traits(), Items());

    private static SceneObject Monsters()
    {
        var (text, buttons, list) = Parts("GUIDE_MONSTERS_DESCRIPTION");
        var listing = new MonstersGuideTribeListing { list_item_fab = Templates.Get("guide_monster"), list_container = list.Content! };
        list.Owner.Add(listing);
        var guide = new MonstersGuide
        {
            page_button_fab = Templates.Get("guide_page_button"), page_buttons_container = buttons, description = text, monster_listing = listing,
        };
        // The buttons reach from 42 to 42 + 22 = 64, so a list that starts at 67 leaves a gap of
        // 3.
        return Book.Page("Monsters", guide, text.At(6, 6, 242, 33, "description"), buttons, list.Fill(top: 67, name: "list"));
    }

    private static SceneObject Traits()
    {
        var (text, buttons, list) = Parts("GUIDE_TRAITS_DESCRIPTION");
        var listing = new TraitsGuideRarityListing { list_item_fab = Templates.Get("guide_trait"), list_container = list.Content! };
        list.Owner.Add(listing);
        var guide = new TraitsGuide
        {
            page_button_fab = Templates.Get("guide_page_button"), page_buttons_container = buttons, description = text, trait_listing = listing,
        };
        // Same layout as the monsters' page, so both change together if the height of the
        // description or buttons changes.
        return Book.Page("Traits", guide, text.At(6, 6, 242, 33, "description"), buttons, list.Fill(top: 67, name: "list"));
    }

    private static SceneObject Items()
    {
        // This page has no description, so the label is dropped.
        var (_, buttons, list) = Parts("");
        // With no text above them the buttons move up near the page's edge, and the list starts at
        // 28 instead of 67.
        buttons.Get<Rectangle>()!.Y = -4;
        var listing = new ItemsGuideItemListing { list_item_fab = Templates.Get("guide_item"), list_container = list.Content! };
        list.Owner.Add(listing);
        var guide = new ItemsGuide { page_button_fab = Templates.Get("guide_page_button"), page_buttons_container = buttons, item_listing = listing };
        return Book.Page("Items", guide, buttons, list.Fill(top: 28, name: "list"));
    }

    /// <summary>
    /// The buttons come back already placed, but the label and list must still be positioned by the
    /// caller. The TabbedInterface starts empty and is filled by GuidePage.AddTabs.
    /// </summary>
    private static (Label Text, SceneObject Buttons, ScrollView List) Parts(string term) =>
        (Text.Lines(Texts.Get(term)), new("page_buttons") { Rectangle.At(0, 42, width, 22), new Row { Spacing = 1 }, new TabbedInterface() }, Lists.Down(2));

    /// <summary>A button for one of a page's lists, golden while that is shown.</summary>
    private static SceneObject PageButton()
    {
        var button = Buttons.Door(Text.Thin());
        button.dim_children = false;
        // The gold is the face for a disabled button. The with expression changes a copy, so other
        // buttons that use the same faces keep theirs.
        button.Faces = button.Faces! with { Disabled = Skin.Sprite("button_gold") };
        // Four buttons need 4 * 60 + 3 = 243 of 252 units. Five would need 304, which is when
        // FitTabs has to narrow them.
        return button.Sized(60, 22);
    }

    private static SceneObject Monster()
    {
        var (picture, trait) = (new Image(), new Image());
        var portrait = new CharacterPortrait { image = picture, trait_icon = trait, rarity_edge = Skin.Fill(Tone.Quiet) };
        // The order is VIT, STR, INT, SPD, and the index also sets the column: x is 145, 171, 197
        // and 223, so the last ends at 249 of 252.
        Label[] numbers = [.. Enumerable.Range(0, 4).Select(static _ => Text.Lines("", Align.Top, Tone.Main))];
        var row = new MonstersGuideListItem
        {
            portrait = portrait, name_text = Text.Title(), class_text = Text.Lines(), dimension_text = Text.Lines(),
            vit_text = numbers[0], str_text = numbers[1], int_text = numbers[2], spd_text = numbers[3],
        };
        // The picture, edge and trait icon placed here are the same objects that the portrait
        // component refers to, so its Init changes what the window shows.
        var window = MonsterWindow.Make(picture).At(4, 4, 52, 42, "portrait").With(
            portrait.rarity_edge.At(1, 1, 50, 1, "edge"), trait.In(39, 29, 14, 14, "trait"));
        window.Add(portrait);
        window.Add(new TappedTip());
        return new SceneObject("")
        {
            Rectangle.At(0, 0, width, 50), Skin.Row(), row, window,
            row.name_text.At(63, 7, 165, 9, "name"), row.class_text.At(63, 20, 90, 9, "class"), row.dimension_text.At(63, 33, 120, 9, "dimension"),
            numbers.Select(static (number, i) => number.At(145 + 26 * i, 20, 26, 22, "number")),
        };
    }

    private static SceneObject Trait()
    {
        var (icon, name, text) = (new Image(), Text.Title(), Text.Lines());
        var simple = new SimpleTraitIcon { icon = icon };
        // The 25 units on the left are kept free for the icon, which spans 5 to 19.
        var row = Book.Entry(25, 0, name, text);
        var sign = icon.In(5, 5, 14, 14, "icon");
        // Taken out of the layout so that the icon keeps its own place instead of being arranged
        // with the texts.
        sign.Get<Rectangle>()!.InLayout = false;
        sign.Add(simple);
        row.Add(sign);
        row.Add(new TraitsGuideListItem { icon = simple, name = name, description = text });
        return row;
    }

    private static SceneObject Item()
    {
        var (title, text) = (Text.Title(), Text.Lines());
        var icons = new SceneObject("icons") { Rectangle.At(5, 5, 56, 20), new Row { Spacing = 1, Align = Align.Centre } };
        icons.Get<Rectangle>()!.InLayout = false;
        // The icons end at 5 + 56 = 61, left of the text at 66, and at 5 + 20 = 25 downwards, so a
        // least height of 32 holds them even beside a short text.
        var row = Book.Entry(66, 32, title, text);
        row.Add(icons);
        row.Add(new ItemsGuideListItem { icon_container = icons, title = title, description = text });
        return row;
    }
}
