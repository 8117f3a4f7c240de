/*
 * Photographs one map of each listed biome and shows the strips as a single sheet with their
 * names. Open walks a SceneryStage through the list, lets Strip cut the scenery out of each
 * screenshot and pastes it into the picture. Only then is the world destroyed and the sheet put
 * before the camera by Show.
 */
using Engine;
using static Vostle.BiomeID;

namespace Vostle;

/// <summary>A strip of every kind of map in one picture.</summary>
public sealed class BiomesBench : SceneTest
{
    // Sizes of a map's strip in art pixels. It leaves out what the interface covers above and below.
    private const int columns = 2, width = 270, height = 137, hidden_below = 20;

    /// <summary>
    /// Each entry must occur in some world's layout, because SceneryStage looks for the first such
    /// map and throws if there is none. Keep the count a multiple of columns: the picture's height
    /// comes from a whole division, so 15 entries would still get only 7 rows.
    /// </summary>
    private static readonly BiomeID[] biomes =
    [
        INTRO, FOREST, FOREST_OUTPOST, BIZARRO_WORLD_0, CITY, CITY_OUTPOST, SWAMP, SWAMP_OUTPOST,
        UNDERWORLD, UNDERWORLD_OUTPOST, TOWER_0, DARK_CARNIVAL_0, PIRATES_COVE_0, DREAMWORLD_II_0,
    ];

    public override void Open()
    {
        Game.Prepare();
        var host = Host.Current!;
        var stage = new SceneryStage();
        var picture = new Picture(columns * width, biomes.Length / columns * height);
        for (int i = 0; i < biomes.Length; i++)
        {
            stage.Enter(biomes[i]);
            host.Run(0.1f);
            // Fills row by row: i = 3 lands at x = 1 × 270, y = 1 × 137 in a sheet of 540 × 959.
            picture.Put(Strip(host.Shot()), i % columns * width, i / columns * height);
        }
        Objects.Destroy(stage.world.Owner);
        Show(picture);
    }

    /// <summary>At its own size: one pixel of art is one pixel.</summary>
    private static Picture Strip(Picture screen)
    {
        var strip = new Picture(width, height);
        // Counts up from the screen's lower edge in art pixels: the interface, the hidden 20, then
        // the strip itself. The loop multiplies by zoom again to read one screen pixel per art
        // pixel.
        int zoom = (int)EngineUtil.GetRootScale(), top = screen.Height / zoom - SceneryStage.interface_height - hidden_below - height;
        for (int y = 0; y < height; y++)
            for (int x = 0; x < width; x++) strip[x, y] = screen[x * zoom, (top + y) * zoom];
        return strip;
    }

    private static void Show(Picture picture)
    {
        var texture = new Texture(picture.Width, picture.Height, picture.Pixels);
        var sheet = new SceneObject("biomes")
        {
            new SpriteRenderer { Sprite = new() { Name = "biomes", Texture = texture, Width = picture.Width, Height = picture.Height }, Layer = Layer.Fg },
        };
        Templates.Place(sheet).Position = EngineUtil.GetMainCamera()!.Owner.WorldPosition;
        var canvas = EngineUtil.GetGUICanvas()!.Owner;
        // Labels use half the sheet's pixel measures: i = 3 gives x = 135 + 3 and y = 68 + 1.
        for (int i = 0; i < biomes.Length; i++)
            Templates.Place(new("name")
            {
                Rectangle.At(i % columns * width / 2 + 3, i / columns * height / 2 + 1, width / 2, 12), Text.Thin(biomes[i].ToString(), Align.TopLeft),
            }, canvas);
    }
}
