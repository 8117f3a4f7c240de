using System.Text;
using Engine;

namespace Tests;

public sealed class StorageTests : IDisposable
{
    private readonly string folder = Path.Combine(Path.GetTempPath(), "vostle-" + Guid.NewGuid().ToString("n"));

    public void Dispose()
    {
        Storage.Files = new MemoryFiles();
        if (Directory.Exists(folder)) Directory.Delete(folder, recursive: true);
    }

    /// <summary>Fails the disk at every single operation in turn, once and for good.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Either_the_old_or_the_new_content_is_there(bool staysBroken)
    {
        bool hasFailed = true;
        for (int failing = 1; hasFailed; failing++)
        {
            var disk = new MemoryFiles { All = { ["save"] = "old"u8.ToArray(), ["save.bak"] = "older"u8.ToArray() } };
            Storage.Files = disk;
            (disk.FailsAt, disk.StaysBroken) = (failing, staysBroken);
            hasFailed = Record.Exception(() => Storage.Write("save", "new!", backup: "save.bak")) != null;

            string save = Encoding.UTF8.GetString(disk.All["save"]), backup = Encoding.UTF8.GetString(disk.All["save.bak"]);
            Assert.Contains((save, backup), hasFailed ? [("old", "older"), ("old", "old")] : new[] { ("new!", "old") });
            Assert.Equal(failing <= 7, hasFailed);
        }
    }

    [Fact]
    public void A_folder_keeps_files_for_its_user()
    {
        Storage.Files = new DiskFiles(folder);
        Assert.Null(Storage.Read("deep/save"));
        Storage.Write("deep/save", "one", backup: "save.bak");
        Storage.Write("deep/save", "2", backup: "save.bak");
        Assert.Equal(("2", "one"), (Storage.ReadText("deep/save"), Storage.ReadText("save.bak")));
        Assert.Equal(2, Directory.GetFiles(folder, "*", SearchOption.AllDirectories).Length);
        if (!OperatingSystem.IsWindows())
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(Path.Combine(folder, "deep/save")));

        Storage.Move("deep/save", "save.bak");
        Storage.Delete("deep/save");
        Assert.False(Storage.Exists("deep/save"));
        Assert.Equal("2", Storage.ReadText("save.bak"));
    }

    [Fact]
    public void A_folder_that_cannot_be_looked_into_is_not_empty()
    {
        if (OperatingSystem.IsWindows()) return;
        Directory.CreateSymbolicLink(folder, folder);
        try { Assert.Throws<IOException>(() => new DiskFiles(folder).Exists("save")); }
        finally { File.Delete(folder); }
    }

    [Fact]
    public async Task A_file_that_another_program_holds_for_a_moment_is_read()
    {
        Storage.Files = new DiskFiles(folder);
        Storage.Write("save", "one");
        var holder = new FileStream(Path.Combine(folder, "save"), FileMode.Open, FileAccess.ReadWrite, FileShare.None);
        var reading = Task.Run(static () => Storage.ReadText("save"), TestContext.Current.CancellationToken);
        await Task.Delay(200, TestContext.Current.CancellationToken);
        Assert.False(reading.IsCompleted);
        await holder.DisposeAsync();
        Assert.Equal("one", await reading);
    }

    [Fact]
    public void Held_files_behave_like_written_ones_and_are_written_at_the_end()
    {
        var disk = new MemoryFiles { All = { ["old"] = "1"u8.ToArray(), ["gone"] = "2"u8.ToArray() } };
        var held = new HeldFiles(disk);
        Storage.Files = held;
        Storage.Write("save", "one", backup: "save.bak");
        Storage.Write("save", "two", backup: "save.bak");
        Storage.Move("old", "new");
        Storage.Delete("gone");
        Assert.Equal(("two", "one", "1", null, null), (Storage.ReadText("save"), Storage.ReadText("save.bak"), Storage.ReadText("new"), Storage.ReadText("old"), Storage.ReadText("gone")));
        Assert.Equal(["gone", "old"], disk.All.Keys.Order());
        held.Flush();
        Assert.Equal(["new", "save", "save.bak"], disk.All.Keys.Order());
        Assert.Equal("two"u8.ToArray(), disk.All["save"]);
    }

    [Fact]
    public void Settings_outlive_the_game()
    {
        var disk = new MemoryFiles();
        using (Start(disk))
        {
            Prefs.Set("volume", 0.25f);
            Prefs.Set("width", 540);
            Prefs.Set("name", "Ä\"");
            Prefs.Set("gone", 1);
            Prefs.Delete("gone");
        }
        using (Start(disk))
        {
            Assert.Equal((0.25f, 540, "Ä\""), (Prefs.GetFloat("volume"), Prefs.GetInt("width"), Prefs.GetText("name")));
            Assert.Equal((false, 7), (Prefs.Has("gone"), Prefs.GetInt("gone", 7)));
            Assert.Equal(7, Prefs.GetInt("name", 7));
        }
    }

    [Theory]
    [InlineData("")]
    [InlineData("{\"volume\":")]
    [InlineData("[1]")]
    [InlineData("null")]
    public void Damaged_settings_are_forgotten(string text)
    {
        using var host = Start(new MemoryFiles { All = { ["prefs.json"] = Encoding.UTF8.GetBytes(text) } });
        Assert.Equal(3, Prefs.GetInt("volume", 3));
        Prefs.Set("volume", 4);
        Assert.Equal(4, Prefs.GetInt("volume", 3));
    }

    /// <summary>A virus scanner may hold the file just then, or the drive answers only later.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Settings_that_turn_up_later_are_taken_and_not_written_over(bool isAway)
    {
        var disk = new MemoryFiles { All = { ["prefs.json"] = "{\"player_id\":\"7\"}"u8.ToArray() }, IsAway = isAway, Unreadable = { "prefs.json" } };
        using (Start(disk))
        {
            Prefs.Set("player_id", "8");
            Assert.Equal("8", Prefs.GetText("player_id"));
            disk.IsAway = false;
            disk.Unreadable.Clear();
            Prefs.Set("volume", 3);
            Assert.Equal("7", Prefs.GetText("player_id"));
        }
        using (Start(disk)) Assert.Equal(("7", 3), (Prefs.GetText("player_id"), Prefs.GetInt("volume")));
    }

    private static Host Start(MemoryFiles disk)
    {
        var host = Host.Headless();
        Storage.Files = disk;
        return host;
    }

    [Fact]
    public void Only_one_game_at_a_time_has_a_folder()
    {
        var first = FolderClaim.Take(folder);
        Assert.NotNull(first);
        Assert.Null(FolderClaim.Take(folder));
        Assert.False(first.WasKnocked());
        FolderClaim.Knock(folder);
        Assert.Equal((true, false), (first.WasKnocked(), first.WasKnocked()));
        first.Dispose();
        // Its timer may ask once more.
        FolderClaim.Knock(folder);
        Assert.False(first.WasKnocked());
        using var next = FolderClaim.Take(folder);
        Assert.True(next?.WasKnocked());
    }

    /// <summary>The drive wasn't there when the game began, or the player has put an older copy into the place of the folder.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_folder_that_comes_late_is_claimed_by_the_game_that_runs(bool wasThere)
    {
        if (wasThere) MakeFolder();
        else File.WriteAllText(folder, "no folder");
        using var first = FolderClaim.Take(folder);
        Assert.NotNull(first);
        if (wasThere) Directory.Delete(folder, recursive: true);
        else File.Delete(folder);
        MakeFolder();
        Assert.False(first!.WasKnocked());
        Assert.Null(FolderClaim.Take(folder));

        void MakeFolder()
        {
            Directory.CreateDirectory(folder);
            File.WriteAllText(Path.Combine(folder, "running"), "");
            File.SetLastWriteTimeUtc(Path.Combine(folder, "running"), new(2026, 1, 1, 0, 0, 0, DateTimeKind.Utc));
        }
    }
}
