/*
 * Starts the game on saves recorded in the "saves" folder beside this source, and compares chosen
 * fields of the outcome with those of save 15. Both theories go through Load, which puts one
 * recorded file on a fresh disk, starts a model from it, saves once and returns the record with
 * the load notice. Save 15 is the yardstick, so a change to it shifts what the cases expect.
 */
using System.Runtime.CompilerServices;
using System.Text.Json.Nodes;
using Vostle;

namespace Tests;

/// <summary>One player's save as each version of the game wrote it, and some that are damaged.</summary>
public sealed class OldSavesTests : SavingFixture
{
    /// <summary>
    /// The names are looked up in the written record. One that the record lacks ends in a null
    /// reference, not in a failed comparison.
    /// </summary>
    private static readonly string[] possessions =
    [
        "gold", "gems", "tickets", "character_inventory", "character_vault", "formations", "buildings", "parties", "gold_booster_level", "drop_booster_level", "last_tribute_claimed",
        "last_visited_map_idx", "furthest_map_reached_idx", "mono_furthest_map_reached_idx", "furthest_outpost_reached_idx", "auto_sell_trait_whitelist", "redeemed_promo_codes",
    ];

    /// <summary>
    /// The compiler fills in the path of this source file, so callers leave the second argument
    /// out.
    /// </summary>
    private (JsonNode record, string notice) Load(string name, [CallerFilePath] string here = "")
    {
        // A test loads two saves in turn, and the second must not meet the files of the first.
        disk = new();
        WriteJson(File.ReadAllText(Path.Combine(Path.GetDirectoryName(here)!, "saves", name + ".json")));
        // Taken before the start, as the save below replaces what lies there.
        byte[] file = disk.All[Main];
        var model = Start();
        Assert.True(model.HasInited());
        model.SaveLocalInstant();
        // This holds both ways: a notice requires the old file byte for byte, and no notice
        // requires that no such copy exists.
        Assert.Equal(model.load_notice != "", disk.Exists(Old) && disk.All[Old].AsSpan().SequenceEqual(file));
        return (JsonNode.Parse(ProfileJson.Write(model.data))!, model.load_notice);
    }

    /// <summary>A saved field that is new passes for lost in the last of them, until it says that it was added later.</summary>
    [Theory]
    [InlineData("00")]
    [InlineData("01")]
    [InlineData("02")]
    [InlineData("03")]
    [InlineData("04")]
    [InlineData("05")]
    [InlineData("06")]
    [InlineData("07")]
    [InlineData("08")]
    [InlineData("09")]
    [InlineData("10")]
    [InlineData("11")]
    [InlineData("12")]
    [InlineData("12 as 02")]
    [InlineData("13")]
    [InlineData("14")]
    [InlineData("14 unreadable")]
    [InlineData("15")]
    [InlineData("15 with fields that went")]
    public void Whoever_comes_back_has_everything(string version)
    {
        var (now, old) = (Load("15"), Load(version));
        Assert.Equal("", old.notice);
        foreach (string key in possessions) Assert.Equal(now.record[key]!.ToJsonString(), old.record[key]!.ToJsonString());
    }

    [Theory]
    [InlineData("00 damaged", "character_inventory last_visited_map_idx")]
    [InlineData("04 damaged", "character_inventory formations parties")]
    [InlineData("09 damaged", "gold furthest_map_reached_idx mono_furthest_map_reached_idx furthest_outpost_reached_idx")]
    public void What_can_not_be_read_costs_nothing_else(string version, string lost)
    {
        var (now, old) = (Load("15"), Load(version));
        Assert.StartsWith("Parts of your save", old.notice);
        // Exactly the named fields must differ, so one loss too few fails as well as one too many.
        Assert.Equal(lost.Split(' ').Order(), possessions.Where(key => now.record[key]!.ToJsonString() != old.record[key]!.ToJsonString()).Order());
    }
}
