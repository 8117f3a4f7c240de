namespace Assets;

/// <summary>Notices with a paw on the boards. The one that can be peeled off has come loose at a corner.</summary>
public static class CityFlyer
{
    private const string Paw = "..33.33../..33.33../3.......3/333.33.333/..33333../.3333333./..33.33..";
    private static readonly uint[] paper = CityColours.Paper;

    public static Painting Fixed(uint[] colours)
    {
        var flyer = Sheet(colours);
        flyer[1, 1] = flyer[16, 20] = flyer[15, 20] = flyer[16, 19] = 0;
        flyer.Fill(8, 0, 3, 2, colours[1]);
        return flyer;
    }

    public static Painting Pair() => new Painting(34, 26).Lay(Fixed(Palette.Blue), 0, 3).Lay(Fixed(Palette.Green), 13, 0);

    public static Painting Peeling(int frame) => Sheet(Palette.Gold).Peelable(lifted: frame switch { 7 or 11 => 4, 8 or 10 => 5, 9 => 6, _ => 3 });

    private static Painting Sheet(uint[] colours)
    {
        var flyer = new Painting(18, 22);
        flyer.Fill(1, 1, 16, 20, paper[3]);
        flyer.Column(16, 1, 20, paper[2]);
        flyer.Row(1, 20, 16, paper[1]);
        flyer.Fill(3, 3, 12, 11, colours[2]);
        flyer.Row(3, 3, 12, colours[3]);
        flyer.Stamp(4, 5, Paw, paper);
        flyer.Row(3, 16, 12, paper[1]);
        flyer.Row(3, 18, 8, paper[1]);
        return flyer;
    }
}
