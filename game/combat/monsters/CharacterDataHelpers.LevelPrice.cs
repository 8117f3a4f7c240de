using static Vostle.CharacterRarity;

namespace Vostle;

public static partial class CharacterDataHelpers
{
    private const int num_rarities = 5;
    /// <summary>Each rarity pays for three of the tenth levels.</summary>
    private const int levels_per_cycle = 30 * num_rarities;

    /// <summary>The price of reaching a level: gold, and other monsters for every tenth.</summary>
    public static LevelPrice GetCharacterLevelPrice(long level, CharacterRarity rarity) => level % 10 == 0
        ? GetCharacterLevelPriceInConsumees(level, rarity)
        : new() { gold = GetCharacterLevelPriceInGold(level, rarity) };

    public static long GetCharacterLevelPriceInGold(long level, CharacterRarity rarity)
    {
        float x = level - 2;
        if (rarity == COMMON)
        {
            double late = Switch(x, 30, 5);
            float steep = MathF.Pow(Math.Max(1, level - 17), 2.67f), gentle = MathF.Pow(x, 1.5f);
            return (long)((late * steep + (1 - late) * gentle) * 20 + 20);
        }
        float first = rarity is RARE or EPIC or LEGENDARY or MASTER ? 20 * ((int)rarity + 1) : 0;
        return (long)(first + first * MathF.Pow(x, 2.67f));
    }

    /// <summary>One, two, three monsters of a rarity, then of the next. After the last it begins anew and asks for levels too.</summary>
    public static LevelPrice GetCharacterLevelPriceInConsumees(long level, CharacterRarity rarity)
    {
        long step = level + 10 * (int)rarity;
        long cycle = step / levels_per_cycle;
        long nth = (cycle >= 1 ? step % levels_per_cycle + 10 : step) / 10;
        long tier = (nth - 1) / 3;
        return new()
        {
            quantity = (int)(nth - 3 * tier),
            rarity = (CharacterRarity)Math.Min(tier, num_rarities - 1),
            min_level = cycle > 0 ? 20 * cycle + 40 : 0,
        };
    }
}
