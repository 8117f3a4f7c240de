/*
 * Plays pairs of events that collide, such as a lesson and the pause button, and checks that a
 * player who just presses what is offered gets free again. Begin sets up the first event, a number
 * of frames passes, and Meet brings the second. A loop then acts like a newcomer until nothing is
 * active, paused or covered. The names of the pairs tie the list of cases, Begin and Meet
 * together, so a new pair needs an entry in each.
 */
using Engine;
using Vostle;

namespace Tests;

/// <summary>Two things meet, and each shuts what the other one needs.</summary>
public sealed class BadMomentTests : JourneyStage
{
    private const string
        outpost = "a lesson for home, and OUTPOST", home = "the way home is taught, and PAUSE", border = "a word about the border, and PAUSE",
        curse = "a word about a curse, and PAUSE", ascent = "the end of the last map, and PAUSE",
        saves = "PAUSE, and two saves", tab = "another page, and the present", close = "the shop closes, and the present",
        pages = "one page, and at once that of the present";

    /// <summary>Pairs of events, and the frames from the first to the second. A word about a new map comes after a second.</summary>
    private static readonly (string pair, int[] moments)[] pairs =
    [
        (outpost, [1, 20, 60]), (home, [1, 5, 20, 60, 90]), (border, [1, 58, 59, 60, 61]), (curse, [1, 58, 59, 60, 61]), (ascent, [0, 1, 2]),
        (saves, [1, 60]), (tab, [0, 1, 5, 15, 30]), (close, [0, 1, 5, 15, 30]),
        (pages, [1, 10]),
    ];

    /// <summary>
    /// One case for each moment of each pair. The first pair with its three moments gives three
    /// cases.
    /// </summary>
    public static TheoryData<string, int> Moments => [.. from one in pairs from frames in one.moments select (one.pair, frames)];

    private static TutorialRunner Runner => Scene.tutorial_runner;

    private static QVToggle PauseButton => Scene.travel_modifier_controls.pause_toggle;

    [Theory]
    [MemberData(nameof(Moments))]
    public void Whatever_meets_some_press_leads_out(string pair, int frames)
    {
        Uncover();
        Profile.data.furthest_outpost_reached_idx = new(0, 5, WorldID.REGULAR);
        Profile.AddGold(1_000_000, SourcesAndSinks.CODE);
        Begin(pair);
        // Zero moments let both events fall into the same frame.
        for (int i = 0; i < frames; i++) host.Frame();
        Meet(pair);
        host.Run(0.5f);
        // The active lessons are noted now, since the loop below may finish them and take them
        // from the runner.
        var (player, taught) = (new Newcomer(host), Runner.active_tutorials.ToArray());
        float time = 0;
        for (; !IsFree(); time += 0.5f)
        {
            // Fifteen seconds of game time are the limit, and the message names the lesson that
            // holds the player and what it asks for.
            Assert.True(time < 15, $"{Runner.GetActiveTutorial()?.name}: {Newcomer.Asked}, paused {Pauser.instance.IsPaused()}");
            // Else only patience would lead out.
            Assert.DoesNotContain(Objects.FindAll<OverlayHighlighter>(), static one => one.shut_for > 0.5f);
            // Scenes that pose a question come first, then the pause. Only when neither is in the
            // way does the newcomer follow the lesson.
            if (Objects.Find<CloudConflictScene>() is { } conflict) host.Tap(conflict.neither_button.Owner);
            else if (Objects.Find<AscentConsentScene>() is { } question) host.Tap(question.no_button.Owner);
            else if (!PauseButton.isOn) host.Tap(PauseButton.Owner);
            else player.Act();
            host.Run(0.5f, 1 / 30f);
        }
        // No lesson was given up, to be lost.
        Assert.All(taught, static lesson => Assert.True(lesson.is_finished || !lesson.IsFinished(), lesson.name));
        // Only these two pairs promise a present, so only they look at the price at the end.
        if (pair is not (tab or close)) return;
        // What was promised is still to be had.
        if (Objects.Find<ShopCanvas>() != null) host.Key(Key.Escape);
        host.Run(3);
        Objects.Find<ShopOverlayLauncher>()!.Launch("magic", "");
        host.Run(3);
        // The present is a product that costs nothing. It must still be on offer after the lesson
        // was disturbed.
        Assert.Equal("0", VostleUtil.GetCatalogHost()!.GetProductByID("warp_medium")!.Price.ToString());
    }

    /// <summary>It lies over the marker of which the lesson speaks.</summary>
    [Fact]
    public void A_word_about_the_border_waits_for_a_new_monsters_card()
    {
        Uncover();
        Profile.data.furthest_outpost_reached_idx = new(0, 5, WorldID.REGULAR);
        Travel(At(7));
        // This banner gives the test a fixed point in time: the card is brought in while it is
        // still up.
        Scene.notifications.Queue(new("the last one", "", icon: null));
        Teach<RarityBoostTutorial>("rarity_boost");
        AwaitLesson();
        // The lesson waits for this banner, too, and the card stays for longer.
        Assert.True(host.RunUntil(static () => Objects.Find<Notification>()?.heading.Text == "the last one", 20));
        // The card comes in late in the banner's time, so it would still lie there when the banner
        // has gone.
        host.Run(1.5f);
        Profile.AddCharacterToRerollInventory(Profile.CreateCharacter(CharacterDefStore.Get(CharacterPersonality.RAT), true, 1, null), CharacterSourcesAndSinks.DROP, true);
        host.Frame();
        Assert.True(host.RunUntil(static () => Scene.dialogue.active_messages.Count > 0, 20));
        // Checked in the moment when the word appears: the card has to be gone by then.
        Assert.Null(Objects.Find<RerollableDropItem>());
    }

    private void Begin(string pair)
    {
        switch (pair)
        {
            case outpost:
                Profile.data.mono_furthest_map_reached_idx = new(0, 49, WorldID.REGULAR);
                Scene.work_area.GoToOfflineProgress(3600, 100, []);
                host.Run(0.5f);
                Teach<TowerTutorial>("tower");
                break;
            case home:
                Travel(At(2));
                // The step to the next chunk and the catch come before the lesson is registered,
                // so it finds its situation ready.
                Generator.TransitionToChunkIdx(At(3), 1, null, null, null);
                Catch();
                Teach<ReturnHomeTutorial>("return_home");
                break;
            case border:
                Travel(At(7));
                Teach<RarityBoostTutorial>("rarity_boost");
                AwaitLesson();
                break;
            case curse:
                // The event began a minute ago and lasts for days, so it is under way however long
                // the test runs.
                VostleUtil.GetAccursedEventHost()!.ScheduleEvent(Clock.Utc.AddMinutes(-1), Clock.Utc.AddDays(4));
                // Steps of a tenth of a second cover the 150 seconds in about 1500 frames.
                host.Run(150, 0.1f);
                Travel(At(7));
                Teach<AccursedTutorial>("accursed");
                AwaitLesson();
                break;
            case ascent:
                // Chunks count from zero, so the last one is the length less one.
                Travel(At(Scene.world.GetSegmentDefStore(WorldID.REGULAR)!.GetWorldLength(0) - 1));
                PassTheEnd();
                break;
            case saves:
                Travel(At(2));
                // The game is paused already when the question about two saves appears, so the
                // player has to get out of both.
                host.Tap(PauseButton.Owner);
                break;
            case pages:
                Catch();
                // The present is due before the shop opens here. In the pairs of the tab and the
                // closing shop it falls due only in Meet, while the shop is changing.
                Profile.data.has_tapped_warp_ad = true;
                Objects.Find<ShopOverlayLauncher>()!.Launch("", "");
                host.Run(3);
                host.Tap(Objects.Find<ShopOverlay>()!.tabs.tabs[1].Owner);
                break;
            case tab or close:
                Catch();
                Objects.Find<ShopOverlayLauncher>()!.Launch("magic", "");
                host.Run(3);
                var shop = Objects.Find<ShopOverlay>()!;
                host.Tap((pair == tab ? shop.tabs.tabs[0] : shop.close_button).Owner);
                break;
        }
    }

    private void Meet(string pair)
    {
        switch (pair)
        {
            case outpost: host.Tap(Scene.fast_travel_ui.furthest_outpost_button.Owner); break;
            case saves:
                // The overlay is made by hand from the current profile, with no cloud involved.
                var place = EngineUtil.GetRootCanvas()!.Owner.Child("misc");
                Templates.Make<CloudConflictScene>(Templates.Get("cloud_conflict_overlay"), place).Init(ProfileJson.Write(Profile.data), null, null);
                break;
            case pages:
                var tabs = Objects.Find<ShopOverlay>()!.tabs;
                // The tab is found through the index of its page, so tabs and pages must keep the
                // same order.
                host.Tap(tabs.tabs[tabs.pages.FindIndex(static page => page.Name == "potions_page")].Owner);
                break;
            case tab or close: Profile.data.has_tapped_warp_ad = true; break;
            // The remaining pairs, home, border, curse and ascent, all meet the pause button.
            default: host.Tap(PauseButton.Owner); break;
        }
    }

    private static void Teach<T>(string name) where T : Tutorial, new()
    {
        // Earlier progress would keep the lesson from starting, so it is wiped before the lesson
        // is registered. The name has to be the key under which that lesson stores its progress.
        Profile.data.tutorial_progress.RemoveAll(pair => pair.Key == name);
        Runner.Register<T>();
    }

    private void AwaitLesson() => Assert.True(host.RunUntil(static () => Runner.IsAnyActive(), 5));

    /// <summary>
    /// Free means no lesson, no pause, no highlight and both blockers at rest. A blocker that is
    /// null fails its pattern and so counts as not free.
    /// </summary>
    private static bool IsFree() =>
        !Runner.IsAnyActive() && !Pauser.instance.IsPaused() && Objects.Find<OverlayHighlighter>() == null
        && VostleUtil.GetTopBlocker() is { part_1.Active: false } && VostleUtil.GetBottomBlocker() is { work_area.Active: false };
}
