namespace Vostle;

/// <summary>Saved: failed rerolls of one rarity since the last sure success.</summary>
public sealed class RerollAccum
{
    public CharacterRarity rarity;
    public int num_rerolls;

    public RerollAccum() { }

    public RerollAccum(CharacterRarity rarity, int num_rerolls)
    {
        this.rarity = rarity;
        this.num_rerolls = num_rerolls;
    }
}
