namespace Assets;

public sealed class CityOutpostScenery() : Scenery("city", "city_outpost")
{
    protected override IEnumerable<(string Name, Func<Painting> Paint)> Pictures() =>
    [
        ("wall_tile_1", CityShop.Paint),
        ("wall_tile_3", CityCreeperHouse.Paint),
        ("alcove_1", CityArchway.Gate),
        ("alcove_2", CityArchway.Stairs),
        .. Kinds("dumpster_", 3, CityBins.Dumpster),
        ("trashbags", CityBins.Bags),
        ("drain", CityThings.Drain),
    ];
}
