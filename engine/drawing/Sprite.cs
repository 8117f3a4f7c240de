using System.Numerics;

namespace Engine;

/// <summary>A cut-out of a texture, in art pixels.</summary>
public sealed class Sprite
{
    public required string Name { get; init; }

    /// <summary>The atlas name it is asked for by.</summary>
    public string Shelf { get; init; } = "";

    public required Texture Texture { get; init; }

    public int Left { get; init; }
    public int Top { get; init; }
    public int Width { get; init; }
    public int Height { get; init; }

    /// <summary>The point that stands on the object's place, as shares from the lower left corner.</summary>
    public Vector2 Pivot { get; init; } = new(0.5f);

    /// <summary>Width of the border that keeps its size when the sprite is stretched.</summary>
    public int Border { get; init; }

    /// <summary>The parts between the corners are repeated instead of stretched.</summary>
    public bool IsTiled { get; init; }

    public override string ToString() => $"{Shelf}/{Name}";
}
