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

    /// <summary>One for each rarity: no card can be shown without its own.</summary>
    public static void Complete(List<RerollAccum> accums)
    {
        for (var rarity = CharacterRarity.COMMON; rarity <= CharacterRarity.MASTER; rarity++)
            if (!accums.Exists(accum => accum.rarity == rarity)) accums.Add(new(rarity, 0));
    }
}

public enum RerollStatus
{
    ROLL_SUCCESS    = 0,
    ROLL_FAIL       = 1,
    ROLL_DISALLOWED = 2,
    NONE            = 3,
}
