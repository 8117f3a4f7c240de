/*
 * Pairs the outpost's picture names with their painters: the keepers' rooms form the walls, while
 * the hanging ornaments are the same ones UnderworldScenery lists.
 */
namespace Assets;

public sealed class UnderworldOutpostScenery() : Scenery("underworld", "underworld_outpost")
{
    protected override IEnumerable<(string Name, Func<Painting> Paint)> Pictures() =>
    [
        .. Frames("animated_wall", 4, KeepersRoom.Hearth),
        ("bg_tile_3", KeepersRoom.Library),
        ("bg_tile_5", KeepersRoom.Window),
        ("chain_fg", UnderworldHanging.HookedChains),
        ("chain_fg_2", UnderworldHanging.Cage),
        ("spider_fg", UnderworldHanging.Spider),
        ("spikes_fg", UnderworldHanging.Spikes),
    ];
}
