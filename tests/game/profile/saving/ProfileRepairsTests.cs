/*
 * Damages fields of a healthy save and checks what the next start makes of them. Most tests hand a
 * change to Load, which plays a small game, applies the change to its JSON record, puts the result
 * alone on a new disk and returns the model started from it. They then compare model.data with the
 * repaired values, and often load_notice, which is empty where nothing counts as damage. The test
 * of very high levels goes without Load and makes its extreme numbers through the model's own
 * methods.
 */
using System.Text.Json.Nodes;
using Engine;
using Vostle;

namespace Tests;

public sealed class ProfileRepairsTests : SavingFixture
{
    /// <summary>A save with the monsters 1 to 3, changed by hand.</summary>
    private VostleProfileModel Load(Action<JsonNode> change)
    {
        var model = Start();
        for (int i = 0; i < 3; i++) model.data.character_inventory.Add(model.CreateCharacter(CharacterDefStore.Get(1), is_clean: true, level: 5, null));
        // Monster 3 stays out, so that a party filled anew can be told from one that was kept.
        model.data.parties[0].members = [1, 2];
        model.SaveLocalInstant();
        var tree = JsonNode.Parse(ProfileJson.Write(model.data))!;
        change(tree);
        // Only the changed record may lie on the disk, or the whole save from above could be found
        // in its place.
        disk = new();
        WriteJson(tree.ToJsonString());
        model = Start();
        Assert.True(model.HasInited());
        return model;
    }

    /// <summary>
    /// Takes plain numbers, so that places and worlds which don't exist can be written too. Each
    /// call makes a new node, since a JSON node can have only one parent.
    /// </summary>
    private static JsonObject At(int depth, int distance, int world) => new() { ["depth_idx"] = depth, ["distance_idx"] = distance, ["world_id"] = world };

    /// <summary>
    /// A number out of range goes to the nearest end: distance 100 at depth 0 becomes 99, and a
    /// negative depth becomes 0 while its distance of 5 stays. The end depends on the depth, as 149
    /// is left alone at depth 4. An unknown world such as 77 has no nearest neighbour, so the whole
    /// place goes back to 0, 0 in the regular world.
    /// </summary>
    [Theory]
    [InlineData(-3, 5, 0, 0, 5, WorldID.REGULAR)]
    [InlineData(0, 100, 0, 0, 99, WorldID.REGULAR)]
    [InlineData(1, int.MinValue, 0, 1, 0, WorldID.REGULAR)]
    [InlineData(2, 7, 77, 0, 0, WorldID.REGULAR)]
    [InlineData(4, 149, 0, 4, 149, WorldID.REGULAR)]
    public void Places_that_do_not_exist_are_left(int depth, int distance, int world, int new_depth, int new_distance, WorldID new_world) =>
        Assert.Equal(new(new_depth, new_distance, new_world), Load(save => save["last_visited_map_idx"] = At(depth, distance, world)).data.last_visited_map_idx);

    [Fact]
    public void Unreadable_monsters_are_left_out_and_kept_in_the_old_file()
    {
        var model = Load(save =>
        {
            // Three kinds of damage: a definition that doesn't exist, text where a number belongs,
            // and an entry that is no monster at all. The first two hit monsters 1 and 2, the
            // whole party.
            var monsters = save["character_inventory"]!.AsArray();
            monsters[0]!["def_id"] = 99999;
            monsters[1]!["hp"] = "many";
            monsters.Add(null);
        });
        Assert.Equal([3], model.data.character_inventory.Select(character => character.id));
        // Both members are gone, and the monster that is left takes their place, so the party
        // doesn't stand empty.
        Assert.Equal([3], model.data.parties[0].members);
        Assert.NotEqual("", model.load_notice);
        // Read after the start but before the save. The save moves these bytes to the old file and
        // writes the repaired record, which is why the start after it has nothing to report.
        byte[] old = disk.All[Main];
        model.SaveLocalInstant();
        Assert.Equal(old, disk.All[Old]);
        Assert.Equal("", Start().load_notice);
    }

    [Fact]
    public void A_monster_that_lost_a_number_can_still_fight_and_be_told_from_others()
    {
        long max_hp = 0;
        var model = Load(save =>
        {
            var monsters = save["character_inventory"]!.AsArray();
            // Noted before it is overwritten with 0, because the repair has to arrive at this same
            // number again and not just at some positive one.
            max_hp = monsters[0]!["max_hp"]!.GetValue<long>();
            (monsters[0]!["max_hp"], monsters[1]!["atk_spd"], monsters[2]!["id"]) = (0, 0, 2);
        });
        var found = model.data.character_inventory;
        // The second and third monster both claimed id 2. The earlier one keeps it, and the later
        // one gets the fresh id 4.
        Assert.Equal([1, 2, 4], found.Select(character => character.id));
        Assert.Equal(max_hp, found[0].max_hp);
        Assert.True(found[1].atk_spd > 0);
    }

    /// <summary>Whoever holds all the gold that can be counted buys one level after another.</summary>
    [Fact]
    public void What_can_be_paid_for_is_no_damage()
    {
        var model = Start();
        foreach (long level in (long[])[5_000_000, 1L << 40, 1L << 61])
        {
            var monster = model.CreateCharacter(CharacterDefStore.Get(CharacterPersonality.CENTAUR), is_clean: false, level, null);
            monster.SetFusion(CharacterInstance.max_fusion_level, 16);
            model.AddCharacterToInventory(monster, CharacterSourcesAndSinks.DROP, ignore_limit: true);
            // The price at these levels takes all the gold that a long can hold, so one level
            // leaves 0. From the second round on, this sum therefore starts at 0 again.
            model.AddGold(long.MaxValue, SourcesAndSinks.LOOT);
            model.LevelUpCharacter(monster.id, null);
            Assert.Equal((level + 1, 0), (monster.level, model.data.gold));
        }
        model.AddGems(long.MaxValue, SourcesAndSinks.IAP);
        model.SaveLocalInstant();
        // Comparing the whole text shows any number that the next start has cut down, not only the
        // level.
        string record = ProfileJson.Write(model.data.character_inventory);
        model = Start();
        Assert.Equal((record, ""), (ProfileJson.Write(model.data.character_inventory), model.load_notice));
    }

    /// <summary>The clock was ahead for some days, and was put right.</summary>
    [Fact]
    public void What_has_happened_lies_behind()
    {
        double now = QVTime.instance.NowSecs;
        var model = Load(save =>
        {
            // The clock was 9e6 seconds ahead, about 104 days. Monster 1 was caught before that,
            // and monster 3 two seconds before monster 2.
            var monsters = save["character_inventory"]!.AsArray();
            (monsters[0]!["capture_time"], monsters[1]!["capture_time"], monsters[2]!["capture_time"], save["join_date"]) = (now - 5, now + 9e6, now + 9e6 - 2, now + 9e6);
            (save["save_time"], save["shop_state"]!["waiting_since"]) = (now + 9e6, now + 9e6 - 1140 * 3600);
        });
        // The wait was saved as 1140 hours before the save time. It must still be that long, so
        // its start moves back along with the save time instead of being set to now. The tolerance
        // of a second allows for the time that the test itself takes.
        Assert.Equal(1140 * 3600, QVTime.instance.NowSecs - model.data.shop_state.waiting_since, 1.0);
        // If both late captures were simply set to now, the stable sort would give 1, 2, 3. The
        // expected order shows that monster 3 still comes before monster 2.
        Assert.Equal([1, 3, 2], model.data.character_inventory.OrderBy(static monster => monster.capture_time).Select(static monster => monster.id));
        Assert.True(model.data.join_date <= now && model.data.character_inventory.TrueForAll(monster => monster.capture_time <= now));
        Assert.Equal("", model.load_notice);
    }

    /// <summary>Without it, the start would take the game for one that was left during its first steps, and begin anew.</summary>
    [Theory]
    [InlineData("[]")]
    [InlineData("""[{ "Key": "startup", "Value": "1%" }]""")]
    [InlineData("""[{ "Key": "startup", "Value": 0 }, { "Key": "warps", "Value": 1 }]""")]
    public void Whoever_has_a_team_has_taken_the_first_steps(string tutorials)
    {
        var model = Load(save => save["tutorial_progress"] = JsonNode.Parse(tutorials));
        // "rarity_boost" is in none of the records, yet it counts as done along with "startup",
        // whether that was absent, unreadable or 0.
        Assert.Equal((1, 1), (model.GetTutorialProgress("startup"), model.GetTutorialProgress("rarity_boost")));
        // Nothing beyond the first steps is made up: "warps" keeps its saved 1, and otherwise
        // answers -1.
        Assert.Equal(tutorials.Contains("warps") ? 1 : -1, model.GetTutorialProgress("warps"));
    }

    [Fact]
    public void One_broken_number_does_not_cost_the_monsters()
    {
        // Text that is a number still counts, so "12" gives 12 gems, while "2575p" gives no gold.
        var model = Load(save => (save["gold"], save["gems"], save["master_volume"], save["parties"]) = ("2575p", "12", null, 7));
        Assert.Equal((0, 12, 3), (model.data.gold, model.data.gems, model.data.character_inventory.Count));
        // The saved party had only 1 and 2. As the list of parties was unreadable, a new one is
        // filled with all three monsters.
        Assert.Equal([1, 2, 3], model.data.parties[0].members);
        Assert.NotEqual("", model.load_notice);
    }

    [Fact]
    public void What_no_table_knows_is_left_out()
    {
        var model = Load(save =>
        {
            save["formations"] = new JsonArray(new JsonObject { ["formation_def_id"] = 3 }, new JsonObject { ["formation_def_id"] = 500 });
            save["forced_spawns"] = new JsonArray(new JsonObject { ["character_id"] = 999 }, new JsonObject { ["character_id"] = 5 });
            (save["alchemist_state"]!["condenser_input_0"], save["alchemist_state"]!["condenser_cooldown_end"]) = (new JsonObject { ["item_type"] = 999 }, 1e9);
        });
        var data = model.data;
        // Single also proves that the unknown entries, 500 and 999, are gone and not replaced by
        // something else.
        Assert.Equal((3, (CharacterPersonality)5), (data.formations.Single().formation_def_id, data.forced_spawns.Single().character_id));
        Assert.Equal((null, -1), (data.alchemist_state.condenser_input_0, data.alchemist_state.condenser_cooldown_end));
        Assert.NotEqual("", model.load_notice);
    }

    [Fact]
    public void Odd_numbers_are_brought_into_their_range()
    {
        var model = Load(save =>
        {
            // The level is negative and written as text, and comes out as 1. Fusion level 9 comes
            // down to 4, and hp to the monster's own max_hp.
            var monster = save["character_inventory"]![0]!;
            (monster["level"], monster["fusion_level"], monster["hp"]) = ("-4", 9, 1L << 40);
            // A known trait is kept and its level cut from 50 to 20, while an unknown one is
            // dropped.
            monster["traits"] = new JsonArray(new JsonObject { ["trait_id"] = 16, ["level"] = 50 }, new JsonObject { ["trait_id"] = 9999, ["level"] = 1 });
            (save["active_party_id"], save["travel_mode"], save["time_warp_offset"], save["inventory_expander_level"]) = (0, 44, "NaN", int.MaxValue);
            (save["last_cloud_save_time"], save["speed_ad_boost"]!["current_bonus"], save["auto_sell_min_rarity"]) = (1e18, -3, -1);
            // The third party is taken out, yet three must stand there after the start.
            save["parties"]!.AsArray().RemoveAt(2);
            save["parties"]![0]!["allegiance"] = 2;
        });
        var data = model.data;
        var changed = data.character_inventory[0];
        Assert.Equal((1, 4, changed.max_hp), (changed.level, changed.fusion_level, changed.hp));
        Assert.Equal((TraitID.BURN, 20), (changed.traits.Single().trait_id, changed.traits[0].level));
        // An amount goes to its nearest limit, so the expander's int.MaxValue becomes 5. A choice
        // that doesn't exist, such as travel mode 44, falls back to a fixed one.
        Assert.Equal((PartyID.PARTY_0, TravelMode.PUSH, 0, 5, 3), (data.active_party_id, data.travel_mode, data.time_warp_offset, data.inventory_expander_level, data.parties.Count));
        Assert.Equal(CharacterAllegiance.PLAYER, data.parties[0].allegiance);
        Assert.Equal((-1, 1, CharacterRarity.RARE), (data.last_cloud_save_time, data.speed_ad_boost.current_bonus, data.auto_sell_min_rarity));
        Assert.NotEqual("", model.load_notice);
    }

    /// <summary>The game asks for the next milestone at its start, and a boost of yesterday's would swallow each new one.</summary>
    [Fact]
    public void Damaged_gifts_can_be_earned_again()
    {
        var data = Load(save =>
        {
            (save["num_ads_watched"], save["last_ad_milestone_claimed"]) = (-4, 500);
            save["gold_ad_boost"] = JsonNode.Parse("""{ "placement_id": "gold", "current_num_watches": -1, "current_bonus": 40, "end_time": 1e30 }""");
            // Each number here can be read, but the end lies some 1,900 years after the zero of
            // the clock and the bonus is 0.
            save["speed_ad_boost"] = JsonNode.Parse("""{ "placement_id": "speed", "current_num_watches": 2, "current_bonus": 0, "end_time": 60000000000 }""");
        }).data;
        Assert.Equal((0, 31), (data.num_ads_watched, data.last_ad_milestone_claimed));
        // Neither boost is trimmed to a limit. Both go back to bonus 1 and end -1, so a new one
        // isn't swallowed.
        Assert.All((AdBoostableKernel[])[data.gold_ad_boost, data.speed_ad_boost], static boost => Assert.Equal((1f, -1.0), (boost.current_bonus, boost.end_time)));
    }

    /// <summary>The shop asks for its times in every frame, and a third team is known only by its purchase.</summary>
    [Fact]
    public void A_damaged_shop_opens_and_still_knows_what_was_bought()
    {
        var model = Load(save =>
        {
            var shop = save["shop_state"]!;
            (shop["last_box_reset_time"], shop["last_creature_reset_time"], shop["sets_seed"], shop["waiting_since"]) = (QVTime.instance.NowSecs, 1e30, "many", -1e30);
            // The time is nonsense but the purchase has to count, as the third party is unlocked
            // by it. The 7 is no record and mustn't cost the one beside it.
            shop["purchase_history"] = JsonNode.Parse("""[{ "product_id": "third_team", "when": -1e30 }, 7]""");
            // Two records for one product, with -2 and 1, must come out as a quantity of 0.
            shop["product_availability"] = JsonNode.Parse("""[{ "product_id": "gold_booster", "quantity": -2, "status": 9, "end_date": 1e30 }, { "product_id": "gold_booster", "quantity": 1 }]""");
            shop["low_box_history"] = JsonNode.Parse("""[{ "id": 0, "quantity": 100 }, { "id": 0, "quantity": 1 }, { "id": 77, "quantity": 1 }, { "id": 1, "quantity": -3 }]""");
            save["promotion_history"] = JsonNode.Parse("""[{ "promotion_id": "nbp", "times": [5, 1e30, 7e10] }]""");
        });
        Assert.True(model.IsPartyUnlocked(2));
        // Only the time that can have passed is left; 1e30 and 7e10 go.
        Assert.Equal([5], model.data.promotion_history.Single().times);
        Assert.Equal(-1, model.data.shop_state.waiting_since);
        // The shop isn't handed the model, so the repaired data goes into the shared profile
        // before the shop is made.
        VostleUtil.GetProfile().SetData(model.data);
        var shop = new QVIAPCatalogHost { house_ad_runner = new() };
        Templates.Place(new("shop") { shop });
        // The repaired times have to carry the shop through a real frame before its quantities are
        // asked.
        host.Frame();
        Assert.Equal((0, 10), (shop.GetQuantity("gold_booster"), shop.GetQuantity("creature_box_low")));
    }

    [Fact]
    public void Debts_are_forgiven_and_an_outpost_has_a_map_behind_it()
    {
        var model = Load(save =>
        {
            (save["gold"], save["num_tower_keys"]) = ("-5", -1);
            save["furthest_outpost_reached_idx"] = At(0, 1000, 0);
        });
        // Distances at depth 0 end at 99, so the furthest outpost is cut from 1000 to 98, which
        // leaves map 99 behind it.
        Assert.Equal((0, 0, 98), (model.data.gold, model.data.num_tower_keys, model.data.furthest_outpost_reached_idx.distance_idx));
    }

    /// <summary>
    /// In the first case 150 comes down to 99 and the start is cleared. In the second -9 becomes -1
    /// and the running tribute keeps its start of 5. In the third the start is missing, and the
    /// completion time of 7 stands in for it.
    /// </summary>
    [Theory]
    [InlineData(150, 5, 7, 99, -1)]
    [InlineData(-9, 5, -1, -1, 5)]
    [InlineData(3, -1, 7, 3, 7)]
    public void An_altar_goes_on_with_a_tribute_that_exists(int claimed, double started, double completed, int new_claimed, double new_started)
    {
        var data = Load(save =>
        {
            (save["last_tribute_claimed"], save["tribute_start_time"], save["tribute_complete_time"]) = (claimed, started, completed);
            save["buildings"] = JsonNode.Parse("""[{ "id": 1, "level": 2 }, { "id": 3, "level": -1 }, { "id": 1, "level": 70 }, { "id": -1, "level": 3 }]""");
        }).data;
        Assert.Equal((new_claimed, new_started), (data.last_tribute_claimed, data.tribute_start_time));
        // The two records of building 1 become one, with 70 cut to 10. Level -1 is raised to 1,
        // and the building with id -1 is dropped.
        Assert.Equal([(BuildingID.ALTAR, 10), (BuildingID.MERCHANT, 1)], data.buildings.Select(static building => (building.id, building.level)));
    }

    [Fact]
    public void Every_quest_stands_once_at_a_level_that_it_has()
    {
        var model = Load(save => save["achievement_levels"] = JsonNode.Parse("""[{ "name": "boss", "level": 2 }, { "name": "sales", "level": -3 }, { "name": "boss", "level": 4 }, { "name": "level", "level": 99 }]"""));
        // Of the two "boss" records the higher level stays, at the place of the first. The others
        // go to the ends of their range, -3 to 0 and 99 to 5.
        Assert.Equal([("boss", 4), ("sales", 0), ("level", 5)], model.data.achievement_levels.Select(record => (record.name, record.level)));
    }

    /// <summary>
    /// World 0 is good enough for a visited map, but here it becomes NONE at distance 0, as does
    /// world 1. World 3 is kept, and its distance of 60 is cut to 49.
    /// </summary>
    [Theory]
    [InlineData(0, WorldID.NONE, 0)]
    [InlineData(1, WorldID.NONE, 0)]
    [InlineData(3, WorldID.PIRATES_COVE, 49)]
    public void A_portal_leads_to_no_ordinary_land(int world, WorldID new_world, int distance)
    {
        var data = Load(save =>
        {
            save["furthest_aether_map_reached_idx"] = At(0, 60, world);
            (save["daily_aether_keys"], save["num_paid_aether_attempts_today"]) = (-2, int.MinValue);
            save["accursed_event_state"]!["num_amplifiers_owned"] = int.MaxValue;
        }).data;
        // Negative numbers don't all end at 0: the daily keys go from -2 to 1, the paid attempts
        // to 0.
        Assert.Equal((new(0, distance, new_world), 1, 0, 24), (data.furthest_aether_map_reached_idx, data.daily_aether_keys, data.num_paid_aether_attempts_today, data.accursed_event_state.num_amplifiers_owned));
    }

    /// <summary>A new monster of that rarity would get half a card.</summary>
    [Fact]
    public void Every_rarity_has_its_rerolls()
    {
        var model = Load(save =>
        {
            var accums = save["character_reroll_accums"]!.AsArray();
            accums[1]!["num_rerolls"] = 4;
            accums[0] = null;
        });
        // The entry at index 0 was the one for COMMON. It is added anew at the end, so the order
        // changes, and the 4 rerolls of RARE stay with their rarity.
        Assert.Equal([(CharacterRarity.RARE, 4), (CharacterRarity.EPIC, 0), (CharacterRarity.LEGENDARY, 0), (CharacterRarity.MASTER, 0), (CharacterRarity.COMMON, 0)],
            model.data.character_reroll_accums.Select(accum => (accum.rarity, accum.num_rerolls)));
    }

    /// <summary>
    /// The fusion goes on only in the second case, where monster 2 exists and a start is known.
    /// With the unknown target 77, or with start -1, the fodder returns as a fourth monster.
    /// </summary>
    [Theory]
    [InlineData(77, 5, 4)]
    [InlineData(2, 5, 3)]
    [InlineData(2, -1, 4)]
    public void The_fodder_of_a_lost_fusion_comes_back(int target_id, double start_time, int monsters)
    {
        var model = Load(save =>
        {
            // A node that already has a parent can't be put elsewhere in the tree, hence the
            // clone. Its id of 40 keeps it from being taken for monster 1.
            var fodder = save["character_inventory"]![0]!.DeepClone();
            fodder["id"] = 40;
            (save["fusion_fodder"], save["fusion_target_id"], save["fusion_start_time"]) = (fodder, target_id, start_time);
        });
        Assert.Equal(monsters, model.data.character_inventory.Count);
        Assert.Equal(monsters == 3, model.data.fusion_fodder is not null);
        Assert.Equal(monsters == 3 ? 5 : -1, model.data.fusion_start_time);
    }
}
