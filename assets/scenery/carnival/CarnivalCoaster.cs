/*
 * Paints one of three coaster pieces of equal width, chosen by a part number. Paint describes the
 * track as a local function from column to row, and scaffold, rails, bulbs and cars all take their
 * heights from it, so changing that curve moves them together.
 */
using static System.MathF;

namespace Assets;

/// <summary>Pieces of a roller coaster: the way up, the top with a train on it, the way down.</summary>
public static class CarnivalCoaster
{
    private const int Width = 130;
    private static readonly uint[] wood = CarnivalColours.Wood.Towards(CarnivalColours.Sky[4], .5f), car = CarnivalColours.Red.Towards(CarnivalColours.Sky[4], .4f);

    public static Painting Paint(int part)
    {
        var stand = new CarnivalStand(Width, part == 2 ? 96 : 80, .35f);
        int up = stand.Painting.Height / 2;
        // Smaller rows are higher. Part 1 climbs from row up - 20 to row 20, part 2 is a hump with
        // its top at row 18, and any other number gives the mirror image of part 1.
        int Track(float x) => (int)(part switch
        {
            1 => up - 20 - (up - 40) * Sin(x / Width * 1.5708f),
            2 => 18 + 14 * (1 - Cos((x / Width - .5f) * 4.2f)),
            _ => up - 20 - (up - 40) * Sin((1 - x / Width) * 1.5708f),
        });

        Scaffold(stand, Track);
        for (int x = 0; x < Width; x++)
        {
            stand.Painting.Stamp(x, Track(x), "4/3/3/0", wood);
            if (x % 16 == 8) stand.Bulb(x, Track(x) - 1);
        }
        if (part == 2)
            for (int k = 0; k < 3; k++) Car(stand.Painting, 34 + k * 15, Track(40 + k * 15) - 8);
        return stand.Painting;
    }

    private static void Scaffold(CarnivalStand stand, Func<float, int> track)
    {
        const int span = 13, storey = 26;
        var picture = stand.Painting;
        for (int x = 2; x < Width; x += span)
        {
            int top = track(x);
            picture.Column(x, top, stand.Foot - top, wood[2]);
            picture.Column(x + 1, top, stand.Foot - top, wood[1]);
            // The last post has no neighbour to the right, so nothing is braced from it.
            if (x + span >= Width) continue;
            for (int y = stand.Foot; y > top + 14; y -= storey)
            {
                picture.Line(x, y, x + span, y - storey, 1, wood[0]);
                picture.Line(x, y - storey, x + span, y, 1, wood[0]);
                picture.Row(x, y, span, wood[1]);
            }
        }
    }

    private static void Car(Painting picture, int x, int y)
    {
        picture.Fill(x, y, 13, 7, car[2]);
        picture.Row(x, y, 13, car[3]);
        picture.Fill(x, y + 5, 13, 2, car[1]);
        picture.Fill(x + 4, y - 4, 4, 4, CarnivalColours.Cream[2]);
    }
}
