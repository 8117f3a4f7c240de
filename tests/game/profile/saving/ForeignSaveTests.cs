using System.Text.Json.Nodes;
using Vostle;

namespace Tests;

/// <summary>Another game, or the player, puts a save into the folder while this game runs.</summary>
public sealed class ForeignSaveTests : SavingFixture
{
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
}
