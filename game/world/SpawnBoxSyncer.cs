/*
 * Sets up the boxes of capsules from which rarities and captures are drawn. Init fills them, ties
 * all but the subprime box to histories in the profile, and listens for map changes. The two sync
 * methods choose the contents of the spawn boxes from the player's progress and refill one only
 * when its id changes. Callers then take a spawn box by map, or roll for a capture by rarity.
 */
using Engine;

namespace Vostle;

/// <summary>The boxes that decide which rarities appear, and whether a beaten monster is captured.</summary>
public sealed partial class SpawnBoxSyncer : Component
{
    /// <summary>
    /// The first two are capsule ids in the capture boxes. With 49 misses to one capture, a full
    /// box holds 50 capsules.
    /// </summary>
    private const int miss = 0, capture = 1, rare_misses = 49;

    public WorldGenerator world_generator;
    public SystemMessages system_messages;
    public Gachapon prime_spawn_box;
    public SpawnBoxID active_box_id = SpawnBoxID.NONE;
    public Gachapon subprime_spawn_box;
    public SpawnBoxID active_subprime_box_id = SpawnBoxID.NONE;
    public Gachapon offline_capture_box;
    public readonly Dictionary<CharacterRarity, Gachapon> capture_boxes = [];
    /// <summary>A second chance on every miss.</summary>
    public float pity_chance = 0.005f;

    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    /// <summary>
    /// Needs world_generator set beforehand. A second call would subscribe to its fades once more.
    /// </summary>
    public void Init()
    {
        var data = Profile.data;
        prime_spawn_box = new(true);
        Join(prime_spawn_box, data.spawn_box_history, Profile.RecordSpawnBoxPull);
        subprime_spawn_box = new(true);

        offline_capture_box = new(true);
        Fill(offline_capture_box, 76, 20, 4);
        Join(offline_capture_box, data.offline_capture_box_history, Profile.RecordOfflineCaptureBoxPull);
        offline_capture_box.Load(data.offline_capture_box_history);

        // The cast cuts off the fraction: a boost of 2 turns 49 misses into 24, so one capsule in
        // 25 captures.
        int misses = data.drop_booster_level >= 1 ? (int)(rare_misses / DropBoosterHelpers.GetBoost(data.drop_booster_level)) : rare_misses;
        AddCaptureBox(CharacterRarity.COMMON, 98, 2, data.common_capture_box_history, Profile.RecordCommonCaptureBoxPull);
        AddCaptureBox(CharacterRarity.RARE, misses, 1, data.rare_capture_box_history, Profile.RecordRareCaptureBoxPull);
        AddCaptureBox(CharacterRarity.EPIC, misses, 1, data.epic_capture_box_history, Profile.RecordEpicCaptureBoxPull);
        AddCaptureBox(CharacterRarity.LEGENDARY, misses, 1, data.legendary_capture_box_history, Profile.RecordLegendaryCaptureBoxPull);
        AddCaptureBox(CharacterRarity.MASTER, misses, 1, data.master_capture_box_history, Profile.RecordMasterCaptureBoxPull);

        world_generator.on_fade_complete += World_Generator_On_Change_Chunk;
        SyncPrimeSpawnBox();
        SyncSubprimeSpawnBox();
    }

    /// <summary>
    /// The contents go in before the saved history is loaded onto them.
    /// </summary>
    private void AddCaptureBox(CharacterRarity rarity, int no, int yes, List<GachaHistoryEntry> history, Action<int> record_pull)
    {
        var box = new Gachapon(true);
        box.Add(new(miss, no));
        box.Add(new(capture, yes));
        Join(box, history, record_pull);
        box.Load(history);
        capture_boxes[rarity] = box;
    }

    /// <summary>The box goes on where it stood when the game was left.</summary>
    private static void Join(Gachapon box, List<GachaHistoryEntry> history, Action<int> record_pull)
    {
        // The list is the profile's own, so it is emptied in place; the next save then holds no
        // pulls from before the reset.
        box.on_reset += () =>
        {
            history.Clear();
            Profile.SaveLocal();
        };
        box.on_pull += id =>
        {
            record_pull(id);
            Profile.SaveLocal();
        };
    }

    /// <summary>Quantities by rarity. A drop booster makes common ones rarer and keeps the box's size.</summary>
    private static void Fill(Gachapon box, params ReadOnlySpan<int> quantities)
    {
        // The index of a quantity is its rarity's number and becomes the capsule's id.
        box.Clear();
        int common = quantities[0], boosted = 0;
        bool is_boosted = Profile.data.drop_booster_level > 0;
        var rest = new List<Capsule>();
        for (int rarity = 1; rarity < quantities.Length; rarity++)
        {
            // At least one more, since small numbers would lose the gain to the cast: 3 * 1.3
            // gives 3, so 4 is taken.
            int quantity = quantities[rarity], more = is_boosted ? Math.Max((int)(quantity * 1.3f), quantity + 1) : quantity;
            boosted += more - quantity;
            rest.Add(new(rarity, more));
        }
        // Common ones pay for the gain: 88, 9, 3 becomes 85, 11, 4, still 100. The size holds only
        // while the gain doesn't exceed the common quantity.
        box.Add(new((int)CharacterRarity.COMMON, Math.Max(0, common - boosted)));
        foreach (var capsule in rest) box.Add(capsule);
    }

    public void SyncPrimeSpawnBox()
    {
        int barracks = Profile.GetBuildingLevel(BuildingID.BARRACKS);
        var id = Profile.data.furthest_outpost_reached_idx.distance_idx < 1 ? SpawnBoxID.STARTER
            : barracks switch { <= 2 => SpawnBoxID.REGULAR, <= 6 => SpawnBoxID.LEGENDARY, _ => SpawnBoxID.MASTER };
        // Filling again would undo the pulls already made. The id starts as NONE, so the first
        // call gets past this.
        if (id == active_box_id) return;
        active_box_id = id;
        switch (id)
        {
            // A single quantity leaves only common capsules. The larger boxes below each add up to
            // 1000.
            case SpawnBoxID.STARTER: Fill(prime_spawn_box, 100); break;
            case SpawnBoxID.REGULAR: Fill(prime_spawn_box, 760, 200, 40); break;
            case SpawnBoxID.LEGENDARY: Fill(prime_spawn_box, 740, 200, 40, 20); break;
            default: Fill(prime_spawn_box, 720, 190, 60, 20, 10); break;
        }
        prime_spawn_box.Load(Profile.data.spawn_box_history);
    }

    public void SyncSubprimeSpawnBox()
    {
        var id = Profile.data.furthest_outpost_reached_idx.distance_idx >= 1 ? SpawnBoxID.REGULAR : SpawnBoxID.STARTER;
        if (id == active_subprime_box_id) return;
        active_subprime_box_id = id;
        if (id == SpawnBoxID.STARTER) Fill(subprime_spawn_box, 100);
        else Fill(subprime_spawn_box, 88, 9, 3);
    }

    /// <summary>
    /// Maps for which IsUlterbrink holds draw from the prime box, whose pulls are saved.
    /// </summary>
    public Gachapon GetSpawnBox(int chunk_idx) => Profile.IsUlterbrink(chunk_idx) ? prime_spawn_box : subprime_spawn_box;

    public Gachapon GetPrimeSpawnBox() => prime_spawn_box;
    public Gachapon GetSubprimeSpawnBox() => subprime_spawn_box;
    public Gachapon GetOfflineCaptureBox() => offline_capture_box;
    public Gachapon? GetCaptureBox(CharacterRarity rarity) => capture_boxes.GetValueOrDefault(rarity);

    /// <summary>
    /// Without a box the answer is false. The pity chance is rolled only after a miss has been
    /// pulled, and leaves the box as it is. From a full box of 50 that makes about 0.02 + 0.98 *
    /// 0.005 = 0.0249.
    /// </summary>
    public bool RollForCapture(CharacterRarity rarity) =>
        GetCaptureBox(rarity) is { } box && (box.Pull() == capture || EngineRandom.Value <= pity_chance);

    public void SetPityChance(float chance) => pity_chance = chance;
    public float GetPityChance() => pity_chance;
}
