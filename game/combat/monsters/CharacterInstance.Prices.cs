namespace Vostle;

public sealed partial class CharacterInstance
{
    public LevelPrice GetLevelUpPrice() => CharacterDataHelpers.GetCharacterLevelPrice(level + 1, def.rarity);

    /// <summary>Half of the gold its levels cost. The merchant's levels raise it.</summary>
    public long GetSellPrice()
    {
        long price = CharacterDataHelpers.GetCharacterLevelPrice(2, def.rarity).gold;
        if (IsDummy())
            price *= (CharacterDataHelpers.GetDesiredNumSlots(def, 1) + 1) * 10000;
        else
            for (long i = 2; i <= level && price is > 0 and < long.MaxValue; i++)
                price = Util.AddSaturated(price, (long)(CharacterDataHelpers.GetCharacterLevelPrice(i, def.rarity).gold * 0.5f));

        int merchant_level = VostleUtil.GetProfile().GetBuildingLevel(BuildingID.MERCHANT);
        if (merchant_level >= 4) price = (long)(price * 2.5f);
        if (merchant_level >= 9) price = (long)(price * 1.6f);
        return price;
    }

    /// <summary>Dummies pay gold, ten times more for each trait; others use up the donor.</summary>
    public long GetNextLearnPrice() => IsDummy()
        ? (long)(CharacterDataHelpers.GetBaseLearnPrice(def.rarity) * Math.Pow(10, num_traits_learned))
        : 0;

    /// <summary>A rough rank of strength, from what it was born with.</summary>
    public int GetRV()
    {
        if (IsDummy()) return (int)def.rarity + 5 * CharacterDataHelpers.GetDesiredNumSlots(def, 1);

        float damage = CharacterDataHelpers.GetDamageFor(def.@class, base_str, base_int).amount;
        float total = CharacterDataHelpers.GetPhysicalBlockingForStr(base_str) + base_vit
            + CharacterDataHelpers.GetMagicalBlockingForInt(base_int);
        total = (float)atk_spd * damage + total;
        return (int)(total + (fusion_level + (int)def.rarity + 1 + traits.Count));
    }
}
