/*
 * Paints the scenery of four biomes, as windows and as strips for a map, and the small marks that
 * go with them. Each biome is a row of data: its ramps, a list of tops and a curve. `Height` turns
 * list and curve into a skyline, column by column, and `Window` and `MapFrame` compare each
 * pixel's row with it to choose a colour. `All` hands out functions that paint when called.
 */
using Engine;

namespace Assets;

/// <summary>
/// Windows onto the biome behind every monster, and the small map of the way ahead.
/// Sky, hedge and ground lie in the borders, so one picture fills a window of any size from 34 x 34.
/// </summary>
public sealed class WindowArt : IArtSource
{
    /// <summary>Sky from above, then what stands far away (at most 5 high, to stay in the border), hedge and grass, each light over dark.</summary>
    private sealed record View(string Biome, uint[] Sky, uint[] Hills, uint[] Hedge, uint[] Grass, (int Width, int Height)[] Tops, Func<float, float> Shape);

    /// <summary>
    /// The widths in each list add up to 36, as in 17 + 19, which is also the middle part of a
    /// window between its borders. With another sum the skyline would break where the middle
    /// repeats. The same holds for `hedgeTops`.
    /// </summary>
    private static readonly View[] views =
    [
        new("forest",     Palette.Ramp("86c9cf a8d9cf cce6cb"), Palette.Ramp("79b29b 5f9c99"), Palette.Ramp("6bac6c 43906a"), Palette.Ramp("93c552 63a94a 3f8a49"), [(17, 5), (19, 4)], Dome),
        new("city",       Palette.Ramp("7f86b4 a99fbd d3b3b4"), Palette.Ramp("7f7ea3 5d6793"), Palette.Ramp("577a86 3f5478"), Palette.Ramp("a6b1b3 7c8da0 566884"), [(7, 5), (9, 2), (6, 4), (8, 1), (6, 3)], Gable),
        new("swamp",      Palette.Ramp("62917e 88aa85 aebf8a"), Palette.Ramp("65906f 457568"), Palette.Ramp("6d985a 3f7657"), Palette.Ramp("a5b355 759549 47744b"), [(13, 5), (9, 3), (14, 4)], Canopy),
        new("underworld", Palette.Ramp("6e2b44 9c3c44 cb573f"), Palette.Ramp("66354f 48294a"), Palette.Ramp("59304a 3a2440"), Palette.Ramp("98716a 70525a 4f3c4b"), [(6, 5), (9, 3), (5, 5), (7, 2), (9, 4)], Spire),
    ];

    private static readonly (int, int)[] hedgeTops = [(8, 4), (6, 3), (9, 4), (5, 3), (8, 4)];

    private const int Border = 17, Size = 2 * Border + 36;

    public string Texture => "main";

    public IEnumerable<Art> All()
    {
        foreach (var view in views)
        {
            yield return new(Shelves.Gui, "window_" + view.Biome, () => Window(view)) { Border = Border, Tiled = true };
            yield return new(Shelves.Gui, "map_frame_" + view.Biome, () => MapFrame(view));
        }
        yield return new(Shelves.Gui, "window_shadow", Shadow);
        yield return new(Shelves.Gui, "map_cursor", MapCursor) { Border = 3 };
        yield return new(Shelves.Gui, "map_pointer", () => Drawing.Picture("RRRRR/RqRRr/RRRrr/.rrr./..m..").Outlined());
        for (int frame = 0; frame < 4; frame++)
        {
            int shown = frame;
            yield return new(Shelves.Gui, $"sparkle_{frame}", () => Sparkle(shown));
            yield return new(Shelves.Gui, $"map_sparkles_{frame}", () => MapSparkles(shown));
        }
    }

    private static Picture Window(View view)
    {
        var window = new Picture(Size, Size);
        window.Fill(0, 0, Size, Size, Palette.Outline);
        for (int x = 1; x < Size - 1; x++)
        {
            // Rows are counted from the bottom of a picture 70 high: hills reach up to y 53 at
            // most, the first row of the lower border, and the hedge up to y 57. The grass edge
            // keeps its height for three columns and repeats after 12 x 3 = 36, like the tops.
            int hills = Size - 12 - Height(x, view.Tops, view.Shape), hedge = Size - 9 - Height(x + 5, hedgeTops, Dome), grass = Size - 8 + (int)(Grain.Chance(x / 3 % 12, 3, 3) * 2);
            // The tests go from front to back, so grass hides hedge and hedge hides hills. The sky
            // takes its last shade from y 15, before the middle begins at y 17, so the repeated
            // part has one even colour.
            for (int y = 1; y < Size - 1; y++)
                window[x, y] = y >= grass ? view.Grass[y == grass ? 0 : y >= Size - 3 ? 2 : 1]
                    : y >= hedge ? view.Hedge[y <= hedge + 1 ? 0 : 1]
                    : y >= hills ? view.Hills[y <= hills + 1 ? 0 : 1]
                    : view.Sky[y < 6 ? 0 : y < Border - 2 ? 1 : 2];
        }
        return window;
    }

    /// <summary>Tops side by side. Cut anywhere and repeated, they only look like one top more.</summary>
    private static int Height(int x, (int Width, int Height)[] tops, Func<float, float> shape)
    {
        // `x` may run past the last top but must not be negative, because the remainder would keep
        // its sign.
        x %= tops.Sum(top => top.Width);
        int at = 0;
        while (x >= tops[at].Width) x -= tops[at++].Width;
        // The half pixel keeps the value given to `shape` below 1. In the forest, x 20 lies 3 into
        // the second top: 3.5 / 19 x 2 - 1 is 0.63 without its sign, `Dome` makes it 0.78, and
        // times 4 that rounds to 3.
        return (int)MathF.Round(tops[at].Height * shape(MathF.Abs((x + 0.5f) / tops[at].Width * 2 - 1)));
    }

    // How high a top is at its middle (0) and towards its sides (1).
    private static float Dome(float side) => MathF.Sqrt(1 - side * side);
    private static float Gable(float side) => 1 - 0.14f * side;
    /// <summary>
    /// Stays at full height up to a side of about 0.58, then falls straight to 0, which gives a
    /// flat top with steep ends.
    /// </summary>
    private static float Canopy(float side) => MathF.Min(1, 2.4f * (1 - side));
    private static float Spire(float side) => 1 - 0.9f * side;

    /// <summary>Under the feet of whoever stands in a window.</summary>
    private static Picture Shadow()
    {
        var shadow = new Picture(22, 5);
        for (int y = 0; y < 5; y++)
        {
            // Makes the rows 12, 18, 22, 18 and 12 wide, a flat oval.
            int edge = Math.Abs(y - 2) switch { 0 => 0, 1 => 2, _ => 5 };
            shadow.Row(edge, y, 22 - 2 * edge, Palette.Clear(Palette.Shadow, 102));
        }
        return shadow;
    }

    private static Picture MapFrame(View view)
    {
        const int width = 50, height = 15;
        var frame = new Picture(width, height);
        for (int x = 0; x < width; x++)
        {
            // Even a top of 5 leaves `hills` at 4.5, below the upper band of sky, which ends with
            // y 3. The ground waves between 8.2 and 10.8.
            float hills = 10 - 1.1f * Height(x + 6, view.Tops, view.Shape), ground = 9.5f + 1.3f * MathF.Sin(x * MathF.Tau / 16.7f + 1);
            for (int y = 0; y < height; y++)
                frame[x, y] = x == 0 ? Palette.Outline
                    : y < 4 ? view.Sky[0]
                    : y < hills ? view.Sky[2]
                    : y < ground ? view.Hills[0]
                    : view.Grass[y < 12 ? 0 : 1];
        }
        return frame;
    }

    private static Picture MapCursor()
    {
        const int size = 10;
        var cursor = new Picture(size, size);
        cursor.Fill(0, 0, size, size, Palette.Outline);
        cursor.Fill(1, 1, size - 2, size - 2, Palette.Gold[3]);
        cursor.Row(1, size - 2, size - 2, Palette.Gold[2]);
        // Clears the inside, so that only the outline and one ring of gold remain around what is
        // chosen.
        for (int y = 2; y < size - 2; y++)
            for (int x = 2; x < size - 2; x++) cursor[x, y] = 0;
        return cursor;
    }

    private static Picture Sparkle(int frame)
    {
        string[] frames = ["......./......./......./...H.../......./......./.......", "......./......./...Y.../..YHY../...Y.../......./.......",
            "...Y.../......./...H.../Y.HHH.Y/...H.../......./...Y...", "...Y.../...Y.../......./YY.H.YY/......./...Y.../...Y..."];
        return Drawing.Picture(frames[frame]);
    }

    /// <summary>Two stars beside the pointer and one on it, which shine in turns.</summary>
    private static Picture MapSparkles(int frame)
    {
        // The second and fourth pictures are alike, so a star grows and shrinks again. The three
        // stars are one step apart: frame 3 shows pictures 3, 0 and 1.
        string[] star = ["...../...../..Y../...../.....", "...../..Y../.YHY./..Y../.....", "..Y../..H../YHHHY/..H../..Y..", "...../..Y../.YHY./..Y../....."];
        var stars = new Picture(19, 7);
        stars.Grid(0, 0, star[frame]);
        stars.Grid(7, 0, star[(frame + 1) % star.Length]);
        stars.Grid(14, 1, star[(frame + 2) % star.Length]);
        return stars;
    }
}
