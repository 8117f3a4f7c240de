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
        Creeper(house.Picture);
        Drainpipe(house.Picture);
        house.Lamp(152, 176);
        return house.Picture;
    }

    private static void Creeper(Painting picture)
    {
        var creeper = new Foliage();
        for (int k = 0; k < 90; k++)
        {
            float up = Grain.Chance(k, 1, 8);
            up *= up;
            creeper.Clump(80 + (Grain.Chance(k, 2, 8) - .5f) * (60 - up * 34) + up * 8, 248 - up * 150, 3.6f + Grain.Chance(k, 3, 8) * 4.2f * (1 - up * .5f));
        }
        var wall = new Painting(picture.Width, CityFacade.Ground);
        creeper.Paint(wall, CityColours.Land.Leaf[..5].Towards(CityColours.Brick[2], .18f), 3.8f, 2.8f, 5, 60, 270);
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
