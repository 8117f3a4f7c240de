/*
 * Turns a table of 60 enemy parties into the layout of the tower: three dimensions of 20 segments,
 * each segment a single map with one fixed party. The constructor hands each row of the table with
 * its index to Floor, then cuts the resulting list into dimensions and passes them to the base
 * class, which answers all questions about position. A row's place in the table therefore decides
 * its dimension, its distance and its biome at once.
 */
using static Vostle.CharacterSpecialization;

namespace Vostle;

/// <summary>
/// Select numbers the floors before Chunk cuts them, so the number runs on across dimensions
/// instead of starting over. Row 20 becomes depth 20 / 20 = 1, distance 20 % 20 = 0, with biome
/// TOWER_0 + 20; row 59 becomes depth 2, distance 19. The spread runs the whole chain at once, so
/// all segments exist when the base constructor measures the lengths. The table can be read here
/// only because it is static: a base constructor's arguments can't use instance fields.
/// </summary>
public sealed class TowerSegmentDefStore() : WorldSegmentDefStore([.. floors.Select(Floor).Chunk(FloorsPerDimension)])
{
    /// <summary>
    /// Also the length of each dimension in maps, since a floor is one map long. The table's row
    /// count should stay a multiple of this: Chunk would make a shorter last dimension of any
    /// remainder, and depths past the last one repeat it. With 61 rows there would be a fourth
    /// dimension of one map, repeated from then on. Inserting a row in the middle shifts every
    /// later floor by one, both in biome and in distance, and pushes the last floor of each
    /// following block into the next dimension.
    /// </summary>
    private const int FloorsPerDimension = 20;

    // The enemy party of each floor, from the ground up.
    private static readonly CharacterSpecialization[][] floors =
    [
        [DREADNAUGHT_25,    ELDER_27,          DEMON_BONEMANCER_26, ELDER_27,          DEMON_BONEMANCER_26],
        [TWO_HEAD_2,        CAVE_WALKER_3,     TWO_HEAD_2,          CAVE_WALKER_3,     TWO_HEAD_2],
        [SKULL_OF_MORTE_28, SKULL_OF_MORTE_28, SKULL_OF_MORTE_28,   SKULL_OF_MORTE_28, SKULL_OF_MORTE_28],
        [WHEEL_17,          NULL_SPAWN_18,     WHEEL_17,            NULL_SPAWN_18,     WHEEL_17],
        [RAMESSES_39,       SUCCUBUS_10,       SUCCUBUS_10],
        [ECHIDNA_13,        GRIFFIN_14,        ECHIDNA_13,          GRIFFIN_14,        ECHIDNA_13],
        [MERMAID_11,        TARANTULA_12,      TARANTULA_12,        MERMAID_11,        MERMAID_11],
        [WEREWOLF_20,       CHERUB_30,         MINOTAUR_29,         MINOTAUR_29,       CHERUB_30],
        [DEMON_KING_31,     ANGEL_32,          DREADNAUGHT_25,      DEMON_KING_31,     ANGEL_32],
        [CYCLOPS_38,        PHOENIX_15,        PHOENIX_15,          PHOENIX_15],
        [GIANT_GORILLA_33,  FLYING_MONKEY_34,  GIANT_GORILLA_33,    FLYING_MONKEY_34,  GIANT_GORILLA_33],
        [ANGEL_4,           ANGEL_5,           ANGEL_4,             ANGEL_5,           ANGEL_5],
        [PEGASUS_7,         CENTAUR_8,         PEGASUS_7,           CENTAUR_8,         PEGASUS_7],
        [ECHIDNA_13,        DEMON_VIPER_35,    GOLDEN_VIPER_36,     DEMON_VIPER_35,    ECHIDNA_13],
        [DARK_ONE_40,       WEREWOLF_20,       LUPOGRIFF_19,        SUCCUBUS_10],
        [PEGASUS_7,         PHOENIX_37,        PEGASUS_7,           PHOENIX_37,        PEGASUS_7],
        [WENDIGO_0,         CERBERUS_1,        WENDIGO_0,           CERBERUS_1,        WENDIGO_0],
        [MERMAID_11,        NYMPH_16,          SUCCUBUS_10,         AMAZON_9,          ECHIDNA_13],
        [RED_WYVERN_6,      RED_WYVERN_6,      RED_WYVERN_6,        RED_WYVERN_6,      RED_WYVERN_6],
        [SKELESNAKE_41,     SKELESNAKE_41],

        [ELEMENTAL_65,        DREADNAUGHT_25_64,   ELDER_27_66,         ANGEL_67,            ELDER_27_66],
        [TWO_HEAD_2_44,       CAVE_WALKER_3_45,    TWO_HEAD_2_44,       CAVE_WALKER_3_45,    TWO_HEAD_2_44],
        [YOGI_68,             YOGI_68,             YOGI_68,             YOGI_68,             YOGI_68],
        [WHEEL_17_60,         BLACK_WIDOW_61,      WHEEL_17_60,         BLACK_WIDOW_61,      WHEEL_17_60],
        [RAMESSES_39_80,      SUCCUBUS_10_53,      SUCCUBUS_10_53,      TIGER_168],
        [ECHIDNA_13_56,       GRIFFIN_14_57,       ECHIDNA_13_56,       GRIFFIN_14_57,       ECHIDNA_13_56],
        [MERMAID_11_54,       TARANTULA_12_55,     TARANTULA_12_55,     MERMAID_11_54,       MERMAID_11_54],
        [DEMON_GUARD_71,      DEMON_GUARD_71,      MINOTAUR_29_69,      MINOTAUR_29_69,      CHERUB_30_70],
        [DEMON_KING_31_72,    ANGEL_32_73,         SAMURAI_KING_74,     DEMON_KING_31_72,    ANGEL_32_73],
        [CYCLOPS_38_79,       PHOENIX_15_58,       PHOENIX_15_58,       PHOENIX_15_58],
        [GIANT_GORILLA_33_75, FLYING_MONKEY_34_76, GIANT_GORILLA_33_75, FLYING_MONKEY_34_76, GIANT_GORILLA_33_75],
        [ANGEL_4_46,          ANGEL_5_47,          BONE_SIGIL_165,      ANGEL_5_47,          ANGEL_5_47],
        [PEGASUS_7_50,        HOLY_MAIDEN_51,      PEGASUS_7_50,        HOLY_MAIDEN_51,      PEGASUS_7_50],
        [ECHIDNA_13_56,       DEMON_VIPER_35_77,   DEMON_VIPER_35_77,   DEMON_VIPER_35_77,   ECHIDNA_13_56],
        [DARK_ONE_40_81,      WEREWOLF_20_63,      LUPOGRIFF_19_62,     SUCCUBUS_10_53],
        [PEGASUS_7_50,        PHOENIX_37_78,       PEGASUS_7_50,        PHOENIX_37_78,       PEGASUS_7_50],
        [WENDIGO_0_42,        CERBERUS_1_43,       WENDIGO_0_42,        CERBERUS_1_43,       WENDIGO_0_42],
        [MERMAID_11_54,       NYMPH_16_59,         SUCCUBUS_10_53,      HOLY_MAIDEN_51,      ECHIDNA_13_56],
        [RED_WYVERN_6_48,     T_REX_49,            RED_WYVERN_6_48,     T_REX_49,            RED_WYVERN_6_48],
        [SKELESNAKE_41_82,    CYCLOPS_38_79],

        [ELEMENTAL_65_106,     DREADNAUGHT_25_105,   ELDER_27_107,         ANGEL_67_108,         ELDER_27_107],
        [TWO_HEAD_2_85,        CAVE_WALKER_3_86,     TWO_HEAD_2_85,        CAVE_WALKER_3_86,     TWO_HEAD_2_85],
        [YOGI_68_109,          YOGI_68_109,          YOGI_68_109,          YOGI_68_109,          YOGI_68_109],
        [WHEEL_17_101,         BLACK_WIDOW_61_102,   WHEEL_17_101,         BLACK_WIDOW_61_102,   WHEEL_17_101],
        [RAMESSES_39_121,      SUCCUBUS_10_94,       SUCCUBUS_10_94,       TIGER_168_169],
        [ECHIDNA_13_97,        GRIFFIN_14_98,        ECHIDNA_13_97,        GRIFFIN_14_98,        ECHIDNA_13_97],
        [MERMAID_11_95,        TARANTULA_12_96,      TARANTULA_12_96,      MERMAID_11_95,        MERMAID_11_95],
        [DEMON_GUARD_71_112,   DEMON_GUARD_71_112,   MINOTAUR_29_110,      MINOTAUR_29_110,      CHERUB_30_111],
        [DEMON_KING_31_113,    ANGEL_32_114,         SAMURAI_KING_74_115,  DEMON_KING_31_113,    ANGEL_32_114],
        [CYCLOPS_38_120,       PHOENIX_15_99,        PHOENIX_15_99,        PHOENIX_15_99],
        [GIANT_GORILLA_33_116, FLYING_MONKEY_34_117, GIANT_GORILLA_33_116, FLYING_MONKEY_34_117, GIANT_GORILLA_33_116],
        [ANGEL_4_87,           ANGEL_5_88,           BONE_SIGIL_165_166,   ANGEL_5_88,           ANGEL_5_88],
        [PEGASUS_7_91,         HOLY_MAIDEN_51_92,    PEGASUS_7_91,         HOLY_MAIDEN_51_92,    PEGASUS_7_91],
        [ECHIDNA_13_97,        DEMON_VIPER_35_118,   DEMON_VIPER_35_118,   DEMON_VIPER_35_118,   ECHIDNA_13_97],
        [DARK_ONE_40_122,      WEREWOLF_20_104,      LUPOGRIFF_19_103,     SUCCUBUS_10_94],
        [PEGASUS_7_91,         PHOENIX_37_119,       PEGASUS_7_91,         PHOENIX_37_119,       PEGASUS_7_91],
        [WENDIGO_0_83,         CERBERUS_1_84,        WENDIGO_0_83,         CERBERUS_1_84,        WENDIGO_0_83],
        [MERMAID_11_95,        NYMPH_16_100,         SUCCUBUS_10_94,       HOLY_MAIDEN_51_92,    ECHIDNA_13_97],
        [RED_WYVERN_6_89,      T_REX_49_90,          RED_WYVERN_6_89,      T_REX_49_90,          RED_WYVERN_6_89],
        [SKELESNAKE_41_123,    RAMESSES_39_121],
    ];

    /// <summary>
    /// Here floor is the zero-based row in the whole table, not the number within a dimension. The
    /// sum relies on the tower's biomes having consecutive enum values from TOWER_0 up to TOWER_0 +
    /// 59; the addition itself checks nothing. The party is the only choice, so each enemy party of
    /// the map is this one, and tribes stays empty. No floor is an outpost, so GetNextOutpostIdx
    /// finds none in the tower and gives int.MaxValue. The chunk holds the table's own array, not a
    /// copy.
    /// </summary>
    private static WorldSegmentDef Floor(CharacterSpecialization[] party, int floor) =>
        new(1, new WorldChunkDef { biome = BiomeID.TOWER_0 + floor, parties = [party] });
}
