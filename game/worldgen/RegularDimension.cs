/*
 * Builds one regular dimension's segments from the run lengths of its four lands. Of puts a single
 * INTRO map first and then splices in the six segments that Land returns for each land, so list
 * order is the order of travel. That makes 1 + 4 × 6 = 25 segments, whatever the run lengths.
 */
using static Vostle.BiomeID;

namespace Vostle;

/// <summary>A dimension of the regular world: home, then four lands, each with three runs of maps, an outpost between them and a boss at its end.</summary>
static class RegularDimension
{
    /// <summary>
    /// The dimension has 13 single maps plus the runs: [4, 6, 4], [3, 10, 5], [4, 11, 6], [5, 14,
    /// 15] give 13 + 87 = 100 maps.
    /// </summary>
    public static WorldSegmentDef[] Of(int[] forest, int[] city, int[] swamp, int[] underworld) =>
    [
        new(1, new WorldChunkDef { biome = INTRO }),
        .. Land(forest,     FOREST,     FOREST_OUTPOST,     FOREST_BOSS,     CharacterTribe.BEAST,  CharacterSpecialization.RAMESSES_22),
        .. Land(city,       CITY,       CITY_OUTPOST,       CITY_BOSS,       CharacterTribe.HUMAN,  CharacterSpecialization.CYCLOPS_21),
        .. Land(swamp,      SWAMP,      SWAMP_OUTPOST,      SWAMP_BOSS,      CharacterTribe.DEMON,  CharacterSpecialization.DARK_ONE_23),
        .. Land(underworld, UNDERWORLD, UNDERWORLD_OUTPOST, UNDERWORLD_BOSS, CharacterTribe.UNDEAD, CharacterSpecialization.SKELESNAKE_24),
    ];

    private static WorldSegmentDef[] Land(
        int[] runs, BiomeID biome, BiomeID outpost_biome, BiomeID boss_biome, CharacterTribe tribe, CharacterSpecialization boss)
    {
        // Needs three run lengths: fewer throw, and more are ignored.
        return [Run(runs[0]), Outpost(), Run(runs[1]), Outpost(), Run(runs[2]), Boss()];

        // Keep the biome equal in both, since the store's searches test only the first
        // alternative.
        WorldSegmentDef Run(int length) => new(length,
            new WorldChunkDef { biome = biome, length = 2, tribes = [tribe] },
            new WorldChunkDef { biome = biome, length = 3, tribes = [tribe] });
        WorldSegmentDef Outpost() => new(1, new WorldChunkDef { biome = outpost_biome, tribes = [tribe], is_outpost = true });
        WorldSegmentDef Boss() => new(1, new WorldChunkDef { biome = boss_biome, parties = [[boss]] });
    }
}
