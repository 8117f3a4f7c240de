/*
 * Draws five small creatures and a bush with eyes. Each creature method builds a Form and hands it
 * to Finish with a colour ramp and a callback for the face, so that the eyes land on the shaded
 * body and are there before the outline is added. Bush goes through Foliage instead, but ends with
 * the same outline.
 */
using Engine;

namespace Assets;

/// <summary>Tiny horrors and staring bushes. They stand among the monsters, hence the outline.</summary>
public static class DreamHorrors
{
    private static readonly uint[] violet = Palette.Ramp("2c2252 453670 6d58a0 a084c0 dcc0dc"), flesh = DreamColours.Flesh[1..6];

    /// <summary>An eye on tentacles.</summary>
    public static Painting Crawler()
    {
        var body = new Form().Ball(15, 14, 10, 9);
        for (int k = -2; k <= 2; k++) body.Curve(-.05f, -3, (15 + k * 4, 20, 2.6f), (15 + k * 5, 25, 2), (15 + k * 6.5f, 27, 1.4f));
        return Finish(body, violet, picture => picture.Eye(14, 13, 5.4f, DreamColours.RedEye));
    }

    /// <summary>An eye on a stalk.</summary>
    public static Painting Stalk() =>
        Finish(new Form().Curve((15, 28, 6), (13, 18, 5), (17, 10, 4.4f)).Ball(17, 8, 7, 6.6f, 0, 3), flesh, picture => picture.Eye(16, 8, 4.4f, DreamColours.TealEye));

    /// <summary>A snail with three eyes.</summary>
    public static Painting Slug()
    {
        var body = new Form().Ball(15, 20, 12, 7);
        // The stalks end at (6, 7), (15, 4) and (24, 7): k % 2 lifts the middle one by 3.
        for (int k = 0; k < 3; k++) body.Limb((7 + k * 8, 18, 2), (6 + k * 9, 7 - k % 2 * 3, 1.8f), 0, -2);
        return Finish(body, violet, picture =>
        {
            // Repeats the formula of the stalk tips above; change both together or the eyes leave
            // their stalks.
            for (int k = 0; k < 3; k++) picture.Eye(6 + k * 9, 7 - k % 2 * 3, 3, DreamColours.GoldEye);
        });
    }

    /// <summary>A grinning head with ears.</summary>
    public static Painting Grinner() =>
        Finish(new Form().Ball(15, 18, 11, 9).Ball(6, 9, 3, 5, 0, -2).Ball(24, 9, 3, 5, -.1f, -2), flesh, picture =>
        {
            picture.Eye(10, 16, 3, DreamColours.VioletEye);
            picture.Eye(19, 16, 3, DreamColours.VioletEye);
            picture.Fill(9, 21, 12, 3, Palette.Outline);
            for (int x = 9; x < 21; x += 3) picture.Fill(x, 21, 2, 2, Picture.Pixel(0xfff0dc));
        });

    /// <summary>A hand reaches out of the ground, and looks.</summary>
    public static Painting Hand()
    {
        var body = new Form().Limb((15, 20, 5), (15, 30, 6)).Ball(15, 18, 8, 6.5f, 0, 2).Curve(0, 1, (9, 20, 2.6f), (4, 17, 2.2f), (3, 13, 1.8f));
        // Each finger is its x at the palm, its x at the tip and the tip's y. The first runs from
        // (10, 15) over (8.5, 10.5) to (8, 6).
        foreach (var (from, to, height) in ((float, float, float)[])[(10, 8, 6), (13.5f, 13, 3), (17.5f, 18.5f, 3.5f), (21, 24, 7)])
            body.Curve(0, 1, (from, 15, 2.3f), ((from + to) / 2 - .5f, (15 + height) / 2, 2.1f), (to, height, 1.8f));
        return Finish(body, violet, picture => picture.Eye(15, 18, 3.8f, DreamColours.GoldEye));
    }

    /// <summary>
    /// Needs two clumps or more, as the spacing divides by clumps - 1. Three clumps stand at x 9,
    /// 20 and 31, the middle one raised to y 12, with two eyes.
    /// </summary>
    public static Painting Bush(int clumps)
    {
        var bush = new Painting(40, 26);
        var flesh = new Foliage();
        for (int k = 0; k < clumps; k++) flesh.Clump(9 + k * 22f / (clumps - 1), k == clumps / 2 ? 12 : 17, 8.4f);
        flesh.Paint(bush, DreamColours.Flesh, 4.2f, 3.2f, 1, 2, 36);
        for (int k = 0; k < clumps - 1; k++) bush.Eye(12 + k * 20f / (clumps - 1), 13 + k % 2 * 4, 2.8f, DreamColours.TealEye);
        return bush.Outlined(Shades.SoftInk);
    }

    private static Painting Finish(Form body, uint[] colours, Action<Painting> face)
    {
        var picture = body.PaintSmooth(new(30, 28), colours);
        face(picture);
        return picture.Outlined(Shades.SoftInk);
    }
}
