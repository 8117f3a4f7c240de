/*
 * Buys through the screen as a player does and checks what was paid, what arrived and what the
 * screen shows then. Each test starts from the profile that ShopVisit sets up, with 1000 gems and
 * 1000 tickets, opens the shop, turns to a page and taps buttons found by product id. Goods priced
 * in saved hours need a second tap, as do wormholes, while other prices are paid at the first.
 * Time passes only through the host, so the pauses between taps are part of what is tested.
 */
using Engine;
using Vostle;

namespace Tests;

public sealed class ShopBuyingTests : ShopVisit
{
    /// <summary>Each stands on its page and can be reached there; what closes the shop comes last.</summary>
    [Fact]
    public void Every_product_can_be_bought_on_its_page()
    {
        // The countdown and both events come before the visit, since the starter packs and the
        // events' goods are on sale only while these run.
        Catalog.StartNBPCountdown();
        Begin(VostleUtil.GetAetherEventHost()!, "dark_carnival");
        Begin(VostleUtil.GetAccursedEventHost()!, "accursed");
        Profile.data.gems = 100_000;
        Open();
        var bought = new List<string>();
        foreach (var row in Objects.FindAll<GemProductListItem>())
        {
            string id = row.product!.Id;
            // Gem rows are judged by the gems alone: a row counts as bought when there are more
            // than before, whatever it took.
            long before = Profile.data.gems;
            WaitForGift();
            host.Frame();
            Buy(row.buy_button.Get<ShopButton>()!);
            if (Profile.data.gems > before) bought.Add(id);
            WaitForCards();
        }
        // The deals come twice, so that their page is searched again after the purchases on the
        // others.
        foreach (string page in (string[])["boosts_page", "monsters_page", "aether_page", "gacha_page", "deals_page", "potions_page", "deals_page"])
        {
            Turn(page);
            // Next passes over the product just tried. One that can't be bought is therefore not
            // tapped for ever: when nothing else is left, the page is done. It stays out of the
            // list and fails the comparison at the end.
            string last = "";
            while (Next(last) is { } button)
            {
                last = button.product!.Id;
                // Gems and tickets are added up, so that one number shows a payment in either.
                // What is paid in hours changes neither, and is noticed by its new record in the
                // purchase history.
                long spent = VostleUtil.GetProfile().data.gems + Profile.data.tickets;
                int records = Profile.data.shop_state.purchase_history.Count;
                WaitForGift();
                host.Frame();
                Buy(button);
                if (spent != Profile.data.gems + Profile.data.tickets || records != Profile.data.shop_state.purchase_history.Count) bought.Add(last);
                // A machine is busy until its capsule has come out, and only then does the card
                // appear that WaitForCards waits for.
                Assert.True(host.RunUntil(static () => Objects.FindAll<BoxListItem>().TrueForAll(static box => !box.is_pulling), 5));
                WaitForCards();
                host.Run(0.3f);
                Profile.data.item_inventory.Clear();
                // A purchase may lead to another page, and Next sees only what is on show.
                if (Page != page) Turn(page);
            }
        }
        foreach (string id in (string[])["warp_small", "warp_medium", "warp_large", "wormhole_small"])
        {
            // The first round finds the shop still open; each later one finds it closed by the
            // journey before.
            if (Canvas == null) Open("magic");
            else Turn("potions_page");
            Buy(ButtonOf(id));
            // A wormhole costs gems, so Buy taps it only once and gets the question. This tap is
            // the answer.
            if (Catalog.GetProductByID(id) is WormholeProduct) Tap(ButtonOf(id));
            bought.Add(id);
            Assert.True(host.RunUntil(static () => Canvas == null, 3), id);
            // The next round needs a team that has arrived, or the shop would have to wait for it.
            Assert.True(host.RunUntil(static () => HasParty && !Scene.world_generator.IsTransitioning(), 20));
            if (Objects.Find<OfflineProgressDialog>() is { } dialog) Objects.DestroyNow(dialog.Owner);
        }
        string[] elsewhere = ["third_team", "wormhole_medium", "wormhole_large", "boosts_bundle"];
        // The four ids named above are left out on both sides. Any other product that was not
        // bought fails here with its id, even one added to the catalogue later.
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
        // Sixty saved hours are just the price, so the purchase has to leave 0.
        WaitForGift(60);
        Tap(button);
        // Four seconds let the question lapse. The next tap asks again instead of paying, so the
        // gems are still 1000.
        host.Run(4);
        Tap(button);
        Assert.Equal(1000, Profile.data.gems);
        Tap(button);
        host.Run(1);
        // The finger still rests on the button, and yet no tooltip may come up by itself after the
        // purchase.
        Assert.Equal((1100L, 0, null), (Profile.data.gems, GiftTime.GetSavedHours(), Objects.Find<Tooltip>()));
        // The pointer has to leave and return before the price is told again.
        host.MovePointer(default);
        host.Run(0.5f);
        host.MovePointer(Ui.Centre(button.Owner));
        host.Run(0.5f);
        Assert.StartsWith("Costs 60 hours", Objects.Find<Tooltip>()!.text.Text);
        Turn("monsters_page");
        Tap(ButtonOf("creature_single_low"));
        // 30 gems go at the first tap, without a question: 1100 - 30.
        Assert.Equal(1070, Profile.data.gems);
    }

    [Fact]
    public void A_double_click_buys_one_level()
    {
        // With the first booster sold out, the button for the next level stands on the page.
        Catalog.SetQuantity("gold_booster", 0);
        Open();
        Turn("boosts_page");
        // The place is kept, not the button: the purchase exchanges the product, and its old id
        // would no longer be found.
        var place = Ui.Centre(ButtonOf("gold_booster_1").Owner);
        // The taps fall at 0, 0.2 and 0.4 seconds. The first buys level 2 for 100 gems, the other
        // two are swallowed. After 0.6 seconds of rest a tap counts again and buys level 3 for
        // 200.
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
        // The team is sent home first, so Open has to wait for it before the shop appears.
        Scene.DespawnAndRespawnAtHome();
        Open("magic");
        var button = ButtonOf("wormhole_small");
        Buy(button);
        // Whoever doesn't answer stays where they are, and is asked again.
        host.Run(4);
        Tap(button);
        // The second question came after the first had lapsed, so nothing is paid and the border
        // hasn't moved.
        Assert.Equal((1000L, furthest), (Profile.data.gems, Profile.data.furthest_map_reached_idx));
        Tap(button);
        // This tap follows the question in time: 300 gems go, and the border falls from 100 to 8.
        Assert.Equal((700L, new WorldChunkIndex(1, 8, WorldID.REGULAR)), (Profile.data.gems, Profile.data.furthest_map_reached_idx));
    }

    [Fact]
    public void A_pull_brings_its_monster_after_a_short_ceremony()
    {
        Open("characters");
        // An older monster lies in the bag already. The card that appears must show the pulled
        // one, not this one.
        Profile.data.reroll_inventory.Add(Profile.CreateCharacter(CharacterDefStore.Get(CharacterPersonality.TOAD), true, 1, null));
        Machine(1).Force(CharacterPersonality.PHOENIX, null);
        var results = new List<object>();
        VostleAnalytics.sink = (name, fields) =>
        {
            if (name == "gacha_pull") results.Add(string.Join(" ", fields.Values));
        };
        Buy(Machine(1).pull_button);
        // 75 gems are gone before the monster is seen. While the machine pulls, the back key can't
        // reach the way out.
        Assert.Equal((925L, true, false), (Profile.data.gems, Machine(1).is_pulling, AndroidBackButton.IsInReach(Shop.close_button)));
        Assert.True(host.RunUntil(static () => Objects.Find<RerollableDropItem>() != null, 3));
        Assert.Equal(("Phoenix", "creature_box_medium MASTER"), (Objects.Find<RerollableDropItem>()!.drop_text.Text, Assert.Single(results)));
        // A medium box starts with 20 capsules.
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

    /// <summary>A new week, or a sale that ends, exchanges the machine.</summary>
    [Fact]
    public void A_machine_that_goes_in_the_middle_of_a_pull_leaves_no_locked_shop()
    {
        Open("characters");
        Tap(Machine(0).pull_button);
        // Tap returns while the capsule is still on its way, so the machine is exchanged in the
        // middle of the pull.
        Catalog.ResetBoxes();
        Assert.True(host.RunUntil(static () => Objects.Find<RerollableDropItem>() != null, 3));
        Shop.Close(false);
        host.Run(1);
        // The card holds the shop open although it was told to close. Keeping the monster is
        // enough to let it go; nobody calls Close again.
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
        // 99 gems are one short of the large warp's 100 but enough for the medium one at 50, so
        // only the first price is pale.
        Assert.Equal((true, false), (IsPale("warp_large"), IsPale("warp_medium")));
        Buy(ButtonOf("warp_large"));
        // Missing gems lead to the front page, where they are sold. Missing tickets leave the
        // visitor on the aether page, which has its own highlighter.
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
        // Without saved hours the button is shut, so the tap below must change nothing. The frame
        // lets the button notice.
        WaitForGift(0);
        host.Frame();
        var set = (CreatureSetProduct)Catalog.GetProductByID("creature_set_low")!;
        int owned = Profile.data.character_inventory.Count;
        Tap(ButtonOf(set.Id));
        Assert.Equal((owned, false), (Profile.data.character_inventory.Count, ButtonOf(set.Id).Get<QVButton>()!.Interactable));
        WaitForGift();
        host.Frame();
        Buy(ButtonOf(set.Id));
        // The set is read before the purchase, and its monsters must stand at the end of the
        // inventory in the same order. No card is shown for them, as the next line checks.
        Assert.Equal(set.GetCharacters(), Profile.data.character_inventory.Skip(owned).Select(static monster => monster.def.personality));
        Assert.Equal((false, false), (Shop.drop_messages.IsDropping(), Pauser.instance.IsPaused()));
    }
}
