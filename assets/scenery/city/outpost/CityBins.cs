namespace Assets;

/// <summary>What waits at the house fronts to be fetched.</summary>
public static class CityBins
{
    private static readonly uint[] iron = CityColours.Iron, brown = Palette.Ramp("3a1d2b 642f3a 93483f c17247 e6a95c"), blue = Palette.Ramp("2a2450 3c3f74 55659a 7f97ba b4c8cf");

    public static Painting Dumpster(int kind)
    {
        var colours = kind switch { 1 => CityColours.Boards, 2 => brown, _ => blue };
        bool open = kind == 2;
        int rim = open ? 13 : 9;
        var bin = new Painting(58, 46);
        for (int y = rim + 1; y < 43; y++)
            for (int x = 2 + (y - rim - 1) / 9; x < 56 - (y - rim - 1) / 9; x++)
            {
                int step = (x < 6 ? 3 : x > 46 ? 1 : 2) + (x % 12 == 8 ? -1 : x % 12 == 9 ? 1 : 0);
                bin[x, y] = colours[y > 39 ? 0 : y == rim + 10 ? 3 : step];
            }
        if (open) new Form().Ball(18, 11, 11, 9).Ball(36, 13, 12, 9, 0, 1).Limb((18, 3, 1.8f), (16, 1, 2.4f)).PaintSmooth(bin, iron[..5], .30f);
        else
        {
            bin.Polygon(colours[3], (2, rim), (12, rim - 7), (56, rim - 7), (57, rim));
            bin.Polygon(colours[2], (30, rim), (34, rim - 7), (56, rim - 7), (57, rim));
            bin.Row(12, rim - 7, 44, colours[4]);
        }
        bin.Block(0, rim, 58, 4, colours, 3);
        bin.Fill(7, 43, 5, 3, iron[0]);
        bin.Fill(46, 43, 5, 3, iron[0]);
        return bin;
    }

    public static Painting Bags()
    {
        var bags = new Painting(44, 27);
        new Form().Ball(13, 17, 12, 10).Ball(31, 18, 12, 9).Ball(22, 12, 9, 9, .05f, 4).Limb((13, 8, 2), (12, 4, 2.6f)).Limb((31, 9, 2), (33, 6, 2.4f))
            .PaintSmooth(bags, iron[..5], .28f);
        foreach (var (x, y) in ((int, int)[])[(8, 12), (27, 14), (18, 7)]) bags.Stamp(x - 1, y, ".444/4.../4.../4...", iron);
        return bags.Grounded(iron[0]);
    }
}
