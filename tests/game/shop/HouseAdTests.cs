/*
 * Tests when the game puts its own offers in front of the player, which one it picks and what
 * buying brings. MeetPlayer builds a player to whom the tower bundle can be offered but leaves the
 * "rarity_boost" progress alone. A test first arranges its obstacles, sales or history, then sets
 * that progress to 1 and lets a few seconds pass. The result is read from the open overlay through
 * Shown, or from the promotion history through GetNumShows.
 */
using Engine;
using Vostle;

namespace Tests;

/// <summary>At home with five monsters and a look into the tower: the bundle for it is offered at the first chance.</summary>
public sealed class HouseAdTests : GameFixture
{
    /// <summary>
    /// Each entry puts one obstacle in the way and returns the action that clears it. They are
    /// functions because the dictionary is static, while the scene they act on exists only once a
    /// test is running.
    /// </summary>
    private static readonly IReadOnlyDictionary<string, Func<Action>> obstacles = new Dictionary<string, Func<Action>>
    {
        ["a lesson"] = static () =>
        {
            var lesson = new Lesson { is_active = true };
            Objects.Find<TutorialRunner>()!.active_tutorials.Add(lesson);
            return () => lesson.is_active = false;
        },
        ["another dialog"] = static () =>
        {
            // Made straight from the template and not by the runner, so it is just a dialog in the
            // way and adds no show to the history.
            var dialog = Templates.Make("boosts_bundle_ad", EngineUtil.GetGUICanvas()!.Owner);
            return () => Objects.Destroy(dialog);
        },
        ["a new monster's card"] = static () =>
        {
            Profile.AddCharacterToRerollInventory(Profile.CreateCharacter(CharacterDefStore.Get(CharacterPersonality.RAT), true, 1, null),
                CharacterSourcesAndSinks.DROP, true);
            return static () => Objects.Find<RerollableDropItem>()?.keep_button.Press();
        },
        ["the shop"] = static () =>
        {
            Scene.world.Owner.Active = false;
            return static () => Scene.world.Owner.Active = true;
        },
        ["the time away"] = static () =>
        {
            Scene.work_area.GoToOfflineProgress(3600, 100, []);
            return static () => Scene.work_area.GoToPartyScene();
        },
        ["no network"] = static () =>
        {
            // A time of -1 fails the check for more than 0 by which these tests recognise a known
            // network time. The old value is read first because clearing the obstacle puts it
            // back.
            double now = QVTime.instance.NetworkNowSecs;
            (QVTime.instance.NetworkNowSecs, QVTime.instance.network_call_ttl) = (-1, 1000);
            return () => QVTime.instance.NetworkNowSecs = now;
        },
    };

    /// <summary>
    /// Only the names go to xUnit, which can print them for each case; the test looks up the
    /// function itself.
    /// </summary>
    public static TheoryData<string> Obstacles => [.. obstacles.Keys];

    private static HouseAdRunner Runner => Objects.Find<HouseAdRunner>()!;

    private static QVIAPCatalogHost Shop => VostleUtil.GetCatalogHost()!;

    /// <summary>
    /// Null when no overlay is open, so comparing with null asserts that nothing is offered.
    /// </summary>
    private static string? Shown => Objects.Find<HouseAdOverlay>()?.Get<Dialog>()!.Owner.Name;

    /// <summary>
    /// A promotion without an entry counts as 0 shows.
    /// </summary>
    private static int GetNumShows(string ad_id) => Profile.data.promotion_history.Find(entry => entry.promotion_id == ad_id)?.times.Count ?? 0;

    /// <summary>
    /// Searches maps 1 to 90 of depth 0 for the first whose opening chunk has a boss biome, so the
    /// tests hold no fixed map number. First throws if there is none.
    /// </summary>
    private static int FirstBoss => Enumerable.Range(1, 90).First(static map =>
        BiomeIDHelpers.IsBoss(WorldSegmentDefStores.Get(WorldID.REGULAR)!.GetSegmentDefForIdx(new(0, map, WorldID.REGULAR))!.chunks[0].biome));

    /// <summary>
    /// Returns only when the transition has reported its end, and fails if that takes more than 10
    /// seconds.
    /// </summary>
    private void Travel(int map)
    {
        bool is_there = false;
        Scene.world_generator.TransitionToChunkIdx(new(0, map, WorldID.REGULAR), 1, null, () => is_there = true, null);
        Assert.True(host.RunUntil(() => is_there, 10));
    }

    private void MeetPlayer()
    {
        PlayAtHome();
        Uncover();
        // An active lesson holds offers back, as the obstacle test shows, so none may be left over
        // from the start.
        Objects.Find<TutorialRunner>()!.active_tutorials.Clear();
        while (Profile.data.character_inventory.Count < 5) Catch();
        // Progress is written directly, without travelling. The step into the tower is what makes
        // the tower bundle fit this player.
        Profile.data.mono_furthest_map_reached_idx = new(0, 60, WorldID.REGULAR);
        Profile.data.furthest_tower_map_reached_idx = new(0, 1, WorldID.TOWER);
        Assert.True(host.RunUntil(static () => QVTime.instance.NetworkNowSecs > 0, 5));
        WaitForGift();
    }

    [Fact]
    public void An_offer_comes_once_and_is_delivered_at_once()
    {
        MeetPlayer();
        Profile.SetTutorialProgress("rarity_boost", 1);
        host.Run(3);
        Assert.Equal(("tower_bundle_ad", 1), (Shown, GetNumShows("tower_bundle")));
        int bag = Profile.data.character_inventory.Count;
        host.Tap("buy_button");
        host.Run(0.5f);
        host.Tap("buy_button");
        host.Run(2);
        // The two taps together bring one bundle: 300 gems and three monsters.
        Assert.Equal((null, 300L, bag + 3, true), (Shown, Profile.data.gems, Profile.data.character_inventory.Count, Shop.HasPurchased("tower_bundle")));
        // The monsters go straight into the bag, with no card asking whether to keep them.
        Assert.Null(Objects.Find<RerollableDropItem>());
        // Five minutes are longer than the pause between two offers, so a repeat would show up
        // here.
        host.Run(300, 1 / 30f);
        Assert.Null(Shown);
    }

    [Theory]
    [MemberData(nameof(Obstacles))]
    public void It_waits_until_nothing_is_in_its_way(string obstacle)
    {
        MeetPlayer();
        // The obstacle must stand before the progress is set, or the offer could slip out first.
        var clear = obstacles[obstacle]();
        Profile.SetTutorialProgress("rarity_boost", 1);
        host.Run(3);
        Assert.Equal(0, GetNumShows("tower_bundle"));
        clear();
        host.Run(4);
        Assert.Equal(1, GetNumShows("tower_bundle"));
    }

    /// <summary>Those for everybody come on the way, too, whoever stands there.</summary>
    [Fact]
    public void A_sale_is_offered_anywhere()
    {
        MeetPlayer();
        PromotionUtils.ScheduleGemFlashSale(Shop.promotion_runner, Clock.Utc.Date);
        Travel(FirstBoss);
        Profile.SetTutorialProgress("rarity_boost", 1);
        host.Run(3);
        Assert.Equal("gems_flash_sale_ad", Shown);
    }

    [Fact]
    public void The_most_important_offer_comes_first_and_the_next_four_minutes_later()
    {
        MeetPlayer();
        // No promotion with this id exists any more; its entry must be gone once an offer has been
        // shown.
        Profile.data.promotion_history.Add(new() { promotion_id = "gems_flash_sale_old", times = [5] });
        PromotionUtils.ScheduleGemFlashSale(Shop.promotion_runner, Clock.Utc.Date);
        // Gives the sale time to start, so that it competes with the tower bundle from the outset.
        host.Run(1);
        Profile.SetTutorialProgress("rarity_boost", 1);
        host.Run(3);
        Assert.Equal("gems_flash_sale_ad", Shown);
        Assert.Equal($"Receive 50% more gems from every gem pack until {Clock.Utc:yyyy'/'MM'/'dd} @ 11:59 PM GMT",
            Objects.Find<HouseAdOverlay>()!.content_listing.Text);
        Assert.DoesNotContain(Profile.data.promotion_history, static entry => entry.promotion_id == "gems_flash_sale_old");
        host.Key(Key.Escape);
        // Resetting the context does not shorten the wait: nothing comes for 230 seconds, and the
        // next offer is there after 245.
        Runner.ResetContext();
        host.Run(230);
        Assert.Null(Shown);
        host.Run(15);
        Assert.Equal("tower_bundle_ad", Shown);
    }

    /// <summary>Shows so far, hours since the last one, whether something was bought, strength of the team.</summary>
    [Theory]
    [InlineData(0, 0, false, CharacterRarity.COMMON, true)]
    [InlineData(0, 0, true, CharacterRarity.COMMON, false)]
    [InlineData(0, 0, false, CharacterRarity.EPIC, false)]
    [InlineData(8, 1000, false, CharacterRarity.COMMON, false)]
    public void The_starter_pack_is_for_beginners_after_their_first_boss(int shows, double hours, bool is_spender, CharacterRarity team, bool is_offered)
    {
        MeetPlayer();
        // Takes back the step into the tower, so that the tower bundle cannot appear where the
        // starter pack or nothing is expected.
        Profile.data.furthest_tower_map_reached_idx = new(0, 0, WorldID.TOWER);
        Shop.StartNBPCountdown();
        // With 0 shows the entry exists but its list is empty. Eight shows end the offer even when
        // the last was 1000 hours ago.
        Profile.data.promotion_history.Add(new() { promotion_id = "nbp", times = [.. Enumerable.Repeat(QVTime.instance.NowSecs - hours * 3600, shows)] });
        if (is_spender) Profile.data.shop_state.purchase_history.Add(new() { product_id = "gems_tiny", when = 5 });
        var party = Profile.GetParty(0);
        party.members.Clear();
        // The party is filled with five monsters of the given rarity, since an epic team no longer
        // counts as a beginner's.
        for (int i = 0; i < 5; i++) party.members.Add(Catch(CharacterDefStore.GetOfRarity(team).First().Key).id);
        Travel(FirstBoss);
        host.Run(2);
        Scene.DespawnAndRespawnAtHome();
        host.Run(1);
        Play(1);
        Profile.SetTutorialProgress("rarity_boost", 1);
        host.Run(5);
        Assert.Equal(is_offered ? "starter_pack_ad" : null, Shown);
    }

    [Theory]
    [InlineData("starter_pack")]
    [InlineData("starter_pack_small")]
    public void The_starter_packs_icon_goes_when_one_of_them_is_sold(string pack)
    {
        MeetPlayer();
        Shop.StartNBPCountdown();
        host.Run(2);
        Assert.True(IsOffered());
        // A quantity of 0 stands for a sold pack; either pack alone takes the shared icon away.
        Shop.SetQuantity(pack, 0);
        host.Run(2);
        Assert.False(IsOffered());

        static bool IsOffered() => Objects.Find<ConditionalIcons>()!.possible_icon_defs.Exists(static def => def.name == "nbp");
    }

    /// <summary>
    /// Below one day the time is shown as a clock. From one day on, the whole days are counted plus
    /// the one begun, so exactly 1 day reads as 2 and 2.23:59:59 as 3.
    /// </summary>
    [Theory]
    [InlineData("23:04:05", "23:04:05")]
    [InlineData("00:00:00", "00:00:00")]
    [InlineData("1.00:00:00", "2 days left")]
    [InlineData("2.23:59:59", "3 days left")]
    public void A_day_that_has_begun_counts(string left, string text) =>
        Assert.Equal(text, NBPAd.Describe(TimeSpan.Parse(left, System.Globalization.CultureInfo.InvariantCulture)));

    /// <summary>
    /// Its run ends at once, as the obstacle needs only the is_active flag, which the test switches
    /// by hand.
    /// </summary>
    private sealed class Lesson() : Tutorial("lesson")
    {
        protected override IEnumerator<Wait> DoRun() { yield break; }
    }
}
