/*
 * Pairs the outpost's picture names with the functions that paint them. Method groups and lambdas
 * are handed over uncalled, and the lambdas only fix arguments, such as the shades of the front
 * grass or the candle on both tombstones.
 */
namespace Assets;

public sealed class SwampOutpostScenery() : Scenery("swamp", "swamp_outpost")
{
    protected override IEnumerable<(string Name, Func<Painting> Paint)> Pictures() =>
    [
        ("swamp_bg_tile", SwampVillage.Paint),
        ("ground_tile_bg", SwampGround.Paint),
        ("ground_tile_texture", () => FrontGrass.Paint(SwampColours.Land.Grass, 110)),
        .. Kinds("tree_", 2, SwampTree.Paint),
        ("wall_end_left", SwampRope.Post),
        ("wall_middle_1", SwampRope.RopeAndPost),
        ("wall_end_right", SwampRope.LooseEnd),
        ("tombstone_1", () => SwampStones.RoundTomb(candle: true)),
        ("tombstone_2", () => SwampStones.Cross(candle: true)),
        ("stump", SwampStones.Stump),
        .. Kinds("rock_", 3, SwampStones.Rock),
    ];
}
