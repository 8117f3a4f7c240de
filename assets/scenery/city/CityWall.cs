using static System.MathF;

namespace Assets;

/// <summary>The long brick wall behind the monsters, and the pillars at its ends.</summary>
public static class CityWall
{
    private static readonly uint[] brick = CityColours.Brick, stone = CityColours.Stone;

    public static Painting Middle(int kind)
    {
        const int width = 97, height = 56;
        var wall = new Painting(width, height);
        wall.Bricks(0, 0, width, height, brick, 2, (12, 6), 96, kind * 7, .30f, .5f, 2);
        if (kind == 2) BarePlaster(wall);

        for (int x = 0; x < width; x++)
        {
            for (int y = 0; y < 8; y++) wall[x, y] = stone[y < 1 ? 4 : x % 24 == 0 && y < 6 ? 2 : y < 5 ? 3 : y < 7 ? 1 : 0];
            for (int y = height - 7; y < height; y++) wall[x, y] = brick[y == height - 7 ? 3 : x % 24 == 12 ? 0 : 1];
        }
        if (kind == 1) FallenLeaves(wall);
        return wall;
    }

    public static Painting Pillar()
    {
        const int bottom = 71;
        var pillar = new Painting(23, 88);
        pillar.Bricks(1, 20, 21, bottom - 20, brick, 2, (10, 6), 0, 3, .3f, .5f, 2);
        pillar.Column(1, 20, bottom - 20, brick[4]);
        pillar.Column(2, 20, bottom - 20, brick[3]);
        pillar.Fill(18, 20, 4, bottom - 20, brick[1]);
        pillar.Block(0, 14, 23, 6, stone, 3);
        pillar.Block(0, bottom - 7, 23, 7, brick, 2);
        return new Form().Ball(11.5f, 8, 7, 7).PaintSmooth(pillar, stone, .45f, .45f);
    }

    // Kept faint: this piece comes up every second time.
    private static void BarePlaster(Painting wall)
    {
        for (int y = 14; y < 42; y++)
            for (int x = 20; x < 74; x++)
                if (Grain.Smooth(x / 9f, y / 7f, 0, 4) > .25f + Abs(x - 47) / 27f * .75f) wall[x, y] = brick.Between(2, 3, .34f);
    }

    private static void FallenLeaves(Painting wall)
    {
        int ground = wall.Height;
        new Foliage().Clump(20, ground + 1, 7).Clump(29, ground + 2, 9).Clump(40, ground + 2, 8).Clump(48, ground + 3, 6).Clump(12, ground + 3, 5)
            .Paint(wall, CityColours.Land.Leaf[1..6].Towards(brick[2], .12f), 2.8f, 2.2f, 4, ground - 9, ground + 9);
    }
}
