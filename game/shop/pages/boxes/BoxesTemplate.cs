/*
 * Builds the scene objects of the monster box page and registers two templates: a capsule and a
 * row with one machine. MakePage hands the row template to CharactersPage, which makes a row for
 * each box and calls BoxListItem.Init to fill in pictures, numbers and prices. Row creates the
 * widgets as fields of the BoxListItem first and then places the same objects in the tree, so the
 * component and the layout share them. Register must have run before MakePage looks up its
 * template.
 */
using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>
/// The page of monster boxes. At the left of each the machine, in layers: what is behind the glass, the capsules,
/// the machine itself. At the right what is in it and what it costs.
/// </summary>
[Content]
public static class BoxesTemplate
{
    // Layout units.
    private const int height = 98, machine_width = 92, machine_height = 90, text_left = 100, star_width = 22;

    /// <summary>
    /// The order matters: BoxListItem.Init indexes the sprites made from these names by the bonus
    /// rarity counted from EPIC.
    /// </summary>
    private static readonly string[] machines = ["epic", "legendary", "master"];

    public static void Register()
    {
        // GachaCapsuleView.Init uses the rarity as an index into sprites. Enum.GetValues gives the
        // values from 0 up in ascending order, so the picture at index 2 is that of rarity 2 as
        // long as the values have no gaps.
        Templates.Register("shop/capsule", static () => new("")
        {
            Rectangle.At(0, 0, 16, 19), new Image(),
            new GachaCapsuleView
            {
                sprites = [.. Enum.GetValues<CharacterRarity>().Where(static rarity => rarity >= 0)
                    .Select(static rarity => Sprites.Get("characters_atlas", Skin.NameOf(rarity))!)],
            },
        });
        Templates.Register("shop/monster_box", Row);
    }

    internal static SceneObject MakePage()
    {
        var (boxes, timer) = (ShopKit.Entries("box_container"), Text.Body("", Align.TopRight, Tone.Quiet));
        var page = new CharactersPage { box_list_item_fab = Templates.Get("shop/monster_box"), box_container = boxes, gacha_timer = timer };
        return ShopKit.Page("gacha_page", page, ShopKit.Section("boxes", ShopKit.Heading("Monster boxes", timer), boxes));
    }

    private static SceneObject Row()
    {
        // The knob starts at rest and doesn't loop, because the ceremony starts it with Play and
        // waits for its callback before a capsule comes out. Unscaled time keeps it turning while
        // game time stands still. The slot clips, so a capsule that begins its drop above it is
        // out of sight until it falls in.
        var item = new BoxListItem
        {
            machine_sprites = [.. machines.Select(static name => Skin.Sprite("machine_" + name))],
            inside_sprites = [.. machines.Select(static name => Skin.Sprite("machine_inside_" + name))],
            blue_knob_frames = Sprites.Frames("gui_atlas", "knob_blue"), red_knob_frames = Sprites.Frames("gui_atlas", "knob_red"),
            yellow_knob_frames = Sprites.Frames("gui_atlas", "knob_yellow"),
            knob = new() { use_unscaled_time = true, is_looping = false, is_playing = false, fps = 12 },
            pull_clip = AudioClips.Get("pull_clip"), drop_clip = AudioClips.Get("capsule_clip"), capsule_fab = Templates.Get("shop/capsule"),
            shake_button = Buttons.Door(Icon.Of("shake")), title = Text.Title(), machine_image = new(), inside_image = new(),
            remaining_text = [Tab(), Tab(), Tab(), Tab()], bonus_text = Tab(Icon.Of("star")),
            pull_button = ShopKit.Price(ButtonColor.GOLD, "", "Pull"), reset_button = ShopKit.Price(ButtonColor.PLUM, "", Icon.Of("refill")),
            sale_label = ShopKit.Sticker(), burst = new() { reach = 40, flight = 0.7f },
            capsule_container = new("capsules") { Rectangle.At(8, 11, 76, 47).Clipping() },
            slot = new("slot") { Rectangle.At(62, 66, 23, 18).Clipping() }, lamps = Lamps(),
        };
        // The ceremony plays pull_clip itself, so the button brings no sound of its own for a
        // purchase.
        item.pull_button.buy_clip = null;
        item.reset_button.purpose = "Fills the machine again";
        // Children are listed from back to front: the inside, the capsules, the machine's front,
        // then what sits on it. The inside and the capsule container have the same rectangle, so
        // the capsules are cut off at the edge of the glass.
        item.machine_walls = new("machine")
        {
            Rectangle.At(4, 4, machine_width, machine_height), item.inside_image.At(8, 11, 76, 47, "inside"),
            item.capsule_container, item.machine_image.Fill(name: "front"), item.lamps,
            new SceneObject("knob") { Rectangle.At(6, 65, 21, 21), new Image(), item.knob }, item.shake_button.At(31, 65, 26, 22, "shake_button"), item.slot,
            new SceneObject("sale") { Rectangle.At(0, 0, machine_width, 14), new Row { Align = Align.Centre }, item.sale_label.Owner.Parent! },
        };
        // The machine takes 4 + 92 units, which leaves a gap of 4 before text_left. The tabs end 4
        // + 22 + 1 = 27 from the right, just clear of the bonus tab. The pull button runs from 35
        // down to 64. The burst's point (78, 80 down) is about the middle of the slot, which spans
        // 66 to 89 across and 70 to 88 down.
        return new("")
        {
            ShopKit.Across(height), Skin.Row(), item, item.machine_walls, item.title.At(text_left + 1, 6, 100, 9, "title"),
            new SceneObject("remaining")
            {
                Rectangle.Fill(text_left, 18, 4 + star_width + 1, 0), new Shares { widest = 18, Gaps = new(1) },
                item.remaining_text.Select(static tab => tab.Owner),
            },
            item.bonus_text.From(1, 1, -4, -18, star_width, 14, "bonus"),
            item.pull_button.Fill(text_left, 35, 4, height - 64, "pull_button"), item.reset_button.At(text_left, 74, 58, 21, "reset_button"),
            new SceneObject("burst")
            {
                new Rectangle { AnchorMin = new(0, 1), AnchorMax = new(0, 1), Anchored = new(78, -80), SizeOffset = Vector2.Zero }, item.burst,
            },
        };
    }

    /// <summary>Lamps that run along the lid while a capsule comes out.</summary>
    private static SceneObject Lamps() => new("lamps", active: false)
    {
        Rectangle.At(9, 2, 74, 6), new Image(), new AnimatedImage { frames = Sprites.Frames("gui_atlas", "machine_lamps"), use_unscaled_time = true, fps = 8 },
    };

    /// <summary>
    /// The outline is two crossed bars, each drawn in by 1 on the other's sides, which leaves the
    /// corner points free. The light keeps 14 - 1 - 12 = 1 unit of height. With a star the label
    /// starts at 9 instead of 0 to make room for it.
    /// </summary>
    private static GachaRemainingTab Tab(Image? star = null)
    {
        var tab = new GachaRemainingTab { label = Text.Body("", Align.Centre), tab = new(), light = new() };
        _ = new SceneObject("tab")
        {
            Rectangle.At(0, 0, 18, 14), tab, Skin.Fill(Tone.Outline).Fill(1, 0, 1, 0, "high"),
            Skin.Fill(Tone.Outline).Fill(0, 1, 0, 1, "wide"), tab.tab.Fill(1, 1, 1, 1, "face"), tab.light.Fill(1, 1, 1, 12, "light"),
            star?.In(1, 0, 10, 14, "star"), tab.label.Fill(star == null ? 0 : 9, 1, 0, 0, "label"),
        };
        // GachaRemainingTab.Init looks for the tip on the face image and fails without it.
        tab.tab.Owner.Add(new TappedTip());
        return tab;
    }
}
