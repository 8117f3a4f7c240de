/*
 * Builds the map tables of four event worlds from one pattern. The base constructor turns each
 * boss array into one dimension: two runs of maps for the alliance, then one map with that array
 * as its party, 50 in all. The boss biome is first_boss plus the depth, so an event's boss biomes
 * must follow one another in the enum.
 */
using static Vostle.CharacterSpecialization;

namespace Vostle;

/// <summary>An event world: three dimensions of 24 shorter maps, 25 longer ones and a boss.</summary>
public abstract class EventSegmentDefStore(
    CharacterAlliance alliance, BiomeID first_run, BiomeID second_run, BiomeID first_boss, params CharacterSpecialization[][] bosses)
    : WorldSegmentDefStore([.. bosses.Select((party, depth) => new WorldSegmentDef[]
    {
        new(24, new WorldChunkDef { biome = first_run, length = 2, alliances = [alliance] }),
        new(25, new WorldChunkDef { biome = second_run, length = 3, alliances = [alliance] }),
        new(1, new WorldChunkDef { biome = first_boss + depth, parties = [party] }),
    })]);

/// <summary>
/// Two characters form each boss party here, and the three arrays make the three dimensions.
/// </summary>
public sealed class DarkCarnivalSegmentDefStore() : EventSegmentDefStore(
    CharacterAlliance.DARK_CARNIVAL, BiomeID.DARK_CARNIVAL_0, BiomeID.DARK_CARNIVAL_1, BiomeID.DARK_CARNIVAL_BOSS_0,
    [CALLIOPE_HORSES_170, CALLIOPE_CART_171], [CALLIOPE_HORSES_170_172, CALLIOPE_CART_171_173], [CALLIOPE_HORSES_170_174, CALLIOPE_CART_171_175]);

public sealed class PiratesCoveSegmentDefStore() : EventSegmentDefStore(
    CharacterAlliance.PIRATES_COVE, BiomeID.PIRATES_COVE_0, BiomeID.PIRATES_COVE_1, BiomeID.PIRATES_COVE_BOSS_0,
    [PIRATE_SHIP_176], [PIRATE_SHIP_176_177], [PIRATE_SHIP_176_178]);

/// <summary>
/// These biome names begin with BIZARRO_, the start by which BiomeIDHelpers finds their camera
/// colour and sprite index.
/// </summary>
public sealed class BizarroWorldSegmentDefStore() : EventSegmentDefStore(
    CharacterAlliance.BIZARRO_WORLD, BiomeID.BIZARRO_WORLD_0, BiomeID.BIZARRO_WORLD_1, BiomeID.BIZARRO_WORLD_BOSS_0,
    [BIZARRO_MAN_179], [BIZARRO_MAN_179_180], [BIZARRO_MAN_179_181]);

public sealed class DreamworldIISegmentDefStore() : EventSegmentDefStore(
    CharacterAlliance.DREAMWORLD_II, BiomeID.DREAMWORLD_II_0, BiomeID.DREAMWORLD_II_1, BiomeID.DREAMWORLD_II_BOSS_0,
    [ELDRITCH_HORROR_182], [ELDRITCH_HORROR_182_183], [ELDRITCH_HORROR_182_184]);
