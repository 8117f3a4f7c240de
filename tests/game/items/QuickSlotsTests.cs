/*
 * Plays the row of item slots in the running game, through real taps and holds. Fill comes first
 * in each test, because it starts the game and sets the contents of the bag; SetOut then leaves
 * home where a test needs a map. The checks compare the icons on screen (Row) with the items in
 * the profile (Bag), which must agree after a frame. An item may leave the bag only when it took
 * effect, so many tests look for refusals that cost nothing.
 */
using Engine;
using Vostle;

namespace Tests;

public sealed class QuickSlotsTests : GameFixture
{
    private static QuickSlots Slots => Objects.Find<QuickSlots>()!;

    /// <summary>
    /// Icons already destroyed may still be among the children and are left out.
    /// </summary>
    private static List<ItemType> Row => [.. Slots.item_list.container.Children.Where(icon => icon.Exists()).Select(icon => icon.Get<ItemIconlistItem>()!.GetItem().item_type)];

    private static List<ItemType> Bag => [.. Profile.data.item_inventory.Select(item => item.item_type)];

    /// <summary>
    /// The last frame lets the row catch up with the bag; without it the slots could still show
    /// what was there before.
    /// </summary>
    private void Fill(params ItemType[] items)
    {
        Play();
        Uncover();
        Profile.data.item_inventory.Clear();
        foreach (var item in items) Profile.AddItemToInventory(new(item), ItemSourcesAndSinks.DROP);
        host.Frame();
    }

    private void SetOut()
    {
        Scene.fast_travel_ui.GoToFirstMap();
        // All three conditions have to hold together: usable slots, a finished transition and a
        // party on the map.
        Assert.True(host.RunUntil(() => Slots.CanUseItems() && !Scene.world_generator.IsTransitioning() && HasParty, 5));
    }

    /// <summary>
    /// The slot is an index into the container's children, so it shifts once an item has been used
    /// up and its icon is gone.
    /// </summary>
    private void Tap(int slot)
    {
        host.Tap(Slots.item_list.container.Children[slot]);
        host.Frame();
    }

    [Fact]
    public void A_tap_uses_only_the_tapped_item()
    {
        Fill(ItemType.MEDIUM_ATK_POTION, ItemType.LESSER_BANISH_SCROLL, ItemType.MEDIUM_ATK_POTION);
        var first = Profile.data.item_inventory[0];
        // CanUseItems is false at this point, and yet the attack potion tapped next is used.
        Assert.False(Slots.CanUseItems());
        Tap(2);
        Assert.Equal([ItemType.MEDIUM_ATK_POTION, ItemType.LESSER_BANISH_SCROLL], Bag);
        // Two equal potions are in the bag, so comparing types would not tell which one went. The
        // instance shows that the first stayed.
        Assert.Same(first, Profile.data.item_inventory[0]);
        Assert.Equal(Bag, Row);
        Assert.Single(Slots.item_impls);
        Assert.Single(Objects.FindAll<GlobalStatusEffectsViewItem>());

        // Keeps the party from falling while the potion runs for its full time.
        Scene.GetPlayerParty()!.SetInvulnerable(true);
        host.Run(29);
        Assert.Single(Slots.item_impls);
        // New monsters' cards hold the time.
        Assert.True(host.RunUntil(static () => Slots.item_impls.Count == 0, 60));
        // The potion's entry on screen may outlast the potion itself by a moment.
        host.Run(0.5f);
        Assert.Empty(Objects.FindAll<GlobalStatusEffectsViewItem>());
        Assert.Empty(Scene.world.atk_multi.modifiers);
    }

    [Fact]
    public void The_row_follows_the_bag_at_once()
    {
        Fill(ItemType.SMALL_HP_POTION, ItemType.MEDIUM_ATK_POTION, ItemType.LARGE_HP_POTION);
        Tap(0);
        Assert.Equal([ItemType.MEDIUM_ATK_POTION, ItemType.LARGE_HP_POTION], Row);
        Profile.AddItemToInventory(new(ItemType.REVIVE), ItemSourcesAndSinks.DROP);
        // One frame is enough: the row closes the gap and puts the new item at its end.
        host.Frame();
        Assert.Equal([ItemType.MEDIUM_ATK_POTION, ItemType.LARGE_HP_POTION, ItemType.REVIVE], Row);
    }

    [Theory]
    [InlineData(ItemType.LESSER_STUN_SCROLL, "No enemy\nis near")]
    [InlineData(ItemType.LESSER_BANISH_SCROLL, "No one near\nto banish")]
    public void A_scroll_is_kept_until_an_enemy_is_near(ItemType scroll, string answer)
    {
        Fill(scroll);
        SetOut();
        // The list is copied first, since deaths may change the world's characters during the
        // loop. With every monster dead, the scroll has no target.
        foreach (var enemy in Scene.world.characters.Where(static one => one.allegiance == CharacterAllegiance.MONSTER).ToList()) enemy.TakeDamage(new(1e9f, DamageType.NONE, DamageElement.NONE) { is_unavoidable = true }, false, false, null);
        host.Run(0.5f);
        Tap(0);
        // The refusal must both explain itself and leave the scroll in the bag.
        Assert.Equal((answer, 1), (Objects.Find<FloatyText>()?.text.Text, Bag.Count));
        Assert.True(host.RunUntil(static () => IsFighting, 90));
        // A first tap may answer the guide.
        Assert.True(host.RunUntil(() =>
        {
            // Taps only while the scroll is left, because an empty row has no child 0 to tap.
            if (Bag.Count > 0) Tap(0);
            return Bag.Count == 0;
        }, 3));
    }

    [Fact]
    public void The_third_party_is_revived_while_the_second_is_locked()
    {
        Fill(ItemType.REVIVE);
        var (data, party) = (Profile.data, Scene.GetPlayerParty()!);
        // Only the third team is bought. The swap below then moves the playing party's data to
        // index 2 and makes it active, so the revival has to find its fallen member past a locked
        // team.
        data.shop_state.purchase_history.Add(new() { product_id = "third_team" });
        (data.parties[0], data.parties[2], data.active_party_id) = (data.parties[2], data.parties[0], PartyID.PARTY_2);
        var fallen = party.members[^1];
        fallen.TakeDamage(new(1e9f, DamageType.NONE, DamageElement.NONE) { is_unavoidable = true }, false, false, null);
        Tap(0);
        host.Tap(Objects.Find<Inventory>()!.grid.Shown[0]);
        host.Frame();
        // Compared by instance, because that is the lasting monster, whereas its member on the
        // field may be a new object.
        Assert.Contains(party.members, member => member.instance == fallen.instance);
    }

    [Fact]
    public void A_held_item_is_explained_and_not_used()
    {
        Fill(ItemType.SMALL_ATK_SPEED_POTION);
        SetOut();
        host.Pointer = 0;
        var bottle = Slots.item_list.container.Children[0];
        host.Hold(bottle, 1);
        host.Frame();
        // Line breaks are removed, so the check does not depend on where the text wraps.
        Assert.StartsWith("Small Speed Potion:", Objects.Find<Tooltip>()!.text.Text.Replace("\n", ""));
        Assert.Single(Bag);
        host.Run(0.5f);
        Assert.Null(Objects.Find<Tooltip>());
        // An ordinary tap must still work after the hold, so the hold has not left the slot
        // blocked.
        Tap(0);
        Assert.Empty(Bag);
    }

    /// <summary>The fight goes on meanwhile. Whoever turns back keeps the bottle.</summary>
    [Fact]
    public void A_revival_asks_for_whom_and_leads_to_the_party()
    {
        Fill(ItemType.REVIVE);
        var party = Scene.GetPlayerParty()!;
        var fallen = party.members[^1];
        fallen.TakeDamage(new(1e9f, DamageType.NONE, DamageElement.NONE) { is_unavoidable = true }, false, false, null);
        Tap(0);
        Assert.False(Pauser.instance.IsPaused());
        // Going back instead of choosing closes the list, keeps the item and shows the party.
        host.Tap(Objects.Find<Inventory>()!.back_button.Owner);
        host.Frame();
        Assert.Equal([ItemType.REVIVE], Bag);
        Assert.NotNull(Objects.Find<PartyMembersList>());

        // The second attempt starts from the buildings, which shows that a revival leads to the
        // party from another page as well.
        Scene.work_area.GoToBuildingsScene();
        host.Frame();
        Tap(0);
        host.Tap(Objects.Find<Inventory>()!.grid.Shown[0]);
        host.Frame();
        Assert.Empty(Bag);
        // Health is full at once, while the return to the field is given a second.
        Assert.Equal(fallen.instance.max_hp, fallen.instance.hp);
        host.Run(1);
        Assert.Contains(party.members, member => member.instance == fallen.instance);
        Assert.NotNull(Objects.Find<PartyMembersList>());
    }

    /// <summary>Whoever reaches for a revival at the sight of the defeat comes too late, but loses nothing.</summary>
    [Fact]
    public void Nobody_is_revived_on_the_way_home()
    {
        Fill(ItemType.MEGA_REVIVE, ItemType.REVIVE_AND_HP, ItemType.REVIVE);
        Fall();
        Assert.True(host.RunUntil(static () => Scene.is_respawning, 2));
        // Since nothing may be used up, the slots keep their places and 0, 1 and 2 stay valid.
        Tap(0);
        Tap(1);
        Tap(2);
        // Even a monster picked from the list is not revived once the respawn has begun.
        host.Tap(Objects.Find<Inventory>()!.grid.Shown[0]);
        host.Frame();
        Assert.True(Scene.is_respawning);
        Assert.Equal([ItemType.MEGA_REVIVE, ItemType.REVIVE_AND_HP, ItemType.REVIVE], Bag);
    }

    [Fact]
    public void A_revival_is_kept_while_all_are_well()
    {
        Fill(ItemType.MEGA_REVIVE, ItemType.REVIVE_AND_HP, ItemType.REVIVE);
        // Makes sure that the party is at home, where the refusal has to say that nobody has
        // fallen.
        Assert.True(Scene.world.GetCurrentChunk()!.idx.IsHome());
        for (int i = 0; i < 3; i++) Tap(i);
        Assert.Equal([ItemType.MEGA_REVIVE, ItemType.REVIVE_AND_HP, ItemType.REVIVE], Bag);
        Assert.Equal("Nobody has\nfallen", Objects.Find<FloatyText>()!.text.Text);
    }

    [Fact]
    public void The_list_of_the_fallen_closes_when_they_stand_up_at_home()
    {
        Fill(ItemType.REVIVE);
        Fall();
        Assert.True(host.RunUntil(static () => Scene.is_respawning, 2));
        Tap(0);
        Assert.NotNull(Objects.Find<Inventory>());
        // The respawn finishes while the list is open. The list then has to give way to the party
        // by itself, with the item unspent.
        Assert.True(host.RunUntil(static () => HasParty, 10));
        host.Run(0.1f);
        Assert.NotNull(Objects.Find<PartyMembersList>());
        Assert.Equal([ItemType.REVIVE], Bag);
    }

    [Fact]
    public void What_has_no_effect_stays()
    {
        Fill(ItemType.LESSER_BANISH_SCROLL);
        // Marks the party as dead by its flag alone, without a real defeat and the respawn that
        // would follow.
        Scene.GetPlayerParty()!.is_dead = true;
        Tap(0);
        Assert.Equal([ItemType.LESSER_BANISH_SCROLL], Bag);
    }

    /// <summary>A choice is told before the row is itself again, a refusal afterwards.</summary>
    [Fact]
    public void Somebody_else_may_ask_for_an_item()
    {
        Fill(ItemType.LARGE_HP_POTION, ItemType.GREATER_FIRE_SCROLL);
        var answers = new List<(ItemType?, QuickSlotsMode)>();
        // Asks for a scroll and notes each answer with the mode in force at the moment of the
        // callback. The wait lets the row settle before the next tap.
        void Ask()
        {
            Slots.StartSelectionMode(item => answers.Add((item?.item_type, Slots.mode)), item => ItemDefStore.Get(item.item_type).category == ItemCategory.SCROLL);
            host.Run(0.5f);
        }
        Ask();
        Tap(0);
        // The potion fails the condition, so tapping it neither answers nor ends the selection.
        Assert.Empty(answers);
        Tap(1);
        host.Run(0.5f);
        Ask();
        // A tap away from the row calls the selection off, which is told as a null item.
        host.Tap(new System.Numerics.Vector2(270, 700));
        host.Frame();
        Assert.Equal([(ItemType.GREATER_FIRE_SCROLL, QuickSlotsMode.SELECTOR), (null, QuickSlotsMode.REGULAR)], answers);
        // Choosing only names an item; nothing is taken from the bag.
        Assert.Equal(2, Bag.Count);
    }
}
