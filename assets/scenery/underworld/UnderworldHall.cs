/*
 * Paints one frame of a repeating backdrop, layer by layer from back to front: sky, falls of fire,
 * rock rising from below and hanging from above, then pillars. Each layer covers the ones before
 * it, so the order in Paint decides what stands in front. FireFall and Pillar set single pixels by
 * row and column, shading them from ramps that are mixed once when the class loads.
 */
using static System.MathF;

namespace Assets;

/// <summary>A colonnade before a lake of fire. Only the two falls of fire move: a quarter of their pattern with each of four frames.</summary>
public static class UnderworldHall
{
    private const int Spring = 188, PatternHeight = 32;
    /// <summary>
    /// Static fields are filled in the order they are written, so sky must stay ahead of farRock
    /// and pillar, which are mixed towards its colours.
    /// </summary>
    private static readonly uint[] sky = UnderworldColours.Sky, lava = UnderworldColours.Lava,
        farRock = UnderworldColours.Far.Towards(sky[3], .42f), pillar = UnderworldColours.Rock.Towards(sky[2], .20f);

    public static Painting Paint(int frame)
    {
        var tile = Painting.Seamless(211, 300).Sky(sky, 150, 292);
        FireFall(tile, 64, 9, 1, frame);
        FireFall(tile, 150, 6, 2, frame);
        tile.Clusters(5, 7, 21, (x, y, luck) =>
        {
            float edge = 262 - Grain.Loop(x, tile.Period, 7, 0, 22) * 34 - (luck - .5f) * 8;
            return y > edge ? farRock[y < edge + 4 ? 3 : y < edge + 14 ? 2 : 1] : 0;
        });
        tile.Clusters(5, 9, 23, (x, y, luck) =>
        {
            float edge = 178 + Grain.Loop(x, tile.Period, 9, 0, 24) * 16 + (luck - .5f) * 8;
            return y < edge ? farRock[y > edge - 4 ? 1 : 0] : 0;
        });
        Pillar(tile, 0);
        Pillar(tile, 106);
        return tile.Close();
    }

    private static void FireFall(Painting tile, float x, float half, int seed, int frame)
    {
        for (int y = 120; y < tile.Height; y++)
        {
            float middle = x + (Grain.Smooth(y / 20f, seed, 0, 3) - .5f) * 5;
            // Each frame moves the pattern down 8 rows, so a fifth frame would equal the first. C#
            // remainders keep the sign; adding PatternHeight holds the result in 0 to 31.
            int within = ((y - frame * PatternHeight / 4) % PatternHeight + PatternHeight) % PatternHeight;
            for (int column = (int)(middle - half); column <= middle + half; column++)
            {
                // Two copies of the pattern fade into each other, so that it repeats without a step.
                float part = within / (float)PatternHeight;
                float flame = Grain.Smooth(column / 2.6f, within / 8f, 0, seed * 5) * (1 - part) + Grain.Smooth(column / 2.6f, within / 8f - 4, 0, seed * 5) * part;
                int step = (int)(4.8f - Abs(column - middle) / half * 2.6f + (flame - .5f) * 2.4f);
                tile[column, y] = Palette.Mix(lava[Math.Clamp(step, 1, 5)], sky[4], .34f);
            }
        }
    }

    private static void Pillar(Painting tile, int x)
    {
        for (int y = 0; y < tile.Height; y++)
        {
            // The shaft reaches 13 to each side. Above Spring the width grows with the square of
            // the height: 17 at row 188, 53 at row 155, where pillars 106 apart meet in an arch.
            int half = 13 + (y > 284 ? 6 : y > 272 ? 3 : 0) + (y is > Spring and < 196 ? 4 : 0);
            if (y <= Spring) half += (int)Min(46, (Spring + 2 - y) * (Spring + 2 - y) * .030f + 4);
            for (int across = -half; across <= half; across++)
            {
                float side = across / 13f;
                int step = side < -.66f ? 4 : side < -.12f ? 3 : side < .48f ? 2 : 1;
                if (y <= Spring) step = Math.Clamp(2 - (Spring - y) / 14, 0, 2);
                if (Grain.Cluster(x + across, y, 14, 12, tile.Period, 31).Luck < .13f) step--;
                if (y is 189 or 272 or 284) step = 4;
                // With both deductions step can reach -1, which a plain array index would not
                // survive; hence At.
                if (y is 191 or 274 or 286) step--;
                tile[x + across, y] = pillar.At(step);
            }
        }
    }
}
