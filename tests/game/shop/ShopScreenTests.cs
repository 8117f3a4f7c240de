using Engine;
using Vostle;

namespace Tests;

/// <summary>A finger in the shop.</summary>
public sealed class ShopScreenTests : GameFixture
{
    public ShopScreenTests()
    {
        PlayAtHome();
        Uncover();
        for (int i = 0; i < 4; i++) Catch();
        Assert.True(host.RunUntil(static () => QVTime.instance.NetworkNowSecs > 0, 5));
        foreach (var events in Scene.Owner.GetAllInChildren<EventHost>())
        {
            events.event_scheduler.schedule.Clear();
            events.event_scheduler.SyncCurrentEvent(true);
        }
        var data = Profile.data;
        (data.gems, data.tickets) = (1000, 1000);
        data.furthest_map_reached_idx = data.mono_furthest_map_reached_idx = new(1, 100, WorldID.REGULAR);
        data.tutorial_progress = [new("startup", 1), new("rarity_boost", 1)];
        host.Run(0.2f);
    }

    private static ShopOverlay Shop => Objects.Find<ShopOverlay>()!;

    private static ShopCanvas? Canvas => Objects.Find<ShopCanvas>();

    private static QVIAPCatalogHost Catalog => VostleUtil.GetCatalogHost()!;

    private static string Page => Shop.tabs.pages[Shop.tabs.GetCurrentTabIdx()].Name;

    private void Open(string page = "")
    {
        if (page == "") host.Tap("shop_button");
        else Objects.Find<ShopOverlayLauncher>()!.Launch(page, "");
        Assert.True(host.RunUntil(static () => Canvas != null && !Wipe.IsAny, 10));
    }

    private void Await()
    {
        host.Run(0.1f);
        Assert.True(host.RunUntil(static () => !Wipe.IsAny, 5));
    }

    private void Tap(Component part)
    {
        // A question isn't answered by a double click.
        host.Run(0.1f);
        host.Tap(part.Owner);
        host.Run(0.41f);
    }

    private void Turn(string page)
    {
        Tap(Shop.tabs.tabs[Shop.tabs.pages.FindIndex(one => one.Name == page)]);
        host.Run(0.6f);
    }

    private static ShopButton ButtonOf(string id) => Objects.FindAll<ShopButton>().Single(button => button.product!.Id == id);

    /// <summary>They keep their monsters by themselves, and shortly after take no more taps.</summary>
    private void WaitForCards()
    {
        Assert.True(host.RunUntil(static () => !Shop.drop_messages.IsDropping(), 200));
        host.Run(0.9f);
    }

    /// <summary>As far down its page as it stands. What takes hours asks first.</summary>
    private void Buy(ShopButton button)
    {
        var list = button.Owner.GetInParents<ScrollView>()!;
        for (float up = 1; up >= 0 && !AndroidBackButton.IsInReach(button.Get<QVButton>()!); up -= 0.1f)
        {
            list.NormalizedPosition = new(0, up);
            host.Frame();
        }
        if (button.currency_view.IsInHours) Tap(button);
        Tap(button);
    }

    [Fact]
    public void Enter_presses_nothing_that_the_shop_hides()
    {
        Open();
        host.Key(Key.Enter);
        host.Run(1);
        Assert.NotNull(Canvas);
    }

    [Fact]
    public void Whoever_knows_the_way_need_not_wait_until_the_whole_curtain_has_gone()
    {
        host.Tap("shop_button");
        host.Run(0.4f);
        host.Tap(Tab("monsters_page").Owner);
        Assert.True(host.RunUntil(static () => Ui.Hits(Ui.Centre(Tab("potions_page").Owner)).Count > 0, 0.3f));
        Assert.Equal("front", Page);
        host.Tap(Tab("potions_page").Owner);
        host.Frame();
        Assert.Equal((true, "potions_page"), (Wipe.IsAny, Page));

        static Button Tab(string page) => Shop.tabs.tabs[Shop.tabs.pages.FindIndex(one => one.Name == page)];
    }

    [Fact]
    public void The_game_sleeps_behind_the_shop_and_goes_on_as_it_was()
    {
        var music = Objects.Find<BGMusic>()!.GetNowPlaying();
        Open();
        Assert.Equal(("front", false), (Page, Scene.world.Owner.Active));
        host.Key(Key.Escape);
        Await();
        Assert.Null(Canvas);
        Assert.True(Scene.world.IsLive && EngineUtil.GetGUICamera() != null && EngineUtil.GetMainCamera()!.IsLive);
        Assert.Equal((1f, music), (EngineUtil.GetGUICanvas()!.Get<Group>()!.Alpha, Objects.Find<BGMusic>()!.GetNowPlaying()));
        // And once more: it is the same shop, and a night in it is paid as any other.
        Open("characters");
        Assert.Equal("gacha_page", Page);
        Profile.CheckIn();
        host.Away(hours: 8);
        Tap(Shop.close_button);
        Await();
        Assert.Null(Canvas);
        Objects.Find<OfflineProgressDialog>()!.close_button.Press();
        host.Run(1);
        host.Tap("inventory_button");
        host.Run(1);
        Assert.NotNull(Objects.Find<Inventory>());
    }

    [Fact]
    public void The_way_out_stays_in_sight_when_the_window_shrinks()
    {
        Open("characters");
        host.Resize(360, 640);
        host.Run(0.1f);
        Tap(Shop.close_button);
        Await();
        Assert.True(host.RunUntil(static () => Canvas == null && HasParty, 20));
    }

    [Theory]
    [InlineData("gems", "front")]
    [InlineData("deals", "deals_page")]
    [InlineData("creature_boxes", "gacha_page")]
    [InlineData("warps", "potions_page")]
    [InlineData("magic", "potions_page")]
    [InlineData("aether", "aether_page")]
    public void Whoever_sends_somebody_here_names_the_page(string request, string page)
    {
        Objects.Find<ShopOverlayLauncher>()!.Launch(request, "");
        // Impatience opens no second one.
        Objects.Find<ShopOverlayLauncher>()!.Launch("deals", "");
        host.Run(2);
        Assert.Equal((page, 1), (Page, Objects.FindAll<ShopCanvas>().Count));
    }

    [Fact]
    public void The_shop_opens_after_the_card_of_a_monster_that_was_just_caught()
    {
        host.Tap("shop_button");
        host.Run(0.1f);
        Profile.AddCharacterToRerollInventory(Profile.CreateCharacter(CharacterDefStore.Get(CharacterPersonality.TOAD), true, 1, null),
            CharacterSourcesAndSinks.DROP, true);
        Assert.True(host.RunUntil(static () => Objects.Find<RerollableDropItem>()?.keep_button.IsInteractable == true, 60));
        Assert.Null(Canvas);
        Objects.Find<RerollableDropItem>()!.keep_button.Press();
        Assert.True(host.RunUntil(static () => Canvas != null, 5));
    }

    /// <summary>Each stands on its page and can be reached there; what closes the shop comes last.</summary>
    [Fact]
    public void Every_product_can_be_bought_on_its_page()
    {
        Catalog.StartNBPCountdown();
        Begin(VostleUtil.GetAetherEventHost()!, "dark_carnival");
        Begin(VostleUtil.GetAccursedEventHost()!, "accursed");
        Profile.data.gems = 100_000;
        Open();
        var bought = new List<string>();
        foreach (var row in Objects.FindAll<GemProductListItem>())
        {
            string id = row.product!.Id;
            long before = Profile.data.gems;
            WaitForGift();
            host.Frame();
            Buy(row.buy_button.Get<ShopButton>()!);
            if (Profile.data.gems > before) bought.Add(id);
            WaitForCards();
        }
        foreach (string page in (string[])["boosts_page", "monsters_page", "aether_page", "gacha_page", "deals_page", "potions_page", "deals_page"])
        {
            Turn(page);
            string last = "";
            while (Next(last) is { } button)
            {
                last = button.product!.Id;
                long spent = VostleUtil.GetProfile().data.gems + Profile.data.tickets;
                int records = Profile.data.shop_state.purchase_history.Count;
                WaitForGift();
                host.Frame();
                Buy(button);
                if (spent != Profile.data.gems + Profile.data.tickets || records != Profile.data.shop_state.purchase_history.Count) bought.Add(last);
                Assert.True(host.RunUntil(static () => Objects.FindAll<BoxListItem>().TrueForAll(static box => !box.is_pulling), 5));
                WaitForCards();
                host.Run(0.3f);
                Profile.data.item_inventory.Clear();
                if (Page != page) Turn(page);
            }
        }
        foreach (string id in (string[])["warp_small", "warp_medium", "warp_large", "wormhole_small"])
        {
            if (Canvas == null) Open("magic");
            else Turn("potions_page");
            Buy(ButtonOf(id));
            if (Catalog.GetProductByID(id) is WormholeProduct) Tap(ButtonOf(id));
            bought.Add(id);
            Assert.True(host.RunUntil(static () => Canvas == null, 3), id);
            Assert.True(host.RunUntil(static () => HasParty && !Scene.world_generator.IsTransitioning(), 20));
            if (Objects.Find<OfflineProgressDialog>() is { } dialog) Objects.DestroyNow(dialog.Owner);
        }
        string[] elsewhere = ["third_team", "wormhole_medium", "wormhole_large", "boosts_bundle"];
        Assert.Equal(Catalog.catalog_model.GetProducts().Select(static product => product.Id).Except(elsewhere).Order(),
            bought.Distinct().Except(elsewhere).Order());

        ShopButton? Next(string last) => Objects.FindAll<ShopButton>()
            .Find(button => button.product is { } product && !bought.Contains(product.Id) && product.Id != last
            && product.IsAvailable() && product is not (WarpProduct or WormholeProduct));
    }

    /// <summary>And whoever has just paid isn't told over the counter what the next one takes, only whoever asks.</summary>
    [Fact]
    public void Hours_are_spent_after_a_question_and_gems_at_once()
    {
        Open();
        var button = ButtonOf("gems_tiny");
        WaitForGift(60);
        Tap(button);
        host.Run(4);
        Tap(button);
        Assert.Equal(1000, Profile.data.gems);
        Tap(button);
        host.Run(1);
        Assert.Equal((1100L, 0, null), (Profile.data.gems, GiftTime.GetSavedHours(), Objects.Find<Tooltip>()));
        host.MovePointer(default);
        host.Run(0.5f);
        host.MovePointer(Ui.Centre(button.Owner));
        host.Run(0.5f);
        Assert.StartsWith("Costs 60 hours", Objects.Find<Tooltip>()!.text.Text);
        Turn("monsters_page");
        Tap(ButtonOf("creature_single_low"));
        Assert.Equal(1070, Profile.data.gems);
    }

    [Fact]
    public void A_double_click_buys_one_level()
    {
        Catalog.SetQuantity("gold_booster", 0);
        Open();
        Turn("boosts_page");
        var place = Ui.Centre(ButtonOf("gold_booster_1").Owner);
        foreach (float pause in (float[])[0.2f, 0.2f, 0.6f])
        {
            host.Tap(place);
            host.Run(pause);
        }
        Assert.Equal((2, 900L), (Profile.data.gold_booster_level, Profile.data.gems));
        host.Tap(place);
        host.Frame();
        Assert.Equal((3, 700L), (Profile.data.gold_booster_level, Profile.data.gems));
    }

    /// <summary>A way back costs all outposts beyond. After a defeat, too: the shop waits for a team that is on its way home.</summary>
    [Fact]
    public void A_wormhole_asks_before_it_takes_the_border_back()
    {
        var furthest = Profile.data.furthest_map_reached_idx;
        Scene.DespawnAndRespawnAtHome();
        Open("magic");
        var button = ButtonOf("wormhole_small");
        Buy(button);
        // Whoever doesn't answer stays where they are, and is asked again.
        host.Run(4);
        Tap(button);
        Assert.Equal((1000L, furthest), (Profile.data.gems, Profile.data.furthest_map_reached_idx));
        Tap(button);
        Assert.Equal((700L, new WorldChunkIndex(1, 8, WorldID.REGULAR)), (Profile.data.gems, Profile.data.furthest_map_reached_idx));
    }

    [Theory]
    [InlineData("monsters_page", 1)]
    [InlineData("gacha_page", 7)]
    public void An_open_page_changes_its_goods_at_midnight(string page, int days)
    {
        Open();
        Turn(page);
        var old = Objects.FindAll<ShopButton>().ConvertAll(static button => button.product!);
        QVTime.instance.NetworkNowSecs += days * Util.seconds_per_day;
        host.Run(0.5f);
        var fresh = Objects.FindAll<ShopButton>().ConvertAll(static button => button.product!);
        Assert.Equal((old.Count, 0), (fresh.Count, fresh.Intersect(old).Count()));
        Assert.All(fresh, static product => Assert.Same(Catalog.GetProductByID(product.Id), product));
    }

    private static void Begin(EventHost events, string event_id)
    {
        var now = QVTime.instance.GetNetworkTime();
        events.event_scheduler.ScheduleEvent(event_id, now.AddDays(-1), now.AddDays(2));
        events.event_scheduler.SyncCurrentEvent(true);
    }

    private static BoxListItem Machine(int i) => Objects.FindAll<BoxListItem>()[i];

    [Fact]
    public void A_pull_brings_its_monster_after_a_short_ceremony()
    {
        Open("characters");
        Profile.data.reroll_inventory.Add(Profile.CreateCharacter(CharacterDefStore.Get(CharacterPersonality.TOAD), true, 1, null));
        Machine(1).Force(CharacterPersonality.PHOENIX, null);
        var results = new List<object>();
        VostleAnalytics.sink = (name, fields) =>
        {
            if (name == "gacha_pull") results.Add(string.Join(" ", fields.Values));
        };
        Buy(Machine(1).pull_button);
        Assert.Equal((925L, true, false), (Profile.data.gems, Machine(1).is_pulling, AndroidBackButton.IsInReach(Shop.close_button)));
        Assert.True(host.RunUntil(static () => Objects.Find<RerollableDropItem>() != null, 3));
        Assert.Equal(("Phoenix", "creature_box_medium MASTER"), (Objects.Find<RerollableDropItem>()!.drop_text.Text, Assert.Single(results)));
        Assert.Equal(19, Machine(1).capsule_container.Children.Count);
        // The back key keeps the monster, once its capsule is open; the next press closes the shop.
        Assert.True(host.RunUntil(static () => Objects.Find<RerollableDropItem>()!.keep_button.IsInteractable, 3));
        host.Key(Key.Escape);
        host.Run(0.5f);
        Assert.Equal((CharacterPersonality.PHOENIX, false, true),
            (Profile.data.character_inventory[^1].def.personality, Pauser.instance.IsPaused(), Canvas != null));
        host.Key(Key.Escape);
        Await();
        Assert.Null(Canvas);
    }

    [Fact]
    public void Whoever_a_code_has_given_waits_in_the_shop()
    {
        Assert.True(Catalog.Grant("creature_box_low"));
        host.Run(1);
        Assert.False(Pauser.instance.IsPaused());
        Open();
        Assert.NotNull(Objects.Find<RerollableDropItem>());
    }

    /// <summary>A new week, or a sale that ends, exchanges the machine.</summary>
    [Fact]
    public void A_machine_that_goes_in_the_middle_of_a_pull_leaves_no_locked_shop()
    {
        Open("characters");
        Tap(Machine(0).pull_button);
        Catalog.ResetBoxes();
        Assert.True(host.RunUntil(static () => Objects.Find<RerollableDropItem>() != null, 3));
        Shop.Close(false);
        host.Run(1);
        Assert.NotNull(Canvas);
        Objects.Find<RerollableDropItem>()!.keep_button.Press();
        host.Run(2);
        Assert.Equal((true, false), (Canvas == null, Pauser.instance.IsPaused()));
    }

    [Fact]
    public void Whoever_lacks_gems_or_tickets_is_shown_where_they_are()
    {
        (Profile.data.gems, Profile.data.tickets) = (99, 39);
        Begin(VostleUtil.GetAetherEventHost()!, "dark_carnival");
        Open("magic");
        Assert.Equal((true, false), (IsPale("warp_large"), IsPale("warp_medium")));
        Buy(ButtonOf("warp_large"));
        Assert.Equal(("front", true), (Page, Tweens.IsAnimating(Shop.front_page.gem_highlighter)));
        host.Run(1);
        Assert.Equal(0, Shop.front_page.gem_highlighter.Color.A);
        Turn("aether_page");
        Buy(ButtonOf("monster_pack_low"));
        Assert.Equal(("aether_page", true), (Page, Tweens.IsAnimating(Shop.aether_page.ticket_highlighter)));
        Assert.Equal((99L, 39L), (Profile.data.gems, Profile.data.tickets));

        bool IsPale(string id) => ButtonOf(id).currency_view.Get<Group>()!.Alpha < 1;
    }

    [Fact]
    public void The_monsters_of_a_set_go_straight_into_the_bag()
    {
        Open();
        Turn("monsters_page");
        WaitForGift(0);
        host.Frame();
        var set = (CreatureSetProduct)Catalog.GetProductByID("creature_set_low")!;
        int owned = Profile.data.character_inventory.Count;
        Tap(ButtonOf(set.Id));
        Assert.Equal((owned, false), (Profile.data.character_inventory.Count, ButtonOf(set.Id).Get<QVButton>()!.Interactable));
        WaitForGift();
        host.Frame();
        Buy(ButtonOf(set.Id));
        Assert.Equal(set.GetCharacters(), Profile.data.character_inventory.Skip(owned).Select(static monster => monster.def.personality));
        Assert.Equal((false, false), (Shop.drop_messages.IsDropping(), Pauser.instance.IsPaused()));
    }

    /// <summary>Lessons leave free only what they talk about.</summary>
    [Fact]
    public void Tabs_way_out_and_page_can_be_shut()
    {
        Open("magic");
        Canvas!.BlockNav(true);
        Canvas.BlockBack(true);
        Canvas.BlockContent(true);
        Tap(Shop.tabs.tabs[0]);
        Tap(ButtonOf("warp_small"));
        Tap(Shop.close_button);
        host.Key(Key.Escape);
        Await();
        Assert.Equal(("potions_page", 1000L), (Page, Profile.data.gems));
        Canvas.BlockNav(false);
        host.Run(0.3f);
        Tap(Shop.tabs.tabs[0]);
        Assert.Equal("front", Page);
    }

    [Fact]
    public void Pages_follow_sales_and_purchases()
    {
        Open("magic");
        string Warps() => string.Join(" ", Objects.FindAll<WarpProductListItem>().Select(static row =>
            $"{row.title.Text} {row.buy_button.currency_view.text.Text} {(row.special_note.IsLive ? row.special_note.Text : "")}".Trim()));
        Assert.Equal("6 hrs 15 24 hrs 50 72 hrs 100", Warps());
        Assert.Equal("2|9 2|63 1|6", string.Join(" ", Objects.FindAll<WormholeProductListItem>().Select(static row => row.title.Text)));
        PromotionUtils.ScheduleWarpFlashSale(Catalog.promotion_runner, Clock.Utc.Date);
        PromotionUtils.ScheduleGachaFlashSale(Catalog.promotion_runner, Clock.Utc.Date);
        host.Run(0.1f);
        Assert.Equal("6 hrs 10 30% off! 24 hrs 35 30% off! 72 hrs 70 30% off!", Warps());
        Turn("gacha_page");
        Assert.Equal(("50% off", "37", "5 7 3 1"), (Machine(0).sale_label.Text, Machine(1).pull_button.currency_view.text.Text,
            string.Join(" ", Machine(0).remaining_text.Where(static tab => tab.IsLive).Append(Machine(0).bonus_text).Select(static tab => tab.label.Text))));

        Turn("boosts_page");
        Assert.True(Shop.boosts_page.boost_bundle_banner_go.Active);
        WaitForGift();
        Buy(ButtonOf("gold_booster"));
        Assert.Equal(("Gold Booster 2", "100"),
            (Shop.boosts_page.gold_item_go!.Get<BoostProductListItem>()!.title.Text, ButtonOf("gold_booster_1").currency_view.text.Text));

        Turn("deals_page");
        Assert.Equal("Booster Bundle Tower Bundle", Deals());
        Catalog.StartNBPCountdown();
        Turn("front");
        Turn("deals_page");
        Assert.Equal("Starter Pack Small Starter Pack Booster Bundle Tower Bundle", Deals());
        Buy(ButtonOf("starter_pack"));
        WaitForCards();
        Turn("front");
        Turn("deals_page");
        Assert.Equal("Small Starter Pack Booster Bundle Tower Bundle", Deals());

        Canvas!.GoToDeals("tower_bundle");
        host.Run(0.5f);
        Assert.Same(Shop.deals_page.tower_bundle_go, Shop.deals_page.highlighter_go!.Parent);

        string Deals() => string.Join(" ", Shop.deals_page.bundle_container.Children.Select(static row => row.Child("title")!.Get<Label>()!.Text));
    }

    /// <summary>The shop keeps its pages while it is closed.</summary>
    [Fact]
    public void What_has_changed_behind_a_closed_shop_is_seen_at_the_next_visit()
    {
        var portals = VostleUtil.GetAetherEventHost()!;
        foreach (string portal in (string[])["dark_carnival", "pirates_cove"])
        {
            portals.event_scheduler.schedule.Clear();
            Begin(portals, portal);
            Open("deals");
            var picture = Shop.deals_page.aether_bundle_go!.GetInAll<CharacterPortrait>()!.image.Sprite;
            Assert.Equal(CharacterDataHelpers.GetSprite(portals.GetCurrentEvent()!.boss_reward, 0), picture);
            Turn("front");
            Assert.Equal(portal == "dark_carnival", Objects.FindAll<GemProductListItem>()[2].bonus_note.IsLive);
            Tap(Shop.close_button);
            Await();
            Catalog.Grant("gems_medium");
        }
    }

    [Theory]
    [InlineData(86_399, "23:59:59 left")]
    [InlineData(86_400, "2 days left")]
    [InlineData(3 * 86_400 - 1, "3 days left")]
    [InlineData(-1, "Expired")]
    public void A_day_that_has_begun_counts_as_one(int seconds, string text)
    {
        Open("deals");
        Catalog.StartNBPCountdown();
        Turn("front");
        Turn("deals_page");
        // Ends count from their last whole second.
        Catalog.GetProductByID("starter_pack")!.SetEndDate(QVTime.instance.GetNetworkTime().AddSeconds(seconds + 1));
        host.Frame();
        Assert.Equal(text, Shop.deals_page.nbp_go!.Get<NBPListItem>()!.time_remaining_text.Text);
    }

    [Fact]
    public void A_sale_expires_before_ones_eyes()
    {
        Catalog.StartNBPCountdown();
        Open("deals");
        var row = Shop.deals_page.nbp_go!.Get<NBPListItem>()!;
        Catalog.GetProductByID("starter_pack")!.SetEndDate(QVTime.instance.GetNetworkTime().AddSeconds(5));
        Assert.True(host.RunUntil(() => row.time_remaining_text.Text == "00:00:00 left", 6));
        Assert.True(row.shop_button.Get<QVButton>()!.IsInteractable);
        host.Run(1.1f);
        Assert.Equal(("Expired", false), (row.time_remaining_text.Text, row.shop_button.Get<QVButton>()!.IsInteractable));
    }
}
