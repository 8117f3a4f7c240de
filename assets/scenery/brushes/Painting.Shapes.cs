namespace Assets;

public sealed partial class Painting
{
    public void Dot(int x, int y, uint colour)
    {
        uint alpha = colour >> 24;
        if (alpha == 255 || !Filled(x, y)) this[x, y] = alpha == 0 ? this[x, y] : colour;
        else if (alpha != 0) this[x, y] = Palette.Mix(this[x, y], colour, alpha / 255f);
    }

    public void Fill(int x, int y, int width, int height, uint colour)
    {
        for (int row = y; row < y + height; row++)
            for (int column = x; column < x + width; column++) Dot(column, row, colour);
    }

    public void Clear(int x, int y, int width, int height)
    {
        for (int row = y; row < y + height; row++)
            for (int column = x; column < x + width; column++) this[column, row] = 0;
    }

    public void Row(int x, int y, int width, uint colour) => Fill(x, y, width, 1, colour);

    public void Column(int x, int y, int height, uint colour) => Fill(x, y, 1, height, colour);

    public void Disc(float x, float y, float radiusX, float radiusY, uint colour)
    {
        for (int row = (int)(y - radiusY) - 1; row <= y + radiusY + 1; row++)
            for (int column = (int)(x - radiusX) - 1; column <= x + radiusX + 1; column++)
            {
                float across = (column + .5f - x) / radiusX, down = (row + .5f - y) / radiusY;
                if (across * across + down * down <= 1) Dot(column, row, colour);
            }
    }

    public void Line(float fromX, float fromY, float toX, float toY, int thickness, uint colour)
    {
        int steps = (int)(MathF.Max(MathF.Abs(toX - fromX), MathF.Abs(toY - fromY)) * 1.5f) + 1;
        float inset = thickness <= 1 ? 0 : .5f - thickness / 2f;
        for (int i = 0; i <= steps; i++)
        {
            float t = i / (float)steps, x = fromX + (toX - fromX) * t, y = fromY + (toY - fromY) * t;
            Fill((int)MathF.Floor(x + inset), (int)MathF.Floor(y + inset), thickness, thickness, colour);
        }
    }

    public void Polygon(uint colour, params (float X, float Y)[] corners)
    {
        for (int y = (int)corners.Min(corner => corner.Y) - 1; y <= corners.Max(corner => corner.Y) + 1; y++)
            for (int x = (int)corners.Min(corner => corner.X) - 1; x <= corners.Max(corner => corner.X) + 1; x++)
                if (Drawing.Inside(corners, x + .5f, y + .5f)) Dot(x, y, colour);
    }

    /// <summary>A small picture written as text, rows parted by '/': a digit is a step of the ramp, 'K' ink, 'W' the lightest cream, '.' nothing.</summary>
    public void Stamp(int x, int y, string rows, uint[] ramp)
    {
        int column = 0;
        foreach (char mark in rows)
        {
            if (mark == '/') { y++; column = 0; continue; }
            if (mark != '.') this[x + column, y] = mark switch { 'K' => Palette.Outline, 'W' => Palette.Text, _ => ramp[mark - '0'] };
            column++;
        }
    }

    /// <summary>Looks up one colour for each small cluster of pixels, by its centre and its luck from 0 to 1. Colour 0 leaves what was there.</summary>
    public Painting Clusters(float width, float height, int seed, Func<float, float, float, uint> colour)
    {
        for (int y = 0; y < Height; y++)
            for (int x = 0; x < Columns; x++)
            {
                var cluster = Grain.Cluster(x, y, width, height, Period, seed);
                uint found = colour(Period > 0 ? (cluster.X % Period + Period) % Period : cluster.X, cluster.Y, cluster.Luck);
                if (found != 0) this[x, y] = found;
            }
        return this;
    }

    /// <summary>The darkest colour of a thing under its lower and right edges lifts it off the ground without an outline.</summary>
    public Painting Grounded(uint dark)
    {
        var edge = new List<(int X, int Y)>();
        for (int y = 0; y < Height; y++)
            for (int x = 0; x < Width; x++)
                if (Filled(x, y) && (y < Height - 1 && !Filled(x, y + 1) || x < Width - 1 && !Filled(x + 1, y) && Filled(x, y - 1))) edge.Add((x, y));
        foreach (var (x, y) in edge) this[x, y] = dark;
        return this;
    }

    /// <summary>Grass and moss climb up the foot of a tree, higher on its left side. <paramref name="cover"/> is the part covered at the ground.</summary>
    public void Moss(uint[] grass, float cover, int height, int ground)
    {
        for (int y = ground - height; y <= ground; y++)
            for (int x = 0; x < Width; x++)
            {
                float luck = Grain.Cluster(x, y, 3, 3, 0, 8).Luck, limit = cover * (1 - (ground - y) / (float)height) + (x < Width / 2f ? .12f : -.08f);
                if (Filled(x, y) && luck < limit) this[x, y] = grass[luck < .25f ? 3 : luck < .5f ? 2 : 1];
            }
    }

    /// <summary>A ring around everything painted; the picture grows by one pixel on each side.</summary>
    public Painting Outlined(uint colour, bool roundCorners = true)
    {
        var larger = new Painting(Width + 2, Height + 2);
        larger.Picture.Put(Picture.Ringed(colour, corners: !roundCorners), 0, 0);
        return larger;
    }
}
