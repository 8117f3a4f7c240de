namespace Assets;

/// <summary>The buildings of the home base as they are seen from the tower, each with its sign of life.</summary>
public static class VillageHouses
{
    public const int Frames = 6;

    private const int Middle = VillageBuilder.Width / 2, Foot = VillageBuilder.Foot;

    private static readonly uint[] red = VillageBuilder.Distant(Palette.Red), violet = VillageBuilder.Distant(Palette.Violet), blue = VillageBuilder.Distant(Palette.Blue),
        green = VillageBuilder.Distant(Palette.Green), plum = VillageBuilder.Distant(Palette.Plum), rose = VillageBuilder.Distant(Palette.Rose), stone = VillageBuilder.Stone, wood = VillageBuilder.Wood, gold = VillageBuilder.Gold;

    /// <summary>An awning over the crates.</summary>
    public static Painting Merchant(int frame)
    {
        var house = new VillageBuilder();
        house.Puffs(Middle + 11, Foot - 26, frame / (float)Frames, stone);
        house.Painting.Block(Middle + 8, Foot - 24, 4, 10, stone, 2);
        house.Wall(Middle - 11, Foot - 13, 23, VillageBuilder.Plaster);
        house.Roof(Middle, Foot - 23, 15, 28, 10, red);
        house.Door(Middle - 8);
        house.Window(Middle + 4, Foot - 8);
        for (int x = 0; x < 12; x++) house.Painting.Column(Middle - 1 + x, Foot - 12, 3, x / 2 % 2 == 0 ? gold[3] : VillageBuilder.Plaster[4]);
        house.Painting.Block(Middle + 8, Foot - 4, 5, 4, wood, 3);
        return house.Garden(Middle - 13, Middle + 14, 3);
    }

    /// <summary>A small castle on its hill, with a flag in the wind.</summary>
    public static Painting Barracks(int frame)
    {
        var house = new VillageBuilder(hill: 36);
        house.Hill();
        house.Wall(Middle - 3, Foot - 14, 17, stone);
        house.Battlements(Middle - 2, Foot - 16, 16);
        house.Wall(Middle - 13, Foot - 21, 11, stone);
        house.Battlements(Middle - 13, Foot - 23, 11);
        house.Window(Middle - 9, Foot - 16);
        house.Door(Middle + 1);
        house.Painting.Fill(Middle + 8, Foot - 11, 4, 6, red[2]);
        house.Painting.Column(Middle + 8, Foot - 11, 6, red[3]);
        house.Painting.Column(Middle - 8, Foot - 29, 8, wood[1]);
        for (int x = 0; x < 8; x++)
        {
            int wave = (int)MathF.Round(MathF.Sin((x / 7f - frame / (float)Frames) * MathF.Tau) * x / 7f);
            house.Painting.Column(Middle - 7 + x, Foot - 29 + wave, 4, red[x % 6 < 3 ? 3 : 2]);
        }
        return house.Garden(Middle - 14, Middle + 14, 4);
    }

    /// <summary>Something simmers under the violet roof; a bottle stands at the door.</summary>
    public static Painting Apothecary(int frame)
    {
        var house = new VillageBuilder();
        house.Puffs(Middle - 6, Foot - 26, frame / (float)Frames, violet);
        house.Painting.Block(Middle - 9, Foot - 24, 4, 10, stone, 2);
        house.Wall(Middle - 10, Foot - 13, 20, VillageBuilder.Plaster);
        house.Roof(Middle, Foot - 26, 7, 25, 13, violet);
        house.Window(Middle - 6, Foot - 9);
        house.Door(Middle + 2);
        house.Garden(Middle - 12, Middle + 13, 5);
        house.Painting.Disc(Middle + 12.5f, Foot - 4, 3.6f, 3.6f, rose[1]);
        house.Painting.Disc(Middle + 12, Foot - 4.5f, 2.5f, 2.5f, rose[2]);
        house.Painting[Middle + 11, Foot - 6] = rose[4];
        house.Painting.Fill(Middle + 11, Foot - 10, 3, 3, VillageBuilder.Plaster[4]);
        return house.Painting;
    }

    /// <summary>A flame between two columns.</summary>
    public static Painting Altar(int frame)
    {
        var house = new VillageBuilder();
        var painting = house.Painting;
        painting.Block(Middle - 14, Foot - 4, 29, 4, stone, 2);
        painting.Block(Middle - 11, Foot - 7, 23, 3, stone, 2);
        foreach (int x in (ReadOnlySpan<int>)[Middle - 10, Middle + 7])
        {
            painting.Block(x, Foot - 23, 4, 16, stone, x < Middle ? 3 : 2);
            painting.Block(x - 1, Foot - 25, 6, 3, stone, 3);
        }
        painting.Block(Middle - 4, Foot - 12, 9, 5, stone, 2);
        float lean = MathF.Sin(frame / (float)Frames * MathF.Tau), tall = 5 + MathF.Cos(frame / (float)Frames * MathF.Tau * 2);
        painting.Disc(Middle + .5f, Foot - 15, 3.4f, 3.4f, Palette.Violet[2]);
        painting.Disc(Middle + .5f + lean, Foot - 15 - tall * .7f, 1.8f, tall * .8f, Palette.Violet[3]);
        painting.Disc(Middle + .5f, Foot - 14.5f, 1.8f, 2.2f, Palette.Rose[4]);
        return house.Garden(Middle - 15, Middle + 15, 6);
    }

    /// <summary>A telescope looks out of the dome; something moves in the tank.</summary>
    public static Painting SecretLab(int frame)
    {
        var house = new VillageBuilder();
        var painting = house.Painting;
        painting.Disc(Middle - 3, Foot - 16, 10.5f, 10, blue[1]);
        painting.Disc(Middle - 5, Foot - 17.5f, 7, 7, blue[2]);
        painting.Disc(Middle - 7, Foot - 20, 3, 2.5f, blue[3]);
        painting.Line(Middle - 1, Foot - 22, Middle + 7, Foot - 30, 3, stone[2]);
        painting.Line(Middle - 1, Foot - 23, Middle + 6, Foot - 30, 1, stone[4]);
        house.Wall(Middle - 13, Foot - 15, 21, stone);
        painting.Row(Middle - 14, Foot - 16, 23, stone[3]);
        house.Door(Middle - 10);
        house.Window(Middle, Foot - 10);
        painting.Fill(Middle + 8, Foot - 14, 9, 14, stone[0]);
        painting.Fill(Middle + 9, Foot - 14, 7, 14, Palette.Green[2]);
        painting.Column(Middle + 10, Foot - 12, 9, Palette.Green[4]);
        painting.Block(Middle + 8, Foot - 16, 9, 3, stone, 2);
        for (int bubble = 0; bubble < 2; bubble++) painting[Middle + 12 + bubble * 2, Foot - 3 - (frame + bubble * 3) % Frames * 9 / Frames] = Palette.Green[4];
        return house.Garden(Middle - 14, Middle + 16, 7);
    }

    /// <summary>A crooked copper hat over the fire.</summary>
    public static Painting Alchemist(int frame)
    {
        var house = new VillageBuilder();
        var painting = house.Painting;
        house.Puffs(Middle + 11, Foot - 22, frame / (float)Frames, green);
        painting.Block(Middle + 9, Foot - 20, 4, 14, wood, 3);
        painting.Disc(Middle - 1, Foot - 5, 12.5f, 12, plum[1]);
        painting.Disc(Middle - 3, Foot - 6, 9.5f, 10, plum[2]);
        painting.Clear(0, Foot, VillageBuilder.Width, 9);
        for (int down = 0; down < 16; down++)
            for (int x = -down * 3 / 4; x <= down * 3 / 4; x++)
                painting[Middle + x + (15 - down) * (15 - down) / 32, Foot - 28 + down] = wood.At((x < -down / 4 ? 4 : x < down / 3 ? 3 : 2) - (down % 4 == 3 ? 1 : 0));
        painting.Row(Middle - 12, Foot - 13, 24, wood[1]);
        house.Door(Middle - 9);
        painting.Disc(Middle + 3, Foot - 4, 4, 4.5f, Palette.Ink[1]);
        painting.Disc(Middle + 3, Foot - 3, 2.8f, 3 + frame % 2 * .6f, Palette.Red[3]);
        painting.Disc(Middle + 3 + frame % 3 * .5f - .5f, Foot - 2.5f, 1.6f, 2, Palette.Gold[3]);
        return house.Garden(Middle - 13, Middle + 13, 8);
    }
}
