using System.Globalization;
using Engine;

namespace Assets;

/// <summary>Ramps of colours, from dark to light. Shadows turn to violet and lights to yellow; nothing is darkened with black.</summary>
public static class Shades
{
    public static readonly uint Ink = Colour(0x1a1020), SoftInk = Colour(0x241a2e), Cream = Colour(0xfff0cc), Light = Colour(0xfff3dc);

    /// <summary>Lamps, windows and gilding.</summary>
    public static readonly uint[] Warm = Of("6b3320 b0621f e79a2b ffd04f fff3ad");

    public static readonly uint[] Red = Of("54183a 98274a d6464c f78557 ffc78c"), Blue = Of("233062 31579d 3f8dcc 72cbe2 cdf8ea"),
        Green = Of("163f3c 226b49 3f9a4a 7cc950 c9ee78"), Violet = Of("2f1f55 50307f 7b4bb0 ae7ad4 e3b8ee"),
        Wood = Of("3a1d2b 643238 93503f c17a47 e6a95c fbd98f"), Steel = Of("3f3a55 676580 9897a6 c9cbca f5f4e4");

    public static uint[] Of(string colours) => [.. colours.Split(' ').Select(colour => Colour(uint.Parse(colour, NumberStyles.HexNumber, CultureInfo.InvariantCulture)))];

    public static uint Colour(uint rgb, int alpha = 255) => Picture.Pixel(rgb, alpha);

    /// <summary>Opaque, whatever went in.</summary>
    public static uint Mix(uint from, uint to, float part)
    {
        uint Channel(int shift) => (uint)Math.Round((from >> shift & 255) * (1 - part) + (to >> shift & 255) * part) << shift;
        return 0xff000000 | Channel(16) | Channel(8) | Channel(0);
    }

    /// <summary>The whole ramp mixed into one colour: haze, dusk, water. Mixed once here, never pixel by pixel.</summary>
    public static uint[] Towards(this uint[] ramp, uint colour, float part) => [.. ramp.Select(shade => Mix(shade, colour, part))];

    /// <summary>A colour between two steps of the ramp, for surfaces whose parts differ by less than a step.</summary>
    public static uint Between(this uint[] ramp, int step, int other, float part) =>
        Mix(ramp.At(step), ramp.At(other), part);

    /// <summary>The step, or the nearest one there is.</summary>
    public static uint At(this uint[] ramp, int step) => ramp[Math.Clamp(step, 0, ramp.Length - 1)];
}
