namespace Assets;

/// <summary>A strip of teal moss where the monsters walk, and dark stone below it.</summary>
public static class DreamGround
{
    private static readonly uint[] moss = DreamColours.Moss, stone = DreamColours.Stone;

    public static Painting Moss()
    {
        var tile = Painting.Seamless(256, 46);
        return tile.Clusters(4, 5, 3, (x, y, luck) =>
        {
            float upper = 4 + Grain.Loop(x, tile.Period, 20, 0, 5) * 7 - (luck - .5f) * 5, lower = tile.Height - 7 + Grain.Loop(x, tile.Period, 15, 0, 8) * 6 + (luck - .5f) * 5;
            if (y < upper || y > lower) return 0;
            float trodden = MathF.Max(0, 1 - MathF.Abs(y - 25) / 12f);
            float level = 2.6f + (y - upper < 3 ? 1.2f : 0) + trodden * 1.3f + (Grain.Loop(x, tile.Period, 9, y / 10f, 6) - .5f) * 1.1f + (luck - .5f) * .4f;
            int step = Math.Clamp((int)level, 1, 5);
            return level - step < .3f && y - upper > 3 ? moss.Between(step, step - 1, .4f) : moss[step];
        }).Close();
    }

    public static Painting Stone()
    {
        var tile = Painting.Seamless(256, 190);
        tile.Clusters(7, 4, 4, (x, y, luck) =>
        {
            float level = 2.6f - y / 55f + (Grain.Loop(x, tile.Period, 9, y / 10f, 6) - .5f) * 1.1f + (luck - .5f) * .3f;
            int step = Math.Clamp((int)level, 0, 4);
            return level - step < .35f && step > 0 ? stone.Between(step, step - 1, .5f) : stone[step];
        });
        for (int k = 0; k < 12; k++)
            tile.Stamp((int)(Grain.Chance(k, 1, 9) * tile.Period), (int)(4 + Grain.Chance(k, 2, 9) * 60), k % 2 == 0 ? ".4./454/.4." : "44/33", DreamColours.Flesh);
        return tile.Close();
    }
}
