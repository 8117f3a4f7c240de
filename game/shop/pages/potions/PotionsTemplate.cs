/*
 * Builds the page of potions, time warps and wormholes. Register files one template for each kind
 * of card, and all three go through Card, which sets the size, the background and the place of the
 * button. MakePage makes the three containers and gives them, with the templates, to PotionsPage,
 * which adds the cards.
 */
using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>The page of potions, time warps and wormholes: small cards with a picture, a word and a price.</summary>
[Content]
public static class PotionsTemplate
{
    // Layout units.
    private const int height = 62, price_top = 35, price_height = 24;

    public static void Register()
    {
        Templates.Register("shop/potion_item", static () =>
        {
            var item = new PotionProductListItem { title = Text.Body("", Align.Top), buy_button = ShopKit.Price(), icon = new(), tip = new() };
            // The tip's clear image takes the touches on the top 35 units, the picture and the
            // title. It ends where the button begins, so it does not cover the button.
            return Card(item, item.buy_button, item.icon.InBand(3, 20, "icon"), new("title") { ShopKit.Across(9, top: 24), item.title },
                new("tip") { ShopKit.Across(price_top), new Image { Color = Rgba.Clear, TakesTouches = true }, item.tip });
        });
        Templates.Register("shop/warp_item", static () =>
        {
            var item = new WarpProductListItem
            {
                title = Text.Body("", Align.Top), buy_button = ShopKit.Price(), icon = new(), special_note = ShopKit.Sticker(),
            };
            // The sticker is the parent of the note's label. WarpProductListItem switches that
            // same parent on and off, so the label must stay its direct child.
            return Card(item, item.buy_button,
                item.icon.In(2, 3, 22, 30, "icon"), new("title") { ShopKit.Across(9, left: 22, top: 20), item.title },
                AtCorner(item.special_note.Owner.Parent!));
        });
        Templates.Register("shop/wormhole_item", static () =>
        {
            // This button asks before it buys, so it is put together here and not by
            // ShopKit.Price. The ShopButton is added to the object of the asking button, where
            // code that holds one can find the other.
            var buy_button = new ShopButton { currency_view = Prices.View() };
            // The outpost's name stands above the button: late ones are too long for the question.
            Buttons.Asking(ButtonColor.GREEN, buy_button.currency_view, Line.Titled("LOSE", "MAPS?"), armed: ButtonColor.RED).Owner.Add(buy_button);
            var item = new WormholeProductListItem { title = Text.Body("", Align.Top), buy_button = buy_button, icon = new() };
            return Card(item, item.buy_button, item.icon.In(3, 3, 22, 30, "icon"), new("title") { ShopKit.Across(9, left: 23, top: 14), item.title });
        });
    }

    /// <summary>
    /// Pins the sticker by its own upper right corner to that of the card, 1 unit past the right
    /// edge and 3 units down.
    /// </summary>
    private static SceneObject AtCorner(SceneObject sticker)
    {
        var place = sticker.Get<Rectangle>()!;
        (place.AnchorMin, place.AnchorMax, place.Pivot, place.Anchored) = (Vector2.One, Vector2.One, Vector2.One, new(1, -3));
        return sticker;
    }

    /// <summary>
    /// The last inset keeps the button 24 high: 62 - 35 - 24 = 3 units stay free below it, as many
    /// as at its sides.
    /// </summary>
    private static SceneObject Card(Component item, ShopButton buy_button, params ReadOnlySpan<SceneObject> parts) =>
        new SceneObject
        {
            Rectangle.At(0, 0, 40, height), Skin.Card(), item, buy_button.Fill(3, price_top, 3, height - price_top - price_height, "buy_button"),
        }.With(parts);

    internal static SceneObject MakePage()
    {
        var (potions, warps, wormholes) =
            (ShopKit.Entries("potions_container", 4, 3), ShopKit.Entries("warps_container", 3, 3), ShopKit.Entries("wormholes_container", 3, 3));
        // The label sits in the heading of the potions, and PotionsPage shows it only while the
        // inventory is full.
        var full = Text.Body("No free slot", Align.TopRight, Tone.Bad);
        var page = new PotionsPage
        {
            potion_item_fab = Templates.Get("shop/potion_item"), warp_item_fab = Templates.Get("shop/warp_item"),
            wormhole_item_fab = Templates.Get("shop/wormhole_item"),
            potions_container = potions, warps_container = warps, wormholes_container = wormholes, full_text = full,
        };
        return ShopKit.Page("potions_page", page,
            ShopKit.Section("potions", ShopKit.Heading("Potions", full), potions),
            ShopKit.Section("warps", ShopKit.Heading("Time warps"), warps),
            ShopKit.Section("wormholes", ShopKit.Heading("Wormholes", Text.Body("back to an outpost", Align.TopRight, Tone.Quiet)), wormholes));
    }
}
