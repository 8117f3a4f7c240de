using Engine;

namespace Vostle;

/// <summary>Ground and sky for a fight on the bench.</summary>
internal static class Meadow
{
    /// <summary>The width of a picture, in the world's units.</summary>
    private const float width = 2.56f;

    // Picture, and the height of its middle.
    private static readonly (string name, float y, int order)[] rows =
        [("sky", 1.5f, 0), ("mountain_bg_tile", 0.73f, 1), ("tree_bg_tile", 0.92f, 2), ("grass_bg_tile", 0.77f, 3), ("grass_tile_bg", 0.07f, 4)];

    public static void Lay(World world)
    {
        foreach (var (name, y, order) in rows)
            for (int i = 0; i < 3; i++)
            {
                var tile = new SceneObject(name) { new SpriteRenderer { Sprite = Sprites.Get("forest_atlas", name), Layer = Layer.Bg, Order = order } };
                tile.Position = new(width * (i + 0.5f), y);
                Templates.Place(tile, world.Owner);
            }
    }
}
