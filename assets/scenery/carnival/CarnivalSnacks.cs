namespace Assets;

/// <summary>Prizes and snacks that lie about. They stand among the monsters, hence the outline.</summary>
public static class CarnivalSnacks
{
    private static readonly uint[] red = CarnivalColours.Red, cream = CarnivalColours.Cream;

    public static Painting CottonCandy(uint[] sugar)
    {
        var candy = new Painting(22, 27);
        candy.Polygon(cream[2], (7, 14), (15, 14), (13, 27), (9, 27));
        candy.Polygon(cream[1], (11, 14), (15, 14), (13, 27), (11, 27));
        new Foliage().Clump(7, 9, 6).Clump(14, 8, 6.5f).Clump(11, 5, 5).Clump(11, 13, 6).Paint(candy, sugar, 3.4f, 2.8f, 3, 0, 22);
        return candy.Outlined(Shades.SoftInk);
    }

    public static Painting Corndog()
    {
        var corndog = new Painting(12, 27);
        corndog.Fill(5, 17, 2, 10, cream[2]);
        corndog.Column(6, 17, 10, cream[1]);
        new Form().Limb((6, 5, 4.6f), (6, 15, 4.8f)).PaintSmooth(corndog, Palette.Ramp("6b3320 a05a28 d08838 f0b860 ffe09a"), .45f);
        for (int k = 0; k < 7; k++) corndog.Row(4 + k % 2 * 2, 4 + k * 2, 2, Palette.Red[2]);
        return corndog.Outlined(Shades.SoftInk);
    }

    public static Painting Popcorn()
    {
        var popcorn = new Painting(20, 25);
        for (int y = 9; y < popcorn.Height; y++)
            for (int x = 2 + (y - 9) / 6; x < 18 - (y - 9) / 6; x++)
                popcorn[x, y] = (x + 1) / 3 % 2 == 0 ? red[x < 6 ? 3 : x < 13 ? 2 : 1] : cream[x < 13 ? 3 : 2];
        var heap = new Painting(20, 12);
        new Foliage().Clump(5, 8, 4).Clump(10, 6, 5).Clump(15, 8, 4).Paint(heap, Palette.Ramp("b98e86 ecc9a0 ffe9a0 fff0cc"), 2.4f, 2.2f, 3, 0, 14);
        return popcorn.Lay(heap, 0, 0).Outlined(Shades.SoftInk);
    }

    public static Painting Teddy()
    {
        var teddy = new Painting(24, 27);
        new Form()
            .Ball(5, 4, 3.4f, 3.4f).Ball(18, 4, 3.4f, 3.4f)
            .Ball(6, 24, 4, 3, 0, 3).Ball(17, 24, 4, 3, -.1f, 3)
            .Ball(3.5f, 17, 2.6f, 4).Ball(20, 17, 2.6f, 4, -.1f)
            .Ball(11.5f, 19, 7.5f, 7).Ball(11.5f, 8.5f, 8.5f, 7.5f, .05f, 6)
            .PaintSmooth(teddy, Palette.Ramp("43233a 74403b a86a45 d79c58 f5cf85"), .45f);
        new Form().Ball(12, 11, 4, 3).Ball(11.5f, 20, 4, 4).PaintSmooth(teddy, cream, .7f, .3f);
        teddy.Fill(8, 7, 2, 3, Palette.Outline);
        teddy.Fill(14, 7, 2, 3, Palette.Outline);
        teddy.Row(11, 10, 2, Palette.Outline);
        teddy.Fill(8, 15, 8, 2, red[2]);
        return teddy.Outlined(Shades.SoftInk);
    }
}
