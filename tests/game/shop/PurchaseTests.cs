/*
 * Buys each product of the shop in the running game and compares what changed with the table of
 * expected goods and monsters. The constructor builds a rich player and keeps the profile as text
 * in start. OpenShop restores that text, opens a new shop and records the counts in before and
 * owned_before, so it has to run before each purchase that is measured. After Buy, GetGoods turns
 * the difference into the table's wording, and CheckMonsters compares the new monsters. One test
 * also disturbs each purchase at each step it can hear, through on_step.
 */
using Engine;
using Vostle;
using static Vostle.CharacterPersonality;

namespace Tests;

/// <summary>Every product, bought in the running game by a player who may have them all.</summary>
public sealed class PurchaseTests : GameFixture
{
    /// <summary>
    /// The price and what comes for it; then the monsters by kind or, where luck decides, by rarity, at level 1 unless another one stands behind them.
    /// </summary>
    private static readonly (string id, string goods, string monsters)[] all =
    [
        ("gems_tiny", "gems +100", ""), ("gems_small", "gems +225", ""), ("gems_medium", "gems +500", "LEGENDARY"),
        ("gems_large", "gems +1400", ""), ("gems_massive", "gems +3500", "MASTER"),
        ("tickets_tiny", "tickets +50", ""), ("tickets_small", "tickets +115", ""), ("tickets_medium", "tickets +250", ""),
        ("tickets_large", "tickets +700", ""), ("tickets_massive", "tickets +1750", ""),
        ("monster_pack_low", "tickets -40", "COMMON COMMON RARE EPIC"), ("monster_pack_medium", "tickets -100", "COMMON RARE EPIC LEGENDARY"),
        ("monster_pack_high", "tickets -500", "EPIC EPIC LEGENDARY MASTER"),
        ("warp_small", "gems -15, hours +6", ""), ("warp_medium", "gems -50, hours +24", ""), ("warp_large", "gems -100, hours +72", ""),
        ("wormhole_small", "gems -300, maps back +92", ""), ("wormhole_medium", "gems -200, maps back +38", ""),
        ("wormhole_large", "gems -500, maps back +195", ""),
        ("potions_health_large", "gems -5, items +1", ""), ("potions_defense_large", "gems -5, items +1", ""),
        ("poptions_speed_large", "gems -5, items +1", ""), ("potions_attack_large", "gems -8, items +1", ""),
        ("potions_holy_water_large", "gems -8, items +1", ""), ("potions_avoid_large", "gems -8, items +1", ""), ("potions_revive", "gems -10, items +1", ""),
        ("third_team", "teams +1, members +5", ""),
        ("auto_tapper_0", "gems +150, tapper +1", ""), ("auto_tapper_1", "gems -100, tapper +2", ""), ("auto_tapper_2", "gems -200, tapper +3", ""),
        ("auto_tapper_3", "gems -300, tapper +4", ""), ("auto_tapper_4", "gems -500, tapper +5", ""),
        ("gold_booster", "gems +150, gold +1", ""), ("gold_booster_1", "gems -100, gold +2", ""), ("gold_booster_2", "gems -200, gold +3", ""),
        ("gold_booster_3", "gems -300, gold +4", ""), ("gold_booster_4", "gems -500, gold +5", ""),
        ("drop_booster", "gems +150, drops +1", ""), ("drop_booster_1", "gems -100, drops +2", ""), ("drop_booster_2", "gems -200, drops +3", ""),
        ("drop_booster_3", "gems -300, drops +4", ""), ("drop_booster_4", "gems -500, drops +5", ""),
        ("boosts_bundle", "gems +450, tapper +1, gold +1, drops +1", ""),
        ("starter_pack", "gems +300", "RED_WYVERN:30 GREEN_WYVERN:30 NYMPH:30"), ("starter_pack_small", "gems +150", "ELDER:30 SPHINX:30 MANTICORE:30"),
        ("tower_bundle", "gems +300, tower keys +2", "GREATER_DUMMY_MASTER GREATER_DUMMY_MASTER GREATER_DUMMY_MASTER"),
        ("aether_bundle", "tickets +250, aether keys +2", "RINGMASTER:30"), ("accursed_bundle", "amplifiers +1", "DARK_POPE:30 ANCIENT_ASTRONAUT:30"),
        ("creature_set_low", "gems +250", "RARE RARE EPIC"), ("creature_set_medium", "gems +500", "EPIC EPIC LEGENDARY"),
        ("creature_set_high", "gems +1250", "LEGENDARY LEGENDARY MASTER"),
        ("creature_single_low", "gems -30", "EPIC"), ("creature_single_medium", "gems -150", "LEGENDARY"), ("creature_single_high", "gems -750", "MASTER"),
        ("creature_box_low", "gems -10, drawn +1", "?"), ("creature_box_medium", "gems -75, drawn +1", "?"), ("creature_box_high", "gems -150, drawn +1", "?"),
        ("creature_box_low_reset", "gems -20, drawn -1", ""), ("creature_box_medium_reset", "gems -150, drawn -1", ""),
        ("creature_box_high_reset", "gems -300, drawn -1", ""),
    ];

    /// <summary>
    /// The prepared profile as JSON. It is parsed anew for each opening, so nothing bought in one
    /// round reaches the next.
    /// </summary>
    private readonly string start;
    private QVIAPCatalogHost shop = null!;
    private Dictionary<string, long> before = [];
    /// <summary>
    /// Size of the bag when the shop opened; monsters beyond this index came with the purchase.
    /// </summary>
    private int owned_before;
    /// <summary>
    /// Called by the listeners of the interference test and by Buy after each answer. While it is
    /// null, a purchase runs undisturbed.
    /// </summary>
    private Action? on_step;

    public PurchaseTests()
    {
        Play();
        // The network's time must be known before it is stored below as the moment of the last
        // resets.
        Assert.True(host.RunUntil(static () => QVTime.instance.NetworkNowSecs > 0, 5));
        var data = Profile.data;
        (data.gems, data.tickets, data.num_tower_keys, data.num_aether_keys) = (1000, 1000, 0, 0);
        data.furthest_map_reached_idx = data.mono_furthest_map_reached_idx = data.furthest_outpost_reached_idx = new(1, 100, WorldID.REGULAR);
        data.has_given_gdpr_consent = true;
        data.join_date -= GiftTime.most_hours * 3600;
        data.tutorial_progress = [new("startup", 1), new("rarity_boost", 1)];
        data.buildings.Add(new() { id = BuildingID.BARRACKS, level = 6 });
        // Fixed seeds, so that each opening starts from the same draws.
        data.shop_state = new() { singles_seed = 3, sets_seed = 5, gacha_seed = 7 };
        data.shop_state.last_creature_reset_time = data.shop_state.last_box_reset_time = QVTime.instance.NetworkNowSecs;
        for (int i = 0; i < 5; i++) Catch();
        // Taken last, so that the snapshot holds all of the settings above and the five monsters.
        start = ProfileJson.Write(data);
        OpenShop();
    }

    /// <summary>Only while nobody moves: a real event has its place in the calendar.</summary>
    private static void SetEvents(bool are_on)
    {
        VostleUtil.GetAetherEventHost()!.current_event = are_on
            ? new("", WorldID.DARK_CARNIVAL, RINGMASTER, new(), [MONKEY, CLOWN, ACROBAT, JUGGLER, MASCOT, LION, RINGMASTER, RINGMISTRESS])
            : null;
        VostleUtil.GetAccursedEventHost()!.is_event_active = are_on;
    }

    /// <summary>
    /// Waits up to 20 seconds for a party that stands still, with the events off as long as the
    /// game runs. They are on again when it returns, so a test that lets the game run on must first
    /// switch them off itself.
    /// </summary>
    private void AwaitParty()
    {
        SetEvents(false);
        Assert.True(host.RunUntil(static () => HasParty && !Scene.world_generator.IsTransitioning(), 20));
        SetEvents(true);
    }

    /// <summary>Nothing has been bought yet, and each monster box lacks a capsule.</summary>
    private void OpenShop()
    {
        // The profile is exchanged only when no journey is under way.
        AwaitParty();
        Profile.SetData(ProfileJson.Read<VostleProfileData>(start));
        // The first call, from the constructor, finds no shop yet. Later ones remove the old shop
        // at once, before its successor is placed.
        if (shop.Exists()) Objects.DestroyNow(shop.Owner);
        shop = new() { house_ad_runner = Objects.Find<HouseAdRunner>()! };
        Templates.Place(new("shop") { shop });
        shop.StartNBPCountdown();
        foreach (var box in shop.GetProductsByCategory("creature_boxes"))
        {
            // Draws one capsule from each box without payment. Without it a reset would have
            // nothing to put back, and the table's "drawn -1" could not come true.
            box.Fulfill();
            // The stock has to match the capsules left after that draw.
            shop.SetQuantity(box.Id, ((CreatureBoxProduct)box).GetGachapon().GetNumPullsRemaining());
        }
        // Throws away the monsters from those draws, or CheckMonsters would count them as bought.
        Profile.data.reroll_inventory.Clear();
        Profile.SaveLocalInstant();
        (before, owned_before) = (Count(), Profile.data.character_inventory.Count);
    }

    /// <summary>
    /// Gathers the numbers a purchase can change under the names the table uses. The order here is
    /// also the order in the table's texts, so gems have to stand before hours there. "maps back"
    /// is negated, so that a journey back counts as a gain.
    /// </summary>
    private static Dictionary<string, long> Count()
    {
        var data = Profile.data;
        var shop = data.shop_state;
        var map = WorldSegmentDefStores.Get(WorldID.REGULAR)!;
        return new()
        {
            ["gems"] = data.gems, ["tickets"] = data.tickets, ["hours"] = (long)data.time_warp_offset / 3600, ["items"] = data.item_inventory.Count,
            ["maps back"] = -map.GetAbsoluteIdx(data.furthest_map_reached_idx), ["teams"] = Profile.GetNumParties(),
            ["members"] = data.parties[2].members.Count,
            ["tapper"] = data.auto_tapper_level, ["gold"] = data.gold_booster_level, ["drops"] = data.drop_booster_level,
            ["tower keys"] = data.num_tower_keys, ["aether keys"] = data.num_aether_keys, ["amplifiers"] = data.accursed_event_state.num_amplifiers_owned,
            ["drawn"] = shop.low_box_history.Concat(shop.medium_box_history).Concat(shop.high_box_history).Sum(static entry => entry.quantity),
        };
    }

    /// <summary>
    /// Names each count that differs, with its sign: 1000 gems falling to 985 and 0 hours rising to
    /// 6 give "gems -15, hours +6". An unexpected change in another count therefore fails the
    /// comparison too.
    /// </summary>
    private string GetGoods() =>
        string.Join(", ", Count().Where(entry => entry.Value != before[entry.Key]).Select(entry => $"{entry.Key} {entry.Value - before[entry.Key]:+0;-0}"));

    private void CheckMonsters(string id, string stated)
    {
        // Purchases may put monsters into the bag or into the reroll inventory. The latter was
        // empty at the opening, so skipping the bag's old size leaves just the new ones, wherever
        // they went.
        var got = Profile.data.character_inventory.Concat(Profile.data.reroll_inventory).Skip(owned_before).ToList();
        string[] expected = stated.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        Assert.True(expected.Length == got.Count, $"{id} brought {got.Count} monsters");
        foreach (var (text, monster) in expected.Zip(got))
        {
            // "RARE" becomes "RARE:1" and is compared with rarity and level, while "RED_WYVERN:30"
            // is compared with kind and level. A "?" accepts any monster, but the number of
            // monsters must still be right.
            string one = text.Contains(':') ? text : text + ":1";
            Assert.True(text == "?" || one == $"{monster.def.personality}:{monster.level}" || one == $"{monster.def.rarity}:{monster.level}",
                $"{id} brought {monster.def.personality}");
        }
    }

    [Fact]
    public void Everything_costs_and_brings_what_it_says_and_is_there_after_a_restart()
    {
        var left_out = all.Where(row => shop.GetProductByID(row.id) == null).Select(static row => row.id).ToList();
        // Just one of these two singles is missing from the shop.
        Assert.Contains(Assert.Single(left_out), (string[])["creature_single_medium", "creature_single_high"]);
        // The remaining rows must be the whole catalogue, in the same order, so a product added to
        // the shop needs a row in the table.
        Assert.Equal(all.Select(static row => row.id).Except(left_out), shop.catalog_model.GetProducts().Select(static product => product.Id));
        foreach (var (id, goods, monsters) in all.ExceptBy(left_out, static row => row.id))
        {
            OpenShop();
            // The id is part of each comparison only so that a failure names the product.
            Assert.Equal((id, BillerErrorCode.NONE), (id, Buy(id)));
            Assert.Equal((id, goods), (id, GetGoods()));
            CheckMonsters(id, monsters);
            Profile.SaveQueued();
            // A second model loads what was saved, and both must give the same text.
            var saved = new VostleProfileModel();
            saved.Init();
            Assert.Equal(ProfileJson.Write(Profile.data), ProfileJson.Write(saved.data));
        }
    }

    /// <summary>Whoever hears of a payment, of a monster or of the end may tap again, or fail.</summary>
    [Fact]
    public void Nothing_at_any_step_costs_the_goods_or_doubles_them()
    {
        HearReports((_, _) => on_step?.Invoke());
        Profile.on_change_gems += (_, _, _) => on_step?.Invoke();
        Profile.on_change_tickets += (_, _, _) => on_step?.Invoke();
        Profile.on_add_character_to_inventory += (_, _) => on_step?.Invoke();
        Profile.on_add_character_to_reroll_inventory += (_, _) => on_step?.Invoke();
        Profile.on_add_item_to_inventory += _ => on_step?.Invoke();
        int num_cases = 0;
        foreach (var (id, goods, monsters) in all.Where(row => shop.GetProductByID(row.id) != null))
            foreach (var interfere in (Action<string>[])[TapAgain, Fail])
                for (int at = 1, steps = 1; at <= steps; at++, num_cases++)
                {
                    // Runs while on_step is null, so changes made by opening the shop are not
                    // counted as steps.
                    OpenShop();
                    steps = 0;
                    on_step = () =>
                    {
                        // Only the step with the chosen number is disturbed. A second tap's own
                        // answer counts as a step too, but by then the count has passed that
                        // number, so it does not tap again without end.
                        if (++steps == at) interfere(id);
                    };
                    Assert.Equal((id, at, BillerErrorCode.NONE), (id, at, Buy(id)));
                    on_step = null;
                    Assert.Equal((id, at, goods), (id, at, GetGoods()));
                    CheckMonsters(id, monsters);
                }
        // Guards against listeners that hear nothing, for then each product would pass with a
        // single undisturbed round.
        Assert.True(num_cases > 500, $"{num_cases} cases");

        // A purchase begun in the middle of another is refused, and the first one still has to
        // succeed.
        void TapAgain(string id) => Assert.Equal(BillerErrorCode.UNKNOWN, Buy(id));

        void Fail(string id)
        {
            // Announced for each throw, since the error is reported while the purchase goes on to
            // answer NONE.
            host.ExpectError("a broken listener");
            throw new InvalidOperationException("a broken listener");
        }
    }

    /// <summary>Nor does a step in the old dimension undo the journey.</summary>
    [Fact]
    public void A_wormhole_waits_for_no_party_on_its_way_and_takes_the_next_one_back()
    {
        Scene.DespawnAndRespawnAtHome();
        // With no party standing yet, the purchase is refused and costs nothing.
        Assert.Equal((BillerErrorCode.UNKNOWN, 1000L), (Buy("wormhole_large"), Profile.data.gems));
        AwaitParty();
        Assert.Equal(1, Scene.world.GetCurrentChunk()!.idx.depth_idx);

        Assert.Equal(BillerErrorCode.NONE, Buy("wormhole_large"));
        AwaitParty();
        SetEvents(false);
        // Five more seconds of play would let progress at the old depth overwrite the new
        // position, if it still could.
        host.Run(5);
        // From map 100 of depth 1 to map 5 of depth 0 are the 195 maps the table promises.
        Assert.Equal((0, new(0, 5, WorldID.REGULAR)), (Scene.world.GetCurrentChunk()!.idx.depth_idx, Profile.data.furthest_map_reached_idx));
    }

    /// <summary>Or as soon as time away is paid at all.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_warp_pays_its_hours_at_once(bool is_time_away_open)
    {
        // Asked before the purchase, as the least that the six hours have to pay.
        long gold = Scene.offline_progress.GetOfflineGold(6 * 3600, 201);
        // With this progress at -1 time away is not paid yet, so no dialog may open until it is
        // set to 1 below.
        if (!is_time_away_open) Profile.SetTutorialProgress("rarity_boost", -1);
        Assert.Equal(BillerErrorCode.NONE, Buy("warp_small"));
        // Measured after the purchase, because the gold arrives only when the game runs on.
        long before = Profile.data.gold;
        SetEvents(false);
        host.Run(1);
        Assert.Equal(is_time_away_open, Objects.Find<OfflineProgressDialog>() != null);
        Profile.SetTutorialProgress("rarity_boost", 1);
        host.Run(1);
        // Play earns some gold as well, so more than the expected amount is fine.
        Assert.True(gold > 0 && Profile.data.gold - before >= gold, $"{Profile.data.gold - before} of {gold}");
        Assert.NotNull(Objects.Find<OfflineProgressDialog>());
    }

    /// <summary>
    /// Demands exactly one answer, given before the product's Buy returns. The answer is noted
    /// before on_step is called, so a listener that throws there cannot lose it.
    /// </summary>
    private BillerErrorCode Buy(string id)
    {
        var answers = new List<BillerErrorCode>();
        shop.GetProductByID(id)!.Buy(answer =>
        {
            answers.Add(answer);
            on_step?.Invoke();
        });
        return Assert.Single(answers);
    }
}
