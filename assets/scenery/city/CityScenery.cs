namespace Assets;

public sealed class CityScenery() : Scenery("city", "city")
{
    protected override IEnumerable<(string Name, Func<Painting> Paint)> Pictures() =>
    [
        ("skyline_bg_tile", CitySkyline.Paint),
        ("clouds", CitySkyline.Clouds),
        ("sky", CitySkyline.Sky),
        ("ground_tile_bg", () => CityPavement.Paint(256, 90)),
        ("ground_tile_bottom", () => Paving.Street(CityColours.Land.Grass, CityColours.Stone)),
        .. Kinds("wall_middle_", 2, CityWall.Middle),
        ("wall_end_left", CityWall.Pillar),
        ("wall_end_right", CityWall.Pillar),
        ("fence_middle", CityFence.Middle),
        ("fence_end_left", CityFence.LeftEnd),
        ("fence_end_right", CityFence.RightEnd),
        ("flyer_sticker", () => CityFlyer.Fixed(Palette.Red)),
        ("flyers", CityFlyer.Pair),
        .. Frames("peeling_flyer", 12, CityFlyer.Peeling),
        ("drain", CityThings.Drain),
        ("trashcan", CityThings.Trashcan),
        ("cable_fg_1", CityCable.Lamps),
        ("cable_fg_2", CityCable.Washing),
    ];
}
