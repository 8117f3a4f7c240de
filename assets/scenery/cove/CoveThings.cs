namespace Assets;

/// <summary>What lies on the sand.</summary>
public static class CoveThings
{
    private static readonly uint[] rock = CoveColours.Rock, rose = CoveColours.Rose, iron = CoveColours.Iron;

    public static Painting Rocks(int kind)
    {
        var (width, height) = kind switch { 1 => (44, 26), 2 => (34, 20), 3 => (28, 16), _ => (36, 22) };
        var picture = new Painting(width, height);
        var rocks = new Form().Ball(width * .42f, height * .66f, width * .40f, height * .62f);
        if (kind != 3) rocks.Ball(width * .76f, height * .78f, width * .24f, height * .42f, 0, 2);
        rocks.Paint(picture, rock, 7, 5, kind * 5, .40f, .44f, .2f);
        if (kind == 1) picture.Stamp(26, height - 9, "..3../.343./33433/.3.3.", rose);
        if (kind == 4)
            for (int k = 0; k < 3; k++) new Form().Limb((8 + k * 5, 8, 1.8f), (7 + k * 6, 0, 1.6f)).PaintSmooth(picture, rose, .5f, .4f);
        return picture.Grounded(rock[0]);
    }

    public static Painting Anchor()
    {
        var anchor = new Painting(38, 40);
        new Form().Limb((20, 8, 2.4f), (16, 34, 2.6f)).Limb((11, 12, 2), (28, 15, 2)).Curve(0, 1, (2, 24, 1.6f), (6, 34, 2.6f), (16, 37, 3), (27, 36, 2.6f), (34, 28, 1.6f))
            .Paint(anchor, iron, 3, 3, 2, .46f, .42f, .16f);
        anchor.Disc(21, 5, 4, 4, iron[2]);
        anchor.Clear(20, 4, 2, 2);
        anchor.Polygon(iron[3], (0, 27), (3, 19), (7, 28));
        anchor.Polygon(iron[2], (30, 31), (36, 22), (38, 32));
        return anchor.Grounded(iron[0]);
    }
}
