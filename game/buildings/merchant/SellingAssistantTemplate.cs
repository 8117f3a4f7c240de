/*
 * Builds the merchant's panel and the two small templates for traits that its selector copies.
 * Build makes the assistant and the selector first; MainPage and TraitPage then create the
 * remaining controls, put them into the fields of those two and lay them out. Both pages lie in
 * the same sheet and share its coordinates, and the selector shows one of them at a time. What is
 * chosen or saved is filled in later, by the Init methods of the scripts.
 */
using Engine;

namespace Vostle;

/// <summary>The main page is one sentence: all are sold, unless this, or this, or this.</summary>
[Content]
public static class SellingAssistantTemplate
{
    /// <summary>
    /// Measures that both pages share: the rows reach from 19 to 19 + 232 = 251, and the buttons at
    /// the bottom begin at 352.
    /// </summary>
    private const int left = 19, width = 232, foot = 352;

    public static void Register()
    {
        Templates.Register("auto_sell_trait", TraitToggle);
        Templates.Register("auto_sell_trait_icon", static () =>
        {
            // One image serves twice: it is drawn on the object, and the script gets it to set the
            // trait's picture.
            var icon = new Image();
            return new("") { Rectangle.At(0, 0, 14, 14), icon, new SimpleTraitIcon { icon = icon } };
        });
        Templates.Register(BuildingPanel.TemplateOf(BuildingID.MERCHANT), Build);
    }

    private static SceneObject Build()
    {
        var (icon, heading) = (Icon.Picture("merchant_off"), Ribbon.Heading(""));
        // The animation sits on the same object as the still picture, which lets the assistant
        // fetch the Image from it and put the grey scales back. At 4 frames a second each picture
        // lasts a quarter of a second, and unscaled time keeps the scales swinging when the game's
        // time is slowed or stopped.
        icon.Free("icon").Add(new AnimatedImage { frames = Sprites.Frames("gui_atlas", "merchant_on"), fps = 4, use_unscaled_time = true });
        var entrypoint_button = Buttons.Door(icon);
        var assistant = new SellingAssistant
        {
            overlay_highlighter_fab = Templates.Get("overlay_highlighter"), entrypoint_off_spr = Skin.Sprite("merchant_off"),
            entrypoint_button = entrypoint_button, entrypoint_icon = icon.Get<AnimatedImage>()!, heading = heading,
        };
        // The selector has to be in its field before MainPage runs, because that method takes the
        // browse button and the preview from assistant.trait_selector.
        var selector = assistant.trait_selector = new()
        {
            selectable_trait_icon_fab = Templates.Get("auto_sell_trait"), trait_icon_fab = Templates.Get("auto_sell_trait_icon"),
            trait_browse_button = Buttons.Door(Icon.Of("next")), trait_back_button = Buttons.Door(Icon.Back),
        };
        selector.main_container = MainPage(assistant);
        selector.trait_container = TraitPage(selector);
        assistant.main_container = BuildingSheet.Make(heading, selector.main_container, selector.trait_container);
        assistant.on_card = BuildingSheet.Card(entrypoint_button.OnCard());
        // Both scripts sit on the outer object, beside the sheet and not in it. Closing turns off
        // main_container only, so their own object stays active and the entry button is still kept
        // up to date.
        return new("") { Rectangle.Fill(), assistant, selector, assistant.on_card, assistant.main_container };
    }

    private static SceneObject MainPage(SellingAssistant assistant)
    {
        assistant.rarity_heading = Text.Body();
        assistant.rarity_image = new();
        assistant.rarity_toggle = Buttons.Tool(assistant.rarity_image, Icon.Of("cycle"));
        assistant.formation_toggle = Switches.Switch(reach: 7);
        assistant.traits_heading = Text.Body();
        assistant.enable_text = Text.Ringed();
        assistant.enable_button = Buttons.Main(assistant.enable_text);
        // Reaches from 234 to 346 and so covers the three rows (235 to 265, 267 to 297, 299 to
        // 345), but not the enable button at 352. If a row is moved or added, this height must
        // follow, or the row could be changed while the selling is on.
        assistant.lock_overlay = new SceneObject("lock_overlay")
        {
            Rectangle.At(left, 234, width, 112), new Image { Color = Tone.Outline with { A = 0.45f }, TakesTouches = true },
        }.With(Icon.Lock.In(2, -15, 14, 14, "lock"));
        return new("main_page")
        {
            Rectangle.Fill(),
            Text.Body("New monsters are sold at once, unless:", Align.Centre, Tone.Quiet).At(left, 222, width, 8, "intro"),
            Row(235, 30, assistant.rarity_heading, assistant.rarity_toggle.At(182, 3, 46, 24, "rarity_toggle")),
            Row(267, 30, Text.Body("OR an altar tribute needs it:"), assistant.formation_toggle.At(191, 8, 28, 14, "formation_toggle")),
            Row(299, 46, assistant.traits_heading, assistant.trait_selector.trait_browse_button.At(182, 14, 46, 26, "trait_browse_button"),
                Preview(assistant.trait_selector)),
            assistant.lock_overlay, assistant.enable_button.At(70, foot, 130, 28, "enable_button"),
        };
    }

    /// <summary>
    /// In a row of 30 the heading stands at 11, which centres its 8 units (11 + 8 + 11). A row
    /// higher than 40 puts it at 7, which leaves room for the preview that begins at 19.
    /// </summary>
    private static SceneObject Row(float y, float height, Label heading, params ReadOnlySpan<SceneObject> answers) =>
        Skin.Row().At(left, y, width, height, "row").With(heading.At(7, height > 40 ? 7 : 11, 180, 8, "heading")).With([.. answers]);

    /// <summary>The chosen traits, which may go on to the right.</summary>
    private static SceneObject Preview(SellingAssistantTraitSelector selector)
    {
        var list = Lists.Right(3);
        list.Content!.Get<Row>()!.Insets = new(4, 3, 4, 3);
        // SyncPreview destroys everything in this container, so only the icons of traits may lie
        // in it.
        selector.trait_icon_preview_container = list.Content;
        // Stands beside the list and not in its content, which is emptied at each sync. It starts
        // hidden until SyncPreview has counted the chosen traits.
        selector.empty_label_icon_preview_label = Text.Body("NONE", Align.Centre, Tone.Off).Fill(name: "empty_label").Hidden();
        // Kept in a variable because the sill and the light both name this very icon in FadesWith,
        // while the scrolling script goes on the object that In returns.
        var arrow = Icon.Of("next");
        var scroll_arrow = arrow.In(160, 0, 8, 20, "scroll_arrow");
        scroll_arrow.Add(new ScrollArrow { direction = Direction.RIGHT, scrollable_container = list.Content.Get<Rectangle>() });
        scroll_arrow.Add(new SceneObject("light") { Rectangle.Fill(), Icon.Of("next"), new FadesWith { other = arrow } });
        // The sill spans 158 to 171 and the arrow 160 to 168, so the arrow stands on the sill and
        // not on the icons of traits.
        return Skin.Hollow().At(6, 19, 172, 20, "preview").With(list.Fill(1, 0, 1, 0, "list"), selector.empty_label_icon_preview_label,
            new SceneObject("sill") { Rectangle.At(158, 1, 13, 17), Skin.Fill(Tone.Sunk), new FadesWith { other = arrow } }, scroll_arrow);
    }

    private static SceneObject TraitPage(SellingAssistantTraitSelector selector)
    {
        var list = Lists.Tiles(1, 1);
        selector.trait_icon_container = list.Content!;
        // Starts inactive, which makes the selector's IsOpen false until the browse button is
        // pressed.
        return new("trait_page", active: false)
        {
            Rectangle.Fill(), list.At(20, 222, 230, 126, "traits"), selector.trait_back_button.At(left, foot, 36, 28, "trait_back_button"),
            Icon.Of("learnable_and_own").In(62, 352, 18, 13, "both"), Text.Body("Core or learnable", color: Tone.Quiet).At(84, 355, 160, 8, "both_text"),
            Icon.Of("learnable").In(62, 366, 18, 13, "one"), Text.Body("Learnable only", color: Tone.Quiet).At(84, 369, 160, 8, "one_text"),
        };
    }

    private static SceneObject TraitToggle()
    {
        var (back, item_icon, selection_indicator, ring) = (Skin.Hollow(), new Image(), new Image(), TouchRing.Make());
        // The button, the tooltip and the script share this one object, because the script and the
        // selector fetch the others with Get. The icon is centred in the width of 22 (4 + 14 + 4),
        // and the mark of the choice lies under it, from 16 to 27.
        return new("")
        {
            Rectangle.At(0, 0, 22, 28), back, new QVButton { dim_children = false }, ring, new Tooltipped(),
            new SelectableAutoSellTraitIcon
            {
                learnable_indicator_spr = Skin.Sprite("icon_learnable"), both_indicator_spr = Skin.Sprite("icon_learnable_and_own"),
                back = back, item_icon = item_icon, selection_indicator = selection_indicator,
            },
            item_icon.At(4, 3, 14, 14), selection_indicator.In(0, 16, 22, 11), ring.ring,
        };
    }
}
