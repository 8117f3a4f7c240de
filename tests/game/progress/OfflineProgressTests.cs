/*
 * Tests what a player gets for time away: gold by GetOfflineGold, monsters by RunOfflineCaptures,
 * and the summary dialog that follows. The constructor starts the game, waits for the network's
 * time and checks in, so that spans are measured from a known moment, with gold at 0. Some tests
 * call the calculation directly; others go through host.Away, bought time or a shifted check-in
 * and look at Profile.data afterwards. Where a running game adds gold of its own, a margin of 1000
 * leaves room for it.
 */
using Engine;
using Vostle;

namespace Tests;

public sealed class OfflineProgressTests : GameFixture
{
    private const int hour = 3600;

    public OfflineProgressTests()
    {
        Play();
        Assert.True(host.RunUntil(static () => Scenes.Loaded.Count == 1 && QVTime.instance.NetworkNowSecs > 0, 5));
        Profile.CheckIn();
        Profile.data.gold = 0;
    }

    /// <summary>
    /// Time away is paid once these two monsters are caught; Bought_time_waits_until_it_can_be_paid
    /// shows the state before and after. They are part of the five that
    /// Time_away_is_paid_once_and_up_to_a_limit counts.
    /// </summary>
    private void Unlock()
    {
        for (int i = 0; i < 2; i++) Catch();
    }

    [Theory]
    [InlineData(9, 0, 59_000)]
    [InlineData(25, 0, 118_000)]
    [InlineData(25, 6, 141_600)]
    [InlineData(25, 10, 198_240)]
    [InlineData(12_100, 0, 35_754_000)]
    public void Gold_for_two_hours(int map, int merchant, long gold)
    {
        Build(BuildingID.MERCHANT, merchant);
        // Two hours are 40 spans of 180 seconds; at map 9 each brings 1475, so 59,000. At map 25
        // each brings 2950, which the merchant raises by a fifth at level 6 and by 68 percent at
        // level 10.
        Assert.Equal(gold, Scene.offline_progress.GetOfflineGold(2 * hour, map));
    }

    /// <summary>Twice the gold while a video's boost ran, by the hours that it still had to go.</summary>
    [Theory]
    [InlineData(-15, 59_000)]
    [InlineData(1, 88_500)]
    [InlineData(3, 118_000)]
    public void A_boost_counts_for_as_long_as_it_ran(int hours_left, long gold)
    {
        (Profile.data.gold_ad_boost.current_bonus, Profile.data.gold_ad_boost.end_time) = (2, Profile.data.last_local_checkin_time + hours_left * hour);
        // The boost's end is counted from the last check-in. With one hour left, 20 spans are
        // doubled and 20 are not: 59,000 + 29,500 = 88,500.
        Assert.Equal(gold, Scene.offline_progress.GetOfflineGold(2 * hour, 9));
    }

    /// <summary>Two hours away, by the hours that the boost still had to go.</summary>
    [Theory]
    [InlineData(1, 1)]
    [InlineData(3, 2)]
    public void A_boost_that_ends_while_the_game_is_minimised_counts_no_more(int hours_left, int factor)
    {
        Unlock();
        (Profile.data.gold_ad_boost.current_bonus, Profile.data.gold_ad_boost.end_time) = (2, QVTime.instance.NowSecs + hours_left * hour);
        // A boost with one hour left gives nothing for the two hours here, unlike the 88,500 of
        // the direct calculation; one that outlasts them doubles both.
        host.Away(hours: 2);
        Assert.Equal(59_000 * factor, Profile.data.gold, 1000.0);
    }

    /// <summary>The player leaves during the video, and sees its end in the morning.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(4.95f)]
    public void What_a_video_brings_does_not_count_for_the_time_before(float seen)
    {
        Unlock();
        host.Run(61);
        Profile.data.gold = 0;
        Scene.ad_boost_system!.ShowAd("gold", static _ => { }, static () => { });
        host.Run(seen);
        host.Away(hours: 2);
        host.Run(6);
        // Three hours remain after two hours away, so the boost starts at the end of the video and
        // not at the departure, and the 59,000 are paid without it.
        Assert.Equal((1.25f, 3f), (Scene.ad_boost_system.GetGoldBoost(), MathF.Round(Scene.ad_boost_system.GetBoostable("gold").GetTimeRemaining() / hour)));
        Assert.Equal(59_000, Profile.data.gold, 1000.0);
        Assert.NotNull(Objects.Find<OfflineProgressDialog>());
    }

    /// <summary>The game has started and checked in before it knew the network's time.</summary>
    [Fact]
    public void A_boost_counts_in_full_when_the_time_comes_late()
    {
        Unlock();
        var data = Profile.data;
        (data.gold_ad_boost.current_bonus, data.gold_ad_boost.end_time) = (2, QVTime.instance.NowSecs + hour);
        // The check-in moves two hours back while the boost still has an hour to go, so it covers
        // the whole span: 2 × 59,000.
        data.last_checkin_time = QVTime.instance.NetworkNowSecs - 2 * hour;
        host.Frame();
        Assert.Equal(118_000, data.gold, 1000.0);
    }

    /// <summary>Three days, by the level of the barracks: the hours that are paid, and the monsters that were found.</summary>
    [Theory]
    [InlineData(9, 12, 6)]
    [InlineData(10, 48, 6)]
    [InlineData(0, 12, 2)]
    public void Time_away_is_paid_once_and_up_to_a_limit(int barracks, int hours, int found)
    {
        Build(BuildingID.BARRACKS, barracks);
        Unlock();
        long before = Profile.data.gold;
        host.Away(hours: 72);
        // At 12 hours that is 43,200 / 180 = 240 spans, or 354,000 gold; the other 60 of the 72
        // hours bring nothing. The following frame must not pay again.
        Assert.Equal(hours * hour / 180 * 1475, Profile.data.gold - before);
        Assert.Equal(5 + found, Profile.data.character_inventory.Count);
        long after = Profile.data.gold;
        host.Frame();
        Assert.InRange(Profile.data.gold, after, after + 1000);
    }

    /// <summary>One in ten minutes, as many as there are places; longer spans draw each of them several times and keep the best.</summary>
    [Theory]
    [InlineData(599, 0, 0, 0)]
    [InlineData(600, 0, 1, 1)]
    [InlineData(12 * hour, 0, 2, 2)]
    [InlineData(12 * hour, 8, 6, 6)]
    [InlineData(48 * hour, 8, 6, 24)]
    [InlineData(100 * hour, 2, 3, 18)]
    public void Monsters_that_were_found(int seconds, int barracks, int found, int drawn)
    {
        Build(BuildingID.BARRACKS, barracks);
        int pulls = 0;
        VostleUtil.GetSpawnBoxSyncer()!.GetOfflineCaptureBox().on_pull += _ => pulls++;
        int before = Profile.data.character_inventory.Count, seed = Profile.data.offline_capture_seed;
        // One capture needs 600 seconds, so 599 find none. Twelve hours hold 72 such spans, yet
        // two places give two monsters. With 48 hours each of six places is drawn four times, and
        // with 100 hours each of three six times.
        var monsters = Scene.offline_progress.RunOfflineCaptures(seconds, new(0, 20, WorldID.REGULAR));
        Assert.Equal((found, drawn, before + found), (monsters.Count, pulls, Profile.data.character_inventory.Count));
        Assert.NotEqual(seed, Profile.data.offline_capture_seed);
    }

    [Fact]
    public void A_bag_takes_half_as_many_again_and_the_same_seed_finds_the_same()
    {
        // Filling to two below one and a half times the bag's size leaves room for two of the six
        // monsters; the others come back as null.
        Build(BuildingID.BARRACKS, 8);
        while (Profile.GetTotalNumCharactersInBag() < Profile.GetMaxNumCharacters() * 3 / 2 - 2) Catch();
        var kinds = new List<string>();
        for (int i = 0; i < 2; i++)
        {
            Profile.data.offline_capture_seed = 5;
            VostleUtil.GetSpawnBoxSyncer()!.GetOfflineCaptureBox().Reset();
            var found = Scene.offline_progress.RunOfflineCaptures(12 * hour, new(0, 20, WorldID.REGULAR));
            Assert.Equal([true, true, false, false, false, false], found.Select(static monster => monster != null));
            kinds.Add(string.Join(' ', found.Select(static monster => monster?.def_id)));
            // Taking them out again frees the same two places, and with the seed and the box set
            // back too the second round begins like the first.
            foreach (var monster in found) if (monster != null) Profile.RemoveCharacterInstance(monster.id);
        }
        Assert.Equal(kinds[0], kinds[1]);
    }

    [Fact]
    public void Gold_is_doubled_once_and_a_locked_place_speaks_of_the_barracks()
    {
        Build(BuildingID.BARRACKS, 2);
        Scene.work_area.GoToOfflineProgress(hour, 1000, []);
        host.Run(0.1f);
        var screen = Objects.Find<OfflineProgressDialog>()!;
        host.Tap(screen.found_list_container.Children[4]);
        host.Frame();
        Assert.EndsWith("LVL 1", Objects.Find<FloatyText>()!.Owner.GetInAll<Label>()!.Text);

        (Profile.data.gold, Profile.data.gems) = (0, 60);
        host.Frame();
        // The first press costs 30 gems and adds the 1000 again; the second must neither pay nor
        // charge, or no gems would be left.
        for (int i = 0; i < 2; i++) screen.skip_ad_button.Press();
        Assert.Equal((1000, 30), (Profile.data.gold, Profile.data.gems));
    }

    [Fact]
    public void In_a_lesson_the_time_away_is_paid_without_a_word()
    {
        var lesson = new BossesTutorial { is_active = true };
        Objects.Find<TutorialRunner>()!.active_tutorials.Add(lesson);
        Scene.offline_progress.DetermineAndShowRewards(hour, no_time_limit: true);
        Assert.True(Profile.data.gold > 0);
        (lesson.is_active, lesson.is_finished) = (false, true);
        // The dialog must not turn up late either, once the lesson is over.
        host.Run(1);
        Assert.Null(Objects.Find<OfflineProgressDialog>());
    }

    [Fact]
    public void Whoever_sets_out_has_read_the_summary()
    {
        Scene.work_area.GoToOfflineProgress(hour, 1000, []);
        host.Run(0.1f);
        Scene.fast_travel_ui.GoToFirstMap();
        host.Run(0.5f);
        Assert.Equal((true, false), (Objects.Find<PartyMembersList>().Exists(), Objects.Find<OfflineProgressDialog>().Exists()));
    }

    [Theory]
    [InlineData(true, 1000)]
    [InlineData(false, 0)]
    public void A_video_doubles_the_gold_when_it_is_seen_to_the_end(bool to_the_end, int gold)
    {
        Scene.DespawnAndRespawnAtHome();
        host.Run(3);
        Scene.work_area.GoToOfflineProgress(hour, 1000, []);
        host.Run(0.1f);
        Profile.data.gold = 0;
        host.Tap(Objects.Find<OfflineProgressDialog>()!.watch_ad_button.Owner);
        host.Run(1);
        if (!to_the_end) host.Key(Key.Escape);
        host.Run(6);
        Assert.Equal((gold, null), (Profile.data.gold, Objects.Find<OfflineProgressDialog>()));
    }

    /// <summary>Its screen in place of the question would leave the player without a party.</summary>
    [Fact]
    public void A_night_is_paid_without_a_word_while_the_ascent_is_asked()
    {
        Unlock();
        Scene.world_generator.BeatRegularMap(Profile, Last());
        host.Run(1);
        long before = Profile.data.gold;
        host.Away(hours: 8);
        host.Run(1);
        Assert.True(Profile.data.gold > before);
        Assert.NotNull(Objects.Find<AscentConsentScene>());

        static WorldChunk Last()
        {
            // Indexes start at 0, so the last map is the world's length less one; beating it
            // raises the question that has to survive the night.
            Scene.world.SetChunkIdx(new(0, Scene.world.GetSegmentDefStore(WorldID.REGULAR)!.GetWorldLength(0) - 1, WorldID.REGULAR), 1, false);
            return Scene.world.GetCurrentChunk()!;
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_paused_game_earns_nothing_but_a_card_that_was_left_open_costs_nothing(bool is_card)
    {
        Unlock();
        if (is_card) Profile.AddCharacterToRerollInventory(Profile.CreateCharacter(CharacterDefStore.Get(CharacterPersonality.RAT), true, 1, null), CharacterSourcesAndSinks.DROP, true);
        else Pauser.instance.Pause(true, "pause_toggle");
        host.Run(0.5f);
        // Both cases count as paused, so the reason decides: the player's own pause pays nothing,
        // an open card pays the full 59,000.
        Assert.True(Pauser.instance.IsPaused());
        host.Away(hours: 2);
        host.Run(1);
        Assert.Equal(is_card ? 2 * hour / 180 * 1475 : 0, Profile.data.gold, 1000.0);
        Assert.Equal(is_card, Objects.Find<OfflineProgressDialog>() != null);
    }

    [Fact]
    public void Bought_time_waits_until_it_can_be_paid()
    {
        // last_synced_warp_offset stays at 0 while the warp can't be paid, and then moves to 3600
        // as 20 × 1475 = 29,500 gold arrive.
        Profile.WarpTime(hour);
        host.Run(0.1f);
        Assert.Equal(0, Profile.data.last_synced_warp_offset);
        Unlock();
        host.Run(0.1f);
        Assert.Equal(hour, Profile.data.last_synced_warp_offset);
        Assert.InRange(Profile.data.gold, hour / 180 * 1475, hour / 180 * 1475 + 1000);
    }

    [Fact]
    public void Without_network_each_minute_counts_as_presence_once()
    {
        Profile.WarpTime(hour);
        QVTime.instance.NetworkNowSecs = -1;
        QVTime.instance.network_call_ttl = 1000;
        host.Run(121);
        // 121 seconds hold two full minutes, so 2 is expected; the bought hour adds no presence.
        // The -1 confirms that no network time came in meanwhile.
        Assert.Equal((-1, 2), (QVTime.instance.NetworkNowSecs, Profile.data.num_failed_checkins));
    }
}
