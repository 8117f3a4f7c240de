using Engine;

namespace Vostle;

public static partial class QV
{
    public static class QVConversions
    {
        public static System.Numerics.Vector2 ToEngineVector(Vector2 v) => new(v.x, v.y);

        /// <summary>Always opaque.</summary>
        public static Rgba ToEngineColor(Color c) => new(c.r, c.g, c.b);
    }
}
