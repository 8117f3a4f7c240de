/*
 * Lists the forest's pictures by name, from the sky to the village houses, each with a function
 * that paints it when called. The landscape painters share one set of colours through a captured
 * local, while tower, smoke and peelable apple depend on a frame number alone. Kinds, Frames and
 * Growing turn one painter into a run of entries, which are spread into the same list.
 */
namespace Assets;

public sealed class ForestScenery() : Scenery("forest_atlas", "forest_atlas")
{
    /// <summary>
    /// Growing calls Frames once per look and puts the look into the name, so look 1 of the altar
    /// has the stem village_altar_1. The house painters therefore take the look first and the frame
    /// second.
    /// </summary>
    protected override IEnumerable<(string Name, Func<Painting> Paint)> Pictures()
    {
        var land = ForestColours.Forest;
        return
        [
            ("sky", () => ForestSky.Paint(land)),
            ("mountain_bg_tile", () => ForestMountains.Paint(land)),
            ("tree_bg_tile", () => ForestConifers.Paint(land)),
            ("tree_bg", () => ForestMiddleTree.Paint(land)),
            ("grass_bg_tile", () => Hedge.Paint(land)),
            ("grass_tile_bg", () => Meadow.Paint(land, 130)),
            ("grass_tile_texture", () => FrontGrass.Paint(land.Grass, 80)),
            ("tree_1", () => LeafyTree.LowCrowned(land)),
            ("tree_2", () => LeafyTree.HighCrowned(land)),
            .. Kinds("mushrooms_", 5, group => Mushrooms.Paint(group, Mushrooms.Friendly)),
            ("sticker_tree", () => ForestStickerTree.Paint(land)),
            ("apple_sticker", () => ForestApple.Plain(land)),
            .. Frames("apple_peelable", 8, ForestApple.Peelable),
            .. Frames("home_base_tower", 3, HomeTower.Paint),
            .. Frames("chimney_smoke", ChimneySmoke.Frames, ChimneySmoke.Paint),
            .. Growing("village_merchant", VillageHouses.Merchant),
            .. Growing("village_barracks", VillageHouses.Barracks),
            .. Growing("village_apothecary", VillageHouses.Apothecary),
            .. Growing("village_altar", VillageHouses.Altar),
            .. Growing("village_secret_lab", VillageHouses.SecretLab),
            .. Growing("village_alchemist", VillageHouses.Alchemist),
        ];
    }

    /// <summary>A house in each of its looks: built, well grown, complete.</summary>
    private static IEnumerable<(string Name, Func<Painting> Paint)> Growing(string name, Func<int, int, Painting> paint) =>
        Enumerable.Range(0, VillageBuilder.Looks).SelectMany(look => Frames($"{name}_{look}", VillageBuilder.Frames, frame => paint(look, frame)));
}
