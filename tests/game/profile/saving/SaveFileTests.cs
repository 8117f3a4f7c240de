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
        Assert.Equal((gold, ""), ((int)Start().data.gold, Start().load_notice));

        void Apply(string state, string file)
        {
            if (states.Contains(state + " x")) disk.All[file] = disk.All[file][..^9];
            if (states.Contains(state + " -")) disk.All.Remove(file);
        }
    }

    private byte[] SaveOf(int gold, string player = "somebody")
    {
        var others = disk;
        disk = new();
        var model = Start();
        (model.data.guid, model.data.gold, model.data.total_gold_acquired) = (player, gold, gold);
        model.SaveLocalInstant();
        byte[] save = disk.All[Main];
        disk = others;
        return save;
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

        Play(6);
        Assert.Equal(newer, disk.All[Old]);
        Play(7);
        Assert.DoesNotContain(Old + "2", disk.All.Keys);
    }

    /// <summary>On two computers, say, with a folder that goes from one to the other.</summary>
    [Fact]
    public void Two_games_on_one_save_both_go_on_and_keep_what_the_other_has_written()
    {
        Play(100);
        VostleProfileModel first = Start(), second = Start();
        var told = new List<int>();
        second.on_intrusion += told.Add;
        for (int i = 1; i <= 5; i++)
        {
            (first.data.gold, second.data.gold) = (200 + i, 300 + i);
            first.SaveLocalInstant();
            second.SaveLocalInstant();
        }
        Assert.Equal((305, 0), (Start().data.gold, errors));
        Assert.Equal([1, 2, 3, 4, 5], told);
        // Of each, the first state that was found and the last.
        Assert.Equal([201, 205, 301, 304], disk.All.Keys.Where(static file => file.Contains(Other)).Select(GoldIn).Order());
    }

    /// <summary>The player has deleted some of the states that were kept, or gives them other names while the game runs.</summary>
    [Theory]
    [InlineData("")]
    [InlineData("1 2 3 4 5 6")]
    [InlineData("1 2 4 5 6")]
    [InlineData("6")]
    [InlineData("2 3")]
    public void Whoever_tidies_up_what_was_kept_loses_nothing_more(string left)
    {
        Play(100);
        foreach (string i in left.Split(' ', StringSplitOptions.RemoveEmptyEntries)) disk.All[Other + (i == "1" ? "" : i)] = SaveOf(int.Parse(i));
        var kept = disk.All.Where(static file => file.Key.Contains(Other)).ToList();
        var model = Start();
        Meet(201);
        Meet(202);
        Meet(203);
        string last = disk.All.Keys.Single(file => file.Contains(Other) && GoldIn(file) == 203);
        (disk.All[Other + 9], disk.All[last]) = (disk.All[last], SaveOf(50));
        Meet(204);
        Assert.Equal((304, 0), (Start().data.gold, errors));
        Assert.All(kept, file => Assert.Same(file.Value, disk.All[file.Key]));
        Assert.Equal([50, 201, 203, 204], disk.All.Keys.Where(static file => file.Contains(Other)).Select(GoldIn).Where(static gold => gold > 6).Order());

        void Meet(int gold)
        {
            disk.All[Main] = SaveOf(gold);
            model.data.gold = 100 + gold;
            model.SaveLocalInstant();
        }
    }

    /// <summary>One after another, while the game runs. Only a later state takes the place of an earlier one that was kept.</summary>
    [Fact]
    public void Whatever_the_player_puts_in_the_place_of_the_save_is_kept()
    {
        Play(100);
        var model = Start();
        foreach (var (gold, player) in ((int, string)[])[(1, "Ann"), (2, "Ben"), (4, "Cleo"), (3, "Cleo"), (5, "Cleo"), (6, "Ann")])
        {
            disk.All[Main] = SaveOf(gold, player);
            model.SaveLocalInstant();
        }
        Assert.Equal([1, 2, 4, 5, 6], disk.All.Keys.Where(static file => file.Contains(Other)).Select(GoldIn).Order());
    }

    /// <summary>
    /// Nothing has changed since the last save, as in a game that was minimised, when something happens to the folder. This game has 2 gold
    /// and has earned 500 in its life, what lies there then has 9. The hours are those that its clock was ahead of this game's last save.
    /// </summary>
    [Theory]
    [InlineData("nothing", 0, 0, 2, "")]
    [InlineData("the folder is emptied", 0, 0, 2, "")]
    [InlineData("the save can't be read", 0, 0, 2, "?")]
    [InlineData("the save is torn", 0, 0, 2, "?")]
    [InlineData("another state", 400, -24, 2, "9")]
    [InlineData("another state", 400, 9000, 2, "9")]
    [InlineData("another state", 500, -1, 2, "9")]
    [InlineData("another state", 500, 1, 9, "2")]
    [InlineData("another state", 600, 24, 9, "2")]
    [InlineData("another state", 600, -9000, 9, "2")]
    [InlineData("another state of a newer game", 600, 24, 9, "2")]
    [InlineData("another player's game", 9000, 24, 2, "9")]
    public void Whoever_leaves_finds_the_latest_state_again(string what, int earned, int hours_ahead, int gold, string kept)
    {
        var model = Start();
        model.data.total_gold_acquired = 500;
        foreach (int amount in (int[])[1, 2])
        {
            model.data.gold = amount;
            model.SaveLocalInstant();
        }
        model = Start();
        var save = JsonNode.Parse(ReadJson())!.AsObject();
        if (what == "the save can't be read") disk.Unreadable.Add(Main);
        else if (what == "the save is torn") disk.All[Main] = disk.All[Main][..99];
        else if (what != "nothing") disk.All.Clear();
        if (what.StartsWith("another"))
        {
            save.Remove("seal");
            (save["gold"], save["total_gold_acquired"], save["save_time"]) = (9, earned, model.data.save_time + hours_ahead * 3600);
            if (what.Contains("newer")) save["save_version"] = VostleProfileUpgrader.current_version + 1;
            if (what.Contains("player")) save["guid"] = "somebody";
            WriteJson(save.ToJsonString());
        }
        // It leaves when it is minimised, and twice more when it is then closed.
        for (int i = 0; i < 3; i++) model.SaveQueued();
        Assert.Equal(0, errors);
        Assert.Equal(kept, string.Join(" ", disk.All.Keys.Where(static file => file.StartsWith(Other)).Select(file => kept == "?" ? "?" : $"{GoldIn(file)}")));
        Assert.Equal(gold, Start().data.gold);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_save_that_turns_up_beside_a_new_game_is_loaded_and_both_are_kept(bool has_written)
    {
        var old = Start();
        for (int i = 0; i < 3; i++) old.data.character_inventory.Add(old.CreateCharacter(CharacterDefStore.Get(1), is_clean: true, level: 5, null));
        foreach (int gold in new[] { 1, 2, 3 })
        {
            old.data.gold = gold;
            old.SaveLocalInstant();
        }
        var whole = disk.All.ToDictionary();

        disk = new() { IsAway = !has_written };
        var model = Start();
        bool is_found = false;
        model.on_find_save += () => is_found = true;
        model.data.gold = 77;
        model.SaveLocalInstant();
        disk.IsAway = false;
        foreach (var (file, bytes) in whole) disk.All[file] = bytes;
        Assert.False(is_found);
        model.SaveLocalInstant();
        Assert.True(is_found);
        model.SaveLocalInstant();
        Assert.All(whole, file => Assert.Same(file.Value, disk.All[file.Key]));
        Assert.Equal(77, GoldIn(Other));

        model.LoadFound();
        Assert.Equal((true, 3), (model.HasInited(), model.data.gold));
        Assert.NotEqual("", model.load_notice);
        model.SaveLocalInstant();
        Assert.Equal((3, ""), (Start().data.gold, Start().load_notice));
    }

    [Fact]
    public void A_longer_game_goes_on_when_a_shorter_one_turns_up()
    {
        byte[] shorter = SaveOf(1);
        disk.IsAway = true;
        var model = Start();
        model.data.character_inventory.Add(model.CreateCharacter(CharacterDefStore.Get(1), is_clean: true, level: 5, null));
        model.data.gold = 77;
        disk.IsAway = false;
        disk.All[Main] = disk.All[Previous] = shorter;
        model.SaveLocalInstant();
        Assert.Equal((77, 2), (Start().data.gold, disk.All.Values.Count(one => one == shorter)));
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
