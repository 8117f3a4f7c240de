using static System.MathF;

namespace Assets;

/// <summary>A low reef behind the monsters: fans, tubes and brain coral between rocks.</summary>
public static class CoveReef
{
    private const int Width = 140, Height = 92;
    private static readonly uint[] rose = CoveColours.Rose.Under(.26f), violet = CoveColours.Violet.Under(.16f), green = CoveColours.Kelp.Under(.18f);

    public static Painting Paint(int kind)
    {
        var reef = new Painting(Width, Height);
        Rocks(reef, kind);
        if (kind == 1)
        {
            Fan(reef, 30, 62, rose, 3);
            Tubes(reef, 78, violet, 5);
            Brain(reef, 112, 15, green, kind);
        }
        else
        {
            Brain(reef, 26, 17, rose, kind);
            Fan(reef, 70, 52, green, 8);
            Fan(reef, 118, 66, violet, 11);
        }
        var front = new Form();
        for (int k = 0; k < 10; k++) front.Ball(k * Width / 9f, Height + 2, 11, 11 + Grain.Chance(k, kind + 5) * 6, -.05f);
        return front.Paint(reef, CoveColours.Rock.Under(.06f), 7, 5, kind + 9, .30f, .34f, .16f);
    }

    private static void Fan(Painting reef, float x, float height, uint[] shades, int seed)
    {
        var fan = new Form();
        void Branch(float fromX, float fromY, float angle, float length, float thickness, int fork)
        {
            float toX = fromX + Sin(angle) * length, toY = fromY - Cos(angle) * length;
            fan.Limb((fromX, fromY, thickness), (toX, toY, thickness * .8f), 0, fork);
            if (fork == 3) return;
            Branch(toX, toY, angle - .42f - Grain.Chance(fork, seed) * .2f, length * .72f, thickness * .8f, fork + 1);
            Branch(toX, toY, angle + .42f + Grain.Chance(fork, seed, 3) * .2f, length * .72f, thickness * .8f, fork + 1);
        }
        Branch(x, Height - 8, (Grain.Chance(seed, 1) - .5f) * .2f, height * .36f, 4, 0);
        fan.Paint(reef, shades, 2.4f, 2.6f, seed, .46f, .38f, .12f);
    }

    private static void Brain(Painting reef, float x, float radius, uint[] shades, int seed) =>
        new Form().Ball(x, Height - 10, radius, radius * .85f).Paint(reef, shades, 4.6f, 3, seed + 3, .42f, .42f, .22f);

    private static void Tubes(Painting reef, float x, uint[] shades, int seed)
    {
        var tubes = new Form();
        var mouths = new List<(float X, float Y)>();
        for (int k = 0; k < 5; k++)
        {
            float foot = x + (k - 2) * 7, length = 18 + Grain.Chance(k, seed) * 26;
            tubes.Limb((foot + k - 2, Height - 8 - length, 4.4f), (foot, Height, 3.6f), 0, k % 2);
            mouths.Add((foot + k - 2, Height - 9 - length));
        }
        tubes.Paint(reef, shades, 3, 7, seed, .44f, .4f, .14f);
        foreach (var mouth in mouths) reef.Disc(mouth.X, mouth.Y, 3, 1.6f, shades[0]);
    }

    private static void Rocks(Painting reef, int seed)
    {
        var rocks = new Form();
        for (int k = 0; k < 9; k++)
            rocks.Ball(k * Width / 8f, Height - 4 - Grain.Chance(k, seed) * 8, 15 + Grain.Chance(k, seed, 2) * 5, 16 + Grain.Chance(k, seed, 3) * 8, 0, -20);
        rocks.Paint(reef, CoveColours.Rock.Under(.22f), 7, 5, seed, .34f, .36f, .18f);
    }
}
