using Engine;

namespace Vostle;

/// <summary>The small houses at the edge of the wood: where neither signs nor a whole team hide them. The first ones have the best places.</summary>
[Content]
public static class VillageTemplate
{
    // Seen from the hedge, whose order lies between them. Mushrooms and monsters stand before both.
    private const int behind = -4, before = -2;

    private static readonly (BuildingID id, float x, float y, int order)[] places =
    [
        (BuildingID.MERCHANT, 3.18f, 1.015f, before), (BuildingID.BARRACKS, 3.22f, 1.175f, behind), (BuildingID.APOTHECARY, 2.88f, 0.955f, before),
        (BuildingID.ALTAR, 2.58f, 0.975f, before), (BuildingID.ALCHEMIST, 2.27f, 0.955f, before), (BuildingID.SECRET_LAB, 1.97f, 0.975f, before),
    ];

    public static void Register() => Templates.Register("world/forest/fabs/village", Build);

    private static SceneObject Build()
    {
        var village = new Village();
        var tree = new SceneObject("") { new ParallaxElement(), village };
        foreach (var (id, x, y, order) in places)
        {
            var house = new SceneObject("village_" + id.ToString().ToLowerInvariant())
            {
                new SpriteRenderer { Layer = Layer.Bg, Order = order }, new AnimatedSprite { fps = 5 },
            };
            (house.Position, house.Z) = (new(x, y), y);
            village.houses[id] = house;
            tree.Add(house);
        }
        return tree;
    }
}
