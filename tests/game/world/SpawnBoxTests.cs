using Engine;
using Vostle;

namespace Tests;

public sealed class SpawnBoxTests : MapStage
{
    private const string boosted = "Rarity: <color=green>boosted!</color>\n", normal = "Rarity: <color=#BBBBBB>normal</color>\n", accursed = "Rarity: <color=#DB4848>accursed!</color>\n";

    private static void Start(int outpost, int barracks = 0, int booster = 0)
    {
        (Progress.furthest_outpost_reached_idx, Progress.drop_booster_level) = (At(outpost), booster);
        if (barracks > 0) Build(BuildingID.BARRACKS, barracks);
        OpenBoxes();
    }

    private static string Text(Gachapon box) => string.Join(" ", box.capsules.Select(capsule => capsule.quantity));

    [Theory]
    [InlineData(0, 9, 0, "100", "100", "76 20 4")]
    [InlineData(0, 9, 5, "100", "100", "69 26 5")]
    [InlineData(5, 0, 0, "760 200 40", "88 9 3", "76 20 4")]
    [InlineData(5, 2, 0, "760 200 40", "88 9 3", "76 20 4")]
    [InlineData(5, 3, 0, "740 200 40 20", "88 9 3", "76 20 4")]
    [InlineData(5, 6, 1, "662 260 52 26", "85 11 4", "69 26 5")]
    [InlineData(5, 7, 0, "720 190 60 20 10", "88 9 3", "76 20 4")]
    [InlineData(5, 7, 5, "637 246 78 26 13", "85 11 4", "69 26 5")]
    public void What_the_boxes_hold(int outpost, int barracks, int booster, string beyond, string before, string offline)
    {
        Start(outpost, barracks, booster);
        Assert.Equal((beyond, before, offline), (Text(Boxes.GetPrimeSpawnBox()), Text(Boxes.GetSubprimeSpawnBox()), Text(Boxes.GetOfflineCaptureBox())));
    }

    [Theory]
    [InlineData(0, 49)]
    [InlineData(1, 37)]
    [InlineData(2, 32)]
    [InlineData(3, 28)]
    [InlineData(4, 26)]
    [InlineData(5, 24)]
    public void A_booster_takes_misses_out_of_every_capture_box_but_the_common(int booster, int misses)
    {
        Start(0, booster: booster);
        Assert.Equal("98 2", Text(Boxes.GetCaptureBox(CharacterRarity.COMMON)!));
        for (var rarity = CharacterRarity.RARE; rarity <= CharacterRarity.MASTER; rarity++) Assert.Equal($"{misses} 1", Text(Boxes.GetCaptureBox(rarity)!));
        Assert.False(Boxes.RollForCapture(CharacterRarity.NONE));
    }

    [Theory]
    [InlineData(0, 1, false)]
    [InlineData(5, 5, false)]
    [InlineData(5, 6, true)]
    [InlineData(5, 0, false)]
    public void Beyond_the_outpost_another_box_is_drawn_from(int outpost, int distance, bool is_prime)
    {
        Start(outpost);
        Assert.Equal(is_prime, Boxes.GetSpawnBox(distance) == Boxes.GetPrimeSpawnBox());
        Assert.Equal(is_prime, Open(At(distance)).IsUlterbrink());
    }

    [Fact]
    public void Luck_evens_out_over_a_hundred_rolls_even_when_the_game_is_left()
    {
        int caught = 0;
        for (int i = 0; i < 100; i++)
        {
            if (i % 30 == 0) OpenBoxes();
            Boxes.SetPityChance(-1);
            if (Boxes.RollForCapture(CharacterRarity.COMMON)) caught++;
        }
        Assert.Equal(2, caught);
        Boxes.RollForCapture(CharacterRarity.COMMON);
        Assert.Equal(1, Progress.common_capture_box_history.Sum(entry => entry.quantity));
    }

    /// <summary>More misses than the smaller box holds have used it up, and it is full again.</summary>
    [Theory]
    [InlineData(30, "7 1", 1)]
    [InlineData(45, "37 1", 0)]
    public void A_drop_booster_counts_at_once(int misses, string left, int entries)
    {
        Progress.rare_capture_box_history.Add(new() { id = 0, quantity = misses });
        Start(5);
        WaitForGift();
        var shop = Templates.Place(new("shop") { new QVIAPCatalogHost { house_ad_runner = new() } }).Get<QVIAPCatalogHost>()!;
        shop.GetProductByID("drop_booster")!.Buy(static answer => Assert.Equal(BillerErrorCode.NONE, answer));
        Assert.Equal((left, "688 260 52"), (Text(Boxes.GetCaptureBox(CharacterRarity.RARE)!), Text(Boxes.GetPrimeSpawnBox())));
        Assert.Equal(entries, Progress.rare_capture_box_history.Count);
    }

    [Fact]
    public void Every_miss_has_a_second_chance()
    {
        EngineRandom.Source = new SteeredRandom(0, 0.004, 0, 0.006);
        Assert.True(Boxes.RollForCapture(CharacterRarity.RARE));
        Assert.False(Boxes.RollForCapture(CharacterRarity.RARE));
    }

    [Fact]
    public void A_larger_barracks_changes_the_box_at_the_next_map_and_keeps_what_was_drawn()
    {
        Start(5, barracks: 2);
        Progress.spawn_box_history.Add(new() { id = 0, quantity = 745 });
        Progress.spawn_box_history.Add(new() { id = 1, quantity = -50 });
        Progress.buildings[0].level = 3;
        Assert.Equal("760 200 40", Text(Boxes.GetPrimeSpawnBox()));
        Boxes.World_Generator_On_Change_Chunk(At(6), false);
        Assert.Equal("-5 200 40 20", Text(Boxes.GetPrimeSpawnBox()));
        for (int i = 0; i < 255; i++) Assert.NotEqual(0, Boxes.GetPrimeSpawnBox().Pull());
        Assert.Equal(0, Boxes.GetPrimeSpawnBox().GetNumPullsRemaining());
    }

    public static TheoryData<int, (int distance, bool is_accursed, string? line)[]> Ways => new()
    {
        // Nobody is told anything before the first outpost.
        { 0, [(1, false, null), (2, false, null), (1, true, null)] },
        { 5, [(1, false, normal), (2, false, null), (5, false, null), (6, false, boosted), (7, false, null), (5, false, normal), (0, false, null), (1, false, normal)] },
        { 5, [(6, false, boosted), (0, false, null), (1, false, normal)] },
        { 5, [(6, false, boosted), (7, true, accursed), (8, true, null), (9, false, null), (10, true, accursed)] },
        { 5, [(3, true, accursed), (4, false, null), (5, true, accursed)] },
    };

    [Theory]
    [MemberData(nameof(Ways))]
    public void The_player_is_told_when_the_odds_change(int outpost, (int distance, bool is_accursed, string? line)[] way)
    {
        Start(outpost);
        var lines = Boxes.system_messages.Owner;
        foreach (var (distance, is_accursed, line) in way)
        {
            Boxes.World_Generator_On_Change_Chunk(At(distance), is_accursed);
            string? said = lines.Children.Count == 0 ? null : lines.Children[^1].Children[0].Child("text")!.Get<Label>()!.Text;
            Assert.Equal(line, said?[..(said.IndexOf('\n') + 1)]);
            EngineUtil.DestroyAllChildren(lines, immediate: true);
        }
    }

    [Fact]
    public void The_tower_is_not_spoken_of_and_only_a_walk_home_clears_the_lines()
    {
        Start(5);
        var lines = Boxes.system_messages.Owner;
        Boxes.World_Generator_On_Change_Chunk(new(0, 8, WorldID.TOWER), false);
        Assert.Empty(lines.Children);
        Boxes.World_Generator_On_Change_Chunk(At(1), false);
        Boxes.World_Generator_On_Change_Chunk(At(6), false);
        Boxes.World_Generator_On_Change_Chunk(At(0), false);
        host.Frame();
        Assert.Equal(2, lines.Children.Count);
        Boxes.World_Generator_On_Change_Chunk(At(0), false);
        host.Frame();
        Assert.Empty(lines.Children);
    }

    [Theory]
    [InlineData(4, 0, true, false, "<color=green>yes</color>", "no", "no")]
    [InlineData(7, 4, true, false, "<color=green>yes</color>", "<color=green>yes</color>", "1.85x")]
    [InlineData(7, 5, false, false, "no", "no", "2x")]
    [InlineData(1, 1, false, true, "<color=green>yes</color>", "<color=green>yes</color>", "1.3x")]
    public void The_small_print(int barracks, int booster, bool is_prime, bool is_accursed, string legendary, string master, string boost)
    {
        Start(5, barracks, booster);
        Assert.Equal($"{boosted}<size=8>Legendary: {legendary}, Master: {master}, Drop Boost: {boost}</size>", SpawnBoxSyncer.AugmentSystemMessage(boosted, is_prime, is_accursed));
    }

    [Fact]
    public void Later_lines_stay_longer()
    {
        for (int i = 0; i < 3; i++) Boxes.system_messages.AddMessage("Rarity");
        int[] left = [.. new[] { 4f, 0.5f, 0.5f, 0.5f }.Select(wait => { host.Run(wait); return Boxes.system_messages.Owner.Children.Count; })];
        Assert.Equal([3, 2, 1, 0], left);
    }
}
