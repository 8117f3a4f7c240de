namespace Assets;

public sealed class CarnivalScenery() : Scenery("dark_carnival", "dark_carnival")
{
    protected override IEnumerable<(string Name, Func<Painting> Paint)> Pictures()
    {
        uint[] red = CarnivalColours.Red, teal = CarnivalColours.Teal, violet = CarnivalColours.Violet, stone = CarnivalColours.Stone, grass = CarnivalColours.Grass;
        const float near = CarnivalStand.Near, behind = CarnivalStand.Behind;
        return
        [
            ("sky", CarnivalSky.Sky),
            ("clouds", CarnivalSky.Clouds),
            ("treeline", CarnivalSky.Trees),
            ("bg_tile_1", CarnivalHorizon.Wheel),
            ("bg_tile_2", CarnivalHorizon.BigTop),
            ("bg_tile_3", CarnivalHorizon.DropTower),
            ("bg_tile_4", CarnivalHorizon.Carousel),

            ("booth_1", () => CarnivalBooth.Paint(64, 46, behind, teal, CarnivalBooth.Game.None)),
            ("booth_2", () => CarnivalBooth.Paint(70, 50, behind, red, CarnivalBooth.Game.None)),
            ("cart_1", () => CarnivalCart.Paint(46, 40, behind, violet, popcorn: false)),
            ("cart_2", () => CarnivalCart.Paint(46, 42, behind, red, popcorn: true)),
            ("tent_1", () => CarnivalTent.Paint(84, 66, behind, violet)),
            ("tent_2", () => CarnivalTent.Paint(74, 58, behind, teal)),
            .. Kinds("coaster_", 3, CarnivalCoaster.Paint),

            ("booth_baseball", () => CarnivalBooth.Paint(86, 60, near, red, CarnivalBooth.Game.Cans)),
            ("booth_darts", () => CarnivalBooth.Paint(92, 60, near, teal, CarnivalBooth.Game.Balloons)),
            ("booth_rings", () => CarnivalBooth.Paint(80, 58, near, violet, CarnivalBooth.Game.Rings)),
            ("tent", () => CarnivalTent.Paint(104, 78, near, red)),
            ("popcorn_cart", () => CarnivalCart.Paint(58, 48, near, red, popcorn: true)),

            ("grass_tile", () => FrontGrass.Paint(grass, 42, 8, .45f)),
            ("stone_tile", () => Paving.Slabs(stone, 256, 84)),
            ("stone_tile_texture", () => Paving.Street(grass, stone)),
            ("fg_pennants", CarnivalRope.Pennants),
            ("stanchion_end_left", CarnivalRope.FirstPost),
            ("stanchion_middle", CarnivalRope.RopeAndPost),
            ("stanchion_end_right", CarnivalRope.RopeAndPost),

            ("cotton_candy_blue", () => CarnivalSnacks.CottonCandy(Palette.Ramp("31579d 4a84c0 7cc2dc bfe8ea f4fbe8"))),
            ("cotton_candy_pink", () => CarnivalSnacks.CottonCandy(Palette.Ramp("a2376b cc5580 ee88a0 ffbcb4 ffe8d8"))),
            ("corndog", CarnivalSnacks.Corndog),
            ("popcorn", CarnivalSnacks.Popcorn),
            ("teddy_bear", CarnivalSnacks.Teddy),
        ];
    }
}
