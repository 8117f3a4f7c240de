namespace Vostle;

/// <summary>A special monster: a fixed enemy made from a kind, with its own traits and fusion.</summary>
public sealed class CharacterSpecializationDef(
    CharacterSpecialization id, CharacterPersonality personality, int fusion_level, int fusion_quality, TraitID[] traits,
    bool can_drop_self = false, bool gives_loot = false)
{
    public readonly CharacterSpecialization id = id;
    public readonly CharacterPersonality personality = personality;
    public readonly IReadOnlyList<TraitID> traits = traits;

    /// <summary>None: what its kind drops.</summary>
    public readonly IReadOnlyList<LootTableEntry>? loot_table = gives_loot ? null : [];

    /// <summary><see cref="GoldDrop.NONE"/>: what its kind gives.</summary>
    public readonly GoldDrop gold_drop = gives_loot ? GoldDrop.NONE : GoldDrop._0;
    public readonly bool can_drop_self = can_drop_self;
    public readonly int fusion_level = fusion_level;
    public readonly int fusion_quality = fusion_quality;
}
