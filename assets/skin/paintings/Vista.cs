using Engine;

namespace Assets;

/// <summary>
/// A painting of any size from the world's own scenery and monsters. Heights count upwards from the sill, the row
/// at which the world ends in the game; below it lies only dark grass.
/// </summary>
public sealed class Vista(int width, int height, int sill)
{
    public Picture Picture { get; } = new(width, height);

    /// <summary>The usual layers of an open country, from the sky to the path.</summary>
    public static Vista Forest(int width, int height, int sill, Landscape land, int shift = 0)
    {
        var vista = new Vista(width, height, sill);
        vista.Picture.Fill(0, 0, width, height, land.Sky[0]);
        return vista
            .Row(ForestSky.Paint(land).Picture, 150, shift + 30)
            .Row(ForestMountains.Paint(land).Picture, 73, shift)
            .Row(ForestConifers.Paint(land).Picture, 92, shift + 60)
            .Row(Meadow.Paint(land, 130).Picture, 7, shift)
            .Row(Hedge.Paint(land).Picture, 77, shift + 40);
    }

    /// <summary>The same tile side by side; neighbours share a column.</summary>
    public Vista Row(Picture tile, int centre, int shift = 0)
    {
        for (int x = -(shift % (tile.Width - 1)); x < Picture.Width; x += tile.Width - 1) Lay(tile, x, sill - centre - tile.Height / 2);
        return this;
    }

    public Vista Stand(Picture thing, int x, int centre) => Lay(thing, x - thing.Width / 2, sill - centre - thing.Height / 2);

    public Vista Monster(string kind, int x, int feet, bool mirrored = false)
    {
        var body = MonsterArt.Sculpt(MonsterArt.Recipes()[kind]);
        float middle = mirrored ? body.Picture.Width - (float)body.Ground.X : (float)body.Ground.X;
        for (int row = -2; row <= 2; row++)
        {
            int half = (int)(body.Picture.Width * 0.36f * MathF.Sqrt(1 - row * row / 6.5f));
            for (int i = -half; i <= half; i++) Shade(x + i, sill - feet + row, Palette.Clear(Palette.Outline, 100));
        }
        return Lay(body.Picture, (int)(x - middle), (int)(sill - feet - body.Ground.Y), mirrored);
    }

    public Vista Lay(Picture picture, int x, int y, bool mirrored = false)
    {
        Picture.Lay(picture, x, y, mirrored: mirrored);
        return this;
    }

    /// <summary>Darkens towards the lower edge in wide ragged steps, where buttons and bars will lie.</summary>
    public Vista Foreground(Landscape land, int from)
    {
        var grass = FrontGrass.Paint(land.Grass, 80);
        for (int x = 0; x < Picture.Width; x += grass.Width - 1) Lay(grass.Picture, x, from);
        uint[] steps = [Palette.Mix(land.Grass[0], Palette.Outline, 0.25f), Palette.Mix(land.Grass[0], Palette.Outline, 0.5f), Palette.Mix(land.Grass[0], Palette.Outline, 0.7f)];
        for (int y = from + 30; y < Picture.Height; y++)
            for (int x = 0; x < Picture.Width; x++)
            {
                int step = (y - from - 30 + (int)(Grain.Cluster(x, y, 3, 5, 270, 4).Luck * 12)) / 16;
                if (step > 0) Picture[x, y] = steps[Math.Min(step, steps.Length) - 1];
            }
        return this;
    }

    private void Shade(int x, int y, uint colour)
    {
        if (Picture.Holds(x, y)) Picture[x, y] = Picture.Over(Picture[x, y], colour);
    }
}
