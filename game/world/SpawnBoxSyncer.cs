using Engine;

namespace Vostle;

/// <summary>The boxes that decide how rare enemies are, and whether they are captured.</summary>
public sealed class SpawnBoxSyncer : Component
{
    public WorldGenerator world_generator;
    public SystemMessages system_messages;
    public Gachapon prime_spawn_box;
    public SpawnBoxID active_box_id = SpawnBoxID.NONE;
    public Gachapon subprime_spawn_box;
    public SpawnBoxID active_subprime_box_id = SpawnBoxID.NONE;
    public Gachapon offline_capture_box;
    public readonly Dictionary<CharacterRarity, Gachapon> capture_boxes = [];
    public float pity_chance = 0.005f;

    public void Init() { }

    /// <summary>For a map at this distance.</summary>
    public Gachapon GetSpawnBox(int chunk_idx) => subprime_spawn_box;

    public Gachapon GetPrimeSpawnBox() => prime_spawn_box;
    public Gachapon GetSubprimeSpawnBox() => subprime_spawn_box;
    public Gachapon GetOfflineCaptureBox() => offline_capture_box;
    public Gachapon? GetCaptureBox(CharacterRarity rarity) => capture_boxes.GetValueOrDefault(rarity);

    public bool RollForCapture(CharacterRarity rarity) => false;

    public void SetPityChance(float chance) => pity_chance = chance;
    public float GetPityChance() => pity_chance;
}
