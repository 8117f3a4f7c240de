using System.Text;
using System.Text.Json.Nodes;
using Engine;
using Vostle;

namespace Tests;

/// <summary>Whatever a disk does to the saves, the player keeps an old or the new state, or is told.</summary>
public sealed class DamagedSaveTests : SavingFixture
{
    /// <summary>Each operation of a game's start and of its writes fails in turn, once or for good.</summary>
    [Theory]
    [InlineData(true, false)]
    [InlineData(false, false)]
    [InlineData(true, true)]
    [InlineData(false, true)]
    public void A_disk_that_fails_at_any_moment_leaves_the_last_save_or_the_one_before(bool is_power_cut, bool is_main_damaged)
    {
        Play(1, 2, 3);
        if (is_main_damaged) disk.All[Main] = disk.All[Main][..50];
        var before = new Dictionary<string, byte[]>(disk.All);
        int oldest = is_main_damaged ? 2 : 3, num_failures = 0;
        for (int at = 1; ; at++, num_failures++)
        {
            disk = new() { FailsAt = at, StaysBroken = is_power_cut };
            foreach (var (file, bytes) in before) disk.All[file] = bytes;

            int written = oldest, tried = oldest;
            var model = Start();
            bool is_playing = model.HasInited();
            for (int gold = 4; is_playing && gold < 14; gold++)
            {
                errors = 0;
                model.data.gold = tried = gold;
                model.SaveLocalInstant();
                if (errors == 0) written = gold;
            }
            if (disk.Operations < at) break;

            disk.FailsAt = null;
            Assert.InRange(Start().data.gold, written, tried);
        }
        Assert.InRange(num_failures, 40, 80);
    }

    private const string PlayersOther = "another player's game", OlderCopy = "an older copy", LaterState = "a later state";

    /// <summary>The gold in each of the disk's whole saves. Nothing looks for a state that was still being written.</summary>
    private int[] FindStates() =>
        [.. disk.All.Keys.Where(static file => !file.EndsWith(".tmp.tmp")).Select(file => (int?)new VostleProfileModel().Read(ReadJson(file))?.data.gold).OfType<int>()];

    /// <summary>The states that are left when the next game has started and saved several times. Nothing else may come of it.</summary>
    private int[] FindStatesAfterNextGame() => FindStatesAfterNextGame(out _);

    private int[] FindStatesAfterNextGame(out int found)
    {
        var now = disk;
        disk = new();
        foreach (var (file, bytes) in now.All) disk.All[file] = bytes;
        var model = Start();
        Assert.Equal((true, ""), (model.HasInited(), model.load_notice));
        found = (int)model.data.gold;
        for (int i = 0; i < 3; i++) model.SaveLocalInstant();
        int[] left = FindStates();
        disk = now;
        return left;
    }

    /// <summary>Puts a save with 90 gold into the place of the whole folder.</summary>
    private void Replace(string what)
    {
        var save = JsonNode.Parse(ReadJson())!.AsObject();
        save.Remove("seal");
        (save["gold"], save["save_time"]) = (90, (double)save["save_time"]! + (what == LaterState ? 3600 : -3600));
        if (what == PlayersOther) save["guid"] = "somebody";
        disk.All.Clear();
        WriteJson(save.ToJsonString());
    }

    /// <summary>One operation of a save fails, and the power is cut at one of the next save. That must not cost what the first has left.</summary>
    [Theory]
    [InlineData("")]
    [InlineData(PlayersOther)]
    [InlineData(OlderCopy)]
    public void A_save_that_is_cut_off_costs_nothing_that_was_there(string what_came)
    {
        int num_cuts = 0;
        for (int first = 1; ; first++)
        {
            bool is_cut = true;
            for (int second = 1; is_cut; second++, num_cuts++)
            {
                disk = new();
                Play(1, 2);
                var model = Start();
                if (what_came != "") Replace(what_came);
                if (!Save(3, first)) break;
                int[] before = FindStatesAfterNextGame();
                disk.StaysBroken = true;
                is_cut = Save(4, second);
                int[] after = FindStatesAfterNextGame(out int found);
                Assert.True(Newest(after) >= Newest(before), $"{first}, {second}: {string.Join(" ", before)}, then {string.Join(" ", after)}");
                if (what_came == "") Assert.Equal(Newest(FindStates()), found);
                // The next game may find the one that came, and this one be months ahead of it.
                Assert.Equal(Newest(FindStates()) > 0, Newest(after) > 0);
                Assert.Equal(what_came != "", after.Contains(90));

                bool Save(int gold, int failing)
                {
                    disk.FailsAt = disk.Operations + failing;
                    model.data.gold = gold;
                    model.SaveLocalInstant();
                    return disk.Operations >= disk.FailsAt;
                }
            }
            if (is_cut) break;
        }
        Assert.InRange(num_cuts, 30, 300);

        static int Newest(int[] states) => states.Where(static gold => gold < 90).DefaultIfEmpty().Max();
    }

    /// <summary>One operation of its last save fails, and the same one when it is tried again.</summary>
    [Fact]
    public void A_game_that_could_not_be_saved_is_kept_when_another_takes_its_place()
    {
        bool has_failed = true;
        for (int at = 1; has_failed; at++)
        {
            disk = new();
            var model = Play(1, 2);
            model.data.gold = 3;
            disk.FailsAt = disk.Operations + at;
            model.SaveLocalInstant();
            has_failed = disk.Operations >= disk.FailsAt;
            disk.FailsAt = disk.Operations + at;
            model.MakeRoom();
            int newest = FindStates().Max();
            model.Reset();
            for (int i = 0; i < 5; i++) model.SaveLocalInstant();
            Assert.Contains(newest, FindStates());
        }
    }

    /// <summary>At every operation in turn, when the folder was replaced while the game was minimised.</summary>
    [Theory]
    [InlineData(PlayersOther)]
    [InlineData(OlderCopy)]
    [InlineData(LaterState)]
    public void Whoever_closes_a_minimised_game_loses_neither_state_on_a_failing_disk(string what_came)
    {
        foreach (bool is_power_cut in (bool[])[false, true])
        {
            bool has_failed = true;
            for (int at = 1; has_failed; at++)
            {
                disk = new();
                Play(1, 2);
                var model = Start();
                Replace(what_came);
                (disk.FailsAt, disk.StaysBroken) = (disk.Operations + at, is_power_cut);
                model.SaveQueued();
                if (!is_power_cut) model.SaveQueued();
                has_failed = disk.Operations >= disk.FailsAt;
                int[] left = FindStatesAfterNextGame();
                Assert.Contains(90, left);
                // When the power is cut early, this game's state was only in memory.
                if (!is_power_cut || !has_failed) Assert.Contains(2, left);
            }
        }
    }

    /// <summary>At every operation of a write in turn, when another game has just saved into the same folder.</summary>
    [Fact]
    public void Whoever_is_killed_beside_another_game_leaves_a_whole_state_of_one_of_them()
    {
        bool is_killed = true;
        for (int at = 1; is_killed; at++)
        {
            disk = new();
            var model = Play(1, 2);
            Play(3);
            disk.FailsAt = disk.Operations + at;
            disk.StaysBroken = true;
            model.data.gold = 4;
            model.SaveLocalInstant();
            is_killed = disk.Operations >= disk.FailsAt;
            disk.FailsAt = null;
            model = Start();
            Assert.Contains((model.data.gold, model.load_notice), is_killed ? [(3, ""), (4, "")] : new[] { (4L, "") });
        }
    }

    [Fact]
    public void Ten_thousand_damaged_saves_are_mended_replaced_or_reported()
    {
        var model = Start();
        for (int i = 0; i < 3; i++)
            model.AddCharacterToInventory(model.CreateCharacter(CharacterDefStore.Get(1 + i), is_clean: false, level: 10 + i, null), CharacterSourcesAndSinks.DROP, true);
        model.data.parties[0].members = [1, 2];
        model.SetTutorialProgress("startup", 1);
        model.data.has_given_gdpr_consent = true;
        foreach (int gold in new[] { 100, 200, 300 })
        {
            model.data.gold = gold;
            model.SaveLocalInstant();
        }
        string record = ProfileJson.Write(model.data);
        var whole = new Dictionary<string, byte[]>(disk.All);
        var random = new SeededRandom(20260110);
        int num_played = 0, num_refused = 0;
        for (int i = 0; i < 10_000; i++)
        {
            disk = new();
            bool has_copies = i % 4 == 0;
            foreach (var (file, bytes) in whole)
                if (file == Main || has_copies) disk.All[file] = bytes;
            byte[] damaged = disk.All[Main] = Damage(whole[Main], random);
            if (damaged.AsSpan().SequenceEqual(whole[Main])) continue;

            model = Start();
            if (!model.HasInited())
            {
                Assert.False(has_copies);
                Assert.Equal((1, damaged), (errors, disk.All[Main]));
                num_refused++;
                continue;
            }
            num_played++;
            if (has_copies) Assert.Equal(200, model.data.gold);
            bool is_unchanged = ProfileJson.Write(model.data) == record;
            PlayOn(model);
            Assert.True(is_unchanged || model.load_notice != "");
            Assert.Contains(damaged, disk.All.Values);
            bool is_written = !damaged.AsSpan().SequenceEqual(disk.All[Main]);

            model = Start();
            Assert.True(model.HasInited());
            if (is_written) Assert.Equal("", model.load_notice);
        }
        Assert.True(num_played > 3000 && num_refused > 3000, $"{num_played} played, {num_refused} refused");
    }

    /// <summary>What the game does at every start.</summary>
    private static void PlayOn(VostleProfileModel model)
    {
        foreach (long member in model.GetParty(model.data.active_party_id).members) Assert.NotNull(model.GetCharacterInstance(member)!.def);
        foreach (var character in model.data.character_inventory) Assert.All(character.traits, trait => TraitDefStore.Get(trait.trait_id));
        Assert.InRange(model.GetMaxNumCharacters(), 20, 20_000);
        // Else it would begin anew.
        Assert.True(model.data.character_inventory.Count < 3 || model.GetTutorialProgress("startup") > 0);
        Assert.NotNull(WorldSegmentDefStores.Get(model.data.last_visited_map_idx.world_id)!.GetSegmentDefForIdx(model.data.last_visited_map_idx));
        model.SaveLocalInstant();
    }

    private static byte[] Damage(byte[] save, RandomSource random)
    {
        byte[] damaged = [.. save];
        int at = random.Next(save.Length), length = random.Next(1, 200);
        var part = damaged.AsSpan(at, Math.Min(length, save.Length - at));
        switch (random.Next(8))
        {
            case 0: return damaged[..at];
            case 1: part.Clear(); break;
            case 2: part.CopyTo(damaged.AsSpan(random.Next(save.Length - part.Length))); break;
            case 3: return [.. damaged[..at], .. damaged[(at + part.Length)..]];
            case 4: return Encoding.UTF8.GetBytes("a letter to my aunt " + at);
            // The rest flips bits, as old disks do.
            default:
                for (int flips = random.Next(1, 4); flips > 0; flips--) damaged[random.Next(save.Length)] ^= (byte)(1 << random.Next(8));
                break;
        }
        return damaged;
    }
}
