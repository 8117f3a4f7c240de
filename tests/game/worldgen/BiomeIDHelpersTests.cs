using Engine;
using Vostle;

namespace Tests;

public class BiomeIDHelpersTests
{
    [Theory]
    [InlineData(BiomeID.NONE, false, 0, 0, 0)]
    [InlineData(BiomeID.INTRO, false, 0, 0x95A87F)]
    [InlineData(BiomeID.FOREST_BOSS, true, 0, 0x95A87F)]
    [InlineData(BiomeID.CITY_BOSS, true, 1, 0xFFC240)]
    [InlineData(BiomeID.SWAMP_BOSS, true, 2, 0x5C47B3)]
    [InlineData(BiomeID.SWAMP_OUTPOST, false, 2, 0x0B0610)]
    [InlineData(BiomeID.UNDERWORLD, false, 3, 0x1F192C)]
    [InlineData(BiomeID.UNDERWORLD_OUTPOST, false, 3, 0x151115)]
    [InlineData(BiomeID.TOWER_42, false, 3, 0x060610)]
    [InlineData(BiomeID.DARK_CARNIVAL_1, false, 3, 0x1F117B)]
    [InlineData(BiomeID.PIRATES_COVE_BOSS_2, true, 3, 0x0C44EE)]
    [InlineData(BiomeID.BIZARRO_WORLD_BOSS_1, true, 0, 0x54BEBB)]
    [InlineData(BiomeID.DREAMWORLD_II_0, false, 2, 0x492A43)]
    public void A_biome_looks_like_its_family(BiomeID biome, bool is_boss, int sprite_index, uint rgb, float alpha = 1)
    {
        Assert.Equal(is_boss, BiomeIDHelpers.IsBoss(biome));
        Assert.Equal(sprite_index, BiomeIDHelpers.ToSpriteIndex(biome));
        Assert.Equal(Rgba.Hex(rgb, alpha), BiomeIDHelpers.ToCameraColor(biome));
    }

    [Fact]
    public void Every_land_has_its_music_and_bosses_have_theirs()
    {
        BiomeID[] lands = [BiomeID.INTRO, BiomeID.FOREST, BiomeID.CITY, BiomeID.SWAMP_OUTPOST, BiomeID.UNDERWORLD, BiomeID.TOWER_3, BiomeID.DARK_CARNIVAL_0, BiomeID.PIRATES_COVE_0, BiomeID.BIZARRO_WORLD_1, BiomeID.DREAMWORLD_II_0];
        Assert.Equal(lands.Length, lands.Select(BiomeIDHelpers.ToMusic).Distinct().Count());
        Assert.Equal("tower", BiomeIDHelpers.ToMusic(BiomeID.DARK_CARNIVAL_BOSS_1));
        Assert.All(Enum.GetValues<BiomeID>(), static biome => AudioClips.Get(BiomeIDHelpers.ToMusic(biome)));
    }
}
