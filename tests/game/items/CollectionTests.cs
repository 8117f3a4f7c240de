/*
 * Plays through the monster list as a player would: sorting, choosing, selling, buying room,
 * vaulting, reviving and dragging. A test starts with Begin, fills the profile, opens the list
 * through WorkArea and runs the host so that the screen is built before it is touched. Taps go
 * through the host to real places on the screen, and results are read from the profile or from the
 * tiles shown. The grid holds tiles only for what is in view, so Listed and TileOf see no monster
 * that is scrolled away.
 */
using System.Numerics;
using Engine;
using Vostle;

namespace Tests;

public sealed class CollectionTests : GameFixture
{
    private static Inventory Screen => Objects.Find<Inventory>()!;

    private static WorkArea WorkArea => Objects.Find<WorkArea>()!;

    /// <summary>
    /// Shown is keyed by cell number, so sorting by key gives the order on the screen. Cells
    /// without a monster, such as free places and the expander, drop out through OfType.
    /// </summary>
    private static IEnumerable<CharacterInstance> Listed =>
        Screen.grid.Shown.OrderBy(cell => cell.Key).Select(cell => cell.Value.Get<CharacterInventoryListItem>()).OfType<CharacterInventoryListItem>().Select(tile => tile.GetCharacterInstance());

    /// <summary>At home, with nothing before the screen.</summary>
    private void Begin()
    {
        PlayAtHome();
        Uncover();
    }

    private void Tap(CharacterInstance monster)
    {
        // The frame after the tap lets the screen take it in; a test that wants two taps in one
        // frame calls the host itself.
        host.Tap(TileOf(monster));
        host.Frame();
    }

    /// <summary>
    /// Single throws if the monster has no tile in view, or more than one.
    /// </summary>
    private static SceneObject TileOf(CharacterInstance monster) =>
        Screen.grid.Shown.Values.Single(cell => cell.Get<CharacterInventoryListItem>()?.GetCharacterInstance() == monster);

    private void Tap(QVButton button)
    {
        host.Tap(button.Owner);
        host.Frame();
    }

    [Fact]
    public void A_capture_joins_the_open_list_at_its_place_and_takes_a_free_one()
    {
        Begin();
        var (strong, weak) = (Catch(level: 30), Catch(level: 3));
        Profile.SetPreferredInventorySort("default", InventorySort.LVL);
        WorkArea.GoToRegularInventoryScene();
        host.Frame();
        // The count includes free places, so it must stay the same when a capture fills one of
        // them.
        int cells = Screen.grid.Count;
        var caught = Catch(level: 10);
        Assert.Equal([strong, caught, weak], Listed);
        Assert.Equal(cells, Screen.grid.Count);
        Assert.True(weak.first_seen_time > 0);

        // The sort order is kept for each purpose by name, so the "revive" list needs its own
        // setting, made before it opens.
        Profile.SetPreferredInventorySort("revive", InventorySort.LVL);
        WorkArea.GoToSingleCharacterSelectorScene([new(InventoryFilterID.UNEQUIPPED)], [], static _ => { }, null, false, "revive");
        host.Frame();
        var last = Catch(level: 20);
        Assert.Equal([strong, last, caught, weak], Listed);
    }

    [Fact]
    public void The_newest_capture_stands_first()
    {
        Begin();
        CharacterPersonality[] caught = [CharacterPersonality.RAT, CharacterPersonality.EAGLE, CharacterPersonality.OCTOPUS];
        foreach (var kind in caught)
        {
            Profile.AddCharacterToInventory(Profile.CreateCharacter(CharacterDefStore.Get(kind), true, 1, null), CharacterSourcesAndSinks.DROP, true);
            // Sets the captures a second apart, so that they don't all arrive at the same moment.
            host.Run(1);
        }
        WorkArea.GoToRegularInventoryScene();
        host.Frame();
        Assert.Equal(caught.Reverse(), Listed.Select(static monster => monster.def.personality));
    }

    [Fact]
    public void Who_is_sold_on_arrival_leaves_the_open_list_and_nobody_stays_new()
    {
        Begin();
        var kept = Catch(CharacterPersonality.GRIFFIN);
        WorkArea.GoToRegularInventoryScene();
        host.Frame();
        int cells = Screen.grid.Count;
        // Selling on arrival is switched on only now, so that the griffin caught before stays and
        // the rat alone is sold.
        Profile.data.auto_sell_enabled = true;
        var sold = Profile.CreateCharacter(CharacterDefStore.Get(CharacterPersonality.RAT), true, 1, null);
        Profile.AddCharacterToInventory(sold, CharacterSourcesAndSinks.OFFLINE_PROGRESS, true);
        Assert.DoesNotContain(sold, Profile.data.character_inventory);
        Assert.Equal([kept], Listed);
        Assert.Equal(cells, Screen.grid.Count);

        var mark = TileOf(kept).Get<CharacterInventoryListItem>()!.new_label;
        // The mark of a new monster is still there after 119 seconds and gone after 121.
        host.Run(119);
        Assert.True(mark.Active);
        host.Run(2);
        Assert.False(mark.Active);
    }

    [Fact]
    public void Closed_doors_say_what_opens_them()
    {
        Begin();
        WorkArea.GoToRegularInventoryScene();
        host.Frame();
        List<string> told = [];
        foreach (var door in (QVButton[])[Screen.sell_button, Screen.vault_button])
        {
            Tap(door);
            var hint = Objects.FindAll<FloatyText>().Last();
            told.Add(hint.text.Text);
            var place = hint.Get<Rectangle>()!;
            // The distance from the middle plus half the width is where the hint's outer edge
            // lies; it may reach 135 to either side.
            Assert.InRange(MathF.Abs(place.Anchored.X) + place.Size.X / 2, 0, 135);
            host.Run(0.6f);
        }
        Assert.Equal([BuildingHelpers.GetLocalizedName(BuildingID.MERCHANT) + "\nLVL 1", "Dimension > 1"], told);
    }

    [Fact]
    public void Only_what_was_chosen_is_sold()
    {
        Begin();
        Build(BuildingID.MERCHANT);
        CharacterInstance locked = Catch(), kept = Catch(), fusing = Catch(), a = Catch(level: 40), b = Catch(level: 20);
        locked.is_locked = true;
        Profile.data.fusion_target_id = fusing.id;
        // The worth is worked out before the sale, while both monsters still belong to the player.
        long gold = Profile.data.gold, worth = a.GetSellPrice() + b.GetSellPrice();
        WorkArea.GoToRegularInventoryScene();
        host.Frame();
        Tap(Screen.sell_button);
        host.Run(0.5f);

        // The locked monster and the fusion target aren't offered for sale, and the higher levels
        // stand last.
        Assert.Equal([kept, b, a], Listed);
        Assert.False(Screen.confirm_button.IsInteractable);
        // The second tap on kept lets it go again, so the total covers a and b alone.
        foreach (var monster in (CharacterInstance[])[a, kept, b, kept]) Tap(monster);
        Assert.Equal(NumberAbbreviator.Suffix(worth, 3), Screen.total_text.Text);
        Tap(Screen.confirm_button);
        Assert.Equal(gold + worth, Profile.data.gold);
        Assert.DoesNotContain(Profile.data.character_inventory, monster => monster == a || monster == b);
        Assert.Equal("Inventory", Screen.title_text.Text);
        Assert.Equal([fusing, kept, locked], Listed);
    }

    [Fact]
    public void Who_lies_below_the_total_is_not_sold_by_a_press_on_it()
    {
        Begin();
        Build(BuildingID.MERCHANT);
        for (int i = 0; i < 20; i++) Catch();
        WorkArea.GoToRegularInventoryScene();
        host.Frame();
        Tap(Screen.sell_button);
        host.Run(0.5f);
        // Twenty monsters make the list long enough to scroll, and halfway down there are tiles
        // behind the total. A press that went through would choose one and change the 0.
        Screen.view.NormalizedPosition = new(0, 0.5f);
        host.Run(0.5f);
        host.Tap(Ui.Centre(Screen.total_row) + new Vector2(50, 0));
        host.Frame();
        Assert.Equal("0", Screen.total_text.Text);
    }

    [Fact]
    public void A_grey_tile_can_be_chosen_only_once_another_one_is_let_go()
    {
        Begin();
        var (a, b) = (Catch(), Catch());
        // The rule allows a monster while nothing is chosen or if it is chosen itself. So b is
        // refused while a is held, and accepted after the second tap on a.
        WorkArea.GoToInventoryScene([new()], "trait_level", [], 1, static _ => { }, null, (item, chosen) => chosen.Count < 1 || chosen.Contains(item), static chosen => chosen.Count == 1);
        host.Run(0.5f);
        Tap(a);
        Tap(b);
        Assert.Equal([a], Screen.GetSelected());
        Tap(a);
        Tap(b);
        Assert.Equal([b], Screen.GetSelected());
    }

    [Theory]
    [InlineData("tribute", "NEW")]
    [InlineData("rarifier", "NEW")]
    [InlineData("trait_level", "RARITY ASC")]
    [InlineData("character_level", "RARITY ASC")]
    [InlineData("learn", "RARITY ASC")]
    [InlineData("revive", "RARITY")]
    [InlineData("replace", "RARITY")]
    [InlineData("fusion", "FUS")]
    public void Each_list_opens_in_its_own_order(string purpose, string order)
    {
        Begin();
        WorkArea.GoToInventoryScene([new()], purpose, [], 1, static _ => { }, null, null, null);
        host.Frame();
        // The label on the sort button names the order in use, and no preference was set before.
        Assert.Equal(order, Screen.sort_button.Owner.GetInAll<Label>()!.Text);
    }

    [Fact]
    public void A_price_is_not_paid_while_another_finger_takes_a_monster_back()
    {
        Begin();
        var (a, b) = (Catch(), Catch());
        int paid = 0;
        WorkArea.GoToInventoryScene([new()], "trait_level", [], 2, chosen => paid = chosen.Count, null, null, static chosen => chosen.Count == 2);
        host.Frame();
        Tap(a);
        Tap(b);
        host.Run(0.5f);
        // This goes to the host without a frame, so taking b back and pressing the button fall
        // into the same frame. The button was still lit for two monsters, but only one is left,
        // and nothing may be paid.
        host.Tap(TileOf(b));
        Tap(Screen.confirm_button);
        Assert.Equal(0, paid);
        Tap(b);
        Tap(Screen.confirm_button);
        Assert.Equal(2, paid);
    }

    [Fact]
    public void A_mouse_that_rests_on_a_picture_is_told_who_it_is_and_can_still_choose_it()
    {
        Begin();
        var rat = Catch(CharacterPersonality.RAT);
        WorkArea.GoToInventoryScene([new()], "trait_level", [], 1, static _ => { }, null, null, null);
        host.Run(1);
        var picture = TileOf(rat).Child("portrait")!;
        // Hovering needs a mouse, as the pointer has to rest on the picture without pressing it.
        host.Pointer = Input.Mouse;
        host.MovePointer(Ui.Centre(picture));
        host.Run(1);
        Assert.Equal("Rat", Objects.Find<Tooltip>()?.text.Text.Trim());
        // The tooltip is still open here and must not catch the tap meant for the picture below
        // it.
        host.Tap(picture);
        host.Frame();
        Assert.Equal([rat], Screen.GetSelected());
    }

    [Fact]
    public void More_room_is_bought_at_the_end_of_the_list()
    {
        Begin();
        Profile.data.gems = 60;
        // The 0 opens the list scrolled to its end, where the expander takes the last cell.
        WorkArea.GoToRegularInventoryScene(0);
        host.Frame();
        int cells = Screen.grid.Count;
        var button = Screen.grid.Shown[cells - 1].Get<InventoryExpanderSlot>()!.upgrade_button;
        Tap(button);
        // The first step costs 50 of the 60 gems and adds three places, so the expander moves from
        // cell cells - 1 to cells + 2. The next costs 100, which the 10 gems left can't pay.
        Assert.Equal((10L, 1, cells + 3), (Profile.data.gems, Profile.data.inventory_expander_level, Screen.grid.Count));
        var next = Screen.grid.Shown[cells + 2].Get<InventoryExpanderSlot>()!;
        Assert.Equal(("+4 slots", "100", false), (next.num_slots_label.Text, next.price_view.text.Text, next.upgrade_button.IsInteractable));
    }

    [Fact]
    public void The_vault_takes_a_monster_after_a_question_and_gives_it_back_without_one()
    {
        Begin();
        Profile.data.gems = 100;
        // The vault's closed door asks for "Dimension > 1", so the player's progress is set far
        // enough to open it.
        Profile.data.mono_furthest_map_reached_idx = new(1, 0, WorldID.REGULAR);
        var monster = Catch();
        WorkArea.GoToCharacterInfoScene(monster, PartyID.NONE, static () => WorkArea.GoToRegularInventoryScene());
        host.Run(1);
        Assert.Equal("4", Objects.Find<VaultButton>()!.price_text.Text);
        // The place is taken once and tapped three times: the first tap brings up the question,
        // the second answers it in the same spot, and the third takes the monster out. Only
        // putting it in costs the 4 gems.
        var place = Ui.Centre(Objects.Find<CharacterInfo>()!.vault_button.Owner);
        var vaulted = new List<int>();
        for (int i = 0; i < 3; i++)
        {
            host.Tap(place);
            host.Run(1);
            vaulted.Add(VostleUtil.GetVault().GetContents().Count);
        }
        Assert.Equal([0, 1, 0], vaulted);
        Assert.Equal(96, Profile.data.gems);
    }

    /// <summary>Coming back from a monster's own page, the player goes on where they were.</summary>
    [Fact]
    public void A_bag_of_thousands_keeps_only_what_is_in_view()
    {
        Begin();
        for (int i = 0; i < 1200; i++) Catch(level: 1 + i % 50);
        WorkArea.GoToRegularInventoryScene(0.5f);
        // The list marks monsters as seen also where it isn't in view.
        Assert.True(Profile.data.character_inventory[990].first_seen_time > 0);
        for (int i = 0; i < 30; i++)
        {
            host.Frame();
            // However many monsters there are, the grid may hold no more than 14 cells at a time,
            // also while it is moving.
            Assert.InRange(Screen.grid.Shown.Count, 6, 14);
            if (i == 0) Assert.Equal(0.5f, Screen.view.NormalizedPosition.Y, 0.01f);
            // The speed is set anew in each frame to keep the list rushing on; the position is
            // therefore compared in the first frame only.
            Screen.view.Velocity = new(0, -5000);
        }
        Assert.InRange(Screen.view.NormalizedPosition.Y, 0.5f, 1);
    }

    /// <summary>However often the party changes.</summary>
    [Fact]
    public void Whoever_falls_can_be_revived_at_once()
    {
        Begin();
        var party = Scene.GetPlayerParty()!;
        WorkArea.GoToSingleCharacterSelectorScene([new(InventoryFilterID.DEAD)], [], static _ => { }, null, false, "revive");
        // The open list hears of three party changes. If each made it listen once more, the one
        // who falls below could be listed several times.
        for (int i = 0; i < 3; i++) Profile.on_change_active_party.Raise(0);
        host.Frame();
        Assert.Empty(Listed);
        var fallen = party.members[^1];
        fallen.TakeDamage(new(1e9f, DamageType.NONE, DamageElement.NONE) { is_unavoidable = true }, false, false, null);
        // No frame runs between the blow and this check, so the list has to take in the fallen
        // monster at once.
        Assert.Equal([fallen.instance], Listed);
    }

    [Fact]
    public void A_tile_on_the_finger_is_dropped_on_another()
    {
        Begin();
        var (toad, eagle) = (Catch(), Catch(CharacterPersonality.EAGLE));
        WorkArea.GoToRegularInventoryScene();
        host.Run(0.2f);
        var dropped = new List<CharacterInstance?>();
        foreach (var target in (CharacterInstance[])[eagle, toad])
        {
            host.Press(Middle(toad));
            host.Frame();
            // The proxy is made by hand while the finger is down, and reports to dropped the
            // monster it is let go on. Let go on its own tile, it reports null.
            Templates.Make<CharacterInventoryListItemProxy>(Templates.Get("inventory_item_proxy"), EngineUtil.GetGUICanvas()!.Owner).Init(toad, dropped.Add);
            host.MovePointer(Middle(target));
            host.Frame();
            host.Release(Middle(target));
            host.Run(0.1f);
        }
        Assert.Equal([eagle, null], dropped);
        Assert.Null(Objects.Find<CharacterInventoryListItemProxy>());

        // Turns the middle of the tile from world to screen coordinates, which is what the pointer
        // works in.
        static Vector2 Middle(CharacterInstance monster) => EngineUtil.GetGUICamera()!.ToScreen(EngineUtil.GetWorldCenter(TileOf(monster).Get<Rectangle>()!));
    }
}
