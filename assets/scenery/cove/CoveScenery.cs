namespace Assets;

public sealed class CoveScenery() : Scenery("pirates_cove", "pirates_cove")
{
    protected override IEnumerable<(string Name, Func<Painting> Paint)> Pictures() =>
    [
        ("bg_gradient", CoveWater.Depth),
        .. Kinds("bg_rocks_tile_", 2, CoveWater.Stacks),
        ("bg_tile_1", CoveShip.Bow),
        ("bg_tile_2", CoveShip.Stern),
        ("bg_tile_3", CoveShip.Ribs),
        ("bg_tile_4", CoveKelp.Tall),
        ("bg_tile_5", CoveKelp.WithBoulder),
        .. Kinds("coral_", 2, CoveReef.Paint),
        ("sand_tile", CoveSand.Paint),
        .. Kinds("rocks_", 4, CoveThings.Rocks),
        ("anchor", CoveThings.Anchor),
        .. Kinds("bubble_", 3, CoveWater.Bubble),
    ];
}
