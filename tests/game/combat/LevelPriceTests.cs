/*
 * Tabulates the price of a level by rarity: gold for ordinary levels, monsters for every tenth.
 * The whole price is compared, so a gold row also demands no monsters, and a monster row no gold.
 */
using Vostle;
using static Vostle.CharacterRarity;

namespace Tests;

public class LevelPriceTests
{
    [Theory]
    [InlineData(COMMON, 2, 20)]
    [InlineData(COMMON, 3, 40)]
    [InlineData(COMMON, 4, 76)]
    [InlineData(COMMON, 5, 123)]
    [InlineData(COMMON, 9, 390)]
    [InlineData(COMMON, 11, 559)]
    [InlineData(RARE, 3, 80)]
    [InlineData(RARE, 4, 294)]
    [InlineData(MASTER, 2, 100)]
    [InlineData(NONE, 5, 0)]
    public void Gold(CharacterRarity rarity, long level, long gold) =>
        Assert.Equal(new() { gold = gold }, CharacterDataHelpers.GetCharacterLevelPrice(level, rarity));

    /// <summary>
    /// In the COMMON rows the least level asked of the monsters is 0 up to 140, 60 at 150 and 290,
    /// and 80 at 300; RARE already asks 60 at 140.
    /// </summary>
    [Theory]
    [InlineData(COMMON, 10, 1, COMMON, 0)]
    [InlineData(COMMON, 60, 3, RARE, 0)]
    [InlineData(COMMON, 140, 2, MASTER, 0)]
    [InlineData(COMMON, 150, 1, COMMON, 60)]
    [InlineData(COMMON, 290, 3, MASTER, 60)]
    [InlineData(COMMON, 300, 1, COMMON, 80)]
    [InlineData(RARE, 10, 2, COMMON, 0)]
    [InlineData(RARE, 140, 1, COMMON, 60)]
    [InlineData(MASTER, 10, 2, RARE, 0)]
    public void Every_tenth_level_is_paid_with_monsters(CharacterRarity rarity, long level, int quantity, CharacterRarity least, long min_level) =>
        Assert.Equal(new() { quantity = quantity, rarity = least, min_level = min_level }, CharacterDataHelpers.GetCharacterLevelPrice(level, rarity));
}
