using System.Numerics;
using Engine;

namespace Tests;

/// <summary>A screen with one canvas, and pictures made of plain boxes: body letters 4 x 7, bold 5 x 7, small 3 x 5.</summary>
internal sealed class Stage : IDisposable
{
    public const uint White = uint.MaxValue, Red = 0xff0000ff, Green = 0xff00ff00, Blue = 0xffff0000, Black = 0xff000000;

    public Host Host { get; }

    public SceneObject Canvas { get; }

    public Stage(int width = 540, int height = 960)
    {
        Host = Host.Headless(size: (width, height));
        MakePictures();
        Templates.Place(new SceneObject("camera") { new Camera { HalfHeight = 4.5f } }).Tag = "gui_cam";
        Canvas = Templates.Place(new SceneObject("canvas") { new Canvas() });
    }

    public SceneObject Add(SceneObject x) => Templates.Place(x, Canvas);

    /// <summary>The screen's point at a place of the canvas, from the upper left in art pixels.</summary>
    public static Vector2 At(float x, float y) => new(2 * x, 960 - 2 * y);

    /// <summary>The screen's art pixels in a region as letters, row by row; '.' is black.</summary>
    public string Shown(int left, int top, int width, int height)
    {
        var shot = Host.Shot();
        return string.Join('/', Enumerable.Range(top, height).Select(y => string.Concat(Enumerable.Range(left, width)
            .Select(x => shot[2 * x, 2 * y] switch { White => 'w', Red => 'r', Green => 'g', Blue => 'b', Black => '.', _ => '?' }))));
    }

    public static Sprite Sprite(string name) => Sprites.Get("gui_atlas", name)!;

    public void Dispose() => Host.Dispose();

    private static void MakePictures()
    {
        const int size = 32;
        var pixels = new uint[size * size];
        Array.Fill(pixels, White);
        // A frame of red corners, green edges with a blue spot, and a white middle, 2 + 3 + 2 wide.
        string[] frame = ["rrgbgrr", "rrgggrr", "ggwwwgg", "bgwwwgb", "ggwwwgg", "rrgggrr", "rrgbgrr"];
        for (int i = 0; i < 49; i++)
            pixels[(i / 7 + 20) * size + i % 7] = frame[i / 7][i % 7] switch { 'r' => Red, 'g' => Green, 'b' => Blue, _ => White };

        var entries = new List<AtlasEntry>
        {
            new("", AtlasFile.White, 1, 1, 1, 1),
            new("gui_atlas", "frame", 0, 20, 7, 7) { Border = 2 },
            new("gui_atlas", "tiled_frame", 0, 20, 7, 7) { Border = 2, Tiled = true },
            new("gui_atlas", "picture", 0, 20, 7, 7),
        };
        for (int code = 33; code < 127; code++)
        {
            entries.Add(new("gui_atlas", $"font_body_{code}", 0, 0, 4, 7));
            entries.Add(new("gui_atlas", $"font_body_{code}_ring", 0, 0, 6, 9));
            entries.Add(new("gui_atlas", $"font_bold_{code}", 0, 0, 5, 7));
            if (!char.IsLower((char)code)) entries.Add(new("gui_atlas", $"font_small_{code}", 0, 0, 3, 5));
        }
        Sprites.Add(new Texture(size, size, pixels), entries);
    }
}
