/*
 * Turns a strip of forest into a glowing oval door by recolouring it pixel by pixel. Paint hands
 * each forest pixel to Shade, which chooses a colour by its Distance from the door's middle. The
 * border is drawn last, so that the shading does not tint it.
 */
using Engine;

namespace Assets;

/// <summary>A door of light that stands open in the last forest of a dimension.</summary>
public sealed class GateArt : IArtSource
{
    private const int Width = 254, Height = 62, Middle = Width / 2, Heart = 31;

    public string Texture => "main";

    public IEnumerable<Art> All() => [new(Shelves.Gui, "gate", Paint)];

    private static Picture Paint()
    {
        var gate = Vista.Forest(Width, Height, 94, ForestColours.Forest).Picture;
        for (int y = 0; y < Height; y++)
            for (int x = 0; x < Width; x++)
                gate[x, y] = Shade(gate[x, y], x, y);
        gate.Row(0, 0, Width, Palette.Outline);
        gate.Row(0, Height - 1, Width, Palette.Outline);
        gate.Column(0, 0, Height, Palette.Outline);
        gate.Column(Width - 1, 0, Height, Palette.Outline);
        return gate;
    }

    /// <summary>From the inside: flickering light, a dark seam, the stone frame, and the forest that pales around it.</summary>
    private static uint Shade(uint forest, int x, int y)
    {
        var light = Palette.Violet;
        // The bands are tested from the inside outwards, so each test relies on the ones before it
        // having returned.
        float far = Distance(x, y, 20, 25);
        if (far < 0.86f)
        {
            float flicker = Grain.Cluster(x, y, 3.2f, 2.4f, 256, 7).Luck;
            // Near the heart the first term is already about 4.4, and a flicker of 0.6 would make
            // the index 5; the clamp keeps it within the five colours.
            return light[Math.Clamp((int)((1 - Distance(x, y, 17, 22)) * 4.4f + flicker * 1.2f), 0, 4)];
        }
        if (far < 0.92f) return Palette.Steel[0];
        if (far < 1.1f) return Palette.Steel[x < Middle ? 3 : 2];
        if (far < 1.25f) return Palette.Outline;
        return Palette.Mix(forest, light[0], far > 9 ? 0.62f : far > 4 ? 0.45f : 0.25f);
    }

    /// <summary>
    /// The sum stays squared: 1 lies on the ellipse itself, 4 at twice its radii and 9 at three
    /// times.
    /// </summary>
    private static float Distance(int x, int y, float across, float down) =>
        MathF.Pow((x + 0.5f - Middle) / across, 2) + MathF.Pow((y + 0.5f - Heart) / down, 2);
}
