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

    /// <summary>In a strong light that leaves whatever is dark, the outline and the eyes: it stays to be seen who was hit.</summary>
    public Picture Lit(uint light)
    {
        var lit = new Picture(Picture.Width, Picture.Height);
        for (int y = 0; y < Picture.Height; y++)
            for (int x = 0; x < Picture.Width; x++)
                if (Picture.Full(x, y)) lit[x, y] = IsDark(Picture[x, y]) ? Picture[x, y] : Palette.Mix(Picture[x, y], light, 0.6f);
        return lit;
    }

    private static bool IsDark(uint colour) => (colour & 255) + (colour >> 8 & 255) + (colour >> 16 & 255) < 190;
}
