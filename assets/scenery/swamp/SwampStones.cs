/*
 * Paints the graveyard's stones and its stump. Carve cuts a tomb out of a shape test and Finish
 * adds moss, candle and ground, while Stump and Rock are modelled as forms. Overgrow lays the moss
 * on all of them and is used for the railing's posts too. It recolours what is already filled, so
 * it has to follow the shape.
 */
using static System.MathF;

namespace Assets;

/// <summary>Tombstones, rocks and a stump, all overgrown from below.</summary>
public static class SwampStones
{
    private static readonly uint[] stone = SwampColours.Stone, moss = SwampColours.Land.Leaf[..6], bark = SwampColours.Land.Bark;

    public static Painting RoundTomb(bool candle)
    {
        const int half = 11;
        var tomb = new Painting(28, 33);
        // From row 13 down the slab is full width; above that a circle of radius 11 around row 13
        // rounds the top.
        Carve(tomb, 5, 1, half, (across, y) => y >= 2 + half || across * across + (y - 2 - half) * (y - 2 - half) < half * half);
        foreach (var (x, y, width) in ((int, int, int)[])[(9, 14, 10), (10, 18, 8)])
        {
            tomb.Row(x, y, width, stone[1]);
            tomb.Row(x, y + 1, width, stone[4]);
        }
        return Finish(tomb, candle);
    }

    public static Painting Cross(bool candle)
    {
        var tomb = new Painting(26, 40);
        // Upright from row 3, arms across rows 10 to 16, and a wider foot in the last five rows.
        Carve(tomb, 5, 2, 10, (across, y) => Abs(across) < 3.6f && y >= 3 || y is >= 10 and < 17 || y > tomb.Height - 6 && Abs(across) < 8);
        return Finish(tomb, candle);
    }

    public static Painting Stump()
    {
        var stump = new Painting(38, 26);
        new Form().Limb((19, 8, 10), (19, 20, 11)).Limb((12, 19, 5), (3, 25, 2)).Limb((26, 19, 5), (35, 25, 2)).Limb((19, 20, 6), (20, 26, 4))
            .Paint(stump, bark, 2, 7, 3, .46f, .42f, .22f);
        for (int y = 0; y < 9; y++)
            for (int x = 0; x < stump.Width; x++)
            {
                // The sawn top is an ellipse painted over the trunk. Its squared distance picks
                // the rings: bark at the rim, a darker band from .38 to .55 and a darker core
                // below .12.
                float across = (x - 18.5f) / 9.5f, down = (y - 4.5f) / 4f, ring = across * across + down * down;
                if (ring < 1) stump[x, y] = bark[ring > .78f ? 2 : ring is < .12f or > .38f and < .55f ? 4 : 5];
            }
        Overgrow(stump, 7, 13);
        return stump.Grounded(bark[0]);
    }

    public static Painting Rock(int kind)
    {
        var (width, height) = kind switch { 1 => (42, 24), 2 => (30, 20), _ => (22, 13) };
        var rock = new Painting(width, height);
        var form = new Form().Ball(width * .42f, height * .62f, width * .40f, height * .6f);
        // The two larger kinds get a second, lower hump on the right.
        if (kind < 3) form.Ball(width * .74f, height * .76f, width * .25f, height * .42f, -.05f, 2);
        form.PaintHewn(rock, stone, 7, 5, kind * 3, .40f);
        Overgrow(rock, kind, height / 2);
        return rock.Grounded(stone[0]);
    }

    /// <summary>Moss that grows denser downwards from a row.</summary>
    public static void Overgrow(Painting thing, int seed, int from)
    {
        for (int y = from; y < thing.Height; y++)
            for (int x = 0; x < thing.Width; x++)
            {
                float luck = Grain.Cluster(x, y, 3, 2.6f, 0, seed).Luck;
                // The share of moss climbs from 0 at the starting row towards .75 at the bottom.
                // With a height of 40 and a start at 24, row 32 gives 8 / 16 * .75 = .375, so
                // clusters with less luck turn green. If the start is at or below the bottom, the
                // loop does not run and nothing is divided by zero.
                if (thing.Filled(x, y) && luck < (y - from) / (float)(thing.Height - from) * .75f) thing[x, y] = moss[luck < .2f ? 4 : luck < .45f ? 3 : 2];
            }
    }

    private static void Carve(Painting tomb, int lightest, int seed, float half, Func<float, int, bool> inside)
    {
        for (int y = 2; y < tomb.Height; y++)
            for (int x = 3; x < tomb.Width - 3; x++)
            {
                // The half pixel centres the shape on an even width: in a tomb 28 wide, x = 3 and
                // x = 24 give -10.5 and 10.5.
                float across = x - tomb.Width / 2f + .5f;
                int step = across < -.55f * half ? 4 : across < .5f * half ? 3 : 2;
                if (inside(across, y)) tomb[x, y] = stone[step - (Grain.Cluster(x, y, 6, 5, 0, seed).Luck < .2f ? 1 : 0)];
            }
        for (int x = 0; x < tomb.Width; x++)
            for (int y = tomb.Height - 1; y > 0; y--)
                if (tomb.Filled(x, y) && !tomb.Filled(x, y - 1)) tomb[x, y] = stone[lightest];
    }

    private static Painting Finish(Painting tomb, bool candle)
    {
        Overgrow(tomb, 4, tomb.Height - 16);
        if (candle)
        {
            // The candle follows the moss, so none grows on it.
            tomb.Fill(2, tomb.Height - 8, 3, 7, Palette.Cream[3]);
            tomb.Stamp(2, tomb.Height - 12, ".4./333/333/333", Palette.Gold);
        }
        return tomb.Grounded(stone[0]);
    }
}
