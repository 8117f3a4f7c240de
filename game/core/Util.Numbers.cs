namespace Vostle;

public static partial class Util
{
    /// <summary>A straight ramp from 0 at <paramref name="min"/> to 1 at <paramref name="max"/>.</summary>
    public static float SmoothStep(float min, float max, float val) =>
        val < min ? 0 : val > max ? 1 : (val - min) / (max - min);

    /// <summary>The sum, or the largest number: levels and health at great depth would wrap to negative ones.</summary>
    public static long AddSaturated(long a, long b) => b > 0 && a > long.MaxValue - b ? long.MaxValue : a + b;

    public static long MultiplySaturated(long a, long b) => a != 0 && b > long.MaxValue / a ? long.MaxValue : a * b;

    public static float MaxAbs(float a, float b) => Math.Abs(a) > Math.Abs(b) ? a : b;

    /// <summary>Wraps a number into a range, both ends included; an empty range gives <paramref name="min"/>.</summary>
    public static int Wrap(int val, int min, int max)
    {
        if (min == max + 1) return min;
        int r = (val - min) % (max - min + 1);
        return r < 0 ? r + max + 1 : r + min;
    }

    public static float Wrap(float val, float min, float max)
    {
        float d = max - min;
        if (val > max) return val - max + min - d * MathF.Floor((val - max) / d);
        if (val < min) return max - (min - val - d * MathF.Floor((min - val) / d));
        return val;
    }

    public static bool IsInRange(double val, double min, double max, bool inclusive) =>
        inclusive ? min <= val && val <= max : min < val && val < max;
}
