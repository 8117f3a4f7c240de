namespace Assets;

/// <summary>A lit shop window under a striped awning, the door beside it.</summary>
public static class CityShop
{
    private static readonly uint[] brick = CityColours.Brick, stone = CityColours.Stone, boards = CityColours.Boards,
        goods = Palette.Ramp("8a4a24 a86026"), red = Palette.Ramp("98274a c63f4a f78557"), cream = Palette.Ramp("c99f7d f0d3a0 fff0cc");

    public static Painting Paint()
    {
        var house = new CityFacade(193, 1);
        house.Window(28, 62, 18, 30, lit: true);
        house.Window(104, 62, 18, 30, lit: true);
        ShopWindow(house.Painting);
        Awning(house.Painting);
        Door(house.Painting);
        house.Lamp(136, 182);
        return house.Painting;
    }

    private static void ShopWindow(Painting picture)
    {
        picture.Fill(14, 166, 70, 40, brick[0]);
        picture.Block(11, 204, 76, 6, stone, 3);
        for (int y = 0; y < 34; y++) picture.Row(17, 169 + y, 64, Palette.Gold[y < 10 ? 4 : y < 22 ? 3 : 2]);
        picture.Fill(48, 169, 2, 35, brick[1]);
        foreach (var (x, width, height) in ((int, int, int)[])[(21, 7, 9), (30, 9, 13), (54, 5, 14), (62, 12, 7)])
        {
            picture.Fill(x, 203 - height, width, height, goods[0]);
            picture.Fill(x, 203 - height, width / 2, height, goods[1]);
        }
    }

    private static void Awning(Painting picture)
    {
        const int stripe = 13;
        for (int y = 0; y < 17; y++)
            for (int x = -y / 4; x < 78 + y / 4; x++)
            {
                int across = x + 10 * stripe, within = across % stripe;
                bool scallop = y > 14 && within is 0 or stripe - 1;
                if (y > 14 && scallop) continue;
                picture[10 + x, 152 + y] = (across / stripe % 2 == 0 ? red : cream)[y == 0 ? 2 : y > 13 ? 0 : 1];
            }
    }

    private static void Door(Painting picture)
    {
        picture.Fill(98, 176, 28, 74, stone[2]);
        picture.Row(98, 176, 28, stone[4]);
        picture.Fill(123, 178, 3, 72, stone[1]);
        picture.Boards(101, 181, 21, 69, boards, 2, 7, 3);
        picture.Fill(105, 187, 13, 16, Palette.Gold[3]);
        picture.Fill(105, 187, 13, 8, Palette.Gold[4]);
        picture.Column(111, 187, 16, boards[0]);
        picture.Fill(118, 216, 2, 3, Palette.Gold[4]);
        picture.Block(95, 244, 34, 6, stone, 3);
    }
}
