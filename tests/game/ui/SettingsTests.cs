using Engine;
using Vostle;

namespace Tests;

public sealed class SettingsTests : GameFixture
{
    private static SettingsScene Settings => Objects.Find<SettingsScene>()!;

    private static AudioPlayer Player => EngineUtil.GetRoot()!.Get<AudioPlayer>()!;

    private static string? Said => Objects.Find<TutorialDialogue>()!.active_messages.LastOrDefault()?.text.Text;

    private void Open(int monsters = 6)
    {
        Play(2.5f);
        Profile.data.furthest_outpost_reached_idx = new(0, 5, WorldID.REGULAR);
        while (Profile.data.character_inventory.Count < monsters) Catch();
        Scene.work_area.GoToSettingsScene();
        host.Run(0.1f);
    }

    private void Tap(string name)
    {
        host.Tap(name);
        host.Run(0.1f);
    }

    private void Redeem(string code)
    {
        Objects.Find<TutorialDialogue>()!.Dismiss(true);
        Settings.promo_code_input.Text = code;
        Tap("redeem_button");
        Assert.True(host.RunUntil(static () => Said != null, 3));
        Assert.Equal("", Settings.promo_code_input.Text);
    }

    [Fact]
    public void Music_is_off_at_once_and_stays_off()
    {
        Open();
        // Nothing else is left to be saved.
        host.Run(3);
        host.Tap(Settings.bgm_toggle.Owner);
        host.Frame();
        Assert.Equal((true, false), GetSilence());
        host.Run(3);
        StartAgain(hours: 1);
        Play();
        Assert.Equal((true, false), GetSilence());

        static (bool, bool) GetSilence() => (Player.IsChannelMute(ChannelNames.bgm), Player.IsChannelMute(ChannelNames.sfx));
    }

    [Theory]
    [InlineData("credits_button", "CREDITS")]
    [InlineData("display_button", "DISPLAY")]
    public void Other_pages_lead_back(string door, string title)
    {
        Open();
        Tap(door);
        Assert.Equal((title, false, true), (Settings.heading.Text, Settings.settings_container.Active, Settings.back_button.Owner.Active));
        host.Key(Key.Escape);
        host.Run(0.1f);
        Assert.Equal(("SETTINGS", true, false), (Settings.heading.Text, Settings.settings_container.Active, Settings.back_button.Owner.Active));
        Assert.False(App.IsQuitting);
    }

    [Theory]
    [InlineData(5, false)]
    [InlineData(6, true)]
    public void Codes_are_for_those_who_have_begun(int monsters, bool can_enter)
    {
        Open(monsters);
        Assert.Equal(can_enter, Settings.redeem_button.IsLive);
    }

    [Fact]
    public void A_code_pays_once()
    {
        Open();
        long gems = Profile.data.gems;
        Redeem("sparkle");
        Assert.Equal(("Code redeemed!", gems + 25), (Said, Profile.data.gems));
        Redeem("Sparkle");
        Assert.StartsWith("Invalid code.", Said);
        Assert.Equal(gems + 25, Profile.data.gems);
    }

    [Fact]
    public void A_screen_that_goes_frees_what_it_has_blocked()
    {
        Open();
        Settings.promo_code_input.Text = "treasure";
        Settings.redeem_button.Press();
        var blocker = Objects.Find<BottomBlocker>()!;
        Assert.True(blocker.work_area.Active);
        Scene.work_area.GoToPartyScene();
        host.Run(1);
        Assert.False(blocker.work_area.Active);
    }

    [Fact]
    public void The_size_of_the_window_can_be_chosen()
    {
        Open();
        Tap("display_button");
        var display = Objects.Find<DisplaySettings>()!;
        display.windowed_toggle.Get<Slider>()!.Value = 1;
        host.Frame();
        Assert.Equal([DisplaySettings.ResolutionToString(App.DisplaySize)], display.resolution_dropdown.Options);
        Assert.False(App.IsFullScreen);
        Tap("apply_button");
        Assert.True(App.IsFullScreen);
    }
}
