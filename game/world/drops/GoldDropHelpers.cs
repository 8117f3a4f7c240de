using Engine;

namespace Vostle;

public static class GoldDropHelpers
{
    /// <summary>The gold of a kill: a tenth more for each map, twice as much from a boss.</summary>
    public static long AutoGoldDropToLong(int level, CharacterRarity rarity, bool is_boss)
    {
        int gold = rarity switch
        {
            CharacterRarity.COMMON => 100,
            CharacterRarity.RARE => 200,
            CharacterRarity.EPIC => 400,
            CharacterRarity.LEGENDARY => 800,
            CharacterRarity.MASTER or CharacterRarity.NONE => 1600,
            _ => 0,
        };
        float x = is_boss ? gold * 2 : gold;
        return (long)MathF.Ceiling((level - 1) * 0.1f * x + x);
    }

    public static Sprite? GetSpriteForAmount(int amount) =>
        AtlasProvider.Get("characters_atlas", amount switch { < 300 => "coin", < 1000 => "purse", < 5000 => "bag", _ => "chest" });
}
