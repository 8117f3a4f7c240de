/*
 * Tests the bot that plays the game by itself and the collector that sums up its sessions in a CSV
 * file. StatCollectorTests changes a profile by hand between SetSource and WriteDiff and compares
 * the written lines. PlayBotTests lets the bot run inside a game, mostly through Start, and checks
 * the profile, the analytics events and the ai_stats files afterwards. Where a test needs control
 * over the bot's first step, it removes the hosted bot and builds a VostleAI directly.
 */
using Engine;
using Vostle;

namespace Tests;

public sealed class StatCollectorTests : ProfileFixture
{
    [Fact]
    public void A_line_tells_what_a_session_has_brought()
    {
        var before = Give(CharacterPersonality.RAT, 3);
        Data.parties[0].members.Add(before.id);
        // Makes "today" a daily achievement. Reaching it below is left out of achievements_earned,
        // which shows only the 2 levels of "kills" from 2 to 4.
        Data.daily_achievement_defs = [new() { name = "today" }];
        profile.SetHighestAchievementLevel("kills", 2);
        var stats = new StatCollector("stats.csv");
        // Takes the starting point for the differences. The RAT and the first two levels of
        // "kills" came before it and are not counted as gains.
        stats.SetSource(1, 0, profile);

        Data.parties[0].members.Add(Give(CharacterPersonality.GRIFFIN, 4).id);
        Data.parties[0].members.Add(Give(CharacterPersonality.EAGLE, 4).id);
        profile.AddGold(100, SourcesAndSinks.LOOT);
        profile.AddGold(50, SourcesAndSinks.OFFLINE_PROGRESS);
        // Spending lowers gold_held but not gold_earned: 100 + 50 - 30 = 120 are held, while 100
        // and 50 are listed as earned. The gems work alike, with 7 earned in spite of the 2 spent.
        profile.AddGold(-30, SourcesAndSinks.FAST_TRAVEL);
        profile.AddGems(7, SourcesAndSinks.PEEL);
        profile.AddGems(-2, SourcesAndSinks.IAP);
        profile.SetHighestAchievementLevel("kills", 4);
        profile.SetHighestAchievementLevel("today", 1);
        // Written as 2|7, since the report counts both numbers from one.
        Data.furthest_map_reached_idx = new(1, 6, WorldID.REGULAR);
        stats.WriteDiff(Data);
        // A new starting point brings the gains back to zero. The gold held, the map and the
        // average level (3 + 4 + 4) / 3 are states and stay the same.
        stats.SetSource(2, 0, profile);
        stats.WriteDiff(Data);

        Assert.Equal(
            "session_id,day_id,gold_earned,offline_gold_earned,gold_held,gems_earned,achievements_earned,furthest_map,average_character_level,"
            + "commons_captured,rares_captured,epics_captured,legendaries_captured,masters_captured\n"
            + "1, 0, 100, 50, 120, 7, 2, 2|7, 3.66666666666667, 1, 0, 1, 0, 0, \n"
            + "2, 0, 0, 0, 120, 0, 0, 2|7, 3.66666666666667, 0, 0, 0, 0, 0, \n", Storage.ReadText("stats.csv"));
    }
}

public sealed class PlayBotTests : GameFixture
{
    /// <summary>
    /// Prepares the game and places the bot; the short run gives its host time to create the ai
    /// that is returned.
    /// </summary>
    private VostleAI Start(float session_length = 900)
    {
        Play();
        Uncover();
        var bot = VostleAIHost.Place(new() { session_length = session_length });
        host.Run(0.1f);
        return bot.ai!;
    }

    /// <summary>
    /// Adds up the line breaks of all files whose names begin this way, so a report split over
    /// several files is counted as a whole. The header counts as a line too.
    /// </summary>
    private int CountLines(string start) => ((MemoryFiles)Storage.Files).All.Keys.Where(name => name.StartsWith(start)).Sum(static name => Storage.ReadText(name)!.Count(static c => c == '\n'));

    /// <summary>Everything that an hour brings is reported, and nothing else.</summary>
    [Fact]
    public void An_hour_of_play_adds_up_in_the_reports()
    {
        host.Frame();
        var data = Profile.data;
        data.has_given_gdpr_consent = true;
        // Reports all events. With a smaller chance the sums below could not match the profile.
        VostleAnalytics.sample_chance = 1;
        Dictionary<string, long> sums = [], counts = [];
        List<int> maps = [];
        VostleAnalytics.sink = (name, fields) =>
        {
            counts[name] = counts.GetValueOrDefault(name) + 1;
            if (fields.TryGetValue("amount", out object? amount)) sums[name] = sums.GetValueOrDefault(name) + (int)amount;
            if (name == "reach_map") maps.Add((int)fields["idx"]);
        };
        // The stocks are noted before the bot starts, so that its first actions fall within the
        // comparison as well.
        var (gold, gems, monsters) = (data.gold, data.gems, data.character_inventory.Count);
        Start();
        host.Run(3600, 1 / 30f);

        long Sum(string name) => sums.GetValueOrDefault(name);
        long Count(string name) => counts.GetValueOrDefault(name);
        // What the profile gained has to equal the reported income less the reported spending. A
        // change of gold or gems without an event would show up here.
        Assert.Equal((data.gold - gold, data.gems - gems), (Sum("earn_gold") - Sum("spend_gold"), Sum("earn_gems") - Sum("spend_gems")));
        Assert.Equal(data.character_inventory.Count - monsters, Count("get_character") - Count("consume_character") - Count("sell_character"));
        Assert.Equal((data.num_stickers_peeled, data.num_characters_sold, data.num_trait_level_events > 0), ((int)Count("peel_sticker"), (int)Count("sell_character"), Count("level_up_trait") > 0));
        Assert.Equal(data.achievement_levels.Sum(static record => record.level), (int)Count("complete_achievement"));
        // Only map 1 and the multiples of 5 are reported: a player who got as far as 12 has
        // reported 1, 5 and 10, in this order and once each.
        Assert.Equal(Enumerable.Range(1, data.furthest_map_reached_idx.distance_idx).Where(static idx => idx == 1 || idx % 5 == 0), maps);
        Assert.True(data.furthest_map_reached_idx.distance_idx > 10 && Count("embark") > 0);
        // An hour holds 3600 / 900 = 4 finished sessions, which with the header gives 5 lines.
        Assert.Equal(5, CountLines("ai_stats"));
    }

    [Fact]
    public void A_session_ends_with_the_rest_of_a_third_of_the_day()
    {
        var bot = Start(60);
        host.Run(59);
        Assert.Equal((0, 1), (Profile.data.time_warp_offset, bot.num_sessions));
        host.Run(2);
        // A third of a day is 28,800 seconds, and 60 of them were played, so the clock jumps ahead
        // by 28,740. The second session has begun but only the first is written, below the header.
        Assert.Equal((28_740, 2, 2), (Profile.data.time_warp_offset, bot.num_sessions, CountLines("ai_stats")));
        bot.Stop();
        host.Run(120);
        Assert.Equal(2, bot.num_sessions);
        // Three sessions of 30,000 seconds make 90,000, more than the 86,400 of a day, so there is
        // no rest left to skip.
        Assert.Equal("sessions per day * session length must be less than 1 day", Assert.Throws<InvalidOperationException>(() =>
        {
            var greedy = new VostleAI(Scene, new() { session_length = 30_000 });
            greedy.Start();
            greedy.Step(30_001);
        }).Message);
    }

    /// <summary>No shop is open that would ask about it.</summary>
    [Fact]
    public void Who_comes_out_of_a_box_is_kept()
    {
        PlayAtHome();
        Start();
        var bought = new List<CharacterInstance>();
        Profile.on_add_character_to_inventory += (monster, source) =>
        {
            if (source == CharacterSourcesAndSinks.GACHA) bought.Add(monster);
        };
        // The handler is in place before the gems arrive, so the first monster out of a box can't
        // be missed.
        Profile.AddGems(150, SourcesAndSinks.NONE);
        Assert.True(host.RunUntil(() => bought.Count > 0, 20));
        Assert.Equal((1, false), (Profile.data.num_gacha_pulls, Profile.data.reroll_inventory.Contains(bought[0])));
    }

    [Fact]
    public void What_was_reached_before_is_paid_but_belongs_to_no_session()
    {
        // The hosted bot is stopped and removed, so that only the one built below acts on the
        // profile.
        Start().Stop();
        Objects.Destroy(Objects.Find<VostleAIHost>());
        var data = Profile.data;
        (data.num_characters_captured, data.achievement_levels) = (1_000, []);
        long gems = data.gems;
        var bot = new VostleAI(Scene, new());
        bot.Start();
        Assert.True(data.achievement_levels.Count > 0 && data.gems > gems);
        // Rewards for earlier deeds are paid in Start, yet the collector shows no income. Its
        // starting point must therefore be taken after the payment.
        Assert.Equal((0L, 0L), (bot.stat_collector.gold_earned, bot.stat_collector.gems_earned));
    }

    [Fact]
    public void Monsters_that_others_need_are_sold_last()
    {
        Start().Stop();
        Objects.Destroy(Objects.Find<VostleAIHost>());
        var data = Profile.data;
        data.gold = 0;
        data.character_inventory.RemoveAll(one => !Profile.IsInAnyParty(one.id));
        // Two rare ones for the next level, and only one is there.
        foreach (long id in data.parties[0].members) Profile.GetCharacterInstance(id)!.SetLevel(49);
        Catch(CharacterPersonality.OCTOPUS);
        while (Profile.GetTotalNumCharactersInBag() < Profile.GetMaxNumCharacters()) Catch(CharacterPersonality.RAT);
        var bot = new VostleAI(Scene, new());
        bot.Start();
        bot.Step(0.01f);
        Assert.Equal(1, data.num_characters_sold);
        Assert.Contains(data.character_inventory, static one => one.def.personality == CharacterPersonality.OCTOPUS);
    }

    /// <summary>Unanswered, a potion that asks for whom it is would soon fill the whole shelf.</summary>
    [Fact]
    public void Whoever_gets_stuck_at_a_boss_goes_there_with_potions()
    {
        PlayAtHome();
        var data = Profile.data;
        (data.furthest_map_reached_idx, data.num_tower_keys, data.gems) = (new(0, 17, WorldID.REGULAR), 0, 100);
        foreach (var one in data.character_inventory) one.SetLevel(60);
        Profile.AddItemToInventory(new(ItemType.REVIVE), ItemSourcesAndSinks.DROP);
        Start(session_length: 1);
        // Waits until the team stands on the furthest map and one item is left. That one is the
        // REVIVE from above, as the last lines show when it is used up.
        Assert.True(host.RunUntil(() => Scene.world.GetCurrentChunk()!.idx == data.furthest_map_reached_idx && data.item_inventory.Count == 1, 200));
        // More than 32 of the 100 gems must be gone, so potions were paid for on the way.
        Assert.True(data.gems < 100 - 4 * 8);
        var fallen = Scene.player_party!.GetViewMembers()[^1];
        // Fells one member by hand. It has to be back on its feet within 2 seconds, at the price
        // of the last item.
        fallen.PrettyDie(null);
        Assert.True(host.RunUntil(() => fallen.instance.hp > 0, 2));
        Assert.Empty(data.item_inventory);
    }

    [Fact]
    public void Two_spare_ones_of_a_kind_join_the_team_as_one()
    {
        Build(BuildingID.SECRET_LAB);
        PlayAtHome();
        Catch(CharacterPersonality.MANTICORE);
        Catch(CharacterPersonality.MANTICORE);
        Start();
        Assert.True(host.RunUntil(static () => Profile.data.fusion_fodder != null, 10));
        // While the two are being merged, neither may fill a place in the team by itself.
        Assert.DoesNotContain(Profile.data.character_inventory, static one => one.def.personality == CharacterPersonality.MANTICORE && Profile.IsInAnyParty(one.id));
        // Time away brings the fusion to its end; only then can a member of fusion quality 2 turn
        // up in the team.
        host.Away(7);
        Assert.True(host.RunUntil(static () => Profile.data.parties[0].members.Exists(static id => Profile.GetCharacterInstance(id)!.fusion_quality == 2), 300, 1 / 30f));
    }
}
