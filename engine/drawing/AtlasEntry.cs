namespace Engine;

/// <summary>One sprite in a texture: its shelf ("gui_atlas") and name, its rectangle, and how it is placed and stretched.</summary>
public readonly record struct AtlasEntry(string Shelf, string Name, int X, int Y, int Width, int Height)
{
    /// <summary>The point that stands on the object's place, in pixels from the rectangle's upper left corner.</summary>
    public float PivotX { get; init; } = Width / 2f;
    public float PivotY { get; init; } = Height / 2f;

    /// <summary>Width of the edge that keeps its size when the sprite is stretched. 0: a plain sprite.</summary>
    public int Border { get; init; }

    /// <summary>Edges and middle are repeated instead of stretched.</summary>
    public bool Tiled { get; init; }
}
