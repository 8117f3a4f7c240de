using static System.MathF;

namespace Assets;

/// <summary>A low sun behind towers; gables with lit windows and autumn trees before them. The roofs stand higher than the fence that is built along most streets.</summary>
public static class CitySkyline
{
    private enum Roof { WaterTank, Gable, Steps, Dome, Flat }

    private static readonly Roof[] towerRoofs = [Roof.Steps, Roof.WaterTank, Roof.Dome, Roof.WaterTank, Roof.Flat],
        houseRoofs = [Roof.Gable, Roof.Flat, Roof.Gable, Roof.WaterTank, Roof.Gable];

    /// <summary>Down to where the houses hide it.</summary>
    public static Painting Sky()
    {
        var tile = Painting.Seamless(384, 152);
        var land = CityColours.Land;
        tile.Sky(land.Sky, 40, 196);
        tile.Disc(128, 130, 21, 21, Palette.Mix(land.Sky[6], land.Sky[5], .35f));
        tile.Disc(128, 130, 18, 18, land.Sky[6]);
        return tile.Close();
    }

    /// <summary>They drift between the sun and the towers.</summary>
    public static Painting Clouds()
    {
        var tile = Painting.Seamless(384, 90);
        var shades = CityColours.Land.Cloud;
        tile.Cloud(250, 66, 90, shades, 3);
        tile.Cloud(40, 84, 64, shades, 8);
        tile.Cloud(150, 76, 70, shades, 5);
        tile.Cloud(330, 30, 80, shades, 11);
        return tile.Close();
    }

    public static Painting Paint()
    {
        var tile = Painting.Seamless(384, 300);
        var land = CityColours.Land;
        Towers(tile, land.Far.Towards(land.Sky[5], .50f));
        Houses(tile, land.Far.Towards(land.Sky[4], .16f));
        Trees(tile, land);
        return tile.Close();
    }

    private static void Towers(Painting tile, uint[] shades)
    {
        for (int k = 0, x = 0; x < tile.Period - 12; k++)
        {
            int width = Math.Min(18 + (int)(Grain.Chance(k, 1, 7) * 14), tile.Period - x), top = k is 3 or 10 ? 96 : (int)(112 + Grain.Chance(k, 2, 7) * 34);
            Building(tile, x, width, top, shades, towerRoofs[Grain.Hash(k, 3, 7) % 5], 7, .20f, Palette.Mix(Palette.Gold[3], shades[3], .35f));
            x += width + (Grain.Chance(k, 4, 7) < .3f ? 7 : 0);
        }
    }

    private static void Houses(Painting tile, uint[] shades)
    {
        const int start = 9;
        for (int k = 0, x = start; x < tile.Period + start - 8; k++)
        {
            int width = Math.Min(24 + (int)(Grain.Chance(k, 1, 9) * 16), tile.Period + start - x), top = (int)(134 + Grain.Chance(k, 2, 9) * 16);
            Building(tile, x, width, top, shades, houseRoofs[Grain.Hash(k, 3, 9) % 5], 9, .46f, Palette.Mix(Palette.Gold[3], shades[3], .12f));
            x += width;
        }
    }

    /// <summary>A block with a lit left face, a shaded right one, and windows by chance.</summary>
    private static void Building(Painting tile, int x, int width, int top, uint[] shades, Roof roof, int seed, float lit, uint lamp)
    {
        int face = width * 5 / 8;
        tile.Fill(x, top, face, tile.Height - top, shades[2]);
        tile.Fill(x + face, top, width - face, tile.Height - top, shades[1]);
        tile.Row(x, top, face, shades[3]);
        tile.Column(x, top, tile.Height - top, shades[3]);
        PaintRoof(tile, x, width, face, top, shades, roof);

        for (int y = top + 5; y < tile.Height - 6; y += 9)
            for (int across = 4; across < width - 5; across += 7)
            {
                bool onCorner = across < face && across + 3 > face;
                float luck = Grain.Chance(across + x, y, seed);
                if (!onCorner && luck < .72f) tile.Fill(x + across, y, 3, 4, luck < lit ? lamp : shades[across < face ? 1 : 0]);
            }
    }

    private static void PaintRoof(Painting tile, int x, int width, int face, int top, uint[] shades, Roof roof)
    {
        int half = width / 2;
        switch (roof)
        {
            case Roof.WaterTank:
                tile.Fill(x - 1, top - 2, width + 2, 2, shades[3]);
                tile.Fill(x + face, top - 2, width - face + 1, 2, shades[2]);
                tile.Stamp(x + width / 3 - 1, top - 12, "3333333333/.22211111./.22211111./.22211111./.22211111./.22211111./.22211111./.22211111./..0....0../..0....0..", shades);
                break;
            case Roof.Gable:
                for (int y = 0; y < half; y++)
                    for (int across = half - y; across <= half + y; across++)
                        tile[x + across - width % 2, top - half + y] = shades[across < half + y * .25f ? 1 : 0];
                tile.Fill(x + width * 3 / 4 - 2, top - half / 2 - 5, 4, 8, shades[1]);
                tile.Row(x + width * 3 / 4 - 3, top - half / 2 - 6, 6, shades[2]);
                break;
            case Roof.Steps:
                for (int step = 1; step < 4; step++)
                {
                    int inset = width * step / 8, left = (width - 2 * inset) * 5 / 8;
                    tile.Fill(x + inset, top - step * 6, width - 2 * inset, 6, shades[1]);
                    tile.Fill(x + inset, top - step * 6, left, 6, shades[2]);
                    tile.Row(x + inset, top - step * 6, left, shades[3]);
                }
                tile.Column(x + half, top - 30, 12, shades[2]);
                break;
            case Roof.Dome:
                for (int y = 0; y < half; y++)
                {
                    int reach = (int)Sqrt(width * width / 4f - (width / 2f - y) * (width / 2f - y));
                    for (int across = -reach; across < reach; across++) tile[x + half + across, top - half + y] = shades[across < -reach / 3 ? 3 : across < reach / 3 ? 2 : 1];
                }
                tile.Column(x + half, top - half - 7, 8, shades[2]);
                break;
            default:
                for (int y = 0; y < 9; y++) tile.Row(x + y / 3, top - 9 + y, width - 2 * (y / 3), shades[y == 0 ? 1 : 0]);
                break;
        }
    }

    private static void Trees(Painting tile, Landscape land)
    {
        var trees = new Foliage();
        foreach (var (x, y, clumps) in ((int, int, int)[])[(52, 154, 5), (178, 158, 4), (262, 152, 5), (350, 158, 4)])
            for (int k = 0; k < clumps; k++)
                trees.Clump(x + (k - clumps / 2) * 8 + Grain.Chance(k, x) * 4, y + Grain.Chance(k, x, 2) * 8 - (k == clumps / 2 ? 6 : 0), 10 + Grain.Chance(k, x, 3) * 3);
        trees.Paint(tile, land.Leaf[1..6].Towards(land.Sky[4], .22f), 3.8f, 2.8f, 12, 134, 193);
    }
}
