namespace Engine;

/// <summary>The picture that the game draws to. Resizing the window changes nothing here.</summary>
public static class Screen
{
    public const int DefaultWidth = 540, DefaultHeight = 960;

    public static int Width { get; internal set; } = DefaultWidth;

    public static int Height { get; internal set; } = DefaultHeight;
}
