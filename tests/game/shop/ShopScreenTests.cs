/*
 * Checks how the shop opens, turns its pages, closes and gives the game back, and whether its
 * pages follow the catalogue and the clock. Most tests open it through ShopVisit.Open, which waits
 * for the curtain; those about the opening itself tap or launch directly and run the host for
 * fractions of a second. The clock, a sale or a purchase is then changed, and the labels and
 * product objects on the page are read. Some lists are read only after turning away and back.
 */
using Engine;
using Vostle;

namespace Tests;

public sealed class ShopScreenTests : ShopVisit
{
    [Fact]
    public void Enter_presses_nothing_that_the_shop_hides()
    {
        Open();
        host.Key(Key.Enter);
        // A second is enough for the shop to close, if the key had reached the way out.
        host.Run(1);
        Assert.NotNull(Canvas);
    }

    [Fact]
    public void Whoever_knows_the_way_need_not_wait_until_the_whole_curtain_has_gone()
    {
        // Tapped directly, because Open would wait until the curtain has gone, and the test is
        // about the time before.
        host.Tap("shop_button");
        host.Run(0.4f);
        host.Tap(Tab("monsters_page").Owner);
        Assert.True(host.RunUntil(static () => Ui.Hits(Ui.Centre(Tab("potions_page").Owner)).Count > 0, 0.3f));
        // The first tab was tapped too early and has had no effect: the page is still the front.
        Assert.Equal("front", Page);
        host.Tap(Tab("potions_page").Owner);
        host.Frame();
        // Both at once: the curtain is still moving, and the second tap has already turned the
        // page.
        Assert.Equal((true, "potions_page"), (Wipe.IsAny, Page));

        // Tabs and pages are two lists in the same order, so a page's index finds its tab.
        static Button Tab(string page) => Shop.tabs.tabs[Shop.tabs.pages.FindIndex(one => one.Name == page)];
    }

    [Fact]
    public void The_game_sleeps_behind_the_shop_and_goes_on_as_it_was()
    {
        var music = Objects.Find<BGMusic>()!.GetNowPlaying();
        Open();
        // The world's object is switched off while the shop is open, and must be live again after
        // the way out.
        Assert.Equal(("front", false), (Page, Scene.world.Owner.Active));
        host.Key(Key.Escape);
        Await();
        Assert.Null(Canvas);
        Assert.True(Scene.world.IsLive && EngineUtil.GetGUICamera() != null && EngineUtil.GetMainCamera()!.IsLive);
        Assert.Equal((1f, music), (EngineUtil.GetGUICanvas()!.Get<Group>()!.Alpha, Objects.Find<BGMusic>()!.GetNowPlaying()));
        // And once more: it is the same shop, and a night in it is paid as any other.
        Open("characters");
        Assert.Equal("gacha_page", Page);
        // Checked in just before the eight hours pass, with the shop open. The dialog for the
        // night appears once the shop is closed; without it the Find below gives null and the test
        // fails.
        Profile.CheckIn();
        host.Away(hours: 8);
        Tap(Shop.close_button);
        Await();
        Assert.Null(Canvas);
        Objects.Find<OfflineProgressDialog>()!.close_button.Press();
        host.Run(1);
        // The bag opens only if the game takes taps again after shop and dialog.
        host.Tap("inventory_button");
        host.Run(1);
        Assert.NotNull(Objects.Find<Inventory>());
    }

    [Fact]
    public void The_way_out_stays_in_sight_when_the_window_shrinks()
    {
        Open("characters");
        // Resized while the shop is open, so a layout made once at the opening would leave the
        // button where it was. Tap aims at its place on the screen and would miss it outside the
        // window.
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
        // The first request wins: the page is the one it named, not the deals, and there is one
        // canvas.
        Assert.Equal((page, 1), (Page, Objects.FindAll<ShopCanvas>().Count));
    }

    [Fact]
    public void The_shop_opens_after_the_card_of_a_monster_that_was_just_caught()
    {
        host.Tap("shop_button");
        host.Run(0.1f);
        // The monster arrives a tenth of a second after the tap, when the shop is asked for but
        // not yet there. Its card goes first.
        Profile.AddCharacterToRerollInventory(Profile.CreateCharacter(CharacterDefStore.Get(CharacterPersonality.TOAD), true, 1, null),
            CharacterSourcesAndSinks.DROP, true);
        Assert.True(host.RunUntil(static () => Objects.Find<RerollableDropItem>()?.keep_button.IsInteractable == true, 60));
        Assert.Null(Canvas);
        Objects.Find<RerollableDropItem>()!.keep_button.Press();
        // The tap on the shop button hasn't been forgotten: keeping the monster opens the shop
        // without another.
        Assert.True(host.RunUntil(static () => Canvas != null, 5));
    }

    [Theory]
    [InlineData("monsters_page", 1)]
    [InlineData("gacha_page", 7)]
    public void An_open_page_changes_its_goods_at_midnight(string page, int days)
    {
        Open();
        Turn(page);
        var old = Objects.FindAll<ShopButton>().ConvertAll(static button => button.product!);
        // One day is enough for the monsters. The boxes change on Mondays, and seven days pass one
        // whatever the date is.
        QVTime.instance.NetworkNowSecs += days * Util.seconds_per_day;
        host.Run(0.5f);
        var fresh = Objects.FindAll<ShopButton>().ConvertAll(static button => button.product!);
        // As many goods as before, but not one of the old objects, even though the ids return.
        Assert.Equal((old.Count, 0), (fresh.Count, fresh.Intersect(old).Count()));
        // The page must hold the very objects the catalogue knows, since an outdated one refuses
        // to be sold.
        Assert.All(fresh, static product => Assert.Same(Catalog.GetProductByID(product.Id), product));
    }

    [Fact]
    public void Whoever_a_code_has_given_waits_in_the_shop()
    {
        Assert.True(Catalog.Grant("creature_box_low"));
        host.Run(1);
        // Outside the shop the gift stops nothing: no card comes up and the game isn't paused. The
        // card waits for the visit.
        Assert.False(Pauser.instance.IsPaused());
        Open();
        Assert.NotNull(Objects.Find<RerollableDropItem>());
    }

    /// <summary>Lessons leave free only what they talk about.</summary>
    [Fact]
    public void Tabs_way_out_and_page_can_be_shut()
    {
        Open("magic");
        Canvas!.BlockNav(true);
        Canvas.BlockBack(true);
        Canvas.BlockContent(true);
        // A tab, a product, the close button and the back key are tried in turn. Page and gems
        // must be unchanged and the canvas still there.
        Tap(Shop.tabs.tabs[0]);
        Tap(ButtonOf("warp_small"));
        Tap(Shop.close_button);
        host.Key(Key.Escape);
        Await();
        Assert.Equal(("potions_page", 1000L), (Page, Profile.data.gems));
        // Only the tabs are set free. Way out and goods stay shut, so each block has to work by
        // itself.
        Canvas.BlockNav(false);
        host.Run(0.3f);
        Tap(Shop.tabs.tabs[0]);
        Assert.Equal("front", Page);
    }

    [Fact]
    public void Pages_follow_sales_and_purchases()
    {
        Open("magic");
        // The note counts only while it is live; otherwise Trim takes away the space before it.
        string Warps() => string.Join(" ", Objects.FindAll<WarpProductListItem>().Select(static row =>
            $"{row.title.Text} {row.buy_button.currency_view.text.Text} {(row.special_note.IsLive ? row.special_note.Text : "")}".Trim()));
        Assert.Equal("6 hrs 15 24 hrs 50 72 hrs 100", Warps());
        Assert.Equal("2|9 2|63 1|6", string.Join(" ", Objects.FindAll<WormholeProductListItem>().Select(static row => row.title.Text)));
        PromotionUtils.ScheduleWarpFlashSale(Catalog.promotion_runner, Clock.Utc.Date);
        PromotionUtils.ScheduleGachaFlashSale(Catalog.promotion_runner, Clock.Utc.Date);
        host.Run(0.1f);
        // 30% off, with fractions dropped: 15 gems become 10.5 and are shown as 10, 50 become 35,
        // 100 become 70.
        Assert.Equal("6 hrs 10 30% off! 24 hrs 35 30% off! 72 hrs 70 30% off!", Warps());
        Turn("gacha_page");
        // Half of 75 is 37.5, shown as 37. The first machine's labels give 5 + 7 + 3 = 15
        // capsules, and the 1 is its bonus.
        Assert.Equal(("50% off", "37", "5 7 3 1"), (Machine(0).sale_label.Text, Machine(1).pull_button.currency_view.text.Text,
            string.Join(" ", Machine(0).remaining_text.Where(static tab => tab.IsLive).Append(Machine(0).bonus_text).Select(static tab => tab.label.Text))));

        Turn("boosts_page");
        Assert.True(Shop.boosts_page.boost_bundle_banner_go.Active);
        WaitForGift();
        Buy(ButtonOf("gold_booster"));
        // The row stays and takes up the next level: a new title, and a button that now belongs to
        // gold_booster_1.
        Assert.Equal(("Gold Booster 2", "100"),
            (Shop.boosts_page.gold_item_go!.Get<BoostProductListItem>()!.title.Text, ButtonOf("gold_booster_1").currency_view.text.Text));

        Turn("deals_page");
        Assert.Equal("Booster Bundle Tower Bundle", Deals());
        Catalog.StartNBPCountdown();
        // Away and back before the list is read, so that the page is entered anew and takes in the
        // packs that have just come on sale.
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
        // The highlighter is hung under the deal that was asked for, so its parent tells which one
        // is marked.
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
            // The former portal's event would still be running, two days long, and could remain
            // the current one.
            portals.event_scheduler.schedule.Clear();
            Begin(portals, portal);
            Open("deals");
            var picture = Shop.deals_page.aether_bundle_go!.GetInAll<CharacterPortrait>()!.image.Sprite;
            Assert.Equal(CharacterDataHelpers.GetSprite(portals.GetCurrentEvent()!.boss_reward, 0), picture);
            Turn("front");
            // The third gem row has its bonus on the first visit only. The gems_medium granted at
            // the end of that round, behind the closed shop, use it up before the second.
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
        // Under a day the clock is shown, so 86,399 seconds are 23:59:59. From a day on, the whole
        // days count and one more for the day begun: 86,400 give 1 + 1, and 259,199 give 2 + 1.
        // With -1 the end is now, and the offer has expired.
        Assert.Equal(text, Shop.deals_page.nbp_go!.Get<NBPListItem>()!.time_remaining_text.Text);
    }

    [Fact]
    public void A_sale_expires_before_ones_eyes()
    {
        Catalog.StartNBPCountdown();
        Open("deals");
        var row = Shop.deals_page.nbp_go!.Get<NBPListItem>()!;
        Catalog.GetProductByID("starter_pack")!.SetEndDate(QVTime.instance.GetNetworkTime().AddSeconds(5));
        // The last second shows zeros, and the offer can still be bought in it. Only after that
        // second does the button shut, without the page being turned.
        Assert.True(host.RunUntil(() => row.time_remaining_text.Text == "00:00:00 left", 6));
        Assert.True(row.shop_button.Get<QVButton>()!.IsInteractable);
        host.Run(1.1f);
        Assert.Equal(("Expired", false), (row.time_remaining_text.Text, row.shop_button.Get<QVButton>()!.IsInteractable));
    }
}
