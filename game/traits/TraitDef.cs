namespace Vostle;

/// <summary>What a trait is; what it does stands with its behaviour.</summary>
public sealed class TraitDef(TraitID trait_id, TraitRarity rarity, TraitType type, CharacterClass @class, bool is_active)
{
    public readonly TraitID trait_id = trait_id;
    public readonly TraitRarity rarity = rarity;
    public readonly TraitType type = type;

    /// <summary>Only this class draws or learns it; none: all do.</summary>
    public readonly CharacterClass @class = @class;

    /// <summary>Shown in the lists of all traits.</summary>
    public readonly bool is_active = is_active;
}
