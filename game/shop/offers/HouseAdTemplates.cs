/*
 * Registers the dialogs that HouseAdRunner.Show makes from an offer's template. Make builds the
 * common frame and hands its labels, shelf and button to HouseAdOverlay, which fills them in Init.
 * MakeSale calls Make without a price and adds a SaleAd to the result. Things sets fixed pictures
 * on the stage, while Monster is the template for the portraits that HouseAdOverlay puts on the
 * shelf for a creature set.
 */
using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>The dialogs of all offers: the goods stand on a stage, the words are short, and the one golden button takes them.</summary>
[Content]
public static class HouseAdTemplates
{
    // Layout units.
    private const int stage_width = 222, stage_height = 114, room_for_stars = 8;

    public static void Register()
    {
        Templates.Register("offer_monster", Monster);
        // The "+450" stays as written, since HouseAdOverlay replaces this figure only for a
        // creature set.
        Templates.Register("boosts_bundle_ad", static () =>
            Make("Booster Bundle", "violet", Things(room_for_stars, "auto_tapper_0", "gold_booster", "drop_booster"), gems: "+450", price: true));
        // The goods are an empty object and the amount is blank, because for a creature set
        // HouseAdOverlay adds the portraits and writes the bonus gems.
        Templates.Register("tower_bundle_ad", static () => Make("Tower Bundle", "red", new("nothing"), gems: "", price: true));
        Templates.Register("starter_pack_ad", static () => Make("Starter Pack", "violet", new("nothing"), gems: "", price: true));
        Templates.Register("gems_flash_sale_ad", static () =>
            MakeSale("Gem sale", "+50%", Things(0, "gems_medium", "gems_massive", "gems_large"), new GemsSaleAd()));
        Templates.Register("gacha_flash_sale_ad", static () =>
            MakeSale("Monster sale", "-50%", Things(0, "2 monster_pack_medium", "2 monster_pack_high"), new GachaSaleAd()));
        Templates.Register("warps_flash_sale_ad", static () => MakeSale("Time warp sale", "-30%", Things(0, "2 warp_large"), new WarpsSaleAd()));
        Templates.Register("offerwall_2x_sale_ad", static () =>
            MakeSale("Double gems", "x2", Things(0, "gems_large", "gems_massive", "gems_medium"), new Offerwall2xSaleAd()));
    }

    private static SceneObject MakeSale(string title, string discount, SceneObject goods, SaleAd sale)
    {
        // The discount takes the place of the gems. With price false the overlay gets no
        // gems_text, so it can't overwrite the discount.
        var dialog = Make(title, "red", goods, gems: discount, price: false);
        // The sale shares the label that HouseAdOverlay knows as content_listing. The overlay
        // writes to it only for a product with a description.
        sale.details = dialog.Get<HouseAdOverlay>()!.content_listing;
        dialog.Add(sale);
        return dialog;
    }

    private static SceneObject Make(string title, string stage, SceneObject goods, string gems, bool price)
    {
        // HouseAdOverlay searches the button for the price view, so the view has to sit inside it.
        // The plain button has none and suits offers that lead to the shop.
        var buy = price ? ShopKit.Pay(ButtonColor.GOLD, Prices.View()) : Buttons.Main("To the shop");
        var (close, text, figures) = (Buttons.Stop(Icon.Close), Text.Lines("", Align.Centre), Text.Figures(gems));
        // Starts empty and comes last in the view, so that portraits added later stand in front of
        // the rays and the goods.
        var shelf = new SceneObject("shelf") { Rectangle.Fill(bottom: 3), new Row { Spacing = 12, Align = Align.Bottom } };
        var amount = price ? Line.Of(Icon.Picture("gems_medium"), figures) : Line.Of(figures);
        // The inset of 1 on each side lets the outline behind show as a frame, hence the rays of
        // 220 by 112 on a stage of 222 by 114.
        var view = new SceneObject("view")
        {
            Rectangle.Fill(1, 1, 1, 1).Clipping(), Skin.Of("offer_stage_" + stage).At(0, 0, stage_width - 2, stage_height - 2, "rays"),
            amount.At(0, 2, stage_width - 2, 34, "amount"), goods, shelf,
        };
        var saved = Text.Body("0h", Align.TopRight);
        // Everything centres on 122, half of the panel's 244: the stage at 11 + 111, the button at
        // 57 + 65, and the text at 17 + 105 with a price or 27 + 95 without. Move a left edge and
        // its width together.
        var panel = Plates.Dialog(Ribbon.Heading(title), close).At(13, 120, 244, 214).AroundMiddle().With(
            new SceneObject("stage") { Rectangle.At(11, 17, stage_width, stage_height), Skin.Fill(Tone.Outline), view },
            text.At(price ? 17 : 27, 134, price ? 210 : 190, 35, "content_listing"), buy.At(57, 172, 130, 30, "buy_button"));
        // The saved hours appear only beside a price, since a product may cost hours and the
        // button waits until there are enough.
        if (price) panel.With(Plates.Counter(Icon.Of("hours"), saved).At(190, 180, 46, 14)).Add(new ResourcesHUD { hours_text = saved });
        var dialog = new Dialog { content = panel.Get<Rectangle>()!, blocker = new() };
        close.OnClick += dialog.Close;
        // The dimmer fills the screen and takes touches, so that taps beside the panel don't reach
        // the game below.
        return new("")
        {
            Rectangle.Fill(), new Image { Color = Tone.Dimmer, TakesTouches = true }, new Group(), dialog, dialog.blocker,
            new HouseAdOverlay
            {
                creature_icon_fab = Templates.Get("offer_monster"), shelf = shelf, content_listing = text, gems_text = price ? figures : null, buy_button = buy,
            },
            new SceneObject("middle") { Rectangle.Middle(PlayInterface.width, PlayInterface.height), panel },
        };
    }

    /// <summary>Things side by side on the boards, each over its shadow. <paramref name="sunk"/> is the room that their pictures leave below.</summary>
    private static SceneObject Things(int sunk, params ReadOnlySpan<string> pictures)
    {
        // Pictures with empty room below are set lower by that much: the row starts at 24 for sunk
        // 0 and at 16 for room_for_stars.
        var row = new SceneObject("things") { Rectangle.Fill(bottom: 24 - sunk), new Row { Spacing = 20, Align = Align.Bottom } };
        foreach (string picture in pictures) row.Add(Boards.Standing(Show(picture), sunk));
        return row;
    }

    /// <summary>A picture with a 2 before its name is shown twice as large.</summary>
    private static Image Show(string picture) => picture.StartsWith('2') ? new() { Sprite = Enlarged.Of(Skin.Sprite(picture[2..])) } : Icon.Picture(picture);

    /// <summary>A monster of the offer. Its innate trait hangs on the front of the stage.</summary>
    private static SceneObject Monster()
    {
        // The images are made first because each is needed twice, as a field of the portrait and
        // as a child in the tree. The trait's outline, ring and icon lie over one another in that
        // order.
        var portrait = new CharacterPortrait { image = new() { TakesTouches = true }, trait_icon = new() { TakesTouches = true }, trait_outline = new() };
        return new("")
        {
            new Rectangle { Fit = Fit.Both }, new Column { Spacing = 5, Align = Align.Top }, portrait, new TappedTip(), Boards.Standing(portrait.image),
            new SceneObject("place")
            {
                new Rectangle { SizeOffset = new Vector2(16) },
                new SceneObject("ability")
                {
                    Rectangle.Fill(), portrait.trait_outline, Skin.GoldRing().Fill(name: "ring"), portrait.trait_icon.In(0, 0, 16, 16, "icon"),
                },
            },
        };
    }
}
