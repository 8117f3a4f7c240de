/*
 * Chooses the generator that dresses a biome's maps and keeps it, so Get runs Create once per
 * biome and then returns the same object. Create goes by the enum's name: a few exact biomes are
 * singled out, the rest fall to their family's prefix.
 */
namespace Vostle;

public static class ChunkGeneratorFactory
{
    private static readonly Memoizer<BiomeID, ChunkGenerator> generators = new();

    /// <summary>Each biome has its own, even where two are made alike.</summary>
    public static ChunkGenerator Get(BiomeID biome) => generators.Get(biome, () => Create(biome, biome.ToString()));

    private static ChunkGenerator Create(BiomeID biome, string name)
    {
        if (Is("INTRO")) return new ForestGenerator(is_home: true, is_boss: false, force_corruption: false);
        // Each outpost must be tested before its family, as FOREST_OUTPOST also starts with FOREST
        // and would otherwise get the ordinary forest. Bosses need no line of their own: they pass
        // the prefix test and only set a flag.
        if (biome == BiomeID.FOREST_OUTPOST) return new ForestOutpostGenerator();
        if (Is("FOREST")) return new ForestGenerator(is_home: false, biome == BiomeID.FOREST_BOSS, force_corruption: false);
        if (biome == BiomeID.CITY_OUTPOST) return new CityOutpostGenerator();
        if (Is("CITY")) return new CityGenerator(biome == BiomeID.CITY_BOSS);
        if (biome == BiomeID.SWAMP_OUTPOST) return new SwampOutpostGenerator();
        if (Is("SWAMP")) return new SwampGenerator(biome == BiomeID.SWAMP_BOSS);
        if (biome == BiomeID.UNDERWORLD_OUTPOST) return new UnderworldOutpostGenerator();
        if (Is("UNDERWORLD")) return new UnderworldGenerator(biome == BiomeID.UNDERWORLD_BOSS);
        if (Is("TOWER_")) return new TowerGenerator();
        if (Is("DARK_CARNIVAL_")) return new DarkCarnivalGenerator();
        if (Is("PIRATES_COVE_")) return new PiratesCoveGenerator();
        if (Is("BIZARRO_")) return new ForestGenerator(is_home: false, is_boss: true, force_corruption: true);
        if (Is("DREAMWORLD_II_")) return new DreamworldGenerator();
        // Catches names of no listed family, and enum values without a name, whose text is just
        // their number.
        return new ForestGenerator(is_home: false, is_boss: false, force_corruption: false);

        bool Is(string family) => name.StartsWith(family, StringComparison.Ordinal);
    }
}
