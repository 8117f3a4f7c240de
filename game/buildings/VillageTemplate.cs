using Engine;

namespace Vostle;

/// <summary>
/// The small houses at the edge of the wood, each where something is free: two below the button in the corner, two on the slope between the tower
/// and the signs, and two below the signs, between the heads of a whole team.
/// </summary>
[Content]
public static class VillageTemplate
{
    // The drawing orders of houses behind and before the hedge. Mushrooms and monsters stand before both.
    private const int behind = -4, before = -2;

    private static readonly (BuildingID id, float x, float y, int order)[] places =
    [
        (BuildingID.MERCHANT, 3.16f, 1.015f, before), (BuildingID.BARRACKS, 3.16f, 1.135f, behind), (BuildingID.APOTHECARY, 2.52f, 0.955f, before),
        (BuildingID.ALTAR, 1.9f, 0.955f, before), (BuildingID.ALCHEMIST, 1.6f, 1.18f, before), (BuildingID.SECRET_LAB, 1.55f, 1.34f, behind),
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
