namespace Vostle;

/// <summary>What one level of a trait costs: other monsters, each of which must fit.</summary>
public sealed class TraitLevelPrice
{
    public CharacterRarity rarity;
    public int quantity;
    public int gold;
    /// <summary>Learned or innate.</summary>
    public TraitID required_trait = TraitID.NONE;
    public int min_level;

    public override string ToString() => gold != 0 ? $"{gold}" : $"{quantity} {rarity}";
}
