/*
 * Plays through the machines of the home base: the apothecary, the alchemist's transformer,
 * condenser and rarifier, the secret lab and the selling assistant. The one test prepares the base
 * and then calls the steps in a fixed order, because they share the profile: Transform and
 * Condense use the potions that FetchBrews has left, and the counts they check hold only in this
 * order. Each step works its machine through the buttons and then checks profile and screen.
 * TapOnDark closes a dialog and proves that no highlighter is left.
 */
using Engine;
using Vostle;

namespace Tests;

/// <summary>A visit to every machine of the home base.</summary>
public sealed class MachinesRoad : Road
{
    private static BuildingsScene Base => Objects.Find<BuildingsScene>()!;

    private static AlchemistView Alchemist => Objects.Find<AlchemistView>()!;

    private static SecretLab Lab => Objects.Find<SecretLab>()!;

    /// <summary>
    /// Read anew from the profile at each use, in the order of the inventory, so Last is its last
    /// entry at that moment.
    /// </summary>
    private static IEnumerable<ItemType> Bag => Profile.data.item_inventory.Select(static item => item.item_type);

    /// <summary>
    /// Empty as long as there is no banner, so that Reach can ask again and again without a throw.
    /// </summary>
    private static string LastBanner => Objects.FindAll<Notification>() is [.., var banner] ? $"{banner.heading.Text}: {banner.description.Text}" : "";

    [Fact]
    public void From_a_brew_to_a_fusion()
    {
        foreach (var building in BuildingHelpers.building_ids) Build(building, 5);
        PlayAtHome();
        Uncover();
        Profile.data.furthest_outpost_reached_idx = new(0, 12, WorldID.REGULAR);
        Profile.data.gems = 30;
        host.Run(1);
        Press(Objects.Find<MainNav>()!.buildings_button);
        FetchBrews();
        Transform();
        Condense();
        Rarify();
        Fuse();
        LetAssistantSell();
    }

    private void Show(BuildingID building)
    {
        Base.items.Find(item => item.GetBuildingID() == building)!.SnapToVisible(false);
        host.Run(0.5f);
    }

    private void TapOnDark()
    {
        host.Tap(new System.Numerics.Vector2(20, 900));
        host.Run(0.5f);
        Assert.Empty(Objects.FindAll<OverlayHighlighter>());
    }

    /// <summary>A full bag takes no batch, not even a part of it.</summary>
    private void FetchBrews()
    {
        for (int i = 0; i < VostleProfileModel.max_num_items; i++) Profile.AddItemToInventory(new(ItemType.SMALL_HP_POTION), ItemSourcesAndSinks.DROP);
        Show(BuildingID.APOTHECARY);
        var counter = Objects.Find<ApothecaryAlert>()!;
        Press(counter.bottle_state.button, 0.1f);
        Station("no room");
        Assert.Equal("NO ROOM", Objects.Find<FloatyText>()!.Owner.GetInAll<Label>()!.Text);
        // One place is freed, and the same press now succeeds: a large item is the last in the
        // bag, and the button no longer answers.
        Profile.DepleteItem(Profile.data.item_inventory[0]);
        Press(counter.bottle_state.button);
        Assert.Equal(ItemSize.LARGE, ItemDefStore.Get(Bag.Last()).size);
        Assert.False(counter.bottle_state.button.IsInteractable);
    }

    private void Choose(QVButton place, int item)
    {
        Press(place);
        Station("what goes in");
        Press(Objects.Find<QuickSlots>()!.item_list.container.Children[item].Get<QVButton>()!);
    }

    /// <summary>Gems end its rest, once the player has pressed twice.</summary>
    private void Transform()
    {
        Show(BuildingID.ALCHEMIST);
        Press(Alchemist.backend.entrypoint_button);
        Press(Alchemist.transformer_button.button);
        var page = Alchemist.transformer_view;
        Assert.False(page.start_button.IsInteractable);
        Choose(page.in_slot_button, 0);
        Assert.Equal("ODDS\n80% - small potion\n20% - medium potion", page.results_text.Text);
        Press(page.start_button);
        Station("transformed");
        Assert.Equal((false, true), (page.start_button.Owner.IsLive, page.results_text.Text.StartsWith("RESULT\n", StringComparison.Ordinal)));
        // Six items are left, four of them small potions. Condense counts on from here.
        Assert.Equal((6, 4), (Bag.Count(), Bag.Count(static item => item == ItemType.SMALL_HP_POTION)));
        // The first press leaves the gems at 30. The second takes 5 of them, and the start button
        // is live again.
        Press(page.skip_button!);
        Assert.Equal(30, Profile.data.gems);
        Press(page.skip_button!);
        Assert.Equal((25, true), (Profile.data.gems, page.start_button.Owner.IsLive));
        TapOnDark();
    }

    private void Condense()
    {
        Press(Alchemist.backend.entrypoint_button);
        Press(Alchemist.condenser_button.button);
        var page = Alchemist.condenser_view;
        Choose(page.slot_0_button, 0);
        Choose(page.slot_1_button, 1);
        Press(page.start_button);
        Station("condensed");
        // Two go in and one comes out, 6 - 2 + 1 = 5, and the new potion is at the end of the bag.
        Assert.Equal((5, ItemType.MEDIUM_HP_POTION), (Bag.Count(), Bag.Last()));
        TapOnDark();
    }

    private void Rarify()
    {
        for (int i = 0; i < 8; i++) Catch();
        var locked = Catch();
        locked.is_locked = true;
        Press(Alchemist.backend.entrypoint_button);
        Press(Alchemist.rarifier_button.button);
        Press(Alchemist.rarifier_view.input_buttons[0].button, 1);
        var tiles = Objects.FindAll<CharacterInventoryListItem>();
        Assert.DoesNotContain(tiles, tile => tile.GetCharacterInstance() == locked);
        // The eight monsters are picked one by one. Only a tile that is in view is pressed, so the
        // list is moved to one end for the first four and to the other end for the rest. Each
        // press marks its tile, and the next round takes the first one without a mark.
        for (int i = 0; i < 8; i++)
        {
            Objects.Find<Inventory>()!.view.NormalizedPosition = new(0, i < 4 ? 1 : 0);
            host.Run(0.1f);
            Press(Objects.FindAll<CharacterInventoryListItem>().First(static tile => !tile.selection_indicator.Active && tile.IsActive() && Ui.ViewOf(tile.Owner) != null).button, 0.1f);
        }
        Press(Objects.Find<Inventory>()!.confirm_button, 1);
        Station("chosen monsters");
        Press(Alchemist.rarifier_view.start_button);
        Station("a rare monster");
        Assert.Equal(CharacterRarity.RARE, Profile.data.character_inventory[^1].def.rarity);
        Assert.Contains(locked, Profile.data.character_inventory);
        TapOnDark();
    }

    /// <summary>It goes on while the player is away, says so, and waits.</summary>
    private void Fuse()
    {
        var (target, fodder) = (Catch(CharacterPersonality.MANTICORE), Catch(CharacterPersonality.MANTICORE));
        Scene.work_area.GoToCharacterInfoScene(target, PartyID.NONE, static () => { });
        host.Run(0.5f);
        Press(Objects.Find<CharacterInfo>()!.fuse_button.Get<QVButton>()!);
        // Single fails unless the second manticore is the only monster offered, so those caught
        // for the rarifier must not appear here.
        Press(Objects.FindAll<CharacterInventoryListItem>().Single().button, 1);
        Station("a pair");
        Press(Lab.slow_fuse_button);
        Station("a fusion");
        // A slow fusion takes six hours, of which the first second has begun; the seven hours away
        // below go past its end. The fodder is now held by the fusion.
        Assert.Equal(("5:59:59", fodder), (Lab.fusion_progress_bar.label!.Text, Profile.data.fusion_fodder));
        TapOnDark();
        host.Away(hours: 7);
        Reach("a finished fusion", static () => LastBanner == "FUSION COMPLETE: FUS 1,2", 60);
        // Makes the network's time unknown; NoNetworkRoad waits for a value above 0 as the sign
        // that it is there. The lab then shows its offline sign, yet its bar is full.
        QVTime.instance.NetworkNowSecs = -1;
        Scene.work_area.GoToBuildingsScene();
        host.Run(1);
        Station("finished without a network");
        Assert.Equal((true, 1f), (Lab.external_offline_indicator.Active, Lab.external_progress_bar.fill.AnchorMax.X));
        Show(BuildingID.SECRET_LAB);
        Press(Lab.backend.entrypoint_button);
        Press(Lab.claim_button, 1);
        // The target has gained one fusion level, and the target id is back at -1, which stands
        // for no fusion.
        Assert.Equal((1, -1, 0), (target.fusion_level, Profile.data.fusion_target_id, Objects.FindAll<OverlayHighlighter>().Count));
    }

    private void LetAssistantSell()
    {
        Show(BuildingID.MERCHANT);
        var assistant = Objects.Find<SellingAssistant>()!;
        Press(assistant.entrypoint_button);
        Press(assistant.trait_selector.trait_browse_button);
        var trait = assistant.trait_selector.GetTraitToggles()[0];
        Press(trait.Get<QVButton>()!);
        Station("what to keep");
        // The key closes only the choice of traits; the assistant itself stays open for the next
        // press.
        host.Key(Key.Escape);
        host.Run(0.5f);
        Press(assistant.enable_button);
        Assert.Equal([((TraitID)trait.value, AutoSellType.ANY)], Profile.data.auto_sell_trait_whitelist.Select(static pref => (pref.trait_id, pref.type)));
        Assert.Equal((false, 0), (assistant.main_container.Active, Objects.FindAll<OverlayHighlighter>().Count));

        // Taken before the bat drops into the reroll inventory, where the assistant has to find
        // and sell it within 30 seconds, without any press.
        long gold = Profile.data.gold;
        Profile.AddCharacterToRerollInventory(Profile.CreateCharacter(CharacterDefStore.Get(CharacterPersonality.BAT), true, 1, null), CharacterSourcesAndSinks.DROP, false);
        Reach("sold at once", static () => LastBanner.StartsWith("AUTO SCRAP", StringComparison.Ordinal), 30);
        Assert.True(Profile.data.gold > gold);
    }
}
