namespace Assets;

public static class CityPavement
{
    private static readonly string[] leaves = [".11/1100/.0.", "11./.10", "1./01"];

    /// <summary>The pavement with fallen leaves, most of them blown against the wall.</summary>
    public static Painting Paint(int period, int height)
    {
        var leaf = CityColours.Land.Leaf;
        // the low sun warms the ground, but not the wall behind it
        var tile = Paving.Slabs(CityColours.Stone.Towards(CityColours.Land.Sky[5], .24f), period, height);
        for (int k = 0; k < 13; k++)
        {
            int x = (int)(Grain.Chance(k, 1, 6) * tile.Period), y = (int)(5 + Grain.Chance(k, 2, 6) * (k < 8 ? 8 : 38));
            tile.Stamp(x, y, leaves[k % 3], [leaf[2], leaf[3 + Grain.Hash(k, 3, 6) % 3]]);
        }
        return tile.Close();
    }
}
