namespace Assets;

/// <summary>Dusk with first stars and a thin moon, and the dark trees around the fairground.</summary>
public static class CarnivalSky
{
    private static readonly uint[] sky = CarnivalColours.Sky, tree = CarnivalColours.Tree;

    public static Painting Sky()
    {
        var tile = Painting.Seamless(384, 270).Sky(sky, 20, 200);
        for (int k = 0; k < 44; k++)
        {
            int x = (int)(Grain.Chance(k, 1) * tile.Period), y = (int)(Grain.Chance(k, 2) * 150);
            if (k % 11 == 0) tile.Stamp(x - 1, y - 1, ".4./4.4/.4.", sky);
            tile[x, y] = k % 4 == 0 ? Palette.Text : sky[5];
        }
        tile.Disc(300, 92, 13, 13, Palette.Cream[3]);
        tile.Disc(304, 89, 11, 11, sky[2]);
        return tile.Close();
    }

    /// <summary>They drift alone: moon and stars stay.</summary>
    public static Painting Clouds()
    {
        var tile = Painting.Seamless(384, 60);
        tile.Cloud(70, 40, 90, CarnivalColours.Cloud, 3);
        tile.Cloud(240, 28, 110, CarnivalColours.Cloud, 8);
        tile.Cloud(330, 54, 60, CarnivalColours.Cloud, 5);
        return tile.Close();
    }

    public static Painting Trees()
    {
        const int trees = 17, foot = 58;
        var tile = Painting.Seamless(256, 98);
        var line = new Foliage();
        for (int k = 0; k < trees; k++) line.Clump((k + Grain.Chance(k, 1)) * tile.Period / trees, foot - Grain.Chance(k, 2) * 16, 13 + Grain.Chance(k, 3) * 9);
        line.Paint(tile, tree, 4, 3, 5, 24, 120);
        tile.Fill(0, foot, tile.Period, tile.Height - foot, tree[0]);
        return tile.Close();
    }
}
