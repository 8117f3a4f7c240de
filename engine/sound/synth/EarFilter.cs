/*
 * Loudness sends each channel through a Shelf and then a Pass, sample by sample in order. Next
 * remembers the last two inputs and outputs, so each channel needs a fresh pair.
 */
namespace Engine;

/// <summary>The two filters of the loudness standard: the head lifts the highs, and the ear hardly hears rumble.</summary>
internal struct EarFilter
{
    private readonly double b0, b1, b2, a1, a2;
    private double x1, x2, y1, y2;

    public static EarFilter Shelf() => new(1681.97, 0.70718, 3.99984);

    public static EarFilter Pass() => new(38.135, 0.50033, null);

    private EarFilter(double hertz, double q, double? decibels)
    {
        double k = Math.Tan(Math.PI * hertz / Synthesiser.Rate), a0 = 1 + k / q + k * k;
        a1 = 2 * (k * k - 1) / a0;
        a2 = (1 - k / q + k * k) / a0;
        // These weights add up to zero, so a constant input fades to nothing.
        if (decibels is not { } lift) { (b0, b1, b2) = (1, -2, 1); return; }
        // The lowest tones keep their level and the highest are multiplied by high, for Shelf
        // 10^(3.99984 / 20) = 1.585.
        double high = Math.Pow(10, lift / 20), middle = Math.Pow(high, 0.4996667741545416);
        b0 = (high + middle * k / q + k * k) / a0;
        b1 = 2 * (k * k - high) / a0;
        b2 = (high - middle * k / q + k * k) / a0;
    }

    public double Next(double x)
    {
        double y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
        (x2, x1, y2, y1) = (x1, x, y1, y);
        return y;
    }
}
