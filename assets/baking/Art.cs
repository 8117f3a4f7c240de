using Engine;

namespace Assets;

/// <summary>One picture of the game: on which shelf ("characters_atlas") it is asked for, under which name, and how it is drawn.</summary>
public sealed record Art(string Shelf, string Name, Func<Picture> Draw)
{
    /// <summary>The point that stands on the object's place, in pixels from the upper left corner. None: the picture's centre.</summary>
    public (float X, float Y)? Pivot { get => field ?? LatePivot?.Invoke(); init; }

    /// <summary>For pictures that know their pivot only once they are drawn.</summary>
    public Func<(float X, float Y)>? LatePivot { get; init; }

    /// <summary>Width of the border that keeps its size when the picture is stretched (panels, buttons). 0: a plain picture.</summary>
    public int Border { get; init; }

    /// <summary>The same thing once more: breathing, hit, fused. Contact sheets keep these apart.</summary>
    public bool IsVariant { get; init; }

    /// <summary>The border is repeated instead of stretched.</summary>
    public bool Tiled { get; init; }
}

/// <summary>A folder of pictures. Every class that implements it is found by itself: nobody keeps a list of all.</summary>
public interface IArtSource
{
    /// <summary>The texture that all its pictures share. "main" holds interface, items and monsters; each biome has one of its own.</summary>
    string Texture { get; }

    IEnumerable<Art> All();
}
