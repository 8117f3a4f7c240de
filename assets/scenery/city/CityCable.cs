using Engine;

namespace Assets;

/// <summary>Cables across the top of the view, with lamps or washing. They hang deep in the lower half: the upper one is off the screen, and counters stand below its edge.</summary>
public static class CityCable
{
    private const int Width = 170, Height = 130, Top = 38, Sag = 66;
    private static readonly uint cable = Picture.Pixel(0x1f1a36);

    public static Painting Lamps()
    {
        var picture = Cable();
        for (int x = 0; x < Width; x++) picture[x, Hang(x, 50)] = cable;
        for (int x = 15; x < Width; x += 20)
        {
            int y = Hang(x, Sag) + 2;
            picture.Fill(x - 1, y, 3, 2, cable);
            picture.Stamp(x - 2, y + 2, "34432/34432/33332/22222/.222.", Palette.Gold);
        }
        return picture;
    }

    public static Painting Washing()
    {
        var picture = Cable();
        Shirt(picture, 52, 12, Palette.Ramp("54183a 8a2c4c b2484c"));
        Shirt(picture, 80, 14, Palette.Ramp("233062 31579d 3f7dbc"));
        Shirt(picture, 110, 10, Palette.Ramp("6b5a6a a58f86 cdb596"));
        return picture;
    }

    private static Painting Cable()
    {
        var picture = new Painting(Width, Height);
        for (int x = 0; x < Width; x++) picture.Column(x, Hang(x, Sag), 2, cable);
        return picture;
    }

    private static int Hang(float x, float sag)
    {
        float across = x / (Width / 2f) - 1;
        return (int)(Top + sag * (1 - across * across));
    }

    private static void Shirt(Painting picture, int x, int width, uint[] cloth)
    {
        int y = Hang(x, Sag) + 1, left = x - width / 2, right = x + width / 2;
        for (int i = 0; i < 7; i++) // sleeves hang down
        {
            picture.Fill(left - 1 - i / 2, y + 1 + i, 4, 1, cloth[i == 6 ? 2 : 1]);
            picture.Fill(right - 3 + i / 2, y + 1 + i, 4, 1, cloth[i == 6 ? 1 : 0]);
        }
        picture.Fill(left, y, width, 14, cloth[1]);
        picture.Fill(left, y, width, 1, cloth[2]);
        picture.Fill(left + 1, y + 1, 2, 12, cloth[2]);
        picture.Fill(right - 3, y + 2, 3, 12, cloth[0]);
        picture.Fill(x - 2, y, 4, 2, cloth[0]);
        picture.Row(left + 1, y + 13, width - 4, cloth[0]);
        foreach (int peg in (ReadOnlySpan<int>)[left, right - 1]) picture.Fill(peg, y - 3, 1, 4, Palette.Wood[4]);
    }
}
