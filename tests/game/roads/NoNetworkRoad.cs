/*
 * Tests how the game gets on without a network and catches up afterwards. In two of the tests a
 * handler on host.Web answers with trouble while that is set and through the local gateway
 * otherwise, so one field cuts and restores the network. The first test tries backup, promo code
 * and transfer code in both conditions. The others quit, start again hours later, and compare the
 * gold with what the absence should pay. The handler must be registered again after StartAgain.
 */
using Engine;
using Vostle;

namespace Tests;

/// <summary>The network is gone: the player hears of it, plays on, and gets everything once it is back.</summary>
public sealed class NoNetworkRoad : Road
{
    /// <summary>Who asks too often has to wait.</summary>
    private const float until_next_call = 30;

    private const float until_noted_as_present = 65;

    private readonly LocalGateway gateway = new(new MemoryFiles());
    /// <summary>
    /// Null means that the network works. The handler reads the field at each call, so a change
    /// counts from the next call on.
    /// </summary>
    private WebAnswer? trouble;

    private static CloudBackupControls Backup => Objects.Find<CloudBackupControls>()!;

    private static string Said => Scene.dialogue.active_messages is [.., var message] ? message.text.Text : "";

    /// <summary>
    /// No proper status, a server's failure, and a success with a foreign page as its text: all
    /// three have to be treated as a missing network, so the status alone must not decide.
    /// </summary>
    [Theory]
    [InlineData(0, "")]
    [InlineData(500, "")]
    [InlineData(200, "<html>Sign in to this hotel's network</html>")]
    public void It_is_said_and_the_game_goes_on_until_it_is_back(int status, string text)
    {
        host.Web.On("/default/", request => trouble ?? gateway.Answer(request, default).Result);
        trouble = new(status, text);
        PlayAtHome();
        Uncover();
        Profile.data.furthest_outpost_reached_idx = new(0, 5, WorldID.REGULAR);
        for (int i = 0; i < 4; i++) Catch();
        foreach (var one in Scene.GetPlayerParty()!.instance_members) one.SetLevel(20);
        Press(Scene.fast_travel_ui.first_map_button);
        Reach("gold without a network", static () => Profile.data.gold > 0, 60);
        Press(Scene.fast_travel_ui.home_button, 4);

        Press(Objects.Find<MainNav>()!.settings_button);
        host.Drag(Backup.toggle.Owner, new(100, 0));
        host.Run(2);
        Station("no backup");
        Assert.Equal("Status: ERROR", Backup.status_text.Text);
        Redeem();
        Station("no codes");
        Assert.StartsWith("Invalid code.", Said);
        Listen();
        AskForTransferCode();
        Station("no way to another device");
        Assert.StartsWith("Code request failed. Check your connection", Said);
        Listen();

        trouble = null;
        // The calls that failed count as well; without this wait the first call after the return
        // could come too soon.
        host.Run(until_next_call);
        Press(Objects.Find<MainNav>()!.settings_button);
        Press(Backup.sync_button, 2);
        Station("a backup");
        Assert.Equal("Status: GOOD", Backup.status_text.Text);
        Redeem();
        // The total is checked, not the gain, so the failed try before must have added nothing.
        Assert.Equal(25, Profile.data.gems);
        Listen();
        Reach("the network's time", static () => QVTime.instance.NetworkNowSecs > 0, 300);
        host.Run(until_next_call);
        AskForTransferCode();
        Station("the way to another device");
        Assert.Matches("^[A-Z2-9]{4}-[A-Z2-9]{4}$", Objects.Find<PlatformTransferScene>()!.code_output.Text);
        // Failed calls are part of the plan here, and none of them may have been logged as an
        // error.
        Assert.Empty(host.Errors);
    }

    [Fact]
    public void A_night_away_is_paid_as_soon_as_it_is_back()
    {
        PlayAtHome();
        host.Run(until_noted_as_present);
        for (int i = 0; i < 3; i++) Catch(level: 5);
        App.Quit();
        StartAgain(hours: 10);
        trouble = new(0);
        host.Web.On("/default/", request => trouble ?? gateway.Answer(request, default).Result);
        Play(until_noted_as_present);
        // Read just before the network returns. Whatever else comes in while the pay is awaited
        // has to stay within the tolerance of 10,000 below.
        long gold = Profile.data.gold;
        trouble = null;
        Reach("the night's gold", () => Profile.data.gold > gold, 300);
        Assert.Equal(Scene.offline_progress.GetOfflineGold(10 * 3600, Profile.data.furthest_map_reached_idx.distance_idx), Profile.data.gold - gold, 10_000.0);
    }

    [Fact]
    public void A_week_without_it_costs_nothing_but_the_wait()
    {
        PlayAtHome();
        Profile.data.furthest_outpost_reached_idx = new(0, 12, WorldID.REGULAR);
        Build(BuildingID.MERCHANT);
        for (int i = 0; i < 8; i++) Catch(level: 5);
        foreach (var one in Scene.GetPlayerParty()!.instance_members) one.SetLevel(20);
        Profile.data.cloud_save_enabled = true;
        host.Run(until_noted_as_present);
        for (int day = 1; day <= 7; day++)
        {
            App.Quit();
            // Read after quitting, so that each new start is compared with the state at the close.
            var (gold, monsters) = (Profile.data.gold, Profile.data.character_inventory.Count);
            StartAgain(hours: 24);
            // Each start needs its own handler. The last start below registers none, and so it has
            // its network back.
            host.Web.On("/default/", static _ => new(0));
            Play();
            Uncover();
            Assert.True(Profile.data.gold >= gold && Profile.data.character_inventory.Count >= monsters);
            Press(Scene.fast_travel_ui.first_map_button);
            host.Run(until_noted_as_present);
            Station($"day {day}");
            Assert.True(Profile.data.gold > gold);
        }
        App.Quit();
        long before = Profile.data.gold;
        StartAgain(hours: 10);
        Reach("it is back", static () => Objects.Find<OfflineProgressDialog>() != null && !HasLoadingPicture, 20);
        // Ten hours have passed since the last quit, and over 7 * 24 + 10 = 178 since the network
        // was last there. The pay expected is that of twelve hours, 43,200 seconds.
        Assert.Equal(Scene.offline_progress.GetOfflineGold(12 * 3600, Profile.data.furthest_map_reached_idx.distance_idx), Profile.data.gold - before, 10_000.0);
    }

    private void Redeem()
    {
        var settings = Objects.Find<SettingsScene>()!;
        host.Tap(settings.promo_code_input.Owner);
        host.Type("sparkle");
        // Lets the field take in the typed text before the button is pressed.
        host.Frame();
        Press(settings.redeem_button, 1);
    }

    private void AskForTransferCode()
    {
        Scene.work_area.GoToPlatformTransferScene(PlatformTransferMode.OUT);
        host.Run(0.2f);
        Press(Objects.Find<PlatformTransferScene>()!.get_code_button, 1);
    }
}
