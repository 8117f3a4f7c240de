using System.Numerics;
using Engine;

namespace Assets;

/// <summary>The few strokes from which interface and icons are drawn. What lies outside a picture is cut; colour 0 draws nothing.</summary>
public static class Drawing
{
    public static void Dot(this Picture picture, int x, int y, uint colour)
    {
        if (colour != 0 && picture.Holds(x, y)) picture[x, y] = colour;
    }

    public static bool Full(this Picture picture, int x, int y) => picture.Holds(x, y) && picture[x, y] >> 24 != 0;

    public static void Fill(this Picture picture, int x, int y, int width, int height, uint colour)
    {
        for (int row = y; row < y + height; row++)
            for (int column = x; column < x + width; column++) picture.Dot(column, row, colour);
    }

    public static void Row(this Picture picture, int x, int y, int width, uint colour) => picture.Fill(x, y, width, 1, colour);

    public static void Column(this Picture picture, int x, int y, int height, uint colour) => picture.Fill(x, y, 1, height, colour);

    /// <summary>A filled rectangle whose first rows step in at both sides: the first by steps[0], the second by steps[1]; its last rows likewise.</summary>
    public static void Stepped(this Picture picture, int x, int y, int width, int height, uint colour, params ReadOnlySpan<int> steps)
    {
        for (int row = 0; row < height; row++)
        {
            int edge = Math.Min(row, height - 1 - row), step = edge < steps.Length ? steps[edge] : 0;
            picture.Row(x + step, y + row, width - 2 * step, colour);
        }
    }

    /// <summary>Rows of characters; colour translates them.</summary>
    public static void Grid(this Picture picture, int x, int y, IReadOnlyList<string> rows, Func<char, uint> colour)
    {
        for (int row = 0; row < rows.Count; row++)
            for (int column = 0; column < rows[row].Length; column++) picture.Dot(x + column, y + row, colour(rows[row][column]));
    }

    public static void Grid(this Picture picture, int x, int y, string rows) => picture.Grid(x, y, rows.Split('/'), Palette.Letter);

    /// <summary>Rows of digits, each a step of the ramp.</summary>
    public static void Grid(this Picture picture, int x, int y, string rows, uint[] ramp) =>
        picture.Grid(x, y, rows.Split('/'), digit => digit == '.' ? 0 : ramp[digit - '0']);

    /// <summary>A picture from rows of characters, parted by '/'.</summary>
    public static Picture Picture(string rows)
    {
        var lines = rows.Split('/');
        var picture = new Picture(lines.Max(line => line.Length), lines.Length);
        picture.Grid(0, 0, lines, Palette.Letter);
        return picture;
    }

    /// <summary>The picture with a ring of one pixel around everything drawn, so 2 larger each way.</summary>
    public static Picture Ringed(this Picture picture, uint colour, bool corners = false)
    {
        var ringed = new Picture(picture.Width + 2, picture.Height + 2);
        for (int y = -1; y <= picture.Height; y++)
            for (int x = -1; x <= picture.Width; x++)
            {
                if (picture.Full(x, y)) { ringed[x + 1, y + 1] = picture[x, y]; continue; }
                bool near = picture.Full(x - 1, y) || picture.Full(x + 1, y) || picture.Full(x, y - 1) || picture.Full(x, y + 1);
                if (!near && corners) near = picture.Full(x - 1, y - 1) || picture.Full(x + 1, y - 1) || picture.Full(x - 1, y + 1) || picture.Full(x + 1, y + 1);
                if (near) ringed[x + 1, y + 1] = colour;
            }
        return ringed;
    }

    public static Picture Outlined(this Picture picture) => picture.Ringed(Palette.Outline);

    /// <summary>A ball lit from the upper left, in whole steps of the ramp.</summary>
    public static void Ball(this Picture picture, float centreX, float centreY, float radiusX, float radiusY, uint[] ramp, float bias = 0)
    {
        for (int y = 0; y < picture.Height; y++)
            for (int x = 0; x < picture.Width; x++)
            {
                float right = (x + 0.5f - centreX) / radiusX, down = (y + 0.5f - centreY) / radiusY, distance = right * right + down * down;
                if (distance > 1) continue;
                float light = -0.5f * right - 0.7f * down + 0.4f * MathF.Sqrt(1 - distance);
                picture[x, y] = ramp[Math.Clamp((int)((0.42f + 0.5f * light + bias) * ramp.Length), 0, ramp.Length - 1)];
            }
    }

    /// <summary>Whether a point lies within a shape with these corners.</summary>
    public static bool Inside<T>(IReadOnlyList<(T X, T Y)> corners, T x, T y) where T : IFloatingPoint<T>
    {
        bool inside = false;
        for (int i = 0, last = corners.Count - 1; i < corners.Count; last = i++)
        {
            var (a, b) = (corners[i], corners[last]);
            if (a.Y > y != b.Y > y && x < (b.X - a.X) * (y - a.Y) / (b.Y - a.Y) + a.X) inside = !inside;
        }
        return inside;
    }

    public static Picture Mirrored(this Picture picture)
    {
        var mirrored = new Picture(picture.Width, picture.Height);
        mirrored.Lay(picture, 0, 0, mirrored: true);
        return mirrored;
    }

    /// <summary>By a quarter, clockwise.</summary>
    public static Picture Turned(this Picture picture)
    {
        var turned = new Picture(picture.Height, picture.Width);
        for (int y = 0; y < picture.Height; y++)
            for (int x = 0; x < picture.Width; x++) turned[picture.Height - 1 - y, x] = picture[x, y];
        return turned;
    }
}
