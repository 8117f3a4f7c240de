namespace Engine;

/// <summary>Turns one tone into samples.</summary>
public static class Synthesiser
{
    /// <summary>Enough for sounds that stay soft above 6 kHz, and a third less work than the mixer's own rate.</summary>
    public const int Rate = 32000;

    /// <summary>Pitch, filters and loudness are renewed this often; the loudness moves evenly in between.</summary>
    private const int Stretch = 16;

    /// <param name="notes">One note, or several that the tone steps through.</param>
    /// <param name="held">Seconds until the note is let go.</param>
    /// <param name="pitch">Semitones that everything is shifted by.</param>
    public static float[] Play(Tone tone, ReadOnlySpan<int> notes, double held, double pitch = 0, int seed = 0)
    {
        var sound = new float[(int)((tone.Sustain > 0 ? held + tone.Release : tone.Attack + tone.Fall) * Rate)];
        int highest = notes[0];
        foreach (int note in notes) highest = Math.Max(highest, note);
        double hertz = NoteName.Hertz(highest + pitch + Math.Max(0, tone.Slide));
        switch (tone.Wave)
        {
            case Wave.Pluck: PluckedString.Play(sound, hertz, tone.Fall, seed); break;
            case Wave.Noise: Hiss(sound, new Random(seed)); break;
            default: Oscillator.Play(tone, notes, pitch, WaveTable.For(tone.Wave, hertz), Stretch, sound); break;
        }
        Shape(tone, held, sound);
        return sound;
    }

    private static void Hiss(float[] sound, Random random)
    {
        for (int i = 0; i < sound.Length; i++) sound[i] = random.NextSingle() * 2 - 1;
    }

    private static void Shape(Tone tone, double held, float[] sound)
    {
        LowPass low = new(), high = new();
        high.Tune(tone.High, Rate);
        float level = Level(tone, held, 0, sound.Length);
        for (int start = 0; start < sound.Length; start += Stretch)
        {
            if (tone.Low > 0) low.Tune(tone.LowEnd + (tone.Low - tone.LowEnd) * Falling(tone, (double)start / Rate), Rate);
            int end = Math.Min(start + Stretch, sound.Length);
            float step = (Level(tone, held, end, sound.Length) - level) / (end - start);
            for (int i = start; i < end; i++)
            {
                float value = sound[i];
                if (tone.Low > 0) value = low.Next(value);
                if (tone.High > 0) value -= high.Next(value);
                sound[i] = value * level;
                level += step;
            }
        }
    }

    private static double Falling(Tone tone, double time) => Math.Exp(-6.9 * Math.Max(0, time - tone.Attack) / tone.Fall);

    private static float Level(Tone tone, double held, int sample, int length)
    {
        const double ending = 0.004;
        double time = (double)sample / Rate, left = (double)(length - sample) / Rate;
        double level = tone.Wave == Wave.Pluck ? 1 : tone.Sustain + (1 - tone.Sustain) * Falling(tone, time);   // a string falls by itself
        if (time < tone.Attack) level *= 0.5 - 0.5 * Math.Cos(Math.PI * time / tone.Attack);
        if (tone.Sustain > 0 && time > held) level *= Math.Exp(-5 * (time - held) / tone.Release);
        return (float)(level * Math.Clamp(left / ending, 0, 1));
    }
}
