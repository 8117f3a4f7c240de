/*
 * Builds the page of monsters and registers the four templates that its rows are made from. The
 * set's row fetches the templates of its windows and traits, and MakePage fetches those of the
 * rows, by the names given in Register. The components get the same labels, images and containers
 * that are placed in the tree, so what they write shows at once.
 */
using Engine;

namespace Vostle;

/// <summary>The page of the day's monsters: each looks out of a window, its innate trait in the corner.</summary>
[Content]
public static class MonstersTemplate
{
    // Layout units.
    private const int window_height = 54, button_width = 54;

    public static void Register()
    {
        Templates.Register("shop/set_monster", static () =>
        {
            var portrait = new CharacterPortrait { image = new(), rarity_edge = Skin.Fill(Tone.Quiet) };
            // The edge becomes a thin strip at the top: of 54 units, 1 stays free above and 51
            // below, which leaves 2.
            var window = MonsterWindow.Make(portrait.image).Sized(10, window_height).With(portrait.rarity_edge.Fill(1, 1, 1, window_height - 3, "edge"));
            window.Add(portrait);
            window.Add(new TappedTip());
            return window;
        });
        Templates.Register("shop/set_trait", static () =>
        {
            var icon = new TraitIcon();
            // The cell is as high as a monster's window, so the trait's ring, set in the lower
            // left of its cell, lands in the corner of the window beneath.
            return new("") { Rectangle.At(0, 0, 10, window_height), Ability(new SceneObject("icon") { Rectangle.Middle(12, 12), new Image(), icon }) };
        });
        Templates.Register("shop/creature_set", Set);
        Templates.Register("shop/creature_single", Single);
    }

    internal static SceneObject MakePage()
    {
        // The timer stands in the heading of the sets, but MonstersPage writes its text.
        var (sets, singles, timer) =
            (ShopKit.Entries("creature_sets_container"), ShopKit.Entries("creature_singles_container", 3, 3), Text.Body("", Align.TopRight, Tone.Quiet));
        return ShopKit.Page("monsters_page", new MonstersPage
        {
            creature_set_list_item_fab = Templates.Get("shop/creature_set"), creature_single_list_item_fab = Templates.Get("shop/creature_single"),
            creature_sets_container = sets, creature_singles_container = singles, sets_and_singles_timer = timer,
        }, ShopKit.Section("sets", ShopKit.Heading("Today's sets", timer), sets), ShopKit.Section("singles", ShopKit.Heading("Single monsters"), singles));
    }

    /// <summary>An innate trait, in the lower left corner of a monster's window.</summary>
    private static SceneObject Ability(SceneObject icon) => new("ability")
    {
        new Rectangle { AnchorMin = default, AnchorMax = default, Pivot = default, Anchored = new(2, 2), SizeOffset = new(16) }, Skin.GoldRing(), icon,
    };

    /// <summary>
    /// A set's row: windows on the left, and on the right the bonus gems above the buy button, both
    /// as wide as button_width.
    /// </summary>
    private static SceneObject Set()
    {
        var (bonus, buy_button) = (Prices.View(), ShopKit.Price(owned: "Sold"));
        // The two containers share one rectangle and three columns, so they cover each other
        // exactly. The traits come later in the tree than the monsters.
        var (monsters, traits) = (Windows("creature_container"), Windows("trait_container"));
        return new("")
        {
            ShopKit.Across(65), Skin.Card(),
            new CharacterSetsListItem
            {
                creature_icon_fab = Templates.Get("shop/set_monster"), trait_icon_fab = Templates.Get("shop/set_trait"),
                creature_container = monsters, trait_container = traits, buy_button = buy_button, bonus = bonus,
            },
            monsters, traits, Line.Of(Text.Title("+"), bonus).From(1, 1, -5, -9, button_width, 14, "bonus"),
            buy_button.From(1, 0, -5, 5, button_width, 27, "buy_button"),
        };
    }

    /// <summary>
    /// The height follows from the set's card: 65 - 6 - 5 = 54, the value of window_height. On the
    /// right, 54 + 8 = 62 units leave room for the button, its margin of 5 and a gap of 3. A change
    /// to one of these numbers needs the others checked.
    /// </summary>
    private static SceneObject Windows(string name) => new(name) { Rectangle.Fill(5, 6, button_width + 8, 5), new Shares { columns = 3, Gaps = new(1) } };

    /// <summary>
    /// A single monster's card is upright, with the window above the button. Its trait is a plain
    /// image, because the item sets the sprite itself.
    /// </summary>
    private static SceneObject Single()
    {
        var item = new CharacterSingleListItem { portrait = new() { image = new() }, ability_icon = new(), buy_button = ShopKit.Price(owned: "Sold") };
        var window = MonsterWindow.Make(item.portrait.image);
        window.Owner.Add(item.portrait);
        window.Owner.Add(new TappedTip());
        // Of the height of 83, the window takes 83 - 5 - 29 = 49 and ends at 54. The button starts
        // at 56 and takes 83 - 56 - 3 = 24.
        return new("")
        {
            Rectangle.At(0, 0, 10, 83), Skin.Card(), item,
            new SceneObject("view") { Rectangle.Fill(4, 5, 4, 29), window.Fill(name: "window"), Ability(item.ability_icon.In(0, 0, 16, 16, "icon")) },
            item.buy_button.Fill(4, 56, 4, 3, "buy_button"),
        };
    }
}
