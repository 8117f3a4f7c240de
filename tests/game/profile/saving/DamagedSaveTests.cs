using System.Text;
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
