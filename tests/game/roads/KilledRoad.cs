/*
 * Tests that purchases, fusions, claims and journeys change the profile in one visible step, so
 * that a save made at any frame holds both price and goods, or neither. The one test prepares a
 * rich profile, places a Witness in the scene, and then goes through Buy, Fuse, BuildAndClaim and
 * Travel. The Witness turns the profile into a text with Describe and notes it in states whenever
 * it has changed. InOneStep cuts that list down to the present state, runs one deed, and demands
 * exactly one new state.
 */
using Engine;
using Vostle;

namespace Tests;

/// <summary>
/// The program may be killed at any moment, and starts again with what was saved last. Whatever is paid, made or claimed on this road
/// changes the save in one step: neither is there ever a price without its goods, nor goods without their price.
/// </summary>
public sealed class KilledRoad : Road
{
    /// <summary>
    /// The Witness appends here and InOneStep trims. The list must be changed in place, because the
    /// Witness holds this very object.
    /// </summary>
    private readonly List<string> states = [];

    private static VostleProfileData Data => Profile.data;

    private static byte[] Saved => ((MemoryFiles)Storage.Files).All[VostleProfileModel.file_name];

    private static MainNav Navigation => Objects.Find<MainNav>()!;

    /// <summary>Looks at the profile whenever it may be saved: after all others have had their frame, and when the frame is over.</summary>
    [HookOrder(HookOrderAttribute.Last + 1)]
    private sealed class Witness(List<string> states) : Component, IFrame, ILate
    {
        void IFrame.Frame(float dt) => Note();

        public void Late(float dt) => Note();

        private void Note()
        {
            // Adds only a text that differs from the last one: the looks A, A, B, B, C leave A, B,
            // C. With two looks in each frame, a half-done deed shows up as an entry of its own.
            string state = Describe(Data);
            if (states.Count == 0 || states[^1] != state) states.Add(state);
        }
    }

    /// <summary>A monster is owned from the moment in which its card shows: a new start puts it into the bag.</summary>
    private static string Describe(VostleProfileData data)
    {
        // Both inventories are joined and sorted, so a monster that goes from one to the other
        // when its card is kept changes nothing here. A new level does.
        var monsters = data.character_inventory.Concat(data.reroll_inventory).Select(static one => $"{one.id}/{one.level}/{one.fusion_level}").Order();
        var quests = data.achievement_levels.Select(static quest => $"{quest.name}{quest.level}");
        // Each line begins with a fixed word, by which InOneStep picks lines through its part;
        // whoever moves a value to another line changes what is compared. The end of a fusion
        // counts only as set or not set.
        return $"""
            gold {data.gold} gems {data.gems}
            monsters {string.Join(' ', monsters)} | in the lab {data.fusion_fodder?.id} {data.fusion_target_id} {data.fusion_complete_time > 0}
            items {string.Join(' ', data.item_inventory.Select(static item => item.item_type))} buildings {string.Join(' ', data.buildings.Select(static one => $"{one.id}{one.level}"))}
            quests {string.Join(' ', quests)} {data.has_redeemed_meta_daily} {data.num_dailies_completed}
            portal {data.furthest_aether_map_reached_idx} tickets {data.tickets} keys {data.num_aether_keys} paid {data.num_paid_aether_attempts_today}
            bought {data.shop_state.purchase_history.Count} waiting since {data.shop_state.waiting_since} capsules {data.num_gacha_pulls} boosters {data.drop_booster_level}
            """;
    }

    /// <param name="part">Only the lines that begin with it: during a fight gold comes from everywhere.</param>
    private void InOneStep(string deed, Action act, string part = "")
    {
        // Lets the Witness see everything done before the deed, so that the last entry is the
        // state to start from. The next line keeps just that entry and would throw if there were
        // none.
        host.Frame();
        states.RemoveRange(0, states.Count - 1);
        act();
        Station(deed);
        // Lines are picked before doubles are dropped, so states that differ only in other lines
        // fall together: with "portal", three states that differ in gold alone become one. The
        // empty part keeps every line.
        var steps = states.Select(state => string.Join('\n', state.Split('\n').Where(line => line.StartsWith(part, StringComparison.Ordinal)))).Distinct().ToList();
        // Two texts are one step, the state before and the state after. A single text means that
        // the deed did nothing, three mean that there was a state in between, and both fail.
        Assert.True(steps.Count == 2, $"{deed} takes {steps.Count - 1} steps:\n{string.Join("\n\n", steps)}");
    }

    [Fact]
    public void Whatever_is_done_is_done_in_one_step()
    {
        foreach (var building in BuildingHelpers.building_ids) Build(building, 5);
        PlayAtHome();
        Uncover();
        Data.furthest_outpost_reached_idx = new(0, 12, WorldID.REGULAR);
        (Data.gold, Data.gems) = (10_000_000, 1000);
        while (Data.character_inventory.Count < VostleProfileModel.monsters_for_shop) Catch();
        host.Run(2);
        Templates.Place(new SceneObject("witness") { new Witness(states) });
        Buy();
        Fuse();
        BuildAndClaim();
        Travel();
    }

    private void Buy()
    {
        Press(Navigation.shop_button);
        Assert.True(host.RunUntil(static () => !Wipe.IsAny, 5));
        Press(Objects.FindAll<GemProductListItem>()[0].buy_button);
        InOneStep("gems", () => Press(Objects.FindAll<GemProductListItem>()[0].buy_button));
        Turn("gacha_page");
        InOneStep("a capsule", () =>
        {
            Press(ButtonOf("creature_box_low"));
            // The card must have come to rest before it can be kept. Keeping belongs to the
            // measured deed, but as Describe joins the inventories, pull and keep together still
            // count as one step.
            Assert.True(host.RunUntil(static () => Objects.Find<RerollableDropItem>() is { keep_button.IsInteractable: true } card && !Tweens.IsAnimating(card.panel.Owner), 5));
            Press(Objects.Find<RerollableDropItem>()!.keep_button, 1);
        });
        Turn("potions_page");
        InOneStep("a potion", () => Press(ButtonOf("potions_revive")));
        Turn("boosts_page");
        WaitForGift();
        host.Frame();
        Press(ButtonOf("drop_booster"));
        InOneStep("a booster", () => Press(ButtonOf("drop_booster")));
        Turn("monsters_page");
        WaitForGift();
        host.Frame();
        Press(ButtonOf("creature_set_low"));
        InOneStep("a set of monsters", () => Press(ButtonOf("creature_set_low")));
        Press(Objects.Find<ShopOverlay>()!.close_button);
        Assert.True(host.RunUntil(static () => !Wipe.IsAny && Objects.Find<ShopCanvas>() == null, 5));
    }

    private void Turn(string page)
    {
        var shop = Objects.Find<ShopOverlay>()!;
        // Tabs and pages share their order. An unknown page gives the index -1, and the access
        // throws.
        Press(shop.tabs.tabs[shop.tabs.pages.FindIndex(one => one.Name == page)], 1);
    }

    private static QVButton ButtonOf(string id) => Objects.FindAll<ShopButton>().Single(button => button.product!.Id == id).Get<QVButton>()!;

    private void Fuse()
    {
        var target = Catch(CharacterPersonality.MANTICORE);
        Catch(CharacterPersonality.MANTICORE);
        Scene.work_area.GoToCharacterInfoScene(target, PartyID.NONE, static () => { });
        host.Run(0.5f);
        Press(Objects.Find<CharacterInfo>()!.fuse_button.Get<QVButton>()!);
        // Of the two manticores one is the target, so Single also checks that nothing but the
        // other is offered.
        Press(Objects.FindAll<CharacterInventoryListItem>().Single().button, 1);
        InOneStep("a fusion begins", () => Press(Objects.Find<SecretLab>()!.slow_fuse_button));
        host.Away(hours: 7);
        host.Run(1);
        Scene.work_area.GoToBuildingsScene();
        host.Run(1);
        Objects.Find<BuildingsScene>()!.items.Find(static item => item.GetBuildingID() == BuildingID.SECRET_LAB)!.SnapToVisible(false);
        host.Run(0.5f);
        Press(Objects.Find<SecretLab>()!.backend.entrypoint_button);
        InOneStep("a fusion is fetched", () => Press(Objects.Find<SecretLab>()!.claim_button, 1));
    }

    private void BuildAndClaim()
    {
        Scene.work_area.GoToBuildingsScene();
        host.Run(1);
        Objects.Find<BuildingsScene>()!.items[0].SnapToVisible(false);
        host.Run(0.5f);
        InOneStep("a building grows", () => Press(Objects.Find<BuildingsScene>()!.items[0].level_button, 1));
        Press(Navigation.quests_button);
        InOneStep("a quest", () => Press(Objects.FindAll<AchievementListItem>().MaxBy(static row => row.Owner.WorldPosition.Y)!.claim_button, 1));
        Press(Objects.Find<AchievementsListDialog>()!.tabs.tabs[1], 1);
        // Changes the definitions of the daily quests, not the profile. It is done before
        // InOneStep, so whatever follows from it within the next second belongs to the state
        // before the deed.
        foreach (var quest in Scene.achievements!.GetDailies()) quest.def.param_0 -= quest.def.param_1;
        host.Run(1);
        InOneStep("the present of the day", () => Press(Objects.Find<AchievementsListDialog>()!.daily_content.meta_claim_button, 1));
    }

    private void Travel()
    {
        foreach (var one in Scene.GetPlayerParty()!.instance_members) one.SetLevel(100_000);
        host.Away(hours: 5 * 24);
        Assert.True(host.RunUntil(static () => Objects.Find<AetherPortal>() != null, 5));
        host.Run(1);
        Press(Objects.Find<AetherPortal>()!.button, 3);
        CloseOffers();
        host.Run(3);
        InOneStep("through the portal", () =>
        {
            host.Tap(Objects.Find<AetherEntryScene>()!.enter_button.Owner);
            // Until the team is there, the disk knows nothing of the fare.
            byte[] before = Saved;
            // The arrays are compared by reference. The wait ends with the departure or with a
            // newly stored file, whichever comes first, and Assert.Same then fails if it was the
            // file.
            Assert.True(host.RunUntil(() => !Map.idx.IsHome() || Saved != before, 5));
            Assert.Same(before, Saved);
            Assert.True(host.RunUntil(static () => HasParty && !Scene.world_generator.IsTransitioning(), 10));
        });
        // Gold and other things may change all through the fight, so only the portal line is
        // compared: furthest map, tickets, keys and paid attempts have to change together.
        InOneStep("its first map is beaten", () => Assert.True(host.RunUntil(static () => Map.idx.distance_idx == 1 && !Scene.world_generator.IsTransitioning(), 120)), "portal");
    }
}
