/*
 * Supplies the walls, roofs and fittings from which the buildings are put together, as extension
 * methods that paint straight into the picture they are given. House is the large one and calls
 * Stones and Roof itself; the others are added by the caller, who must put them on after the wall
 * they belong to. Nothing is kept between calls, so the look depends on the arguments, among them
 * the seed that picks the shades of stones and tiles.
 */
using Engine;

namespace Assets;

/// <summary>What houses are built of. All positions are pixels; a foot is the row below the lowest one.</summary>
public static class Masonry
{
    private static readonly uint[] wood = Palette.Wood, plaster = Palette.Cream, stone = Palette.Steel;

    /// <summary>Half-timbered walls on a stone foot under a tiled roof.</summary>
    public static void House(this Picture picture, int centre, int foot, int width, int wall, int roof, uint[] tiles, int seed)
    {
        int left = centre - width / 2, eaves = foot - wall;
        for (int y = 0; y < wall; y++)
            for (int x = 0; x < width; x++)
            {
                float across = x / (float)width;
                // Light comes from the left, and the first five rows are one step darker, as
                // shadow under the eaves.
                picture[left + x, eaves + y] = plaster[Math.Max(0, (across < 0.12f ? 3 : across < 0.66f ? 2 : 1) - (y < 5 ? 1 : 0))];
            }
        picture.Stones(left, foot - 9, width, 9, 5, 3.4f, seed);
        // Posts at the left, in the middle and at the right, each three columns from light to
        // dark. They end on the beams painted next.
        foreach (int post in (int[])[0, width / 2 - 1, width - 3])
            for (int i = 0; i < 3; i++) picture.Column(left + post + i, eaves, wall - 8, wood[3 - i]);
        picture.Row(left, foot - 10, width, wood[3]);
        picture.Row(left, foot - 9, width, wood[2]);
        // After walls and posts, because the roof hangs over their upper rows; the dark row that
        // follows is its shadow.
        picture.Roof(centre, eaves + 4, width, roof, tiles, seed);
        picture.Row(left, eaves + 5, width, plaster[0]);
    }

    /// <summary>Rows of tiles of their own shades, narrower towards the ridge.</summary>
    public static void Roof(this Picture picture, int centre, int foot, int width, int height, uint[] tiles, int seed)
    {
        for (int y = 0; y < height; y++)
        {
            float down = y / (float)height;
            // Half the roof's width in this row, bent inward by up to 1.5 pixels midway. For a
            // width of 56 it goes from 18 at the ridge to 32 in the last row of a roof 30 high.
            int half = (int)(width / 2f + 5 - (1 - down) * (width * 0.2f + 3) - 1.5f * MathF.Sin(down * MathF.PI)), row = y / 5, inRow = y % 5;
            for (int x = -half; x <= half; x++)
            {
                // Tiles are six wide, odd rows shifted by half a tile. Adding 200 keeps the number
                // positive; otherwise division, which rounds toward zero, would make one tile
                // around the centre too wide.
                int along = x + 200 + row % 2 * 3;
                // Drawn from tile and row, not from the pixel, so a whole tile has one shade.
                float side = x / (float)half, luck = Grain.Chance(along / 6, row, seed);
                int shade = (side < -0.35f ? 3 : side < 0.35f ? 2 : 1) + (luck < 0.18f ? -1 : luck > 0.86f ? 1 : 0);
                if (inRow == 4 || (along % 6 == 0 && inRow > 0)) shade--;
                else if (inRow == 0 && side < 0.2f) shade++;
                picture[centre + x, foot - height + y] = tiles.At(shade);
            }
        }
        // The same width as the first row of the loop, where down is 0; change both together.
        int ridge = (int)(width * 0.3f + 2);
        picture.Row(centre - ridge, foot - height - 1, 2 * ridge + 1, tiles[4]);
        picture.Row(centre - ridge, foot - height, 2 * ridge + 1, tiles[3]);
        picture.Row(centre - ridge, foot - height + 1, 2 * ridge + 1, tiles[0]);
        picture.Row(centre - width / 2 - 3, foot, width + 7, tiles[0]);
    }

    /// <summary>A wall of stones, lit at its left end.</summary>
    public static void Stones(this Picture picture, int x, int y, int width, int height, float stoneWidth = 8, float stoneHeight = 5, int seed = 1)
    {
        const int period = 400;
        for (int row = 0; row < height; row++)
            for (int column = 0; column < width; column++)
            {
                // Two pixels with the same luck count as one stone. Where the pixel below differs,
                // a joint is drawn by darkening, except on stones of 0.8 and above. In the middle
                // of a wall, a stone of luck 0.2 goes from shade 2 to 1, and to 0 at its joint.
                float one = Grain.Cluster(column, row, stoneWidth, stoneHeight, period, seed).Luck, below = Grain.Cluster(column, row + 1, stoneWidth, stoneHeight, period, seed).Luck, across = column / (float)width;
                int shade = across < 0.25f ? 3 : across < 0.7f ? 2 : 1;
                picture.Dot(x + column, y + row, stone.At(shade - (one < 0.25f ? 1 : 0) - (one != below && one < 0.8f ? 1 : 0)));
            }
    }

    /// <summary>
    /// The foot is that of the merlons; the ledge and its shadow take four more rows below it.
    /// Merlons are six wide with gaps of three, and no gap follows the last: five make 42 pixels.
    /// </summary>
    public static void Battlements(this Picture picture, int x, int foot, int count)
    {
        for (int i = 0; i < count; i++)
        {
            picture.Fill(x + i * 9, foot - 7, 6, 7, stone[2]);
            picture.Row(x + i * 9, foot - 7, 6, stone[3]);
        }
        picture.Fill(x, foot, count * 9 - 3, 3, stone[3]);
        picture.Row(x, foot + 3, count * 9 - 3, stone[0]);
    }

    /// <summary>
    /// Here y is the top of the shaft; the cap lies one row above and juts out a pixel on both
    /// sides.
    /// </summary>
    public static void Chimney(this Picture picture, int x, int y, int height)
    {
        picture.Fill(x, y, 8, height, stone[2]);
        picture.Column(x, y, height, stone[3]);
        picture.Row(x - 1, y - 1, 10, stone[1]);
    }

    /// <summary>
    /// The top row is set in by one pixel at each end, which rounds the frame. Frame, boards, gaps
    /// and knob must follow in this order.
    /// </summary>
    public static void Door(this Picture picture, int x, int foot, int height)
    {
        picture.Fill(x, foot - height + 1, 12, height - 1, wood[0]);
        picture.Row(x + 1, foot - height, 10, wood[0]);
        picture.Fill(x + 1, foot - height + 1, 10, height - 1, wood[2]);
        picture.Column(x + 1, foot - height + 1, height - 1, wood[3]);
        picture.Column(x + 4, foot - height + 1, height - 1, wood[1]);
        picture.Column(x + 7, foot - height + 1, height - 1, wood[1]);
        picture.Dot(x + 9, foot - height / 2, Palette.Gold[3]);
        picture.Row(x - 1, foot - 1, 14, stone[2]);
    }

    /// <summary>Somebody is at home: the panes glow over a box of flowers.</summary>
    public static void Pane(this Picture picture, int x, int y)
    {
        // Unlike a door, a window is placed by its top left corner. The bars go over the glow, and
        // the flowers over the lowest row of the frame.
        picture.Fill(x, y, 9, 10, wood[1]);
        picture.Fill(x + 1, y + 1, 7, 3, Palette.Gold[2]);
        picture.Fill(x + 1, y + 4, 7, 5, Palette.Gold[3]);
        picture.Fill(x + 2, y + 5, 2, 2, Palette.Gold[4]);
        picture.Column(x + 4, y + 1, 8, wood[1]);
        picture.Row(x + 1, y + 4, 7, wood[1]);
        picture.Row(x - 1, y + 10, 11, wood[3]);
        picture.Grid(x, y + 9, "GrGgGrGgGr");
    }

    public static void Crate(this Picture picture, int x, int foot)
    {
        picture.Fill(x, foot - 12, 11, 12, wood[0]);
        picture.Fill(x + 1, foot - 11, 9, 10, wood[3]);
        picture.Row(x + 1, foot - 11, 9, wood[4]);
        picture.Fill(x + 2, foot - 9, 7, 6, wood[2]);
        // One brace from the panel's upper left corner down to its last row.
        for (int i = 0; i < 6; i++) picture[x + 2 + i, foot - 9 + i] = wood[4];
    }

    /// <summary>A swallow-tailed cloth on a wall, 9 x 20.</summary>
    public static void Pennon(this Picture picture, int x, int y, uint[] ramp)
    {
        // The notch opens from row 16 on, first at column 4 alone; in row 19 only columns 0 and 8
        // are left.
        for (int row = 0; row < 20; row++)
            for (int column = 0; column < 9; column++)
                if (row <= 15 || Math.Abs(column - 4) >= row - 15) picture[x + column, y + row] = row == 0 ? Palette.Gold[3] : ramp[column < 2 ? 3 : column > 6 ? 1 : 2];
    }
}
