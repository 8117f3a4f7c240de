namespace Assets;

/// <summary>
/// A house front with the pavement before it, since nothing else draws the ground of the outpost.
/// Its sides stay plain: an archway may cut off whatever stands there.
/// </summary>
public sealed class CityFacade
{
    /// <summary>The row at the foot of the wall.</summary>
    public const int Ground = 250;

    private static readonly uint[] brick = CityColours.Brick, stone = CityColours.Stone, iron = CityColours.Iron, flowerBox = Palette.Ramp("3a1d2b 643238 93503f c17a47");

    public CityFacade(int width, int seed)
    {
        Painting = new(width, 350);
        Painting.Bricks(0, 0, width, Ground, brick, 2, (12, 6), width - 1, seed, .2f, .42f, 4);
        Painting.Lay(CityPavement.Paint(width - 1, 100), 0, Ground);
        for (int x = 0; x < width; x++)
        {
            for (int y = Ground - 12; y < Ground; y++) Painting[x, y] = stone[y == Ground - 12 ? 3 : y < Ground - 2 && x % 24 > 0 ? 1 : 0];
            for (int y = 138; y < 150; y++) Painting[x, y] = y < 146 ? stone[y < 140 ? 4 : y < 144 ? 3 : 1] : brick[1];
        }
    }

    public Painting Painting { get; }

    public void Window(int x, int y, int width, int height, bool lit)
    {
        uint[] dark = CityColours.Land.Far;
        Painting.Fill(x - 3, y - 4, width + 6, height + 7, stone[2]);
        Painting.Row(x - 3, y - 4, width + 6, stone[4]);
        Painting.Fill(x + width + 1, y - 3, 2, height + 5, stone[1]);
        for (int down = 0; down < height; down++)
            for (int across = 0; across < width; across++)
                Painting[x + across, y + down] = lit ? Palette.Gold[across + down < width * .7f ? 4 : down < height * .66f ? 3 : 2] : dark[across + down < width * .8f ? 1 : 0];
        Painting.Column(x + width / 2, y, height, brick[0]);
        Painting.Row(x, y + height / 2 - 1, width, brick[0]);
        Painting.Row(x, y, width, brick[1]);
        Flowers(x, y + height, width);
    }

    public void Lamp(int x, int y)
    {
        Painting.Fill(x - 1, y - 3, 2, 3, iron[0]);
        Painting.Fill(x - 4, y, 8, 2, iron[0]);
        Painting.Fill(x - 3, y + 2, 6, 8, Palette.Gold[3]);
        Painting.Fill(x - 2, y + 2, 3, 5, Palette.Gold[4]);
        Painting.Row(x - 3, y + 10, 6, iron[0]);
    }

    private void Flowers(int x, int sill, int width)
    {
        Painting.Block(x - 4, sill + 1, width + 8, 5, flowerBox, 1);
        var plants = new Foliage();
        for (int k = 0; k < 4; k++) plants.Clump(4 + k * (width + 4) / 3f, 7, 5);
        var box = new Painting(width + 12, 12);
        plants.Paint(box, CityColours.Land.Leaf[1..6], 3.2f, 2.6f, x, 0, 18);
        Painting.Lay(box, x - 6, sill - 8);
    }
}
