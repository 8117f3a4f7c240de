using static System.MathF;

namespace Assets;

/// <summary>Puffs rise from the picture's lower edge, drift to the right, grow and fall apart. After the last frame each is where the next one was.</summary>
public static class ChimneySmoke
{
    public const int Frames = 10;
    private const int Puffs = 3, Height = 44;

    private static readonly uint[] shades = [Palette.Steel[2], Palette.Steel[3], Palette.Steel[4]];

    public static Painting Paint(int frame)
    {
        var smoke = new Painting(30, Height);
        for (int puff = Puffs - 1; puff >= 0; puff--)
        {
            float age = (puff + frame / (float)Frames) / Puffs, x = 7 + age * age * 15 + Sin(age * 9) * 1.5f, y = Height - 4 - age * (Height - 10);
            float radius = 2 + 4.5f * Sin(Min(1, age * 1.6f) * 1.57f) * (1 - age * age * .75f);
            foreach (var (right, down, size) in ((float, float, float)[])[(0, 0, 1), (-.8f, .5f, .6f), (.8f, -.4f, .65f)])
            {
                // It falls apart at the end.
                if (age > .85f && size > .9f) continue;
                float left = x + right * radius, top = y + down * radius, lit = radius * size;
                smoke.Disc(left, top, lit, lit * .85f, shades[0]);
                smoke.Disc(left - lit * .12f, top - lit * .2f, lit * .8f, lit * .65f, shades[1]);
                if (lit > 2) smoke.Disc(left - lit * .25f, top - lit * .35f, lit * .45f, lit * .35f, shades[2]);
            }
        }
        return smoke;
    }
}
