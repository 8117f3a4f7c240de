namespace Vostle;

/// <summary>A level costs either gold or other monsters.</summary>
public sealed record LevelPrice
{
    public CharacterRarity rarity;
    public int quantity;
    public long min_level;
    public long gold;

    public override string ToString() => gold != 0 ? $"{gold}" : $"{quantity} {rarity}";
}
