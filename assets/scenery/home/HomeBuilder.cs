/*
 * Supplies the parts of a house, each method painting straight onto the one Painting that the
 * builder owns. No part is remembered, so the order of calls decides what covers what: walls go
 * before the windows, door and plants that stand against them. The roof's colours and the seed
 * belong to each builder, while stone, wood and plaster are shared.
 */
namespace Assets;

/// <summary>What the home's three levels are built of: walls, roofs, beams and windows, standing on the picture's lower edge.</summary>
public sealed class HomeBuilder(uint[] roof, int seed)
{
    /// <summary>
    /// Ground is the last row of the picture. Door and Garden are placed from Middle, which lies
    /// right of the canvas centre at 90.
    /// </summary>
    public const int Width = 180, Middle = 121, Ground = 235;

    public static readonly uint[] Stone = Palette.Steel, Wood = Palette.Wood, Plaster = Palette.Ramp("8f6a63 b98f79 d9b58e f0d3a0 fff0cc");

    public Painting Painting { get; } = new(Width, 236);

    public void StoneWall(int left, int top, int width, int height)
    {
        for (int y = top; y < top + height; y++)
            for (int x = left; x < left + width; x++)
            {
                float across = (x - left) / (float)width;
                // Stones are 10 by 6, with odd courses shifted by half a stone. Courses count up
                // from Ground, so walls with different tops still line up. At x 25, y 225 the
                // course is 1 and shifted is 30, which is a joint.
                int step = across < .14f ? 3 : across < .70f ? 2 : 1, course = (Ground - y) / 6, shifted = x + course % 2 * 5;
                float luck = Grain.Chance(shifted / 10, course, 40);
                uint colour = luck < .26f ? Stone.Between(step, step - 1, .4f) : luck > .74f ? Stone.Between(step, step + 1, .4f) : Stone[step];
                bool joint = shifted % 10 == 0 || (Ground - y) % 6 == 0;
                // Joints show only where the grain is low, so that parts of the wall look smooth.
                if (joint && Grain.Smooth(shifted / 14f, course / 2f, 0, 7) < .55f) colour = Palette.Mix(colour, Stone.At(step - 1), .7f);
                Painting[x, y] = colour;
            }
        Painting.Row(left, top, width, Stone[1]);
    }

    public void PlasterWall(int left, int top, int width, int height)
    {
        for (int y = top; y < top + height; y++)
            for (int x = left; x < left + width; x++)
            {
                float across = (x - left) / (float)width;
                int step = across < .10f ? 4 : across < .72f ? 3 : 2;
                // Measured from left, so the pattern moves sideways with the wall.
                Painting[x, y] = Grain.Cluster(x - left, y, 13, 7, 0, 40).Luck < .2f ? Plaster.Between(step, step - 1, .5f) : Plaster[step];
            }
        Painting.Row(left, top, width, Plaster[1]);
    }

    /// <summary>A steep tiled roof that swings out at the eaves.</summary>
    public void Roof(int middle, int top, int width, int height)
    {
        for (int down = 0; down < height; down++)
        {
            float part = down / (float)height;
            // The half width falls short of a straight slope midway, which gives the swing. For a
            // roof 100 wide and 50 high it is 5 at the top, 25 halfway and 48 in the last row.
            int half = (int)(width * .5f * (.10f + .9f * part * (.82f + .18f * part))), course = down / 5;
            for (int x = -half; x <= half; x++)
            {
                float across = x / (float)Math.Max(1, half);
                // The 100 keeps the sum positive; otherwise integer division would round towards
                // zero and make a double tile at the middle.
                int tile = (x + 100 + course % 2 * 4) / 8, step = across < -.35f ? 3 : across < .35f ? 2 : 1;
                if (Grain.Chance(tile, course, seed) < .2f) step--;
                if (down % 5 == 4) step--;
                // Step can sink to -1, a right-hand tile darkened twice, hence At and not a plain
                // index.
                Painting[middle + x, top + down] = roof.At(step);
            }
        }
        // The eaves add two rows below the given height.
        Painting.Row(middle - width / 2, top + height, width + 1, roof[0]);
        Painting.Row(middle - width / 2 + 1, top + height + 1, width - 1, Wood[0]);
    }

    public void Beam(int x, int y, int width, int height) => Painting.Block(x, y, width, height, Wood, 2);

    /// <summary>
    /// The measures are those of the glass; the frame reaches 2 further on each side. The bars come
    /// last, over both shades of gold.
    /// </summary>
    public void Window(int x, int y, int width, int height)
    {
        Painting.Fill(x - 2, y - 2, width + 4, height + 4, Wood[1]);
        Painting.Row(x - 2, y - 2, width + 4, Wood[3]);
        Painting.Fill(x, y, width, height, Palette.Gold[3]);
        Painting.Fill(x, y, width, height / 2, Palette.Gold[4]);
        Painting.Column(x + width / 2, y, height, Wood[2]);
        Painting.Row(x, y + height / 2, width, Wood[2]);
    }

    public void Door()
    {
        const int left = Middle - 9;
        Painting.Fill(left - 2, Ground - 29, 20, 30, Wood[0]);
        Painting.Boards(left, Ground - 26, 16, 27, Wood, 2, 4, 3);
        Painting.Row(left, Ground - 27, 16, Wood[0]);
        Painting.Fill(left + 12, Ground - 13, 2, 2, Palette.Gold[3]);

        // A lamp to the right of the door: its hook, its case, and the light with one brighter
        // pixel.
        Painting.Column(Middle + 14, Ground - 30, 5, Wood[0]);
        Painting.Fill(Middle + 12, Ground - 26, 5, 6, Wood[1]);
        Painting.Fill(Middle + 13, Ground - 25, 3, 4, Palette.Gold[3]);
        Painting[Middle + 13, Ground - 25] = Palette.Gold[4];
    }

    /// <summary>Bushes and a creeper tie the house to the ground.</summary>
    public void Garden(int width, uint[] leaf)
    {
        int left = Middle - width / 2, right = Middle + width / 2;
        var garden = new Foliage();
        // The creeper climbs the left corner from y 233 to 217 while its clumps shrink from 5 to
        // 3.
        for (int k = 0; k < 5; k++) garden.Clump(left - 5 + Grain.Chance(k, 1, seed) * 6, Ground - 2 - k * 4, 5 - k * .5f);
        garden.Clump(right + 3, Ground - 3, 8).Clump(right - 8, Ground, 6).Clump(left - 8, Ground - 1, 8);
        garden.Paint(Painting, leaf, 3.6f, 2.8f, 5, Ground - 40, Ground + 10);
    }
}
