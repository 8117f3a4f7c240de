using System.Numerics;

namespace Engine;

/// <summary>Where something stands in an area that is larger.</summary>
public enum Align { TopLeft, Top, TopRight, Left, Centre, Right, BottomLeft, Bottom, BottomRight }

internal static class Alignment
{
    /// <summary>The share of the free space that lies to the left and above.</summary>
    public static Vector2 Share(this Align align) => new((int)align % 3 / 2f, (int)align / 3 / 2f);
}
