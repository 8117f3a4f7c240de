/*
 * Puts the profile's save files through writes, damage and full disks, on a disk in memory. Play
 * and SaveOf write saves, a test then cuts, edits or removes entries of disk.All, and Start makes
 * a new VostleProfileModel that has to find its way from what is left. Results are read from the
 * model's data and load_notice, the error count, the reports and the file names. Start sets errors
 * back to 0, so errors has to be read before the next Start.
 */
using System.Text.Json.Nodes;
using Vostle;

namespace Tests;

public sealed class SaveFileTests : SavingFixture
{
    [Fact]
    public void A_new_player_begins_with_a_fresh_profile_that_is_written_at_once()
    {
        var model = Start();
        var data = model.data;
        Assert.Equal((3, 5, 8, 4, VostleProfileUpgrader.current_version), (data.parties.Count, data.character_reroll_accums.Count, data.preferred_sorts.Count, data.redeemed_promo_codes.Count, data.save_version));
        Assert.Empty(disk.All);
        model.Step(0);
        Assert.Equal([Main], disk.All.Keys);
        host.Run(0.1f);
        Assert.Equal(["first_boot"], reports);

        model.SaveLocalInstant();
        Assert.True(disk.Exists(Backup));
        Assert.Equal(data.guid, Start().data.guid);
    }

    [Fact]
    public void Many_wishes_make_one_write_in_two_seconds()
    {
        var model = Play(1);
        string? revision = model.data.revision;
        for (int i = 0; i < 119; i++) Next();
        Assert.Equal(revision, model.data.revision);
        for (int i = 0; i < 3; i++) Next();
        // The old revision is read as the first argument before the assignment runs, so old and
        // new are compared and the new one is kept for the next check. At sixty frames a second,
        // 119 frames are 1.98 seconds and 122 are 2.03.
        Assert.NotEqual(revision, revision = model.data.revision);

        QVTime.instance.NowNanoSecs -= 5 * Util.nanoseconds_per_second;
        Next();
        Assert.NotEqual(revision, model.data.revision);

        void Next()
        {
            model.SaveLocal();
            host.Frame();
            model.Step(0);
        }
    }

    [Fact]
    public void A_postponed_write_comes_soon_though_the_clock_is_set_back()
    {
        var model = Play(3);
        string? revision = model.data.revision;
        model.PostponeSave(1);
        QVTime.instance.NowNanoSecs -= Util.seconds_per_day * Util.nanoseconds_per_second;
        foreach (bool is_written in (bool[])[false, true])
        {
            // Two rounds of 40 frames stand on either side of the postponed second: 0.67 and 1.33
            // seconds at sixty frames a second. A deadline kept as a plain clock time would now be
            // a day away.
            for (int i = 0; i < 40; i++)
            {
                model.SaveLocal();
                host.Frame();
                model.Step(0);
            }
            Assert.Equal(is_written, revision != model.data.revision);
        }
    }

    [Fact]
    public void Every_fifth_to_ninth_write_keeps_a_backup()
    {
        var model = Start();
        var kept = new List<int>();
        for (int write = 1; write <= 60; write++)
        {
            // Without this the backup of an earlier write would count for the later ones as well.
            disk.Delete(Backup);
            model.SaveLocalInstant();
            if (disk.Exists(Backup)) kept.Add(write);
        }
        Assert.Equal(2, kept[0]);
        Assert.All(kept.Zip(kept.Skip(1), (a, b) => b - a), gap => Assert.InRange(gap, 5, 9));
    }

    /// <summary>Gold 1 to 4 was written; what a letter stands for is whole, "x" is damaged, "-" is gone.</summary>
    [Theory]
    [InlineData("main", 4, "")]
    [InlineData("main x", 3, "load_bak_save")]
    [InlineData("main x prev x", 2, "load_bak_save")]
    [InlineData("main - prev x", 2, "load_bak_save")]
    [InlineData("main - prev -", 2, "load_bak_save")]
    [InlineData("main - tmp", 5, "load_tmp_save")]
    [InlineData("main x tmp x", 3, "load_bak_save")]
    public void The_newest_whole_state_is_taken(string states, int gold, string report)
    {
        Play(1, 2, 3, 4);
        // The second write has kept the first as its backup.
        disk.All[Backup] = SaveOf(2);
        if (states.Contains("tmp")) disk.All[Temporary] = SaveOf(5);
        // Now gold tells the files apart: main 4, prev 3, bak 2, tmp 5. With "main x tmp x" both
        // newer files are cut, so prev gives 3 and two files are put aside under names that begin
        // with Corrupt.
        Apply("main", Main);
        Apply("prev", Previous);
        Apply("tmp", Temporary);
        int num_damaged = states.Count(c => c == 'x');
        reports.Clear();

        var model = Start();

        Assert.Equal((true, gold, 0), (model.HasInited(), (int)model.data.gold, errors));
        Assert.Equal(report == "" ? [] : [report], reports);
        Assert.Equal(num_damaged, disk.All.Keys.Count(file => file.StartsWith(Corrupt)));
        Assert.Equal(num_damaged > 0, model.load_notice != "");
        // A second start finds the same gold without a notice, so the first one must have left a
        // whole state behind.
        Assert.Equal((gold, ""), ((int)Start().data.gold, Start().load_notice));

        void Apply(string state, string file)
        {
            if (states.Contains(state + " x")) disk.All[file] = disk.All[file][..^9];
            if (states.Contains(state + " -")) disk.All.Remove(file);
        }
    }

    [Theory]
    [InlineData("")]
    [InlineData("{")]
    [InlineData("{\"save_version\":15}")]
    [InlineData("[1,2,3]")]
    public void Without_a_readable_state_the_files_stay_and_the_player_decides(string text)
    {
        WriteJson(text);
        byte[] damaged = disk.All[Main];
        var model = Start();
        Assert.Equal((false, 1), (model.HasInited(), errors));
        model.SaveLocal();
        model.Step(0);
        // A refused start must not overwrite what may still be rescued: neither a wish nor a step
        // writes until MakeRoom and Reset, and the next write then moves the damaged bytes aside
        // unchanged.
        Assert.Equal([damaged], disk.All.Values);

        model.MakeRoom();
        model.Reset();
        model.data.gold = 7;
        model.SaveLocalInstant();
        Assert.Equal(damaged, disk.All[Corrupt]);
        Assert.Equal(7, Start().data.gold);
    }

    [Fact]
    public void A_first_save_that_was_cut_off_makes_way_for_a_new_game()
    {
        // Here nothing but a cut temporary file exists, so no finished save can be lost and the
        // game starts anew; a damaged main file alone would stop the start.
        disk.All[Temporary] = SaveOf(1)[..100];
        var model = Start();
        Assert.True(model.HasInited());
        Assert.NotEqual("", model.load_notice);
        Assert.Equal([Corrupt], disk.All.Keys);
    }

    [Fact]
    public void A_flipped_digit_is_found_and_an_older_state_is_better()
    {
        Play(1111, 2222);
        // The JSON stays valid, so parsing alone does not reveal the change. The backup with 1111
        // wins over it, but once that is gone too, the altered state is still taken, with a
        // notice.
        WriteJson(ReadJson().Replace("\"2222\"", "\"9222\""));
        disk.All.Remove(Previous);
        var model = Start();
        Assert.Equal(1111, model.data.gold);

        disk.All.Remove(Backup);
        WriteJson(ReadJson().Replace("\"1111\"", "\"9111\""));
        model = Start();
        Assert.Equal(9111, model.data.gold);
        Assert.NotEqual("", model.load_notice);
    }

    [Fact]
    public void A_save_that_fails_validation_is_played_but_never_written_until_another_takes_its_place()
    {
        Play(5);
        var json = JsonNode.Parse(ReadJson())!.AsObject();
        json["corned_beef"] = "mine";
        json.Remove("seal");
        WriteJson(json.ToJsonString());
        byte[] edited = disk.All[Main];

        var model = Start();
        Assert.NotEqual("", model.load_notice);
        model.data.gold++;
        model.SaveLocalInstant();
        Assert.Equal([edited], disk.All.Values);

        model.MakeRoom();
        model.SetData(new() { gold = 8, save_version = VostleProfileUpgrader.current_version });
        model.SaveLocalInstant();
        Assert.Equal(8, Start().data.gold);
        Assert.Equal(edited, disk.All[Old]);
    }

    [Fact]
    public void A_newer_save_is_copied_before_it_is_touched()
    {
        Play(5);
        var json = JsonNode.Parse(ReadJson())!.AsObject();
        (json["save_version"], json["new_feature"]) = (VostleProfileUpgrader.current_version + 1, "precious");
        json.Remove("seal");
        WriteJson(json.ToJsonString());
        byte[] newer = disk.All[Main];

        // The copy is made once: after Play(6) the main file has this version's number, so Play(7)
        // finds nothing newer to keep.
        Play(6);
        Assert.Equal(newer, disk.All[Old]);
        Play(7);
        Assert.DoesNotContain(Old + "2", disk.All.Keys);
    }

    [Fact]
    public void What_a_disk_can_not_read_is_damage_like_any_other()
    {
        Play(1, 2, 3);
        disk.Unreadable.Add(Main);
        var model = Start();
        Assert.Equal((2, 0), (model.data.gold, errors));
        Assert.NotEqual("", model.load_notice);
        model.SaveLocalInstant();
        Assert.Equal([Corrupt], disk.Unreadable);
        Assert.Equal((2, ""), (Start().data.gold, Start().load_notice));

        // While the game runs.
        model = Start();
        disk.Unreadable.Add(Main);
        model.data.gold = 4;
        model.SaveLocalInstant();
        // The tuple is evaluated from the left, so errors is read before Start clears it.
        Assert.Equal((0, 4), (errors, Start().data.gold));
    }

    /// <summary>Another program holds it.</summary>
    [Fact]
    public void A_file_that_can_not_be_put_aside_does_not_stop_the_start()
    {
        Play(1, 2, 3);
        disk.All[Main] = disk.All[Main][..50];
        // After the main file and the one before it were read.
        disk.FailsAt = disk.Operations + 3;
        var model = Start();
        Assert.Equal((true, 2), (model.HasInited(), model.data.gold));
        model.data.gold = 5;
        model.SaveLocalInstant();
        // The later save puts the damaged file aside after all; its 50 bytes show that it is the
        // cut one.
        Assert.Equal((5, 50), (Start().data.gold, disk.All[Corrupt].Length));
    }

    [Fact]
    public void A_full_disk_costs_nothing_once_there_is_room()
    {
        var model = Play(1);
        disk.FailsAt = disk.Operations + 1;
        disk.StaysBroken = true;
        model.data.gold = 2;
        model.SaveLocal();
        // One wish is enough, as it stays open after a failure. Four or five errors in 600 frames
        // mean a try about every two seconds, so 125 frames are enough for the next one to
        // succeed.
        for (int i = 0; i < 600; i++) Next();
        Assert.InRange(errors, 4, 5);
        disk.FailsAt = null;
        for (int i = 0; i < 125; i++) Next();
        Assert.Equal(2, Start().data.gold);

        void Next()
        {
            host.Frame();
            model.Step(0);
        }
    }
}
