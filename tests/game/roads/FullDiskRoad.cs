/*
 * Lets the disk run full in the middle of a game and checks that the player is told, can play on,
 * and loses nothing once there is room again. FullDisk wraps the memory files and fails only on
 * writing, so the game can still read and move what it has. One monster is caught before the
 * trouble and one during it, and both must be there after a restart.
 */
using Engine;
using Vostle;

namespace Tests;

/// <summary>There is no room on the disk any more, and later there is some again.</summary>
public sealed class FullDiskRoad : Road
{
    private const float between_warnings = 21;

    private readonly FullDisk disk = new();

    /// <summary>What is there can be read, moved and deleted; what is written is cut off.</summary>
    private sealed class FullDisk : IFiles
    {
        private readonly MemoryFiles files = new();

        public bool IsFull { get; set; }

        public bool Exists(string name) => files.Exists(name);

        public byte[] Read(string name) => files.Read(name);

        public void Move(string from, string to) => files.Move(from, to);

        public void Delete(string name) => files.Delete(name);

        public void Write(string name, byte[] bytes)
        {
            // A third of the bytes is stored before the error is thrown: 300 bytes leave 100 under
            // that name. A save written straight over the old one would therefore be ruined.
            files.Write(name, IsFull ? bytes[..(bytes.Length / 3)] : bytes);
            if (IsFull) throw new IOException("no space left");
        }
    }

    [Fact]
    public void It_is_said_nothing_stops_and_the_whole_evening_is_saved_once_there_is_room()
    {
        // The disk is put in place before the restart, so this game saves to it from the
        // beginning.
        Storage.Files = disk;
        StartAgain(hours: 0);
        PlayAtHome();
        long before = Catch().id;
        host.Run(3);

        disk.IsFull = true;
        long caught = Catch(level: 7).id;
        Press(Scene.fast_travel_ui.first_map_button);
        Reach("a word about it", static () => Scene.dialogue.active_messages.Exists(static message => message.text.Text.Contains("storage space")), 10);
        Listen();
        Reach("gold all the same", static () => Profile.data.gold > 0, 60);
        Press(Objects.Find<MainNav>()!.settings_button);
        Press(Objects.Find<SettingsScene>()!.bgm_toggle.Get<QVButton>()!);
        // Long enough for the warning to come a second time while the disk is still full.
        host.Run(between_warnings);
        Station("said again");

        disk.IsFull = false;
        // No save is asked for here; the game has to write by itself what it could not write
        // before.
        host.Run(5);
        long gold = Profile.data.gold;
        App.Quit();
        StartAgain(hours: 0);
        Play();
        Station("nothing is lost");
        // The inventory is the larger set, so both monsters must be in it, whatever else was
        // caught.
        Assert.Subset(Profile.data.character_inventory.Select(static monster => monster.id).ToHashSet(), new HashSet<long> { before, caught });
        Assert.Equal((gold, ""), (Profile.data.gold, Profile.load_notice));
    }
}
