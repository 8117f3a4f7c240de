/*
 * Paints four separate hanging ornaments, each on a new picture of its own. The chain of the first
 * two comes from the private Chain, which must run before anything is stamped at its lower end,
 * because it clears the rows there. The spider and the spikes are instead gathered in a Form and
 * painted in one go, with small details laid on top afterwards.
 */
namespace Assets;

/// <summary>What hangs from the ceiling in front of everything.</summary>
public static class UnderworldHanging
{
    private static readonly uint[] iron = UnderworldColours.Iron, bone = UnderworldColours.Bone, lava = UnderworldColours.Lava;

    public static Painting HookedChains()
    {
        var picture = new Painting(40, 110);
        Chain(picture, 12, 84);
        Chain(picture, 28, 70);
        picture.Stamp(6, 84, "..2222.../.23..22../.3....21./......21./.2...21../.222211../..1111...", iron);
        return picture;
    }

    public static Painting Cage()
    {
        var picture = new Painting(40, 110);
        Chain(picture, 20, 66);
        for (int y = 66; y < 98; y++)
        {
            // Rows 66 to 69 and 94 to 97 are solid rails with a bright first row; between them
            // stand five bars, the two left ones lighter.
            if (y is < 70 or > 93) picture.Row(7, y, 26, iron[y is 66 or 94 ? 4 : 2]);
            else for (int x = 8; x < 32; x += 5) picture.Row(x, y, 2, iron[x < 18 ? 3 : 1]);
        }
        picture.Stamp(16, 89, ".3333./333332/300302/.33321/.2121.", bone);
        return picture;
    }

    public static Painting Spider()
    {
        var picture = new Painting(34, 108);
        picture.Column(17, 0, 78, iron[4]);
        var spider = new Form().Ball(17, 90, 8.5f, 9).Ball(17, 80, 5, 4.5f, .05f, 3);
        for (int leg = 0; leg < 4; leg++)
            foreach (int side in (ReadOnlySpan<int>)[-1, 1])
                spider.Curve(-.1f, -5, (17, 82 + leg * 1.5f, 1.3f), (17 + side * (9 + leg), 74 + leg * 5, 1.1f), (17 + side * (13 - leg * .5f), 84 + leg * 5.5f, .8f));
        spider.PaintSmooth(picture, iron, .40f);
        // The eyes have to follow PaintSmooth, or the body would cover them.
        picture.Fill(14, 81, 2, 2, lava[4]);
        picture.Fill(18, 81, 2, 2, lava[4]);
        picture.Stamp(15, 88, "33333/.333./..3../.333.", lava);
        return picture;
    }

    public static Painting Spikes()
    {
        var picture = new Painting(120, 110);
        var spikes = new Form();
        for (int k = 0; k < 9; k++)
        {
            // Lengths run from 50 to 92 percent of the picture's height, so no tip reaches the
            // lower edge.
            float x = 8 + k * 13, length = picture.Height * (.50f + .42f * Grain.Chance(k, 5)), radius = 6 + Grain.Chance(k, 6) * 4;
            spikes.Curve(0, k % 2, (x, -2, radius), (x - 1, length * .3f, radius * .62f), (x + 1, length * .7f, radius * .3f), (x, length, .6f));
        }
        return spikes.PaintHewn(picture, [.. iron[..4], UnderworldColours.Rock[3]], 3, 9, 3, .34f);
    }

    private static void Chain(Painting picture, int x, int length)
    {
        const string link = ".333./3...1/3...1/3...1/3...1/.121./..2../..2../..2..";
        for (int y = 0; y < length; y += 9) picture.Stamp(x - 2, y, link, iron);
        // A link is 9 rows high, so the last one can overshoot length by up to 8 rows. With length
        // 84 it starts at row 81 and is cut from row 84 on.
        picture.Clear(x - 2, length, 5, 9);
    }
}
