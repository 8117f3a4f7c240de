namespace Assets;

/// <summary>Notices with a paw on the boards. The one that can be peeled off is fresh and has come loose at a corner; the others have faded into the fence.</summary>
public static class CityFlyer
{
    private const string Paw = "..33.33../..33.33../3.......3/333.33.333/..33333../.3333333./..33.33..";
    private static readonly uint[] old_paper = Palette.Ramp("6b5a66 7b6a72 8f7d80 a08e8c");

    public static Painting Fixed(uint[] colours)
    {
        var flyer = Sheet(colours[0], colours[1], old_paper);
        flyer[1, 1] = flyer[16, 20] = flyer[15, 20] = flyer[16, 19] = 0;
        flyer.Fill(8, 0, 3, 2, colours[0]);
        return flyer;
    }

    public static Painting Pair() => new Painting(34, 26).Lay(Fixed(Palette.Blue), 0, 3).Lay(Fixed(Palette.Green), 13, 0);

    public static Painting Peeling(int frame) => Sheet(Palette.Gold[2], Palette.Gold[3], CityColours.Paper).Peelable(lifted: frame switch { 7 or 11 => 4, 8 or 10 => 5, 9 => 6, _ => 3 });

    private static Painting Sheet(uint field, uint rim, uint[] paper)
    {
        var flyer = new Painting(18, 22);
        flyer.Fill(1, 1, 16, 20, paper[3]);
        flyer.Column(16, 1, 20, paper[2]);
        flyer.Row(1, 20, 16, paper[1]);
        flyer.Fill(3, 3, 12, 11, field);
        flyer.Row(3, 3, 12, rim);
        flyer.Stamp(4, 5, Paw, paper);
        flyer.Row(3, 16, 12, paper[1]);
        flyer.Row(3, 18, 8, paper[1]);
        return flyer;
    }
}
