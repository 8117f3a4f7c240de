using System.Text.Json.Nodes;
using Vostle;

namespace Tests;

/// <summary>A game is killed while it saves, or the disk refuses, and perhaps another save has come meanwhile: nothing that was there is lost.</summary>
public sealed class InterruptedSaveTests : SavingFixture
{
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
}
