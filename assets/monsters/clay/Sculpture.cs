using Engine;

namespace Assets;

/// <summary>A finished monster: its picture, the point on the ground below its centre, and the row at which it breathes.</summary>
public sealed record Sculpture(Picture Picture, (double X, double Y) Ground, int BreathRow)
{
    /// <summary>What it is made of, the largest area first.</summary>
    public IReadOnlyList<Material> Materials { get; init; } = [];

    /// <summary>The body sunk by one pixel: everything above the breath row moves down and swallows it.</summary>
    public Picture Breath()
    {
        var breath = new Picture(Picture.Width, Picture.Height);
        for (int y = 1; y < breath.Height; y++)
            for (int x = 0; x < breath.Width; x++)
                breath[x, y] = Picture[x, y > BreathRow ? y : y - 1];
        return breath;
    }

    /// <summary>All in one colour but for the outline, which parts it from others that are hit in the same moment.</summary>
    public Picture Silhouette(uint colour)
    {
        var silhouette = new Picture(Picture.Width, Picture.Height);
        for (int y = 0; y < Picture.Height; y++)
            for (int x = 0; x < Picture.Width; x++)
            {
                bool inside = Picture.Full(x - 1, y) && Picture.Full(x + 1, y) && Picture.Full(x, y - 1) && Picture.Full(x, y + 1);
                if (Picture.Full(x, y)) silhouette[x, y] = inside ? colour : Palette.Outline;
            }
        return silhouette;
    }
}
