/*
 * Checks the AchievementSystem, its long-running quests with five levels and its three quests of
 * the day, on a profile whose network clock the tests set by hand. A test first writes counters
 * into Data, and with Ask the day's quests, then calls Start, since Init takes what it finds there
 * as the state to begin with. After that, GoTo moves the clock and runs the game for 0.6 seconds,
 * so that the system notices a new day. Ids reported through on_achieve gather in announced.
 */
using Engine;
using Vostle;

namespace Tests;

public sealed class QuestTests : ProfileFixture
{
    /// <summary>
    /// Both are seconds, and monday is a whole multiple of day (739625 times 86400), so monday +
    /// day is the next midnight in the system's reckoning.
    /// </summary>
    private const double day = 86400, monday = 63_903_600_000;

    private readonly AchievementSystem quests = new();
    private readonly List<string> announced = [];

    public QuestTests()
    {
        // With the largest lifetime, a network time set by a test does not run out during it.
        QVTime.instance.network_call_ttl = float.MaxValue;
        // Subscribed before Init, so a wrong announcement at the start would be caught as well.
        quests.on_achieve += quest => announced.Add(quest.id);
        profile.SetTutorialProgress("startup", 1);
    }

    private void Start(double now = monday + 100)
    {
        // The clock has to be set before Init, which decides by it whether the stored quests are
        // still today's. A value of -1 plays a missing network time.
        QVTime.instance.NetworkNowSecs = now;
        quests.Init(Templates.Place(new("quests") { new RoutineHost() }).Get<RoutineHost>()!);
    }

    /// <summary>
    /// For a quest on a running counter, before is the counter's value when the quest was given:
    /// 1200 with a target of 100 is done at 1300. The refresh time is set to the coming midnight,
    /// so that Start keeps these quests.
    /// </summary>
    private void Ask(params (string name, long before, long target)[] dailies)
    {
        Data.daily_achievement_defs = [.. dailies.Select(daily => new DailyAchievementDef { name = daily.name, param_0 = daily.before, param_1 = daily.target })];
        Data.next_daily_refresh_time = monday + day;
    }

    private void GoTo(double now)
    {
        QVTime.instance.NetworkNowSecs = now;
        host.Run(0.6f);
    }

    [Fact]
    public void Every_quest_has_its_words()
    {
        Texts.Load(typeof(Game).Assembly);
        var factory = new AchievementImplFactory();
        DailyAchievements.Register(factory);
        var dailies = factory.GetKeys().Select(key => factory.Create(factory.Create(key)!.Generate(profile))!);
        // A text equal to the id counts as missing, so a new quest needs both a name and a
        // description in the loaded texts.
        Assert.All(EpicAchievements.Create(profile).Concat(dailies), quest =>
        {
            Assert.NotEqual(quest.id, quest.GetLocalizedName());
            Assert.NotEqual(quest.id, quest.GetLocalizedDescription());
        });
    }

    /// <summary>
    /// Each row pins the five levels of one quest in order: requirements, gems and gold, joined by
    /// spaces. A change to the balance of a quest has to be repeated here, and a quest without gold
    /// may leave out the last column.
    /// </summary>
    [Theory]
    [InlineData("consume", "5 35 125 280 500", "4 6 9 12 20", "5000 0 0 0 0")]
    [InlineData("level", "10 55 90 120 130", "4 6 9 12 20", "1000 100000 0 0 0")]
    [InlineData("num_sixties", "5 10 15 20 30", "8 12 18 24 40")]
    [InlineData("trait_level", "3 10 30 60 100", "4 6 9 12 20")]
    [InlineData("gold_now", "10000 1000000 10000000 100000000 1000000000", "4 6 9 12 20")]
    [InlineData("travel_distance", "4 10 40 80 130", "4 6 9 12 20", "500 5000 0 0 0")]
    [InlineData("gold_all_time", "1000000 100000000 1000000000 10000000000 100000000000", "4 6 9 12 20")]
    [InlineData("active_tributes", "4 10 30 60 100", "4 6 9 12 20")]
    [InlineData("capture", "5 15 170 1200 5000", "4 6 9 12 20")]
    [InlineData("peel_sticker", "1 20 80 395 1500", "4 6 9 12 20")]
    [InlineData("level_common", "15 60 95 125 135", "4 6 9 12 20")]
    [InlineData("level_master", "15 60 95 125 135", "4 6 9 12 20")]
    [InlineData("dailies", "6 15 48 102 180", "4 6 9 12 20")]
    [InlineData("ascension", "2 3 6 8 11", "8 12 18 24 40")]
    [InlineData("sales", "10 150 500 2500 7000", "4 6 9 12 20")]
    [InlineData("achievement", "5 25 50 75 100", "8 12 18 24 40")]
    [InlineData("boss", "1 5 25 60 100", "8 12 18 24 40")]
    [InlineData("building", "5 10 20 30 40", "8 12 18 24 40")]
    [InlineData("gachapon", "5 15 30 50 100", "8 12 18 24 40")]
    public void Levels(string id, string requirements, string gems, string gold = "0 0 0 0 0")
    {
        Start();
        var levels = quests.GetAchievements().Single(quest => quest.id == id).levels;
        Assert.Equal((requirements, gems, gold), (Join(level => level.requirement), Join(level => level.rewards.gems), Join(level => level.rewards.gold)));

        string Join(Func<AchievementLevelDef, long> number) => string.Join(' ', levels.Select(number));
    }

    [Fact]
    public void A_level_is_announced_once_waits_and_pays_once()
    {
        Start();
        var quest = quests.GetAchievements().Single(static quest => quest.id == "consume");
        (Data.num_characters_consumed, Data.gold, Data.gems) = (4, 0, 0);
        host.Run(1);
        Assert.Equal((0.8f, false), (quest.GetProgress(), quests.IsAnyQuestAwaitingCollection()));

        // 40 passes the first two requirements, 5 and 35, at once, yet only the first level is
        // announced until it has been claimed.
        Data.num_characters_consumed = 40;
        host.Run(2);
        Assert.Equal(["consume"], announced);
        Assert.True(quests.IsAnyQuestAwaitingCollection());
        Assert.True(quest.Claim(profile));
        Assert.Equal((5000, 4, 1), (Data.gold, Data.gems, profile.GetHighestAchievementLevel("consume")));

        // The second level is reached as well, and is news again.
        host.Run(2);
        Assert.Equal(["consume", "consume"], announced);
        // Progress counts from the level before and is not capped: (40 - 5) / (35 - 5) is 35 / 30.
        // Level numbers start at 1, so after the first claim the next one is 2.
        Assert.Equal((35f / 30, 2), (quest.GetProgress(), quest.GetNextLevelIdx()));
        Assert.True(quest.Claim(profile));
        // The third level asks for 125, so nothing is left to claim. The gems are 4 + 6, and the
        // second level adds no gold.
        Assert.False(quest.Claim(profile));
        Assert.Equal((5000, 10), (Data.gold, Data.gems));
    }

    [Fact]
    public void What_was_reached_before_the_start_can_be_claimed_without_a_word()
    {
        (Data.num_characters_consumed, Data.num_bosses_killed) = (5, 500);
        // The fifth level is the last, so boss is finished. Its 500 kills, well above the required
        // 100, must neither count as a reached level nor offer a reward.
        profile.SetHighestAchievementLevel("boss", 5);
        Start();
        host.Run(2);
        Assert.Empty(announced);
        Assert.True(quests.IsAnyQuestAwaitingCollection());
        var boss = quests.GetAchievements().Single(static quest => quest.id == "boss");
        Assert.Equal((true, false, 0f, null), (boss.IsDone(), boss.Condition(), boss.GetProgress(), boss.GetRewards()));
    }

    /// <summary>
    /// The rows stand on both sides of the steps: 4 new maps below 20, 3 from 20, 2 from 40, 1 from
    /// 60, and from 90 the quest is not offered.
    /// </summary>
    [Theory]
    [InlineData(0, 4)]
    [InlineData(19, 4)]
    [InlineData(20, 3)]
    [InlineData(40, 2)]
    [InlineData(59, 2)]
    [InlineData(60, 1)]
    [InlineData(89, 1)]
    [InlineData(90, null)]
    public void New_maps_of_a_day(int map, int? target)
    {
        Data.mono_furthest_map_reached_idx = new(0, map, WorldID.REGULAR);
        var quest = new DailyTravelAchievement();
        // Generate runs only when the quest is available; null stands for a quest that is not
        // offered.
        Assert.Equal(target, quest.IsAvailable(profile) ? (int)quest.Generate(profile).param_1 : null);
    }

    /// <summary>
    /// The two sales quests exclude each other: a merchant of level 1 to 3 brings the plain one,
    /// level 4 the one for levelled goods, and without a merchant there is neither.
    /// </summary>
    [Theory]
    [InlineData(0, false, false)]
    [InlineData(1, true, false)]
    [InlineData(3, true, false)]
    [InlineData(4, false, true)]
    public void A_better_merchant_asks_for_better_goods(int merchant, bool any, bool good)
    {
        Build(BuildingID.MERCHANT, merchant);
        Assert.Equal((any, good), (new DailySalesAchievement().IsAvailable(profile), new DailyLeveledSalesAchievement().IsAvailable(profile)));
    }

    [Fact]
    public void Only_good_goods_count_and_only_while_somebody_asks()
    {
        Ask(("daily_leveled_sales", 0, 2));
        Start();
        // Level 29 is just too low and level 30 counts, so two sales give a metric of 1.
        foreach (int level in (int[])[29, 30]) profile.SellCharacter(Give(CharacterPersonality.TOAD, level));
        Assert.Equal(1, quests.GetDailies()[0].GetMetric());
        // After DeInit the system must no longer listen to the profile. This quest keeps its count
        // in param_0, which therefore stays at 1 despite a sale at level 90.
        quests.DeInit();
        profile.SellCharacter(Give(CharacterPersonality.TOAD, 90));
        Assert.Equal(1, Data.daily_achievement_defs[0].param_0);
    }

    [Fact]
    public void The_first_quests_come_without_network_and_a_wrong_clock_costs_a_day_at_most()
    {
        double ahead = QVTime.instance.NowSecs;
        Start(-1);
        Assert.Equal(3, quests.GetDailies().Count);
        // The next midnight by the clock read before the start: 1.5 days give floor(2.5), which is
        // day 2. Once a network time is there, the refresh moves to that day's own midnight.
        Assert.Equal(Math.Floor(ahead / day + 1) * day, Data.next_daily_refresh_time);
        GoTo(monday + 10);
        Assert.Equal(monday + day, Data.next_daily_refresh_time);
    }

    [Fact]
    public void Midnight_brings_new_quests_and_pays_what_was_left()
    {
        // Kills stand at 100 of 100 and items at 5 of 5, while captures stop at 7 of 8. Items are
        // claimed by hand, kills are left for midnight to pay, and captures earn nothing.
        Ask(("daily_kills", 1200, 100), ("daily_items", 0, 5), ("daily_capture", 0, 8));
        (Data.num_characters_killed, Data.num_items_used, Data.num_characters_captured) = (1300, 5, 7);
        Start();
        quests.GetDailies()[1].Claim(profile);
        var stale = quests.GetDailies()[0];
        Assert.Equal((3, 1), (Data.gems, Data.num_dailies_completed));

        GoTo(monday + day - 1);
        // One second before midnight it is still the same object; two seconds later it is
        // replaced.
        Assert.Same(stale, quests.GetDailies()[0]);
        GoTo(monday + day + 1);
        // The unclaimed kills have brought their 3 gems on their own, so the old object must
        // refuse a later claim or they would be paid twice.
        Assert.Equal((6, 2, monday + 2 * day), (Data.gems, Data.num_dailies_completed, Data.next_daily_refresh_time));
        Assert.False(stale.Claim(profile));
        string[] fresh = [.. quests.GetDailies().Select(quest => quest.id)];
        Assert.Equal(3, fresh.Distinct().Count());
        // The first place does not get the quest it held the day before. Dailies also leave no
        // trace in achievement_levels.
        Assert.NotEqual("daily_kills", fresh[0]);
        Assert.Empty(Data.achievement_levels);
        Assert.All(quests.GetDailies(), quest => Assert.Equal((0, true), (quest.GetMetric(), quest.is_active)));
    }

    [Fact]
    public void The_present_is_fetched_once_a_day_and_seven_days_in_a_row_are_the_most()
    {
        var streaks = new List<int>();
        Start();
        for (int i = 1; i <= 10; i++)
        {
            Assert.False(quests.IsMetaDailyComplete());
            // With open quests this has to do nothing.
            quests.RedeemMetaDaily();
            Assert.False(Data.has_redeemed_meta_daily);
            // A target of zero completes a quest at once. It is set in the stored definition and
            // in the level already built from it.
            foreach (var quest in quests.GetDailies()) quest.def.param_1 = quest.levels[0].requirement = 0;
            // Two taps show that the second pays nothing, as the gems must equal a single reward.
            // Day 9 is left out on purpose: its streak stays at the 1 of day 8, and day 10 starts
            // at 1 again.
            if (i != 9)
                for (int taps = 0; taps < 2; taps++) quests.RedeemMetaDaily();
            Assert.Equal(i == 9 ? 0 : Data.gems, Data.meta_daily_gem_reward);
            streaks.Add(Data.meta_daily_streak);
            long before = Data.gems;
            // Passing midnight pays the three finished quests at 3 gems each. The purse is emptied
            // afterwards, so the next round sees the present alone.
            GoTo(monday + i * day + 5);
            // For the three quests. A present that nobody has fetched is gone.
            Assert.Equal(9, Data.gems - before);
            Data.gems = 0;
        }
        Assert.Equal([1, 2, 3, 4, 5, 6, 7, 1, 1, 1], streaks);
    }

    [Fact]
    public void A_quest_that_nobody_knows_makes_room_for_another()
    {
        // The unknown daily_dance is dropped, so daily_kills moves up to first place, and the list
        // is filled to three again. Stored definitions and live quests have to stay in the same
        // order.
        Ask(("daily_dance", 0, 1), ("daily_kills", 0, 100), ("daily_kills", 5, 100));
        Start();
        Assert.Equal(3, quests.GetDailies().Count);
        Assert.Equal(Data.daily_achievement_defs.Select(def => def.name), quests.GetDailies().Select(quest => quest.id));
        Assert.Equal("daily_kills", quests.GetDailies()[0].id);
    }

    [Fact]
    public void Levels_that_would_not_grow_are_refused_with_the_place_where_they_stand() =>
        Assert.Contains("QuestTests.cs, line ", Assert.Throws<InvalidOperationException>(static () =>
            AchievementLevelGenerator.Generate(1, 3, 5, AchievementLevelGenerator.Linear, AchievementLevelGenerator.Fives, AchievementLevelGenerator.PureGold)).Message);
}
