/*
 * Registers the page and its three explanation rows as templates. Build first makes the controls,
 * because several are shared: the same picture and level label serve the headshot and the feast.
 * It then hands them to one CharacterInfo component and places them at fixed coordinates. The
 * helpers below return the component that CharacterInfo works with rather than the button or view
 * it sits on, and its Owner leads back to that object.
 */
using Engine;

namespace Vostle;

/// <summary>The monster's page: its picture and numbers, below them the list of its traits, and the buttons for party and level at the lower edge.</summary>
[Content]
public static class CharacterInfoTemplate
{
    /// <summary>
    /// All in layout units. The card starts at 8 and ends at 8 + 254 = 262. A page of numbers
    /// starts at 73 and ends at 73 + 119 = 192, just short of the lock button at 194.
    /// </summary>
    private const int width = 254, page_width = 119, page_height = 27;

    public static void Register()
    {
        Templates.Register("character_info_scene", Build);
        // "dummy" gives the template "dummy_explanation" with the text "DUMMY_EXPLANATION". Each
        // pass has its own variable, so each function keeps its own name, and the text is looked
        // up when the function runs.
        foreach (string about in (string[])["dummy", "lesser_dummy", "accursed"])
            Templates.Register(about + "_explanation", () => Explanation(Texts.Get(about.ToUpperInvariant() + "_EXPLANATION")));
    }

    private static SceneObject Build()
    {
        var (card, picture, level, health) = (Skin.Card(), new Image(), Text.Body("", color: Tone.Bright), Bars.Health());
        var portrait = new CharacterPortrait { image = picture };
        var headshot = new CharacterHeadshot { portrait = portrait, level_text = level, health_bar = health };
        var stats = Stats();
        // Three rows of two lines fill it to the pixel.
        var body = Lists.Down(0);
        // The width is fixed and the height follows the rows in the column, so the list grows with
        // the number of traits.
        var traits = new SceneObject("traits") { new Rectangle { SizeOffset = new(width, 0), Fit = Fit.Height }, new Column() };
        var trait_list = new TraitList { item_fab = Templates.Get("trait_row"), empty_slot_fab = Templates.Get("trait_row_empty"), container = traits };
        body.Content!.Add(traits);

        // "LOCK" and "0" are only starting texts: SyncLockButton and SyncVaultButtons overwrite
        // them.
        var (lock_icon, lock_text, vault_price) = (Icon.Lock, Caption("LOCK"), Caption("0"));
        var (back, lock_button) = (Buttons.Back(), Buttons.Tool(Line.Stack(lock_icon, lock_text)));
        var forget = Buttons.Door(Line.Stack(Icon.Of("forget"), Caption("FORGET")));
        var vault = Buttons.Asking(
            ButtonColor.PLUM, Line.Stack(Icon.Of("vault"), Line.Of(Icon.Gems, vault_price)), Line.Stack(Icon.Of("vault"), Caption("SURE?")));
        var unvault = Buttons.Door(Line.Stack(Icon.Of("vault"), Caption("TAKE")));
        var (fuse, level_button, feast) = (Fuse(), LevelButton.MakeWide(), LevelFeast.Make(picture, level));
        // Must sit on the button's own object, where SyncVaultButtons looks for it to set the
        // price.
        vault.Owner.Add(new VaultButton { price_text = vault_price });
        var (equip, replace) = (NeedsHome(Icon.Of("plus"), "Join team"), NeedsHome(Icon.Of("cycle"), "Swap"));
        // Two pairs share a place: vault and unvault at (227, 228), equip and replace at (42,
        // 366). This works because CharacterInfo shows at most one of each pair; whoever changes
        // those conditions must move the buttons as well. The feast has the same place and size as
        // the headshot, 58 by 51 at (11, 202).
        return new("")
        {
            Rectangle.Fill(), new FabScene(), headshot, trait_list,
            new CharacterInfo
            {
                back_button = back, card = card, headshot = headshot, stats = stats, level_button = level_button, level_feast = feast, fuse_button = fuse,
                equip_button = equip, replace_button = replace, unlearn_button = forget,
                lock_button = lock_button, lock_text = lock_text, lock_icon = lock_icon, vault_button = vault, unvault_button = unvault,
                body_container = body.Content, trait_list = trait_list, core_list_item_fab = Templates.Get("ability_row"),
                dummy_explanation_fab = Templates.Get("dummy_explanation"), lesser_dummy_explanation_fab = Templates.Get("lesser_dummy_explanation"),
                accursed_explanation_fab = Templates.Get("accursed_explanation"),
            },
            card.At(8, 198, width, 58, "card"),
            new SceneObject("headshot") { Rectangle.At(11, 202, 58, 51), portrait, MonsterWindow.Living(picture).Fill(), health.At(1, 45, 56, 5, "health") },
            stats.name_text.At(74, 203, 118, 10, "name"), new SceneObject("kind")
            {
                Rectangle.At(74, 215, 106, 10), new Row { Spacing = 6 }, level.Free("level"), stats.tribe_name_text.Free("tribe"),
            },
            stats.dots.Select(static (dot, i) => dot.At(182 + i * 7, 217, 3, 3, "dot")), stats.Owner,
            lock_button.At(194, 202, 33, 25), forget.At(227, 202, 33, 25), fuse.At(194, 228, 33, 25), vault.At(227, 228, 33, 25), unvault.At(227, 228, 33, 25),
            body.At(8, 257, width, 108),
            back.At(8, 366, 26, 23, "back_button"), equip.At(42, 366, 90, 23, "equip_button"), replace.At(42, 366, 90, 23, "replace_button"),
            level_button.At(140, 366, 121, 23), feast.At(11, 202, 58, 51, "feast"),
        };
    }

    private static Label Caption(string text) => Text.Caption(text, Align.Centre, Tone.Main);

    private static RequireHomeButton NeedsHome(Image icon, string text)
    {
        var label = Text.Ringed(text);
        var button = Buttons.Door(icon, label);
        var needs_home = new RequireHomeButton
        {
            text = label, icon = icon, face = button.Get<RaisedFace>(), overlay_highlighter_fab = Templates.Get("overlay_highlighter"),
        };
        // Put on the button's own object, so that turning off Owner hides the whole button and
        // Get<QVButton> finds it from here.
        button.Owner.Add(needs_home);
        return needs_home;
    }

    private static FuseButton Fuse()
    {
        var (icon, padlock) = (Icon.Of("fus"), Icon.Lock);
        var fuse = new FuseButton { icon = icon, lock_icon = padlock };
        Buttons.Door(Line.Stack(icon, padlock, Caption("FUSE"))).Owner.Add(fuse);
        return fuse;
    }

    private static CharacterStatsPager Stats()
    {
        var view = Lists.Right(0);
        // The pager turns whole pages by the wheel, so the view must not scroll by it as well.
        view.WheelSensitivity = 0;
        // The order counts: the pager takes them below as VIT, STR, INT, SPD and FUS.
        Label[] numbers = [.. Enumerable.Range(0, 5).Select(static _ => Text.Body("", Align.Top))];
        var (rarity, tribe, badge) = (Text.Body(), Text.Body("", color: Tone.Quiet), Icon.Picture("party_badge_0"));
        // Labels are 25 wide but 24 apart, so neighbours overlap by one unit. They start at -1,
        // 23, 47, 71 and 95, and the last ends at 120, which centres the row on a page of 119.
        view.Content!.Add(new SceneObject("numbers")
        {
            Rectangle.At(0, 0, page_width, page_height), numbers.Select(static (number, i) => number.At(i * 24 - 1, 4, 25, 20, "number")),
        });
        view.Content.Add(new SceneObject("kind")
        {
            Rectangle.At(0, 0, page_width, page_height), rarity.At(5, 4, 80, 10), tribe.At(5, 15, 112, 10), badge.In(98, 3, 18, 11),
        });
        // The pager reads its page width from this rectangle when it is created, so the size is
        // set before the pager is added. At 119, the second page rests at X = -119, and a page
        // turns once it is moved by more than a quarter, 29.75.
        _ = view.At(73, 226, page_width, page_height, "stats");
        // The name, the tribe beside the level and the dots are made here but stay outside the
        // view, so that they don't scroll; Build places them.
        var pager = new CharacterStatsPager
        {
            view = view, name_text = Text.Title(), rarity_text = rarity, tribe_text = tribe, tribe_name_text = Text.Body("", color: Tone.Quiet),
            party_icon = badge, party_sprites = MonsterTileTemplate.PartyBadges,
            vit_text = numbers[0], str_text = numbers[1], int_text = numbers[2], spd_text = numbers[3], fus_text = numbers[4],
            dots = [Skin.Fill(Tone.Row), Skin.Fill(Tone.Row)],
        };
        // The pager relies on this one: it fills the tip in Init and hides it when a page turns.
        numbers[4].Owner.Add(new Tooltipped());
        view.Owner.Add(Skin.Fill(Tone.RowDark));
        view.Owner.Add(pager);
        return pager;
    }

    /// <summary>
    /// The lines get 254 - 31 = 223 units, which leaves room for the sign, whose right edge is at 6
    /// + 12 = 18.
    /// </summary>
    private static SceneObject Explanation(string text) =>
        TextRow.Make(Skin.Hollow(), width, 25, 6, 0, TextRow.Lines(Text.Lines(text), width - 31, "text")).With(Sign());

    private static SceneObject Sign()
    {
        var sign = Skin.Of("button_blue_pressed").At(6, 4, 12, 12, "sign");
        // Keeps the sign out of the row's layout, so that it stays at (6, 4).
        sign.Get<Rectangle>()!.InLayout = false;
        return sign.With(Icon.Info.In(0, 0, 12, 12, "i"));
    }
}
