/*
 * Damages, hides or overwrites the stored save in four ways and checks that a player with months
 * behind them gets their gold and monsters back. PlayForMonths makes a profile that is easy to
 * recognise, and FindAll looks for it again after a start. In between, each test reaches past the
 * game into the memory disk. Where the trick must be played on a closed game, the test quits
 * first, changes the disk and only then starts again.
 */
using System.Text;
using Engine;
using Vostle;

namespace Tests;

/// <summary>Somebody has played for months, and today the disk, the drive or another program plays a trick on the save.</summary>
public sealed class BadDayRoad : Road
{
    private const string save = VostleProfileModel.file_name;
    private const int months_of_gold = 33_000_000;
    /// <summary>
    /// Seconds to play before local files are lost. All_saves_are_damaged relies on it: it ruins
    /// each file whose name begins with the save's name and still expects the gold back.
    /// </summary>
    private const float until_backed_up = 65;

    private static MemoryFiles Disk => (MemoryFiles)Storage.Files;

    /// <summary>
    /// The newest message, or an empty text when nobody speaks, so callers can compare without a
    /// null check.
    /// </summary>
    private static string Said => Scene.dialogue.active_messages is [.., var message] ? message.text.Text : "";

    private static CloudConflictScene? Question => Objects.Find<CloudConflictScene>();

    /// <summary>
    /// Ten monsters and the gold are the least that FindAll accepts later.
    /// </summary>
    private void PlayForMonths(float seconds = 3)
    {
        PlayAtHome();
        for (int i = 0; i < 10; i++) Catch(level: 20);
        Build(BuildingID.MERCHANT);
        Profile.data.gold = months_of_gold;
        Profile.SaveLocal();
        host.Run(seconds);
    }

    /// <summary>
    /// For tests with nothing to do between quitting and starting. The others call App.Quit
    /// themselves and touch the disk before the next start.
    /// </summary>
    private void StartAgain()
    {
        App.Quit();
        StartAgain(hours: 0);
    }

    private void FindAll(string station)
    {
        // Waits for a message as well, so the caller can check its words at once.
        Reach(station, static () => HasParty && !HasLoadingPicture && Said != "", 20);
        Assert.True(Profile.data.character_inventory.Count >= 10 && Profile.data.gold >= months_of_gold, station);
    }

    [Fact]
    public void One_file_can_not_be_read()
    {
        PlayForMonths();
        Profile.SaveLocalInstant();
        App.Quit();
        // Set after quitting, so only the next start meets the unreadable file.
        Disk.Unreadable.Add(save);
        StartAgain(hours: 0);
        FindAll("the last good copy");
        Assert.StartsWith("Your save file was damaged.", Said);
    }

    [Fact]
    public void The_drive_answers_only_after_the_start()
    {
        PlayForMonths(until_backed_up);
        string player = LocalAccount.current.Id;
        App.Quit();
        Disk.IsAway = true;
        StartAgain(hours: 0);
        Reach("a new game", static () => HasParty && !HasLoadingPicture && Said.Contains("storage space"), 60);
        Assert.NotEqual(player, LocalAccount.current.Id);
        Disk.IsAway = false;
        // No restart happens here: the old gold has to appear in the running game.
        Profile.SaveLocal();
        Assert.True(host.RunUntil(static () => Profile.data.gold >= months_of_gold, 30));
        FindAll("the months are back");
        Assert.StartsWith("Your save file has turned up", Said);
        Assert.Equal(player, LocalAccount.current.Id);
        // The game begun in the meantime is put aside under another name, not thrown away.
        Assert.True(Disk.Exists(save + ".other"));
    }

    [Fact]
    public void Another_program_writes_the_save()
    {
        PlayForMonths();
        Listen();
        // Keeps the very array that lies on the disk, older than the save that follows. The last
        // check uses Assert.Same, so a copy would not do.
        byte[] other = Disk.All[save];
        Profile.SaveLocalInstant();
        // The same trick is played twice, and the second time the game has to give a different
        // warning.
        foreach (string word in new[] { "Another program has changed", "Another game is saving" })
        {
            Disk.All[save] = other;
            Profile.data.gold++;
            Profile.SaveLocal();
            Reach(word, () => Said.StartsWith(word, StringComparison.Ordinal), 5);
            host.Run(25);
        }
        long gold = Profile.data.gold;
        StartAgain();
        Play();
        Assert.Equal((gold, ""), (Profile.data.gold, Profile.load_notice));
        Assert.Same(other, Disk.All[save + ".other"]);
    }

    /// <summary>Nothing but the cloud backup is left, and a bit has flipped in that, too.</summary>
    [Fact]
    public void All_saves_are_damaged()
    {
        PlayForMonths(until_backed_up);
        App.Quit();
        // The names go into a list first, so the loop does not write to the collection it is
        // walking through.
        foreach (string file in Disk.All.Keys.Where(static file => file.StartsWith(save, StringComparison.Ordinal)).ToList()) Disk.All[file] = Encoding.UTF8.GetBytes("nothing of ours");
        // Flips one single bit: a byte of 0x61 becomes 0x65, and the rest of the backup stays
        // whole.
        Disk.All["gateway.json"][200] ^= 4;
        StartAgain(hours: 0);
        Reach("an error", static () => Objects.FindName("delete_button") != null, 5);
        host.Run(1);
        for (int press = 0; press < 2; press++)
        {
            host.Tap("delete_button");
            host.Run(1);
        }
        Assert.True(host.RunUntil(static () => Objects.Find<GDPROverlay>() != null, 10));
        var consent = Objects.Find<GDPROverlay>()!;
        consent.consent_toggle.SetOn(true);
        host.Run(1);
        Press(consent.play_button, 2);
        Assert.Single(Objects.FindAll<CloudConflictScene>());
        Station("a question");

        // The game is left without an answer.
        StartAgain();
        Reach("the question again", static () => Question != null && !HasLoadingPicture, 20);
        host.Run(1);
        Press(Question!.keep_cloud_button);
        Assert.True(host.RunUntil(static () => Profile.data.gold >= months_of_gold && HasParty && !HasLoadingPicture, 20));
        Station("the months are back");
        // Leaves time for the question to come back, which it must not do once it is answered.
        host.Run(5);
        Assert.Null(Question);
    }
}
