namespace Assets;

/// <summary>The calm band behind the monsters. It hides the feet of all trees that stand farther off.</summary>
public static class Hedge
{
    public static Painting Paint(Landscape land)
    {
        const int bushes = 15;
        var tile = Painting.Seamless(256, 40);
        var hedge = new Foliage();
        for (int k = 0; k < bushes; k++)
        {
            float radius = 9 + Grain.Chance(k, 1, 71) * 8;
            hedge.Clump((k + .1f + .8f * Grain.Chance(k, 2, 71)) * tile.Period / bushes, tile.Height - 6 - radius * .25f - Grain.Chance(k, 4, 71) * 5,
                radius, (Grain.Chance(k, 3, 71) - .5f) * .1f);
        }
        hedge.Paint(tile, land.Middle, 4.3f, 2.8f, 77, tile.Height - 30, tile.Height + 4);
        return tile.Close();
    }
}
