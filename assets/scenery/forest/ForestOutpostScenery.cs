/*
 * Lists the outpost's pictures, painted in the Glade colours. Several names also occur in
 * ForestScenery, but a name can stand for another painter here: tree_bg_tile is GladeTrunks, not
 * ForestConifers. The lambdas paint only when called.
 */
namespace Assets;

public sealed class ForestOutpostScenery() : Scenery("forest_atlas", "forest_outpost")
{
    protected override IEnumerable<(string Name, Func<Painting> Paint)> Pictures()
    {
        var land = ForestColours.Glade;
        return
        [
            ("tree_bg_tile", () => GladeTrunks.Paint(land)),
            ("grass_bg_tile", () => Hedge.Paint(land)),
            ("grass_tile_bg", () => Meadow.Paint(land, 130)),
            ("grass_tile_texture", () => FrontGrass.Paint(land.Grass, 80)),
            ("tree_1", () => LeafyTree.Paint(land, seed: 33, trunkWidth: 18, crownBottom: 166)),
            ("tree_2", () => LeafyTree.Paint(land, seed: 71, trunkWidth: 21, crownBottom: 176)),
            .. Kinds("mushrooms_", 5, group => Mushrooms.Paint(group, Mushrooms.Friendly)),
        ];
    }
}
