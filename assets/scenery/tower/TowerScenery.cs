/*
 * Pairs the tower's three wall pictures with their painters, handed over uncalled.
 */
namespace Assets;

public sealed class TowerScenery() : Scenery("tower", "tower")
{
    protected override IEnumerable<(string Name, Func<Painting> Paint)> Pictures() =>
    [
        ("wall_bg_0", TowerWalls.Window),
        ("wall_bg_1", TowerWalls.Banner),
        ("wall_bg_2", TowerWalls.Armour),
    ];
}
