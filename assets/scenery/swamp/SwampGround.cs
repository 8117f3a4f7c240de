/*
 * Paints the marsh as a seamless tile: a meadow with five elliptical pools laid over it.
 */
namespace Assets;

/// <summary>Marsh grass with a path, and pools that mirror the sky.</summary>
public static class SwampGround
{
    public static Painting Paint()
    {
        var land = SwampColours.Land;
        var tile = Painting.Seamless(256, 104).Lay(Meadow.Paint(land, 104, 18, 40), 0, 0);
        foreach (var (middle, row, half) in ((float, float, int)[])[(40, 55, 26), (150, 62, 34), (222, 50, 16), (96, 10, 17), (196, 11, 22)])
            for (int y = (int)row - 5; y <= row + 5; y++)
                for (int x = (int)middle - half; x <= middle + half; x++)
                {
                    var at = Grain.Cluster(x, y, 5, 1.6f, tile.Period, 7);
                    // Testing the cluster's centre instead of the pixel gives the pools ragged
                    // edges. In the first pool a centre at (40, 51) has a distance of .76, beyond
                    // .74 and above the middle, so it becomes dark bank.
                    float across = (at.X - middle) / half, down = (at.Y - row) / (row < 20 ? 3.2f : 4.6f), distance = across * across + down * down;
                    if (distance <= 1) tile[x, y] = distance > .74f && at.Y < row ? land.Grass[0] : land.Sky[at.Luck < .22f ? 4 : at.Luck < .6f ? 3 : 2];
                }
        return tile.Close();
    }
}
