using Engine;

namespace Assets;

/// <summary>Measuring instead of hearing.</summary>
public static class Listen
{
    public static double Peak(float[] sound) => sound.Max(Math.Abs);

    /// <summary>A part that never moves only pushes the loudspeaker aside.</summary>
    public static double Constant(float[] sound) => Math.Abs(sound.Average(value => (double)value));

    /// <summary>The step from the last sample to the first, as a share of the 95 % value of all steps. Below 1: no click.</summary>
    public static double Joint(float[] sound)
    {
        var steps = new float[(sound.Length - 1) / 10];
        for (int i = 0; i < steps.Length; i++) steps[i] = Math.Abs(sound[10 * i + 1] - sound[10 * i]);
        Array.Sort(steps);
        return Math.Abs(sound[0] - sound[^1]) / steps[(int)(steps.Length * 0.95)];
    }

    /// <summary>Seconds until the sound stays 40 dB below its peak.</summary>
    public static double Length(float[] sound)
    {
        double floor = Peak(sound) * 0.01;
        return (double)Array.FindLastIndex(sound, value => Math.Abs(value) > floor) / Synthesiser.Rate;
    }

    /// <summary>The share of the energy that a single loudspeaker would lose.</summary>
    public static double Side(float[] left, float[] right)
    {
        double side = 0, all = 0;
        for (int i = 0; i < left.Length; i++)
        {
            side += Math.Pow(left[i] - right[i], 2);
            all += 2 * (left[i] * left[i] + right[i] * right[i]);
        }
        return side / all;
    }

    /// <summary>The worst error, in cents, of any instrument at the ends of its part.</summary>
    public static double OutOfTune(Score score) => (
        from voice in score.Notes().Where(note => note.IsTonal).GroupBy(note => note.Voice)
        from pitch in new[] { voice.Min(note => note.Pitch), voice.Max(note => note.Pitch) }
        let sound = Synthesiser.Play(score.Instruments[voice.Key], [pitch], 0.5)
        select Math.Abs(Cents(sound, NoteName.Hertz(pitch)))).Max();

    /// <summary>How far a tone is from its note, in cents, by the time that eight of its waves take.</summary>
    public static double Cents(float[] sound, double hertz)
    {
        double wanted = 8 * Synthesiser.Rate / hertz;
        int start = Synthesiser.Rate / 25, length = Math.Min(Synthesiser.Rate / 5, sound.Length - start - (int)(wanted * 1.05) - 2);
        int middle = (int)wanted, reach = Math.Max(3, (int)(Synthesiser.Rate / hertz / 3));
        double Likeness(int lag)
        {
            double product = 0, power = 0;
            for (int i = start; i < start + length; i++)
            {
                product += sound[i] * sound[i + lag];
                power += sound[i + lag] * sound[i + lag];
            }
            return product / Math.Sqrt(power + 1e-12);
        }
        int best = Enumerable.Range(middle - reach, 2 * reach + 1).MaxBy(Likeness);
        double before = Likeness(best - 1), at = Likeness(best), after = Likeness(best + 1);
        return -1200 * Math.Log2((best + 0.5 * (before - after) / (before - 2 * at + after)) / wanted);
    }
}
