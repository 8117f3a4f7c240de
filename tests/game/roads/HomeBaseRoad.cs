/*
 * Builds up the home base button by button, from the first merchant to a tribute at the altar and
 * the bonus it gives. The long road hands its gold, buildings and captures from step to step, so
 * its private methods only work in the order in which they are called. Two shorter tests look at
 * the sheets on the cards: that each one closes, and that a hasty second tap does not reach the
 * button beneath. Gold is set to exact amounts, so what is left proves the price.
 */
using Engine;
using Vostle;

namespace Tests;

/// <summary>The first building, a look at all its levels, and the first tribute.</summary>
public sealed class HomeBaseRoad : Road
{
    private static BuildingsScene Base => Objects.Find<BuildingsScene>()!;

    private static Tribute Tribute => Objects.FindAll<Tribute>()[^1];

    private static BuildingListItem Card(BuildingID id) => Base.items.Find(item => item.GetBuildingID() == id)!;

    /// <summary>
    /// Zero means that no dark layer was left behind when a sheet closed.
    /// </summary>
    private static int CountDimmers => Objects.FindAll<OverlayHighlighter>().Count;

    [Fact]
    public void From_the_first_building_to_a_lasting_bonus()
    {
        PlayAtHome();
        Uncover();
        Profile.data.furthest_outpost_reached_idx = new(0, 12, WorldID.REGULAR);
        // Pays for the merchant at 5,000 and leaves 100, too little for the barracks at 10,000.
        Profile.data.gold = 5_100;
        host.Run(1);
        OpenBase();
        BuildMerchant();
        ReadAboutBarracks();
        BuildAltar();
        PayTribute();
        ClaimTribute();
    }

    [Fact]
    public void Every_sheet_can_be_closed()
    {
        foreach (var id in BuildingHelpers.building_ids) Build(id, 5);
        PlayAtHome();
        Uncover();
        Profile.data.furthest_outpost_reached_idx = new(0, 12, WorldID.REGULAR);
        host.Run(1);
        Press(Objects.Find<MainNav>()!.buildings_button, 1);
        var closed = new List<BuildingID>();
        foreach (var card in Base.items)
        {
            // The card is brought into view first, since its button has to be pressed.
            card.SnapToVisible(false);
            host.Run(0.5f);
            // Cards without such a button have no sheet to try and are passed over.
            if (card.Owner.GetAllInChildren<QVButton>().FirstOrDefault(static button => button.Owner.Name == "entrypoint_button") is not { } entry) continue;
            Press(entry, 1);
            Press(Objects.Find<ClosableSheet>()!.close_button, 1);
            // Noted only when both the sheet and its dark layer are gone. The list at the end thus
            // proves which cards have a sheet, that each one closes, and their order.
            if (Objects.Find<ClosableSheet>() == null && CountDimmers == 0) closed.Add(card.GetBuildingID());
        }
        Assert.Equal([BuildingID.MERCHANT, BuildingID.ALTAR, BuildingID.ALCHEMIST, BuildingID.SECRET_LAB], closed);
    }

    /// <summary>Below the button that closes the assistant's sheet lies one that builds.</summary>
    [Fact]
    public void A_second_quick_tap_on_a_sheet_builds_nothing()
    {
        Build(BuildingID.MERCHANT, 5);
        PlayAtHome();
        Uncover();
        Profile.data.furthest_outpost_reached_idx = new(0, 12, WorldID.REGULAR);
        Profile.data.gold = 10_000;
        host.Run(1);
        Press(Objects.Find<MainNav>()!.buildings_button, 1);
        var assistant = Objects.Find<SellingAssistant>()!;
        Press(assistant.entrypoint_button, 1);
        // Worked out while the sheet is open and kept, so all three taps land on the same spot.
        var place = Ui.Centre(assistant.enable_button.Owner);
        // Makes sure that the danger exists: if the cards were laid out differently, the taps
        // below would prove nothing.
        Assert.True(Ui.Covers(Card(BuildingID.BARRACKS).level_button.Owner, place));
        // Holds, after each tap, whether the barracks stand. The second tap comes 0.15 seconds
        // after the first and must do nothing; the third comes a second later and builds.
        var built = new List<bool>();
        // Closed, once too often, and meant.
        foreach (float pause in (float[])[0.15f, 1, 1])
        {
            host.Tap(place);
            host.Run(pause);
            built.Add(Profile.GetBuildingLevel(BuildingID.BARRACKS) > 0);
        }
        Assert.Equal([false, false, true], built);
    }

    private void OpenBase()
    {
        Press(Objects.Find<MainNav>()!.buildings_button);
        Station("the home base");
        Assert.Equal(("NOT OWNED", "5K", "REQUIRES MERCHANT"), (Card(BuildingID.MERCHANT).level.Text, Card(BuildingID.MERCHANT).level_price.Text, Card(BuildingID.BARRACKS).buy_label.Text));
    }

    /// <summary>He buys from then on, and the next building has a price.</summary>
    private void BuildMerchant()
    {
        Assert.False(Profile.HasUnlockedSelling());
        Press(Card(BuildingID.MERCHANT).level_button, 0.1f);
        Station("the first building");
        Assert.Equal((100, "LVL 1", true), (Profile.data.gold, Card(BuildingID.MERCHANT).level.Text, Profile.HasUnlockedSelling()));
        var barracks = Card(BuildingID.BARRACKS);
        // The price is shown now that the merchant stands, but with 100 gold the button stays
        // locked.
        Assert.Equal((true, "10K", false), (barracks.price_box.Active, barracks.level_price.Text, barracks.level_button.IsInteractable));
        host.Run(1);
    }

    private void ReadAboutBarracks()
    {
        var card = Card(BuildingID.BARRACKS);
        // The button, the description and the name must each open the same sheet, with ten levels
        // and a single dark layer.
        foreach (var place in (Component[])[card.info_button, card.description, card.name])
        {
            host.Tap(place.Owner);
            host.Run(0.5f);
            Station("all levels");
            Assert.Equal((10, 1), (Objects.FindAll<BuildingLevelDescription>().Count, CountDimmers));
            host.Key(Key.Escape);
            host.Run(1);
            Assert.Equal((0, 0), (Objects.FindAll<BuildingInfo>().Count, CountDimmers));
        }
    }

    /// <summary>Two fingers at once pay for one level.</summary>
    private void BuildAltar()
    {
        // Built directly, without its price, so that the gold set next is spent on the altar
        // alone.
        Build(BuildingID.APOTHECARY);
        Profile.data.gold = 250_000;
        var altar = Card(BuildingID.ALTAR);
        // The altar must be out of sight at first, or turning the pages would show nothing.
        Assert.False(altar.IsFullyVisible());
        Press(Base.next_button);
        Press(Base.next_button, 1);
        Station("further buildings");
        // Both presses come before the next frame runs. One level takes 200,000 of the 250,000, so
        // 50,000 and level 1 show that only one was counted.
        altar.level_button.Press();
        altar.level_button.Press();
        host.Run(1);
        Assert.Equal((50_000, 1), (Profile.data.gold, Profile.GetBuildingLevel(BuildingID.ALTAR)));
    }

    private void PayTribute()
    {
        // Kept as ids, because a second eagle is caught next and the kind alone would not tell the
        // two apart.
        long[] wanted = [Catch(CharacterPersonality.EAGLE).id, Catch().id];
        var spare = Catch(CharacterPersonality.EAGLE);
        host.Run(0.5f);
        Press(Objects.FindName("entrypoint_button")!.Get<QVButton>()!, 1);
        Station("the altar");
        Assert.Equal(("Tribute 1/100", "+1% damage"), (Tribute.name.Text, Tribute.effect.Text));
        Press(Tribute.sacrifice_button);
        Assert.Equal(0, CountDimmers);
        var tiles = Objects.FindAll<CharacterInventoryListItem>();
        Assert.Equal(3, tiles.Count);
        foreach (long id in wanted) Press(tiles.Find(tile => tile.GetCharacterInstance().id == id)!.button);
        Station("who is given away");
        // Ids grow with each capture, so the order is eagle, the other one, spare eagle. The two
        // wanted are marked; the spare is neither marked nor active, as an eagle has been given
        // already.
        Assert.Equal([(true, true), (true, true), (false, false)], tiles.OrderBy(static tile => tile.GetCharacterInstance().id).Select(tile => (tile.selection_indicator.Active, tile.IsActive())));
        Press(Objects.Find<Inventory>()!.confirm_button, 1);
        Station("it takes its time");
        // Exact to the second, so it depends on how long the game runs after the confirmation;
        // another pause there changes the text.
        Assert.Equal("00:14:58", Tribute.progress_bar_label.Text);
        Assert.DoesNotContain(Profile.data.character_inventory, monster => wanted.Contains(monster.id));
        Assert.Contains(spare, Profile.data.character_inventory);
    }

    /// <summary>Also while the game is closed. A team that was there before the altar has to set out anew for its bonus.</summary>
    private void ClaimTribute()
    {
        // Pausing the app comes first, then the reminder is looked for. It must be due when the
        // tribute is, in 14 to 15 minutes.
        Scene.building_host.Paused(true);
        Assert.Contains(Reminders.Waiting, static reminder => reminder.Text == "Altar - Your tribute has been paid." && (reminder.Due - Clock.Utc).TotalMinutes is > 14 and < 15);
        // 0.3 hours are 18 minutes, longer than the tribute still needs.
        host.Away(hours: 0.3);
        host.Run(1);
        Press(Tribute.claim_button, 1);
        Station("the next tribute");
        // Tributes are counted from 0 in the profile and from 1 on the screen, so with number 0
        // claimed the second is shown.
        Assert.Equal(("Tribute 2/100", 0), (Tribute.name.Text, Profile.data.last_tribute_claimed));
        host.Tap(Tribute.sacrifice_button.Owner);
        host.Run(0.2f);
        Station("who is missing");
        Assert.Equal("Missing:\nRat\nElephant", Objects.Find<FloatyText>()!.Owner.GetInAll<Label>()!.Text);
        // The team at home set out before the claim and has no bonus yet; only the one that
        // appears after the respawn below carries it.
        Assert.Empty(Scene.GetPlayerParty()!.GetActiveTributeEffects());
        host.Key(Key.Escape);
        host.Run(1);
        Assert.Equal((0, false), (CountDimmers, Objects.FindName("main_container") != null));
        Scene.DespawnAndRespawnAtHome();
        Reach("the team with its bonus", static () => Scene.GetPlayerParty()?.GetActiveTributeEffects().Count == 1, 10);
    }
}
