/*
 * Maps a picture's name to the way it moves. The table holds an array of breezes per picture, made
 * by Alike with one entry or by Various with four that differ only in phase. For finds the array
 * by the sprite's text and picks an entry by horizontal position; a name that isn't in the table
 * gives null, and the picture stands still.
 */
using Engine;

namespace Vostle;

/// <summary>What wind, water and light do to the pictures that stand in the lands. All others stand still.</summary>
public static class Breezes
{
    /// <summary>In how many ways, one after the other, neighbours of one kind move.</summary>
    private const int phases = 4;

    /// <summary>
    /// These must stay above the table: static fields are set in the order they are written, and
    /// the table reads them while it is built. The ones marked IsSeamless go through Alike, the
    /// others through Various.
    /// </summary>
    private static readonly Breeze
        clouds = new() { Drift = 1.5f, IsSeamless = true },
        fog = new() { Drift = 3, IsSeamless = true },
        hedge = new() { Bottom = 24, Strip = 8, TopReach = 1.3f, BottomReach = 0.6f, Seconds = 5, Lag = 0.1f, IsSeamless = true },
        grass = new() { Bottom = 16, Strip = 4, TopReach = 1.6f, BottomReach = 0.5f, Seconds = 3.6f, Lag = 0.08f, IsSeamless = true },
        water = new() { Top = 260, Bottom = 282, Strip = 2, TopReach = 0.8f, BottomReach = 1.4f, Seconds = 3, Lag = 0.23f, IsSeamless = true },
        crown = new() { Bottom = 164, Strip = 9, TopReach = 2, BottomReach = 0.9f, Seconds = 5.5f, Lag = 0.07f },
        far_crown = new() { Top = 74, Bottom = 138, Strip = 8, TopReach = 1.4f, BottomReach = 0.5f, Seconds = 6, Lag = 0.08f },
        hanging = new() { Strip = 6, BottomReach = 2.4f, Seconds = 5, Lag = 0.02f },
        coral = new() { Strip = 8, TopReach = 2.4f, Seconds = 6, Lag = 0.05f },
        lamp = new() { Seconds = 2.3f, Flicker = 0.22f };

    /// <summary>
    /// Keys must match the sprite's text exactly, case included. A misspelt one raises no error;
    /// its picture just never moves.
    /// </summary>
    private static readonly Dictionary<string, Breeze[]> breezes = new()
    {
        ["forest_atlas/sky"] = Alike(clouds), ["shadow_forest/sky"] = Alike(clouds), ["city/clouds"] = Alike(clouds), ["dark_carnival/clouds"] = Alike(clouds),
        ["dreamworld_ii/fog_bg_tile"] = Alike(fog),
        ["forest_atlas/grass_bg_tile"] = Alike(hedge), ["forest_outpost/grass_bg_tile"] = Alike(hedge), ["shadow_forest/grass_bg_tile"] = Alike(hedge),
        ["forest_atlas/grass_tile_texture"] = Alike(grass), ["forest_outpost/grass_tile_texture"] = Alike(grass),
        ["swamp/ground_tile_texture"] = Alike(grass), ["swamp_outpost/ground_tile_texture"] = Alike(grass),
        ["swamp/bg_tile_1"] = Alike(water), ["swamp/bg_tile_2"] = Alike(water), ["swamp/bg_tile_3"] = Alike(water), ["swamp/bg_tile_4"] = Alike(water),
        ["forest_atlas/tree_1"] = Various(crown), ["forest_atlas/tree_2"] = Various(crown),
        ["forest_outpost/tree_1"] = Various(crown), ["forest_outpost/tree_2"] = Various(crown),
        ["forest_atlas/tree_bg"] = Various(far_crown),
        ["swamp/vine_fg_1"] = Various(hanging), ["swamp/vine_fg_2"] = Various(hanging),
        ["dreamworld_ii/vine_fg_1"] = Various(hanging), ["dreamworld_ii/vine_fg_2"] = Various(hanging),
        ["underworld/chain_fg"] = Various(hanging), ["underworld/chain_fg_2"] = Various(hanging), ["underworld/spider_fg"] = Various(hanging),
        ["underworld_outpost/chain_fg"] = Various(hanging), ["underworld_outpost/chain_fg_2"] = Various(hanging),
        ["underworld_outpost/spider_fg"] = Various(hanging),
        ["city/cable_fg_1"] = Various(hanging), ["city/cable_fg_2"] = Various(hanging), ["dark_carnival/fg_pennants"] = Various(hanging),
        ["pirates_cove/coral_1"] = Various(coral), ["pirates_cove/coral_2"] = Various(coral),
        ["swamp/lantern_sticker"] = Various(lamp),
    };

    /// <summary>Neighbours on a map move at different times, unless they are tiles of one row.</summary>
    public static Breeze? For(Sprite picture, float x) =>
        breezes.TryGetValue(picture.ToString(), out var kinds) ? kinds[(int)MathF.Abs(x * 2.7f) % kinds.Length] : null;

    /// <summary>
    /// With one entry the index is 0 at every x, which keeps all tiles of a row in step.
    /// </summary>
    private static Breeze[] Alike(Breeze breeze) => [breeze];

    /// <summary>
    /// Gives the phases 0, 0.25, 0.5 and 0.75; without the cast the whole division would make them
    /// all 0. At x = 2, For computes 5.4, cuts it to 5 and takes 5 % 4 = 1, so phase 0.25. Its Abs
    /// keeps the index from going negative left of zero: x = -1.2 gives 3, phase 0.75.
    /// </summary>
    private static Breeze[] Various(Breeze breeze) => [.. Enumerable.Range(0, phases).Select(i => breeze with { Phase = i / (float)phases })];
}
