namespace Engine;

/// <summary>Many sprites in one picture: while it stays the same, drawing is one call.</summary>
public sealed class Texture(int width, int height, uint[] pixels)
{
    public int Width { get; } = width;
    public int Height { get; } = height;
    internal uint[] Pixels { get; } = pixels;

    /// <summary>The graphics card's copy; the painter that made it lets it go.</summary>
    internal nint Handle;
}
