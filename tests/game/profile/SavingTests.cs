using System.Text;
using Engine;
using Vostle;

namespace Tests;

public sealed class SavingTests : IDisposable
{
    private const string main = "DELETEME", backup = main + ".bak", damaged = main + ".corrupt";

    private MemoryFiles files = new();
    private Host host = Host.Headless();

    public SavingTests() => Storage.Files = files;

    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    /// <summary>The program ends without warning and starts again.</summary>
    private VostleProfileModel Restart()
    {
        host.Dispose();
        var old = files;
        host = Host.Headless();
        Storage.Files = files = new();
        foreach (var (name, bytes) in old.All) files.All[name] = bytes;
        return Profile;
    }

    private static void Save(long gold)
    {
        Profile.data.gold = gold;
        Profile.SaveLocalInstant();
    }

    [Fact]
    public void Wishes_to_save_are_gathered_for_two_seconds()
    {
        Assert.Equal(3, Profile.data.parties.Count);
        host.Frame();
        Assert.Equal([main], files.All.Keys);
        byte[] first = files.All[main];
        for (int i = 0; i < 3; i++) Profile.SaveLocal();
        host.Run(1.8f);
        Assert.Same(first, files.All[main]);
        host.Run(0.3f);
        byte[] second = files.All[main];
        Assert.NotSame(first, second);
        host.Run(5);
        Assert.Same(second, files.All[main]);
    }

    [Fact]
    public void Whatever_fails_while_saving_the_old_or_the_new_state_comes_back()
    {
        for (int saves = 1; saves < 12; saves++) Save(saves);
        var before = files.All.ToDictionary();
        for (int step = 1; ; step++)
        {
            files.All.Clear();
            foreach (var (name, bytes) in before) files.All[name] = bytes;
            Restart();
            int start = files.Operations;
            files.FailsAt = start + step;
            files.StaysBroken = true;
            Save(100);
            bool has_failed = files.Operations >= files.FailsAt;
            files.FailsAt = null;
            Assert.True(Restart().data.gold is 11 or 100, $"{Profile.data.gold} after a failure of step {step}");
            Assert.True(Profile.HasInited());
            if (!has_failed) break;
            Assert.InRange(step, 1, 30);
        }
    }

    [Fact]
    public void A_damaged_save_gives_way_to_the_last_whole_one_and_is_kept()
    {
        for (int saves = 1; saves < 12; saves++) Save(saves);
        files.All[main] = [.. files.All[main].Take(1000)];
        Assert.Equal(10, Restart().data.gold);
        Assert.True(files.Exists(damaged));
        Assert.NotEqual("", Profile.load_notice);
    }

    [Fact]
    public void Without_any_readable_save_nothing_is_written()
    {
        files.All[main] = Encoding.UTF8.GetBytes("nothing of ours");
        Restart();
        Assert.False(Profile.HasInited());
        Save(5);
        Assert.Equal("nothing of ours", Encoding.UTF8.GetString(files.All[main]));
    }

    [Fact]
    public void A_whole_save_is_taken_as_it_is()
    {
        Profile.data.active_party_id = PartyID.PARTY_2;
        Save(1);
        Assert.Equal((PartyID.PARTY_2, ""), (Restart().data.active_party_id, Profile.load_notice));
    }

    [Fact]
    public void A_save_that_somebody_has_changed_is_played_but_not_written()
    {
        Save(1);
        files.All[main] = [.. Encoding.UTF8.GetBytes(ProfileJson.Write(Profile.data).Replace("d41d8", "d41d9")).Select(static letter => (byte)(letter ^ 0x6b))];
        Assert.NotEqual("", Restart().load_notice);
        Save(2);
        Assert.Equal(1, Restart().data.gold);
    }

    [Fact]
    public void What_would_stop_the_game_is_taken_out_of_a_save()
    {
        var data = Profile.data;
        var monster = Profile.CreateCharacter(CharacterDefStore.Get(CharacterPersonality.WARRIOR), is_clean: true, 3, null);
        var stranger = Profile.CreateCharacter(CharacterDefStore.Get(CharacterPersonality.MAGE), is_clean: true, 3, null);
        stranger.id = 77;
        data.character_inventory.AddRange([monster, stranger]);
        data.parties[0].members.AddRange([monster.id, 77]);
        data.furthest_map_reached_idx = new(-3, 5000, WorldID.REGULAR);
        data.active_party_id = PartyID.NONE;
        Save(1);
        string text = ProfileJson.Write(data).Replace($"\"def_id\":{stranger.def_id}", "\"def_id\":-5");
        files.All[main] = [.. Encoding.UTF8.GetBytes(text).Select(static letter => (byte)(letter ^ 0x6b))];
        data = Restart().data;
        Assert.Equal([monster.id], data.character_inventory.Select(static x => x.id));
        Assert.Equal([monster.id], data.parties[0].members);
        Assert.Equal((new WorldChunkIndex(0, 99, WorldID.REGULAR), PartyID.PARTY_0), (data.furthest_map_reached_idx, data.active_party_id));
        Save(2);
        Assert.True(files.Exists(main + ".old"));
    }

    public void Dispose() => host.Dispose();
}
