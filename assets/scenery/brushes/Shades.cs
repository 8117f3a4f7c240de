namespace Assets;

/// <summary>What scenery does with its ramps of colours, which run from dark to light.</summary>
public static class Shades
{
    /// <summary>Outline of the scenery that stands among the monsters: a little softer than theirs.</summary>
    public static readonly uint SoftInk = Palette.Shadow;

    /// <summary>The whole ramp mixed into one colour: haze, dusk, water. Mixed once here, never pixel by pixel.</summary>
    public static uint[] Towards(this uint[] ramp, uint colour, float part) => [.. ramp.Select(shade => Palette.Mix(shade, colour, part))];

    /// <summary>A colour between two steps of the ramp, for surfaces whose parts differ by less than a step.</summary>
    public static uint Between(this uint[] ramp, int step, int other, float part) => Palette.Mix(ramp.At(step), ramp.At(other), part);
}
