namespace Vostle;

public static partial class Util
{
    /// <summary>Degrees from <paramref name="v1"/> to <paramref name="v2"/> about the axis <paramref name="n"/>.</summary>
    public static float AngleSigned(QV.Vector3 v1, QV.Vector3 v2, QV.Vector3 n) =>
        MathF.Atan2(QV.Vector3.Dot(n, QV.Vector3.Cross(v1, v2)), QV.Vector3.Dot(v1, v2)) * 57.29578f;

    /// <summary>A smooth curve through all points, here from <paramref name="p1"/> (0) to <paramref name="p2"/> (1).</summary>
    public static QV.Vector3 CatmullRom(float t, QV.Vector3 p0, QV.Vector3 p1, QV.Vector3 p2, QV.Vector3 p3) =>
        0.5f * (2 * p1 + (p2 - p0) * t + (2 * p0 - 5 * p1 + 4 * p2 - p3) * (t * t) + (-p0 + 3 * p1 - 3 * p2 + p3) * (t * t * t));
}
