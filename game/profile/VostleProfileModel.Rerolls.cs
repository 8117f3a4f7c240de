namespace Vostle;

public sealed partial class VostleProfileModel
{
    /// <summary>How many rerolls of a rarity may fail before one is sure to succeed.</summary>
    private const int rerolls_until_sure = 5;

    public float GetRerollChance(CharacterRarity rarity)
    {
        foreach (var accum in data.character_reroll_accums)
            if (accum.rarity == rarity) return accum.num_rerolls < rerolls_until_sure ? 0.3f : 1;
        return 1;
    }

    /// <summary>In gems. A sure reroll is free.</summary>
    public int GetRerollPrice(CharacterRarity rarity) =>
        GetRerollChance(rarity) >= 1 ? 0 : CharacterDataHelpers.GetRerollPrice(rarity);
}
