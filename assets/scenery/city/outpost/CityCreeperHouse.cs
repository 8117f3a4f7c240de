namespace Assets;

/// <summary>A plain house with autumn creeper, a drainpipe and a lamp.</summary>
public static class CityCreeperHouse
{
    public static Painting Paint()
    {
        var house = new CityFacade(193, 6);
        house.Window(23, 62, 18, 30, lit: false);
        house.Window(142, 62, 18, 30, lit: true);
        house.Window(22, 172, 20, 26, lit: true);
        Creeper(house.Painting);
        Drainpipe(house.Painting);
        house.Lamp(152, 176);
        return house.Painting;
    }

    private static void Creeper(Painting picture)
    {
        var brick = CityColours.Brick;
        var creeper = new Foliage();
        for (int stem = 0; stem < 5; stem++)
        {
            float height = 78 + Grain.Chance(stem, 1, 8) * 92, foot = 66 + stem * 9;
            for (float up = 0; up < height; up += 2.5f)
            {
                float x = foot + MathF.Sin(up * .045f + stem * 1.9f) * (5 + up * .07f), thin = 1 - up / height;
                picture.Dot((int)x, (int)(248 - up), brick[0]);
                int number = (int)up + stem * 200;
                if (Grain.Chance(number, 2, 8) < .45f + thin * .5f)
                    creeper.Clump(x + (Grain.Chance(number, 3, 8) - .5f) * (6 + thin * 12), 248 - up, 2.6f + Grain.Chance(number, 4, 8) * 2 + thin * 2);
            }
        }
        var wall = new Painting(picture.Width, CityFacade.Ground);
        creeper.Paint(wall, CityColours.Land.Leaf[..5].Towards(brick[2], .18f), 3, 2.4f, 5, 60, 270);
        picture.Lay(wall, 0, 0);
    }

    private static void Drainpipe(Painting picture)
    {
        var iron = CityColours.Iron;
        for (int y = 0; y < CityFacade.Ground - 4; y++)
        {
            picture.Stamp(124, y, "42221", iron);
            if (y % 60 < 3) picture.Row(122, y, 9, iron[1]);
        }
    }
}
