/*
 * Lists the shadow forest's pictures by name, each with a function that paints it when called. The
 * functions share one Landscape, so the set keeps to the same colours. The hedge and the ground
 * are put together here from other painters' work. The ground's front grass is 116 high and starts
 * at row 62, so it ends level with the meadow's 178 rows.
 */
namespace Assets;

public sealed class ShadowForestScenery() : Scenery("shadow_forest", "shadow_forest")
{
    protected override IEnumerable<(string Name, Func<Painting> Paint)> Pictures()
    {
        var land = ShadowForestColours.Land;
        // Two names differ in word order alone: grass_bg_tile is the hedge and grass_tile_bg the
        // ground.
        return
        [
            ("sky", () => ForestSky.Paint(land)),
            ("mountain_bg_tile", () => ShadowForestIslands.Paint(land)),
            ("tree_bg_tile", () => ShadowForestCurls.Paint(land)),
            ("tree_bg", () => ShadowForestTree.Far(land)),
            ("grass_bg_tile", () => WatchfulHedge(land)),
            ("grass_tile_bg", () => Ground(land)),
            .. Kinds("tree_", 2, kind => ShadowForestTree.Near(land, kind)),
            .. Kinds("mushrooms_", 5, group => Mushrooms.Paint(group, ShadowForestColours.Mushrooms)),
            ("sticker_tree", () => ForestStickerTree.Paint(land)),
            ("apple_sticker", () => ForestApple.Plain(land, Palette.Blue)),
            .. Frames("apple_peelable", 8, static frame => ForestApple.Peelable(frame, Palette.Blue)),
        ];
    }

    private static Painting WatchfulHedge(Landscape land)
    {
        var hedge = Hedge.Paint(land);
        for (int k = 0; k < 5; k++)
        {
            // Pairs of eyes are 7 wide and start 51 apart, give or take 20, so they cannot
            // overlap.
            int x = 20 + k * 51 + (int)(Grain.Chance(k, 5) * 20), y = 17 + (int)(Grain.Chance(k, 6) * 9);
            hedge.Stamp(x, y, "00...00/10...10/00...00", [land.Middle[0], land.Path[3]]);
        }
        return hedge;
    }

    /// <summary>No second row covers this ground, so it carries its own dark front grass.</summary>
    private static Painting Ground(Landscape land) => Meadow.Paint(land, 178).Lay(FrontGrass.Paint(land.Grass, 116), 0, 62).Close();
}
