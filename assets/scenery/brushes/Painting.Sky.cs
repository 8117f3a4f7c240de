/*
 * Lays a banded sky and shaded clouds straight onto the painting's pixels, so Sky, which
 * overwrites every pattern column, has to run before Cloud.
 */
namespace Assets;

public sealed partial class Painting
{
    /// <summary>Bands of sky between two rows, with streaky edges instead of a gradient.</summary>
    public Painting Sky(uint[] ramp, float top, float horizon)
    {
        for (int y = 0; y < Height; y++)
            for (int x = 0; x < Columns; x++)
            {
                // Noise sampled at x / 32 and y / 3 changes about ten times slower across than
                // down, so the band edges break into flat streaks.
                float band = (y - top) / (horizon - top) * ramp.Length + (Grain.Smooth(x / 32f, y / 3f, Columns / 32, 5) - .5f) * .9f;
                this[x, y] = ramp.At((int)MathF.Floor(band));
            }
        return this;
    }

    /// <summary>A flat-bottomed cloud of three shades: its centre, foot and width.</summary>
    public void Cloud(int centre, int foot, int width, uint[] shades, int seed)
    {
        int puffs = width / 7 + 2;
        // Shade is the outer loop, so the lighter discs of all puffs land over the darker ones and
        // no puff's base hides its neighbour's light.
        for (int shade = 0; shade < 3; shade++)
            for (int k = 0; k < puffs; k++)
            {
                float along = (k + .5f) / puffs, radius = (4 + Grain.Chance(k, seed) * 5) * (.55f + 1.1f * MathF.Sin(along * 3.14f));
                float x = centre - width / 2f + along * width, y = foot - radius * .55f;
                float inset = shade switch { 0 => 0, 1 => 2.2f, _ => 4.6f }, lit = radius - inset * .75f;
                // A small puff has no room for the inner shades: radius 3 gives 3 - 3.45 = -.45,
                // which squared below would still paint.
                if (lit <= 0) continue;
                for (int row = (int)(y - radius); row <= foot; row++)
                    for (int column = (int)(x - radius); column <= x + radius; column++)
                    {
                        float right = column - x, down = (row - y) * 1.15f, litRight = right + inset * .5f, litDown = down + inset * .9f;
                        if (litRight * litRight + litDown * litDown < lit * lit && right * right + down * down < radius * radius) this[column, row] = shades[shade];
                    }
            }
    }
}
