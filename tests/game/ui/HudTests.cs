using Engine;
using Vostle;

namespace Tests;

public sealed class HudTests : HostFixture
{
    private readonly MainNav nav;

    public HudTests()
    {
        Game.Prepare();
        BenchPage.OpenGame();
        host.Run(0.5f);
        nav = Objects.Find<MainNav>()!;
    }

    [Theory]
    [InlineData(99_999_999, "99,999,999")]
    [InlineData(100_000_000, "100M")]
    [InlineData(123_456_789, "123.4M")]
    public void Only_gold_is_written_in_groups(long amount, string expected)
    {
        var data = VostleUtil.GetProfile().data;
        (data.gold, data.gems) = (amount, amount);
        host.Frame();
        var counters = Objects.Find<ResourcesHUD>()!;
        Assert.Equal((expected, $"{amount}"), (counters.gold_text!.Text, counters.gems_text!.Text));
    }

    [Fact]
    public void A_full_bag_says_so()
    {
        var profile = VostleUtil.GetProfile();
        int capacity = profile.GetMaxNumCharacters();
        // Whoever waits for a card has a place already.
        profile.data.reroll_inventory.Add(profile.CreateCharacter(CharacterDefStore.Get(CharacterPersonality.TOAD), true, 1, null));
        host.Run(0.2f);
        Assert.Equal($"{profile.GetTotalNumCharactersInBag()}/{capacity}", nav.inventory_fill_meter.Text);
        while (profile.GetTotalNumCharactersInBag() < capacity)
            profile.AddCharacterToInventory(profile.CreateCharacter(CharacterDefStore.Get(CharacterPersonality.TOAD), true, 1, null),
                CharacterSourcesAndSinks.STARTER, true);
        host.Run(0.2f);
        Assert.Equal($"<size=16>FULL</size>\n{capacity}/{capacity}", nav.inventory_fill_meter.Text);
    }

    [Fact]
    public void Buttons_fill_the_row()
    {
        nav.Get<Rectangle>()!.Width = 1000;
        nav.SpaceIcons();
        Assert.Equal(153, nav.Get<Row>()!.Spacing);
    }

    [Fact]
    public void The_back_key_leads_from_every_main_screen_to_the_party()
    {
        foreach (var open in (Action[])[() => nav.work_area.GoToSettingsScene(), () => nav.work_area.GoToRegularInventoryScene()])
        {
            open();
            host.Frame();
            host.Key(Key.Escape);
            host.Frame();
            Assert.Equal(("party_scene", false), (Screen, App.IsQuitting));
        }
        // A screen's own way back comes first.
        nav.work_area.GoToSettingsScene();
        host.Frame();
        host.Tap("credits_button");
        host.Frame();
        host.Key(Key.Escape);
        host.Frame();
        Assert.Equal(("settings_scene", "SETTINGS"), (Screen, Objects.Find<SettingsScene>()!.heading.Text));
    }

    [Fact]
    public void Nobody_leaves_the_game_from_under_something_that_waits_for_an_answer()
    {
        var cover = Templates.Place(new SceneObject("cover") { Rectangle.Fill(), new Image { TakesTouches = true } }, EngineUtil.GetGUICanvas()!.Owner);
        host.Key(Key.Escape);
        host.Frame();
        Assert.False(App.IsQuitting);
        Objects.DestroyNow(cover);

        var profile = VostleUtil.GetProfile();
        profile.AddCharacterToRerollInventory(profile.CreateCharacter(CharacterDefStore.Get(CharacterPersonality.TOAD), true, 1, null),
            CharacterSourcesAndSinks.DROP, true);
        Assert.True(host.RunUntil(static () => Objects.Find<RerollableDropItem>()?.keep_button.IsInteractable == true, 3));
        host.Key(Key.Escape);
        host.Run(0.5f);
        Assert.Equal((null, false), (Objects.Find<RerollableDropItem>(), App.IsQuitting));
        LeaveByBackKey();
    }

    private string Screen => nav.work_area.Get<FabSceneManager>()!.current_scene!.Owner.Name;

    [Fact]
    public void A_screen_opened_later_gets_what_the_scene_has()
    {
        nav.work_area.Get<FabSceneManager>()!.ChangeScene("settings", new FabSceneTransitions.InstantUI(0), null);
        Assert.Same(VostleUtil.GetNotificationHub(), Objects.Find<SettingsScene>()!.notification_hub);
    }

    [Fact]
    public void The_play_screen_has_whole_pixels() => Assert.Null(CrookedPixels.Find());

    [Fact]
    public void The_play_screen_is_drawn_in_few_calls()
    {
        host.Draws = true;
        host.Frame();
        Assert.InRange(host.Batch.Calls, 1, 6);
    }
}
