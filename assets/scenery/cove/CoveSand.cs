using static System.MathF;

namespace Assets;

/// <summary>The sea floor: flat sand with single short ripples and a few shells.</summary>
public static class CoveSand
{
    private static readonly uint[] sand = CoveColours.Sand;

    public static Painting Paint()
    {
        var tile = Painting.Seamless(256, 126);
        tile.Clusters(17, 3.2f, 5, (x, y, luck) =>
        {
            float below = y - 1 - Grain.Loop(x, tile.Period, 9, 0, 4) * 3;
            if (below < 0) return 0;
            float level = 2.75f + Grain.Loop(x, tile.Period, 5, y / 15f, 6) - .5f + (luck - .5f) * .25f
                - (below < 3 ? .8f : 0) + (y is > 18 and < 38 ? .2f : 0) - Math.Clamp((y - 50) / 30f, 0, 1.4f);
            int step = Math.Clamp((int)level, 0, 4);
            return level - step < .25f && step > 0 ? sand.Between(step, step - 1, .45f) : sand[step];
        });
        Ripples(tile);
        for (int k = 0; k < 7; k++)
        {
            int x = (int)(Grain.Chance(k, 1, 9) * tile.Period), y = (int)(44 + Grain.Chance(k, 2, 9) * 30);
            tile.Stamp(x, y, k % 3 == 0 ? "..3../.343./33433/.3.3." : ".44./4344/.33.", CoveColours.Rose);
        }
        return tile.Close();
    }

    private static void Ripples(Painting tile)
    {
        for (int row = 0; row < 16; row++)
            for (int column = 0; column < 8; column++)
            {
                if (Grain.Chance(column, row, 31) < .62f) continue;
                int left = (int)(column * 32 + Grain.Chance(column, row, 32) * 26), middle = (int)(8 + row * 7 + Grain.Chance(column, row, 33) * 4);
                int length = 9 + (int)(Grain.Chance(column, row, 34) * 13);
                for (int i = 0; i < length; i++)
                {
                    int x = left + i, y = middle - (int)Round(1.6f * Sin(i * 3.14f / length));
                    if (!tile.Filled(x, y)) continue;
                    int found = Array.IndexOf(sand, tile[x, y]), step = found < 0 ? 2 : found;
                    tile[x, y] = sand.At(step - 1);
                    if (i > 1 && i < length - 2) tile[x, y - 1] = sand.At(step + 1);
                }
            }
    }
}
