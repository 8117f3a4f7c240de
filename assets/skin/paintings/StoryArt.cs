/*
 * Paints three large forest scenes and adds the pictures of StoryLights. Evening and Burning tint
 * the day's colours through Tinted and set the same pair of trees through Framed; Morning keeps
 * the day's colours under a new sky and has a tree of its own on the left. Each scene ends with
 * the foreground, which must come last to lie before all else.
 */
using Engine;

namespace Assets;

/// <summary>The lands of the opening story, told without words: a quiet evening, what a falling star does to it, and the morning on which somebody sets out. Who lives there comes and goes.</summary>
public sealed class StoryArt : IArtSource
{
    private const int Width = 270, Height = 480, Sill = 400;

    private static readonly uint dusk = Palette.Ramp("2b2a5c")[0], glow = Palette.Ramp("8e3a49")[0];

    public string Texture => "story";

    public IEnumerable<Art> All() =>
    [
        new("story", "story_0", Evening),
        new("story", "story_1", Burning),
        new("story", "story_2", Morning),
        .. StoryLights.All(),
    ];

    /// <summary>
    /// The two strengths are separate: sky rules sky, clouds and mountains, part rules the rest.
    /// Evening, with 0.45 and 0.62, moves the mountains by 0.558 and the far wood by 0.495.
    /// </summary>
    private static Landscape Tinted(uint colour, float part, float sky)
    {
        var day = ForestColours.Forest;
        return new()
        {
            Sky = day.Sky.Towards(colour, sky), Cloud = day.Cloud.Towards(colour, sky * 0.9f), Mountain = day.Mountain.Towards(colour, sky * 0.9f), Far = day.Far.Towards(colour, part * 1.1f),
            Middle = day.Middle.Towards(colour, part), Leaf = day.Leaf.Towards(colour, part), Bark = day.Bark.Towards(colour, part), Grass = day.Grass.Towards(colour, part), Path = day.Path.Towards(colour, part),
        };
    }

    private static Vista Framed(Landscape land, int shift) => Vista.Forest(Width, Height, Sill, land, shift)
        .Stand(LeafyTree.LowCrowned(land).Picture, -2, 194)
        .Stand(LeafyTree.HighCrowned(land).Picture, 274, 194);

    private static Picture Evening()
    {
        var land = Tinted(dusk, 0.45f, 0.62f);
        var vista = Stars(Framed(land, 20));
        // The house goes over the stars. The 66 is the height given in House, so its foot comes to
        // row 345, 55 above the sill; change both together.
        return vista.Lay(House(), 34, Sill - 55 - 66).Foreground(land, Sill - 12).Picture;
    }

    private static Picture House()
    {
        var house = new Picture(92, 66);
        // Drawn before the house, so that the roof can cover its lower end.
        house.Chimney(62, 4, 18);
        house.House(46, 66, 62, 34, 26, Palette.Red, 3);
        house.Door(20, 66, 19);
        house.Pane(40, 39);
        house.Pane(58, 39);
        return house.Outlined();
    }

    private static Vista Stars(Vista vista)
    {
        // The power draws the stars towards the top: a chance of 0.5 gives row 87 instead of 115.
        for (int i = 0; i < 70; i++)
        {
            int x = (int)(Grain.Chance(i, 1, 8) * Width), y = (int)(MathF.Pow(Grain.Chance(i, 2, 8), 1.4f) * 230);
            // Lower than row 60, stars stay between the trees: (30, 40) is kept, (30, 100) is
            // dropped. Spark reads only the entries from 2 on, so the first two colours may be 0.
            if (x > 60 && x < 205 || y < 60) vista.Picture.Spark(x, y, i % 9 == 0 ? 2 : 1, [0, 0, Palette.Violet[3], Palette.Violet[4], Palette.Text]);
        }
        return vista;
    }

    /// <summary>Red light behind the hills.</summary>
    private static Picture Burning()
    {
        // The vista gets its own sky and clouds, so there the 0.5 shows only in the mountains, as
        // 0.45.
        var land = Tinted(glow, 0.42f, 0.5f) with { Sky = Palette.Ramp("1a1636 2a1a3c 47203f 6e2b44 9c3c44 cb573f ee8345") };
        return Framed(land with { Cloud = Palette.Ramp("5a2645 8e3a49 b04a48") }, 90).Foreground(land, Sill - 12).Picture;
    }

    private static Picture Morning()
    {
        var land = ForestColours.Forest with { Sky = Palette.Ramp("5f7fb8 86a0c9 b7b6cf e3c3bd f6d3a6 fbe3ac fff0cc") };
        return Vista.Forest(Width, Height, Sill, land, 150)
            .Stand(ForestMiddleTree.Paint(land).Picture, 60, 143)
            .Stand(LeafyTree.HighCrowned(land).Picture, 274, 194)
            .Foreground(land, Sill - 12).Picture;
    }
}
