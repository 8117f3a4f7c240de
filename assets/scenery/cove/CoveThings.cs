namespace Assets;

/// <summary>What lies on the sand.</summary>
public static class CoveThings
{
    private static readonly uint[] rock = CoveColours.Rock, rose = CoveColours.Rose, kelp = CoveColours.Kelp, iron = CoveColours.Iron;

    public static Painting Rocks(int kind)
    {
        var (width, height) = kind switch { 1 => (44, 26), 2 => (34, 20), 3 => (28, 16), _ => (36, 22) };
        var picture = new Painting(width, height);
        var rocks = new Form().Ball(width * .42f, height * .66f, width * .40f, height * .62f);
        if (kind != 3) rocks.Ball(width * .76f, height * .78f, width * .24f, height * .42f, 0, 2);
        rocks.PaintHewn(picture, rock, 7, 5, kind * 5, .40f);
        if (kind == 1) picture.Stamp(26, height - 9, "..3../.343./33433/.3.3.", rose);
        if (kind == 2) picture.Stamp(3, 0, "..4....3./..43..43./.343..3../.33..34../..33433../...3332../..23322../.2232222.", kelp);
        if (kind == 3) picture.Stamp(14, height - 10, "...44.../.434434./43434343/43434343/.334433./..3333../...33...", rose);
        if (kind == 4)
            picture.Stamp(8, 0, "3...3...3./34..3..34./.34.34.3../..3433.33./..2333332./...23332../....222...", rose);
        return picture.Grounded(rock[0]);
    }

    public static Painting Anchor()
    {
        var anchor = new Painting(38, 40);
        new Form().Limb((20, 8, 2.4f), (16, 34, 2.6f)).Limb((11, 12, 2), (28, 15, 2)).Curve(0, 1, (2, 24, 1.6f), (6, 34, 2.6f), (16, 37, 3), (27, 36, 2.6f), (34, 28, 1.6f))
            .PaintSmooth(anchor, iron, .44f);
        anchor.Disc(21, 5, 4, 4, iron[2]);
        anchor.Clear(20, 4, 2, 2);
        anchor.Polygon(iron[3], (0, 27), (3, 19), (7, 28));
        anchor.Polygon(iron[2], (30, 31), (36, 22), (38, 32));
        return anchor.Grounded(iron[0]);
    }
}
