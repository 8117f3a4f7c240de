namespace Vostle;

public static class QVMath
{
    /// <summary>A <paramref name="min"/> above <paramref name="max"/> wins.</summary>
    public static float Clamp(float v, float min, float max) => Math.Max(Math.Min(v, max), min);

    public static double Clamp(double v, double min, double max) => Math.Max(Math.Min(v, max), min);

    public static float Clamp01(float v) => Clamp(v, 0, 1);
}
