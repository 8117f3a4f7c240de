using Engine;

namespace Vostle;

/// <summary>The boxes that decide which rarities appear, and whether a beaten monster is captured.</summary>
public sealed partial class SpawnBoxSyncer : Component
{
    /// <summary>The two kinds of capsules in a capture box.</summary>
    private const int miss = 0, capture = 1;
    /// <summary>Misses for each capture in the boxes of all rarities above common, without a drop booster.</summary>
    private const int rare_misses = 49;

    public WorldGenerator world_generator;
    public SystemMessages system_messages;
    /// <summary>For the maps beyond the last outpost.</summary>
    public Gachapon prime_spawn_box;
    public SpawnBoxID active_box_id = SpawnBoxID.NONE;
    /// <summary>For the maps up to the last outpost.</summary>
    public Gachapon subprime_spawn_box;
    public SpawnBoxID active_subprime_box_id = SpawnBoxID.NONE;
    public Gachapon offline_capture_box;
    public readonly Dictionary<CharacterRarity, Gachapon> capture_boxes = [];
    /// <summary>Chance of a capture after a miss was drawn.</summary>
    public float pity_chance = 0.005f;

    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    public void Init()
    {
        var data = Profile.data;
        subprime_spawn_box = new(true);
        prime_spawn_box = Join(data.spawn_box_history, Profile.RecordSpawnBoxPull);
        offline_capture_box = Join(data.offline_capture_box_history, Profile.RecordOfflineCaptureBoxPull);
        capture_boxes[CharacterRarity.COMMON] = Join(data.common_capture_box_history, Profile.RecordCommonCaptureBoxPull);
        capture_boxes[CharacterRarity.RARE] = Join(data.rare_capture_box_history, Profile.RecordRareCaptureBoxPull);
        capture_boxes[CharacterRarity.EPIC] = Join(data.epic_capture_box_history, Profile.RecordEpicCaptureBoxPull);
        capture_boxes[CharacterRarity.LEGENDARY] = Join(data.legendary_capture_box_history, Profile.RecordLegendaryCaptureBoxPull);
        capture_boxes[CharacterRarity.MASTER] = Join(data.master_capture_box_history, Profile.RecordMasterCaptureBoxPull);
        world_generator.on_fade_complete += World_Generator_On_Change_Chunk;
        FillBoxes();
    }

    /// <summary>Fills all boxes at the start, and when a better drop booster was bought. Capsules that were drawn before stay out.</summary>
    public void FillBoxes()
    {
        var data = Profile.data;
        active_box_id = active_subprime_box_id = SpawnBoxID.NONE;
        SyncPrimeSpawnBox();
        SyncSubprimeSpawnBox();
        Fill(offline_capture_box, 76, 20, 4);
        offline_capture_box.Load(data.offline_capture_box_history);

        int misses = (int)(rare_misses / DropBoosterHelpers.GetBoost(data.drop_booster_level));
        FillCaptureBox(CharacterRarity.COMMON, 98, 2, data.common_capture_box_history);
        FillCaptureBox(CharacterRarity.RARE, misses, 1, data.rare_capture_box_history);
        FillCaptureBox(CharacterRarity.EPIC, misses, 1, data.epic_capture_box_history);
        FillCaptureBox(CharacterRarity.LEGENDARY, misses, 1, data.legendary_capture_box_history);
        FillCaptureBox(CharacterRarity.MASTER, misses, 1, data.master_capture_box_history);
    }

    private void FillCaptureBox(CharacterRarity rarity, int no, int yes, List<GachaHistoryEntry> history)
    {
        var box = capture_boxes[rarity];
        box.Clear();
        box.Add(new(miss, no));
        box.Add(new(capture, yes));
        box.Load(history);
    }

    /// <summary>A box whose draws are kept in the profile.</summary>
    private static Gachapon Join(List<GachaHistoryEntry> history, Action<int> record_pull)
    {
        var box = new Gachapon(true);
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
        return box;
    }

    /// <summary>Fills a box with so many capsules of each rarity. A drop booster puts rarer ones in the place of common ones.</summary>
    private static void Fill(Gachapon box, params ReadOnlySpan<int> quantities)
    {
        box.Clear();
        int common = quantities[0], boosted = 0;
        bool is_boosted = Profile.data.drop_booster_level > 0;
        var rest = new List<Capsule>();
        for (int rarity = 1; rarity < quantities.Length; rarity++)
        {
            int quantity = quantities[rarity], more = is_boosted ? Math.Max((int)(quantity * 1.3f), quantity + 1) : quantity;
            boosted += more - quantity;
            rest.Add(new(rarity, more));
        }
        box.Add(new((int)CharacterRarity.COMMON, Math.Max(0, common - boosted)));
        foreach (var capsule in rest) box.Add(capsule);
    }

    /// <summary>Whether the barracks has this level, and so the monsters that it brings live beyond the last outpost.</summary>
    private static bool HasBarracks(BarracksLevels level) => Profile.GetBuildingLevel(BuildingID.BARRACKS) > (int)level;

    public void SyncPrimeSpawnBox()
    {
        var id = Profile.data.furthest_outpost_reached_idx.distance_idx < 1 ? SpawnBoxID.STARTER
            : HasBarracks(BarracksLevels.ALLOW_MASTER_SPAWNS) ? SpawnBoxID.MASTER
            : HasBarracks(BarracksLevels.ALLOW_LEGENDARY_SPAWNS) ? SpawnBoxID.LEGENDARY
            : SpawnBoxID.REGULAR;
        if (id == active_box_id) return;
        active_box_id = id;
        switch (id)
        {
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

    public Gachapon GetSpawnBox(int chunk_idx) => Profile.IsUlterbrink(chunk_idx) ? prime_spawn_box : subprime_spawn_box;

    public Gachapon GetPrimeSpawnBox() => prime_spawn_box;
    public Gachapon GetSubprimeSpawnBox() => subprime_spawn_box;
    public Gachapon GetOfflineCaptureBox() => offline_capture_box;
    public Gachapon? GetCaptureBox(CharacterRarity rarity) => capture_boxes.GetValueOrDefault(rarity);

    public bool RollForCapture(CharacterRarity rarity) =>
        GetCaptureBox(rarity) is { } box && (box.Pull() == capture || EngineRandom.Value <= pity_chance);

    public void SetPityChance(float chance) => pity_chance = chance;
    public float GetPityChance() => pity_chance;
}
