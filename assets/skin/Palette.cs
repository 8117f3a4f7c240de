using Engine;

namespace Assets;

/// <summary>The colours of interface and icons: ramps from dark to light, whose shadows lean to violet and whose lights lean to yellow.</summary>
public static class Palette
{
    public static readonly uint[] Ink = Ramp("1a1020 281a2c 3a2739 513749 735164 9c7784 cbaeae fff3dc");
    public static readonly uint[] Wood = Ramp("3a1d2b 643238 93503f c17a47 e6a95c fbd98f");
    public static readonly uint[] Green = Ramp("163f3c 226b49 3f9a4a 7cc950 c9ee78");
    public static readonly uint[] Gold = Ramp("6b3320 b0621f e79a2b ffd04f fff3ad");
    public static readonly uint[] Blue = Ramp("233062 31579d 3f8dcc 72cbe2 cdf8ea");
    public static readonly uint[] Red = Ramp("54183a 98274a d6464c f78557 ffc78c");
    public static readonly uint[] Plum = Ramp("3a2339 5b3852 835470 ad7b8b d9b0ac");
    public static readonly uint[] Grey = Ramp("31222f 473340 5e4856 78606b 96808a");
    public static readonly uint[] Violet = Ramp("2f1f55 50307f 7b4bb0 ae7ad4 e3b8ee");
    public static readonly uint[] Rose = Ramp("5e1d50 a2376b df6080 f79a97 ffd6bf");
    public static readonly uint[] Steel = Ramp("3f3a55 676580 9897a6 c9cbca f5f4e4");
    public static readonly uint[] Cream = Ramp("8f6a63 c99f7d f0d3a0 fff0cc");

    public static readonly uint Outline = Ink[0];
    public static readonly uint Text = Ink[7];
    public static readonly uint Muted = Picture.Pixel(0xa58590);

    /// <summary>What stands on the ground casts it, half clear.</summary>
    public static readonly uint Shadow = Picture.Pixel(0x241a2e);

    public static readonly (string Name, uint[] Ramp)[] Rarities =
        [("common", Plum), ("rare", Blue), ("epic", Violet), ("legendary", Gold), ("master", Red)];

    // In the character grids every ramp has its letters, from dark to light; '.' stays free.
    private static readonly Dictionary<char, uint> letters = new()
    {
        ['k'] = Outline, ['w'] = Text, ['c'] = Cream[1], ['C'] = Cream[2],
        ['P'] = Wood[1], ['p'] = Wood[2], ['o'] = Wood[3], ['O'] = Wood[4],
        ['m'] = Red[1], ['r'] = Red[2], ['R'] = Red[3], ['q'] = Red[4],
        ['h'] = Gold[1], ['y'] = Gold[2], ['Y'] = Gold[3], ['H'] = Gold[4],
        ['d'] = Green[1], ['g'] = Green[2], ['G'] = Green[3], ['D'] = Green[4],
        ['n'] = Blue[1], ['b'] = Blue[2], ['B'] = Blue[3], ['N'] = Blue[4],
        ['u'] = Violet[1], ['v'] = Violet[2], ['V'] = Violet[3], ['U'] = Violet[4],
        ['e'] = Rose[1], ['f'] = Rose[2], ['F'] = Rose[3], ['E'] = Rose[4],
        ['x'] = Steel[1], ['s'] = Steel[2], ['S'] = Steel[3], ['X'] = Steel[4],
    };

    public static uint[] Ramp(string colours) => [.. colours.Split(' ').Select(colour => Picture.Pixel(Convert.ToUInt32(colour, 16)))];

    public static uint Letter(char letter) =>
        letter == '.' ? 0 : letters.TryGetValue(letter, out uint colour) ? colour : throw new InvalidDataException($"no colour is called '{letter}'");

    /// <summary>The ramp's colour at a step; what lies beyond its ends takes the last one.</summary>
    public static uint At(this uint[] ramp, float step) => ramp[Math.Clamp((int)step, 0, ramp.Length - 1)];

    /// <summary>A colour between two others, for hazes and half steps.</summary>
    public static uint Mix(uint from, uint to, float share)
    {
        uint Channel(int shift) => (uint)MathF.Round((from >> shift & 255) * (1 - share) + (to >> shift & 255) * share) << shift;
        return 255u << 24 | Channel(16) | Channel(8) | Channel(0);
    }

    public static uint Clear(uint colour, int alpha) => colour & 0xffffff | (uint)alpha << 24;
}
