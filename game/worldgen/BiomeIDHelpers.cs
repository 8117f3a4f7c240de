using Engine;

namespace Vostle;

/// <summary>What follows from a biome's name: families of biomes share their first word. Worked out once for each biome.</summary>
public static class BiomeIDHelpers
{
    private static readonly Memoizer<BiomeID, bool> is_boss = new();
    private static readonly Memoizer<BiomeID, int> sprite_index = new();
    private static readonly Memoizer<BiomeID, Rgba> camera_color = new();
    private static readonly Memoizer<BiomeID, string> music = new();

    public static bool IsBoss(BiomeID biome) => is_boss.Get(biome, static biome => biome.ToString().Contains("_BOSS"));

    /// <summary>Which entry of a list with one picture or colour for each family is shown.</summary>
    public static int ToSpriteIndex(BiomeID biome) => sprite_index.Get(biome, static biome => Lookup(biome, sprite_indices));

    public static Rgba ToCameraColor(BiomeID biome) => camera_color.Get(biome, static biome => Lookup(biome, camera_colors));

    /// <summary>The piece that is played there. Great foes have one of their own, wherever they live.</summary>
    public static string ToMusic(BiomeID biome) => music.Get(biome, static biome => IsBoss(biome) ? "tower" : Lookup(biome, pieces) ?? "home");

    private static readonly (string start, string piece)[] pieces =
    [
        ("FOREST", "forest"), ("CITY", "city"), ("SWAMP", "swamp"), ("UNDERWORLD", "underworld"), ("TOWER_", "tower"),
        ("DARK_CARNIVAL_", "carnival"), ("PIRATES_COVE_", "cove"), ("BIZARRO_", "bizarro"), ("DREAMWORLD_II_", "dream"),
    ];

    private static readonly (string start, int index)[] sprite_indices =
    [
        ("FOREST", 0), ("INTRO", 0), ("BIZARRO_", 0),
        ("CITY", 1),
        ("SWAMP", 2), ("DREAMWORLD_II_", 2),
        ("UNDERWORLD", 3), ("DARK_CARNIVAL_", 3), ("PIRATES_COVE_", 3), ("TOWER_", 3),
    ];

    // The first start that fits counts.
    private static readonly (string start, Rgba color)[] camera_colors =
    [
        ("FOREST",             Rgba.Hex(0x95A87F)),
        ("INTRO",              Rgba.Hex(0x95A87F)),
        ("CITY",               Rgba.Hex(0xFFC240)),
        ("SWAMP_OUTPOST",      Rgba.Hex(0x0B0610)),
        ("SWAMP",              Rgba.Hex(0x5C47B3)),
        ("UNDERWORLD_OUTPOST", Rgba.Hex(0x151115)),
        ("UNDERWORLD",         Rgba.Hex(0x1F192C)),
        ("TOWER_",             Rgba.Hex(0x060610)),
        ("DARK_CARNIVAL_",     Rgba.Hex(0x1F117B)),
        ("PIRATES_COVE_",      Rgba.Hex(0x0C44EE)),
        ("BIZARRO_",           Rgba.Hex(0x54BEBB)),
        ("DREAMWORLD_II_",     Rgba.Hex(0x492A43)),
    ];

    private static T? Lookup<T>(BiomeID biome, (string start, T value)[] table)
    {
        string name = biome.ToString();
        return table.FirstOrDefault(row => name.StartsWith(row.start, StringComparison.Ordinal)).value;
    }
}
