using static System.MathF;

namespace Assets;

/// <summary>Puffs rise from the picture's lower edge, drift to the right, grow and fall apart. After the last frame each is where the next one was.</summary>
public static class ChimneySmoke
{
    public const int Frames = 10;
    private const int Puffs = 3, Height = 42;

    /// <summary>Dark enough below to stand out from a pale sky.</summary>
    private static readonly uint[] shades = [Palette.Steel[2], Palette.Steel[3], Palette.Steel[4]];

    public static Painting Paint(int frame)
    {
        var smoke = new Painting(58, Height);
        for (int puff = Puffs - 1; puff >= 0; puff--)
        {
            float age = (puff + frame / (float)Frames) / Puffs, x = 7 + Pow(age, 1.6f) * 40, y = Height - 4 - Pow(age, .7f) * (Height - 13);
            float radius = 2.5f + 5.5f * Sin(Min(1, age * 1.6f) * 1.57f) * (1 - age * age * .8f);
            foreach (var (right, down, size) in ((float, float, float)[])[(0, 0, 1), (-.9f, .4f, .65f), (.9f, .2f, .7f)])
            {
                // It falls apart at the end.
                if (age > .85f && size > .9f) continue;
                float left = x + right * radius, top = y + down * radius, lit = radius * size;
                smoke.Disc(left, top, lit, lit * .85f, shades[0]);
                smoke.Disc(left - lit * .12f, top - lit * .25f, lit * .85f, lit * .65f, shades[1]);
                if (lit > 2) smoke.Disc(left - lit * .25f, top - lit * .4f, lit * .5f, lit * .35f, shades[2]);
            }
        }
        return smoke;
    }
}
