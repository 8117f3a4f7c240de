/*
 * Checks the scenery art for the worlds: that named pictures exist, that their colours keep the
 * rules, and that tiles join. The pictures are drawn once into a shared dictionary keyed by shelf
 * and name. Both joining tests rely on Difference, one to compare columns within a tile and the
 * other to compare the edges of different tiles.
 */
using Assets;
using Engine;

namespace Tests;

public class SceneryTests
{
    /// <summary>
    /// Drawing runs in parallel and its result is reused by all tests here. Two pictures with the
    /// same shelf and name make ToDictionary throw, which fails the whole class.
    /// </summary>
    private static readonly Dictionary<(string Shelf, string Name), Picture> drawn = Baker.Sources().OfType<Scenery>()
        .SelectMany(source => source.All()).AsParallel().Select(art => (art.Shelf, art.Name, Picture: art.Draw())).ToDictionary(art => (art.Shelf, art.Name), art => art.Picture);

    /// <summary>
    /// Each row holds one shelf and the names wanted from it, split at single spaces. Animations
    /// are listed by single frames, with the frame number at the end.
    /// </summary>
    [Theory]
    [InlineData("forest_atlas", "grass_tile_bg grass_tile_texture mountain_bg_tile sky tree_bg_tile grass_bg_tile tree_bg tree_1 tree_2 mushrooms_1 mushrooms_2 mushrooms_3 mushrooms_4 mushrooms_5 home_base_tower_0 home_base_tower_1 home_base_tower_2 sticker_tree apple_sticker apple_peelable_0")]
    [InlineData("shadow_forest", "grass_tile_bg mountain_bg_tile sky tree_bg_tile grass_bg_tile tree_bg tree_1 tree_2 mushrooms_1 mushrooms_2 mushrooms_3 mushrooms_4 mushrooms_5 sticker_tree apple_sticker apple_peelable_0")]
    [InlineData("forest_outpost", "grass_tile_bg grass_tile_texture tree_bg_tile grass_bg_tile tree_1 tree_2 mushrooms_1 mushrooms_2 mushrooms_3 mushrooms_4 mushrooms_5")]
    [InlineData("city", "ground_tile_bg ground_tile_bottom skyline_bg_tile clouds sky wall_end_left wall_middle_1 wall_middle_2 wall_end_right fence_end_left fence_middle fence_end_right flyer_sticker flyers peeling_flyer_0 drain cable_fg_1 cable_fg_2 trashcan")]
    [InlineData("city_outpost", "wall_tile_1 wall_tile_3 alcove_1 alcove_2 dumpster_1 dumpster_2 dumpster_3 trashbags drain")]
    [InlineData("swamp", "ground_tile_bg ground_tile_texture bg_tile_1 bg_tile_2 bg_tile_3 bg_tile_4 wall_end_left wall_middle_1 wall_end_right tree_1 tree_2 tombstone_1 tombstone_2 stump rock_1 rock_2 rock_3 lantern_sticker peelable_lantern_0 vine_fg_1 vine_fg_2")]
    [InlineData("swamp_outpost", "ground_tile_bg ground_tile_texture swamp_bg_tile wall_end_left wall_middle_1 wall_end_right tree_1 tree_2 tombstone_1 tombstone_2 stump rock_1 rock_2 rock_3")]
    [InlineData("underworld", "ground_tile_bg ground_tile_fg_1 ground_tile_fg_2 ground_tile_fg_3 wall_tile_1 wall_tile_2 wall_tile_3 chain_fg chain_fg_2 spider_fg spikes_fg casket skull_sticker animated_skull_0 animated_wall_0 animated_wall_3")]
    [InlineData("underworld_outpost", "bg_tile_3 bg_tile_5 chain_fg chain_fg_2 spider_fg spikes_fg animated_wall_0 animated_wall_3")]
    [InlineData("tower", "wall_bg_0 wall_bg_1 wall_bg_2")]
    [InlineData("dark_carnival", "fg_pennants stone_tile stone_tile_texture grass_tile booth_baseball booth_darts booth_rings tent popcorn_cart booth_1 booth_2 cart_1 cart_2 tent_1 tent_2 coaster_1 coaster_2 coaster_3 bg_tile_1 bg_tile_2 bg_tile_3 bg_tile_4 treeline clouds sky stanchion_end_left stanchion_middle stanchion_end_right cotton_candy_blue cotton_candy_pink corndog popcorn teddy_bear")]
    [InlineData("pirates_cove", "sand_tile coral_1 coral_2 rocks_1 rocks_2 rocks_3 rocks_4 anchor bg_tile_1 bg_tile_2 bg_tile_3 bg_tile_4 bg_tile_5 bg_rocks_tile_1 bg_rocks_tile_2 bg_gradient bubble_1 bubble_2 bubble_3")]
    [InlineData("dreamworld_ii", "vine_fg_1 vine_fg_2 flesh_tree_01 flesh_tree_02 tiny_horror_01 tiny_horror_02 tiny_horror_03 tiny_horror_04 tiny_horror_05 sticker_flesh_bushes01 sticker_flesh_bushes02 fence_end_left fence_middle fence_end_right ground_tile_texture ground_tile_bg monoliths_bg01 monoliths_bg02 fog_bg_tile monolith_bg_tile")]
    [InlineData("world", "outpost_flag_raise_0 outpost_flag_raise_7 outpost_flag_wave_0 outpost_flag_wave_3")]
    public void EveryPictureThatAWorldAsksForIsDrawn(string shelf, string names)
    {
        // A picture one column wide counts as missing too. The names are collected before the
        // assertion, so a failure lists all that are absent.
        var missing = names.Split(' ').Where(name => !drawn.TryGetValue((shelf, name), out var picture) || picture.Width <= 1);
        Assert.Empty(missing);
    }

    [Fact]
    public void OnlyContactShadowsAreTransparentAndNothingIsBlackOrWhite()
    {
        foreach (var ((shelf, name), picture) in drawn)
            foreach (uint pixel in picture.Pixels)
            {
                // Fully transparent pixels are skipped first, since their colour bits may well be
                // zero and would count as black.
                if (pixel >> 24 == 0) continue;
                // The shadow colour is rebuilt with the pixel's own alpha, so a shadow may have
                // any strength but no other tint. Only exact black and white are extreme: 0x010101
                // is allowed.
                bool shadow = pixel == Picture.Pixel(0x241a2e, (int)(pixel >> 24)), extreme = (pixel & 0xffffff) is 0 or 0xffffff;
                Assert.True((pixel >> 24 == 255 || shadow) && !extreme, $"{shelf}/{name} holds {pixel:x8}");
            }
    }

    /// <summary>
    /// For tiles that are repeated beside themselves; whether different tiles fit each other is
    /// checked by the next theory.
    /// </summary>
    [Theory]
    [InlineData("forest_atlas", "sky mountain_bg_tile tree_bg_tile grass_bg_tile grass_tile_bg grass_tile_texture")]
    [InlineData("shadow_forest", "sky mountain_bg_tile tree_bg_tile grass_bg_tile grass_tile_bg")]
    [InlineData("forest_outpost", "tree_bg_tile grass_bg_tile grass_tile_bg grass_tile_texture")]
    [InlineData("city", "sky skyline_bg_tile ground_tile_bg ground_tile_bottom")]
    [InlineData("swamp", "bg_tile_1 bg_tile_2 bg_tile_3 bg_tile_4 ground_tile_bg ground_tile_texture")]
    [InlineData("swamp_outpost", "swamp_bg_tile ground_tile_bg ground_tile_texture")]
    [InlineData("underworld", "animated_wall_0 animated_wall_1 animated_wall_2 animated_wall_3 wall_tile_1 wall_tile_2 wall_tile_3 ground_tile_bg ground_tile_fg_1 ground_tile_fg_2 ground_tile_fg_3")]
    [InlineData("tower", "wall_bg_0 wall_bg_1 wall_bg_2")]
    [InlineData("dark_carnival", "sky treeline grass_tile stone_tile stone_tile_texture")]
    [InlineData("pirates_cove", "bg_gradient sand_tile")]
    [InlineData("dreamworld_ii", "monolith_bg_tile fog_bg_tile ground_tile_texture ground_tile_bg")]
    public void RowsJoinWithoutAVisibleSeam(string shelf, string names)
    {
        foreach (var name in names.Split(' '))
        {
            var tile = drawn[(shelf, name)];
            int last = tile.Width - 1;
            // The last column must repeat the first. The step into it, measured below, is
            // therefore the same as the step into the next copy of the tile.
            Assert.Equal(0, Difference(tile, last, tile, 0));
            // Measures every step between neighbouring columns, the joining one included, and
            // sorts them from small to large. A tile needs at least two columns, or the list is
            // empty and the index below throws.
            var steps = Enumerable.Range(0, last).Select(x => Difference(tile, x, tile, x + 1)).Order().ToList();
            // Compares with the 95th percentile instead of the largest step, so that one hard edge
            // inside the picture does not excuse a visible seam. A tile 41 wide has 40 steps and
            // the limit is the one at index 38, the second largest.
            double join = Difference(tile, last - 1, tile, last), usual = steps[(int)(steps.Count * .95)];
            // Equality passes, which a tile of one flat colour needs: both values are 0.
            Assert.True(join <= usual, $"{shelf}/{name} joins with a step of {join:0.0}, most columns differ by at most {usual:0.0}");
        }
    }

    /// <summary>
    /// The names in a row are the tiles that one mixed row draws from, so a tile added to such a
    /// row belongs here too.
    /// </summary>
    [Theory]
    [InlineData("swamp", "bg_tile_1 bg_tile_2 bg_tile_3 bg_tile_4")]
    [InlineData("underworld", "wall_tile_1 wall_tile_2 wall_tile_3")]
    [InlineData("underworld", "ground_tile_fg_1 ground_tile_fg_2 ground_tile_fg_3")]
    [InlineData("tower", "wall_bg_0 wall_bg_1 wall_bg_2")]
    public void AnyTileOfAMixedRowMayFollowAnyOther(string shelf, string names)
    {
        var tiles = names.Split(' ').Select(name => drawn[(shelf, name)]).ToList();
        // Tries all ordered pairs, each tile beside itself included: four tiles give 16 checks.
        // All of them pass only when the left and right edges share one set of colours.
        foreach (var left in tiles)
            foreach (var right in tiles) Assert.Equal(0, Difference(left, left.Width - 1, right, 0));
    }

    /// <summary>How much two columns differ for the eye: the mean sum of the three colours' differences.</summary>
    private static double Difference(Picture left, int leftColumn, Picture right, int rightColumn)
    {
        int sum = 0, counted = 0;
        // Goes down to the shorter height only, so rows that just one picture has are not
        // compared.
        for (int y = 0; y < Math.Min(left.Height, right.Height); y++)
        {
            uint a = left[leftColumn, y], b = right[rightColumn, y];
            // Rows transparent in both columns are left out, as they would pull the mean down and
            // hide a difference in the rest. A row visible in just one of them still counts.
            if (a >> 24 == 0 && b >> 24 == 0) continue;
            counted++;
            // Covers the three colour bytes and leaves out alpha. The casts come before the
            // subtraction because a uint would wrap round instead of going below zero.
            for (int shift = 0; shift < 24; shift += 8) sum += Math.Abs((int)(a >> shift & 255) - (int)(b >> shift & 255));
        }
        // Two rows that differ by 30 and 0 give 15, and the highest possible value is 765. With no
        // row counted the result is 0, since 0 / 0 would be NaN and fail the comparisons.
        return counted == 0 ? 0 : (double)sum / counted;
    }
}
