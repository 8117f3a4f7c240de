namespace Engine;

/// <summary>A string: a bent shape runs round a loop one period long and loses its edges on the way.</summary>
internal static class PluckedString
{
    /// <summary>How much of its neighbour each sample takes over in a round, which makes the string duller.</summary>
    private const double Softness = 0.35;
    /// <summary>Where the string is plucked, as a share of its length.</summary>
    private const double Finger = 0.28;

    public static void Play(float[] sound, double hertz, double fall, int seed)
    {
        double period = Synthesiser.Rate / hertz - Softness;
        int length = (int)(period - 0.2);
        double rest = period - length, tuning = (1 - rest) / (1 + rest);      // an all-pass makes up for the part of a sample
        double loss = Math.Pow(10, -3 / (hertz * fall));
        double before = 0, tuned = 0, softBefore = 0;
        var loop = Bend(length, new Random(seed));
        for (int i = 0, at = 0; i < sound.Length; i++)
        {
            double value = loop[at];
            sound[i] = (float)value;
            double soft = loss * ((1 - Softness) * value + Softness * before);
            before = value;
            tuned = tuning * (soft - tuned) + softBefore;
            softBefore = soft;
            loop[at] = tuned;
            if (++at == length) at = 0;
        }
    }

    private static double[] Bend(int length, Random random)
    {
        var loop = new double[length];
        for (int i = 0; i < length; i++) loop[i] = (i < length * Finger ? 1 - Finger : -Finger) + 0.12 * (random.NextDouble() - 0.5);
        for (int round = 0; round < 3; round++)                               // a fingertip, not a needle
            for (int i = 0; i < length; i++) loop[i] = 0.5 * loop[i] + 0.25 * (loop[(i + 1) % length] + loop[(i + length - 1) % length]);
        double mean = loop.Average();
        for (int i = 0; i < length; i++) loop[i] -= mean;
        return loop;
    }
}
