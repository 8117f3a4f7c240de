using static System.MathF;

namespace Assets;

/// <summary>A passage between two houses. Stone piers on both sides make a window that they cut off seem to go on behind them.</summary>
public static class CityArchway
{
    private const int Width = 121, Half = 34, Top = 160, Spring = 196, Ground = CityFacade.Ground;
    private static readonly uint[] brick = CityColours.Brick, stone = CityColours.Stone, iron = CityColours.Iron;

    /// <summary>A dark yard behind a gate, with one lamp.</summary>
    public static Painting Gate()
    {
        var house = Front(11, lit: false);
        Opening(house.Painting, (x, y) =>
        {
            if (y > Ground - 9) return stone[y > Ground - 7 ? 1 : 0];
            var at = Grain.Cluster(x + 99, y, 6, 4, 0, 8);
            float fromLamp = Sqrt((at.X - 99) * (at.X - 99) + (at.Y - 206) * (at.Y - 206) * 1.3f);
            return fromLamp < 15 ? Palette.Mix(brick[0], Palette.Gold[2], .40f) : fromLamp < 27 ? Palette.Mix(brick[0], Palette.Gold[1], .26f) : brick[0];
        });
        house.Lamp(Width / 2, 200);
        for (int x = Width / 2 - Half + 3; x < Width / 2 + Half; x += 9)
        {
            house.Painting.Fill(x, 214, 2, 36, iron[1]);
            house.Painting[x, 213] = iron[3];
        }
        foreach (int y in (ReadOnlySpan<int>)[222, 242]) house.Painting.Fill(Width / 2 - Half, y, Half * 2 + 1, 2, iron[1]);
        return house.Painting;
    }

    /// <summary>Steps that lead up to a view over the roofs.</summary>
    public static Painting Stairs()
    {
        var house = Front(16, lit: true);
        var land = CityColours.Land;
        var roofs = land.Far.Towards(land.Sky[5], .35f);
        Opening(house.Painting, (x, y) =>
        {
            int step = Ground - 1 - y;
            if (step < 24) return stone[5 - step % 6 is var fromTop && fromTop < 1 ? 4 : fromTop < 3 ? 3 : 1];
            int column = x + 99, roof = (int)(214 - Grain.Chance(column / 11, 2) * 18);
            int inHouse = column % 11, gable = roof - 4 + Math.Abs(inHouse - 5);
            if (y < gable) return land.Sky.At((int)(2 + (y - 150) / 70f * 5));
            bool isLit = y > roof + 2 && inHouse is 2 or 3 or 7 or 8 && (y - roof) % 6 < 3 && Grain.Chance(column / 11 * 2 + inHouse / 5, (y - roof) / 6) < .45f;
            return y < roof + 1 ? roofs[0] : isLit ? Palette.Mix(roofs[2], Palette.Gold[3], .6f) : roofs[inHouse < 6 ? 2 : 1];
        });
        return house.Painting;
    }

    private static CityFacade Front(int seed, bool lit)
    {
        var house = new CityFacade(Width, seed);
        house.Window(Width / 2 - 9, 62, 18, 30, lit);
        foreach (int left in (ReadOnlySpan<int>)[0, Width - 11])
            for (int y = 0; y < Ground; y++)
                for (int x = 0; x < 11; x++)
                {
                    int step = x < 2 ? 3 : x < 8 ? 2 : x < 10 ? 1 : 0;
                    house.Painting[left + x, y] = x == 10 ? brick[0] : y % 12 == 0 ? stone[1] : Palette.Mix(stone[step], brick[3], .35f);
                }
        return house;
    }

    private static void Opening(Painting picture, Func<int, int, uint> inside)
    {
        const int frame = 6;
        for (int y = Top; y < Ground; y++)
            for (int x = -Half - frame; x <= Half + frame; x++)
            {
                float aboveSpring = Min(0, y - Spring), distance = Sqrt(x * x + aboveSpring * aboveSpring);
                if (distance > Half + frame) continue;
                int wedge = y < Spring ? (int)(Atan2(aboveSpring, x) * 9) : y / 8;
                picture[Width / 2 + x, y] = distance <= Half ? inside(x, y) : stone[(x < 0 ? 3 : 2) - (wedge % 2 == 0 ? 0 : 1)];
            }
    }
}
