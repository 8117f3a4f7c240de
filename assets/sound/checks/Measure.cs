/*
 * Pairs numbers measured on a rendered sound with the limits they must keep. One Of judges a whole
 * piece, the other one take of an effect; both take their values from Listen, Spectrum and
 * Loudness and return them unjudged, since Passes compares only when it is read. SharedKey has to
 * be worked out from the scores beforehand, because the check of an effect needs it.
 */
using Engine;

namespace Assets;

/// <summary>One measurement with the lowest and the highest value that pass.</summary>
public readonly record struct Measure(string Title, double Value, double Low = double.NegativeInfinity, double High = double.PositiveInfinity)
{
    /// <summary>
    /// Both limits belong to the range, so 0 to 0 demands exactly zero. NaN fails both comparisons,
    /// so a value that came from 0 / 0 doesn't pass.
    /// </summary>
    public bool Passes => Value >= Low && Value <= High;

    public override string ToString() => $"{Title} {Value:0.###}" + (Passes ? "" : $" (allowed: {Low:0.###} to {High:0.###})");

    /// <summary>A piece as it sounds. Loudness and swell need the whole piece.</summary>
    public static Measure[] Of(Score score, float[] left, float[] right)
    {
        // The mean of both sides is what a single loudspeaker plays. What is opposite left and
        // right cancels here and shows up in "side %" instead.
        float[] middle = [.. left.Zip(right, (a, b) => (a + b) / 2)];
        var spectrum = new Spectrum(middle);
        return
        [
            new("seconds",           (double)left.Length / Synthesiser.Rate, 90, 240),
            new("LUFS",              Loudness.Of(left, right), Performance.MusicLoudness - 0.75, Performance.MusicLoudness + 0.75),
            new("swell dB",          Loudness.Range(4, left, right), 1, 8),
            new("peak",              Math.Max(Listen.Peak(left), Listen.Peak(right)), 0, 0.98),
            new("constant",          Math.Max(Listen.Constant(left), Listen.Constant(right)), 0, 0.001),
            new("joint",             Math.Max(Listen.Joint(left), Listen.Joint(right)), 0, 1),
            new("cents off",         Listen.OutOfTune(score), 0, 4),
            new("below 200 Hz %",    100 * spectrum.Share(0, 200), 5, 45),
            new("2 to 6 kHz %",      100 * spectrum.Share(2000, 6000), 0.5, 8),
            new("whistle %",         100 * spectrum.Whistle(), 0, 0.5),
            new("side %",            100 * Listen.Side(left, right), 3, 30),
        ];
    }

    /// <summary>One take of an effect. Its steady notes must belong to the key of every piece.</summary>
    public static Measure[] Of(SoundEffect effect, float[] sound, HashSet<int> sharedKey)
    {
        var spectrum = new Spectrum(sound);
        // Played is a factor on the samples, so its logarithm is added to the level: 0.5 lowers it
        // by about 6 dB.
        double heard = Loudness.Peak(0.2, sound) + 20 * Math.Log10(effect.Played);
        // A sliding tone or noise has no fixed note to compare. The rest is compared by note % 12,
        // so 60 and 72 both count as 0.
        var steady = effect.Tones.Where(tone => tone.Slide == 0 && tone.Wave != Wave.Noise).SelectMany(tone => tone.Takes).SelectMany(notes => notes);
        return
        [
            new("LUFS off its group", heard - effect.Heard, -0.75, 0.75),
            new("peak",               Listen.Peak(sound) * effect.Played, 0, 0.98),
            new("constant",           Listen.Constant(sound), 0, 0.001),
            new("seconds",            Listen.Length(sound), 0.02, 0.9),
            new("250 to 4000 Hz %",   100 * spectrum.Share(250, 4000), 75, 100),
            new("whistle %",          100 * spectrum.Whistle(), 0, 3),
            new("first step",         Math.Abs(sound[0]) / Listen.Peak(sound), 0, 0.1),
            new("strange notes",      steady.Count(note => !sharedKey.Contains(note % 12)), 0, 0),
        ];
    }

    /// <summary>The notes that belong to the key of every one of these pieces.</summary>
    public static HashSet<int> SharedKey(IEnumerable<Score> scores) => [.. scores.Select(score => NoteName.Key(score.Key)).Aggregate((all, key) => [.. all.Intersect(key)])];
}
