namespace Assets;

public sealed class ForestScenery() : Scenery("forest_atlas", "forest_atlas")
{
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
            .. Frames("village_merchant", VillageHouses.Frames, VillageHouses.Merchant),
            .. Frames("village_barracks", VillageHouses.Frames, VillageHouses.Barracks),
            .. Frames("village_apothecary", VillageHouses.Frames, VillageHouses.Apothecary),
            .. Frames("village_altar", VillageHouses.Frames, VillageHouses.Altar),
            .. Frames("village_secret_lab", VillageHouses.Frames, VillageHouses.SecretLab),
            .. Frames("village_alchemist", VillageHouses.Frames, VillageHouses.Alchemist),
        ];
    }
}
