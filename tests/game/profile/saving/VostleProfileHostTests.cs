/*
 * Tests the profile inside a running host: VostleUtil.GetProfile makes it at the first call, the
 * host's frames write it, and quitting or pausing writes what is left. Saved loads a second model
 * from Storage.Files, so it shows what reached the disk and not what the game holds in memory. The
 * last two tests put DiskFiles there instead of the files in memory, and from then on Disk can't
 * be used, as its cast would throw.
 */
using Engine;
using Vostle;

namespace Tests;

/// <summary>The profile as the game has it: loaded by the first question, saved by the frames.</summary>
public sealed class VostleProfileHostTests : HostFixture
{
    private const string Main = "DELETEME";

    private readonly List<string> reports = [];
    private MemoryFiles Disk => (MemoryFiles)Storage.Files;

    public VostleProfileHostTests() => HearReports((name, fields) =>
    {
        if (name == "error_dialog") reports.Add($"{fields["what"]}");
    });

    private static VostleProfileData Saved()
    {
        var model = new VostleProfileModel();
        model.Init();
        return model.data;
    }

    [Fact]
    public void The_first_question_makes_the_profile_and_scenes_leave_it_alone()
    {
        var profile = VostleUtil.GetProfile();
        Scenes.Register("other", () => []);
        host.LoadAlone("other");
        host.Run(0.1f);
        Assert.Same(profile, VostleUtil.GetProfile());
        Assert.Same(profile, Objects.FindTag("profile")!.Get<VostleProfileHost>()!.model);
        Assert.Single(Objects.FindAll<VostleProfileHost>());
        Assert.True(Disk.Exists(Main));
    }

    [Theory]
    [InlineData("quit")]
    [InlineData("minimise")]
    public void Whatever_has_changed_is_written_when_the_player_leaves(string how)
    {
        var profile = VostleUtil.GetProfile();
        host.Frame();
        // It still changes something in the last moment.
        Templates.Place(new SceneObject("late") { new LateSpender() });
        profile.data.gold = 50;
        profile.SaveLocal();
        if (how == "quit") App.Quit();
        else host.Away(0);
        // When minimised, LateSpender takes one of the 50 in Paused, and the 49 must still reach
        // the disk. After quitting 50 is expected, so no such late change is in the file.
        Assert.Equal(how == "quit" ? 50 : 49, Saved().gold);
    }

    private sealed class LateSpender : Component, IAppPause
    {
        public void Paused(bool paused)
        {
            // Paused is told of the return too; only leaving may cost gold.
            if (!paused) return;
            VostleUtil.GetProfile().data.gold--;
            VostleUtil.GetProfile().SaveLocal();
        }
    }

    [Fact]
    public void Captures_that_waited_for_a_reroll_come_into_the_bag()
    {
        var profile = VostleUtil.GetProfile();
        for (int i = 0; i < 30; i++) profile.AddCharacterToInventory(Create(), CharacterSourcesAndSinks.IAP, ignore_limit: true);
        for (int i = 0; i < 3; i++) profile.data.reroll_inventory.Add(Create());
        // The checks at 0.9 and 1.1 seconds enclose the moment of the move; 30 and 3 make 33, and
        // ignore_limit keeps the size of the bag out of it.
        host.Run(0.9f);
        Assert.Equal(3, profile.data.reroll_inventory.Count);
        host.Run(0.2f);
        Assert.Equal((0, 33), (profile.data.reroll_inventory.Count, profile.data.character_inventory.Count));

        CharacterInstance Create() => profile.CreateCharacter(CharacterDefStore.Get(1), is_clean: true, level: 1, null);
    }

    [Fact]
    public void A_full_disk_is_told_every_twenty_seconds_once_somebody_can_speak()
    {
        var profile = VostleUtil.GetProfile();
        profile.data.has_given_gdpr_consent = true;
        host.Frame();
        (Disk.FailsAt, Disk.StaysBroken) = (Disk.Operations + 1, true);
        profile.SaveLocal();
        host.Run(10);
        Assert.Empty(reports);
        Game.Prepare();
        Templates.Place(DialogueTemplate.MakeCanvas());
        // No canvas, no report: failures of the first ten seconds stay silent. From here the
        // checks come after 15 and 25 seconds, and the repeat after twenty falls between them.
        host.Run(15);
        Assert.Equal(["save_fail"], reports);
        host.Run(10);
        Assert.Equal(["save_fail", "save_fail"], reports);
    }

    /// <summary>It may be whole: neither a new game nor its first save takes its place, whatever the player does on the error page.</summary>
    [Fact]
    public void A_save_that_can_not_be_looked_at_waits_until_it_can()
    {
        if (OperatingSystem.IsWindows()) return;
        string folder = Path.Combine(Path.GetTempPath(), $"vostle-{Guid.NewGuid():n}"), away = folder + " away";
        try
        {
            Storage.Files = new DiskFiles(folder);
            VostleUtil.GetProfile().data.gold = 50;
            App.Quit();
            Directory.Move(folder, away);
            // A link to itself can't be resolved, so the files behind it are neither readable nor
            // plainly absent. MakeRoom, Reset and a write must not settle on a new game, even
            // after the folder is back.
            Directory.CreateSymbolicLink(folder, folder);

            var model = new VostleProfileModel();
            model.Init();
            Assert.False(model.HasInited());
            model.MakeRoom();
            model.Reset();
            model.SaveLocalInstant();
            File.Delete(folder);
            Directory.Move(away, folder);
            model.SaveLocalInstant();
            model.LoadFound();
            Assert.Equal(50, model.data.gold);
        }
        finally { Directory.Delete(folder, recursive: true); }
    }

    [Fact]
    public void A_real_disk_is_written_beside_the_frames_and_only_its_user_can_read_it()
    {
        string folder = Directory.CreateTempSubdirectory("saves").FullName;
        try
        {
            Storage.Files = new DiskFiles(folder);
            var profile = VostleUtil.GetProfile();
            for (int gold = 1; gold <= 3; gold++)
            {
                profile.data.gold = gold;
                profile.SaveLocal();
                // 2.1 seconds pass the two-second gap between writes, so each amount gets a write
                // of its own; Saved then needs App.Quit to have finished any that is still under
                // way.
                host.Run(2.1f);
            }
            App.Quit();
            Assert.Equal(3, Saved().gold);
            if (!OperatingSystem.IsWindows())
                Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(Path.Combine(folder, Main)));
        }
        finally { Directory.Delete(folder, recursive: true); }
    }
}
