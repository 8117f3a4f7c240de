using Engine;

namespace Vostle;

/// <summary>The small houses at the edge of the wood: below the signs, right of the tower, all in sight on the narrowest screen.</summary>
[Content]
public static class VillageTemplate
{
    // Before the trunks and the hedge, behind mushrooms and monsters.
    private const int order = -2;

    private static readonly (BuildingID id, float x, float y)[] places =
    [
        (BuildingID.MERCHANT, 1.77f, 0.83f), (BuildingID.BARRACKS, 2.05f, 0.86f), (BuildingID.APOTHECARY, 2.34f, 0.82f),
        (BuildingID.ALTAR, 2.64f, 0.85f), (BuildingID.SECRET_LAB, 2.91f, 0.82f), (BuildingID.ALCHEMIST, 3.2f, 0.85f),
    ];

    public static void Register() => Templates.Register("world/forest/fabs/village", Build);

    private static SceneObject Build()
    {
        var village = new Village();
        var tree = new SceneObject("") { new ParallaxElement(), village };
        foreach (var (id, x, y) in places)
        {
            string name = "village_" + id.ToString().ToLowerInvariant();
            var house = new SceneObject(name)
            {
                new SpriteRenderer { Layer = Layer.Bg, Order = order }, new AnimatedSprite { frames = Sprites.Frames("forest_atlas", name), fps = 5 },
            };
            (house.Position, house.Z) = (new(x, y), y);
            village.houses[id] = house;
            tree.Add(house);
        }
        return tree;
    }
}
