/*
 * Pairs each picture name with the function that paints it, so nothing is painted while the list
 * is built. The 4 of animated_wall has to match UnderworldHall, whose fire moves by a quarter of
 * its pattern per frame.
 */
namespace Assets;

public sealed class UnderworldScenery() : Scenery("underworld", "underworld")
{
    protected override IEnumerable<(string Name, Func<Painting> Paint)> Pictures() =>
    [
        .. Frames("animated_wall", 4, UnderworldHall.Paint),
        .. Kinds("wall_tile_", 3, UnderworldBoulders.Wall),
        ("ground_tile_bg", () => UnderworldFloor.Paint(256, 104)),
        .. Kinds("ground_tile_fg_", 3, UnderworldBoulders.Front),
        ("chain_fg", UnderworldHanging.HookedChains),
        ("chain_fg_2", UnderworldHanging.Cage),
        ("spider_fg", UnderworldHanging.Spider),
        ("spikes_fg", UnderworldHanging.Spikes),
        ("casket", UnderworldGraves.Casket),
        ("skull_sticker", UnderworldGraves.FixedSkull),
        .. Frames("animated_skull", 8, UnderworldGraves.PeelableSkull),
    ];
}
