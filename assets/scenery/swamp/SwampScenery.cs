/*
 * Lists the swamp's pictures by name, each with its painter. The counts have to fit the painters:
 * SwampBackground knows four views, and the lantern's lift is spread over frames 8 to 11 of 12.
 * Both ends of the wall are the same post.
 */
namespace Assets;

public sealed class SwampScenery() : Scenery("swamp", "swamp")
{
    protected override IEnumerable<(string Name, Func<Painting> Paint)> Pictures() =>
    [
        .. Kinds("bg_tile_", 4, SwampBackground.Paint),
        ("ground_tile_bg", SwampGround.Paint),
        ("ground_tile_texture", () => FrontGrass.Paint(SwampColours.Land.Grass, 110)),
        .. Kinds("tree_", 2, SwampTree.Paint),
        ("wall_end_left", SwampRailing.Post),
        ("wall_middle_1", SwampRailing.Rail),
        ("wall_end_right", SwampRailing.Post),
        ("tombstone_1", () => SwampStones.RoundTomb(candle: false)),
        ("tombstone_2", () => SwampStones.Cross(candle: false)),
        ("stump", SwampStones.Stump),
        .. Kinds("rock_", 3, SwampStones.Rock),
        ("lantern_sticker", SwampLantern.Fixed),
        .. Frames("peelable_lantern", 12, SwampLantern.Peelable),
        .. Kinds("vine_fg_", 2, SwampVine.Paint),
    ];
}
