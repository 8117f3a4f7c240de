/*
 * Fills a buffer with a pitched wave read from a table. Note gives the pitch, which Play turns
 * into paces, the share of a period to advance per sample, and renews only every `stretch`
 * samples. The phases move on with each sample and are never reset, so a new pitch bends the wave
 * without a jump.
 */
namespace Engine;

/// <summary>Sine, triangle and pulse, with all that moves their pitch.</summary>
internal static class Oscillator
{
    public static void Play(Tone tone, ReadOnlySpan<int> notes, double pitch, WaveTable wave, int stretch, float[] sound)
    {
        double phase = 0, second = 0.37, bend = 0, pace = 0, secondPace = 0, depth = 0;
        // Each voice takes half the interval: 10 cents give 2^(10/2400) = 1.0029, one voice lower
        // and one higher by that factor, so the middle stays in tune.
        double detune = Math.Pow(2, tone.Detune / 2400);
        for (int i = 0; i < sound.Length; i++)
        {
            if (i % stretch == 0)
            {
                double time = (double)i / Synthesiser.Rate;
                double hertz = NoteName.Hertz(Note(tone, notes, time) + pitch);
                (pace, secondPace) = (hertz / detune / Synthesiser.Rate, hertz * detune / Synthesiser.Rate);
                double fading = Math.Exp(-10 * time / tone.Fall);             // the bright beginning of a struck bar
                // Divided by Tau because phases count periods, not radians.
                depth = tone.BendDepth * (tone.Sustain > 0 ? 0.5 + 0.5 * fading : fading) / Math.Tau;
            }
            if (tone.BendDepth > 0)
            {
                sound[i] = wave[phase + depth * wave[bend]];
                bend = WaveTable.Wrap(bend + pace * tone.BendRatio);
            }
            else sound[i] = Read(tone, wave, phase);
            if (tone.Detune != 0)
            {
                sound[i] = 0.6f * (sound[i] + Read(tone, wave, second));
                second = WaveTable.Wrap(second + secondPace);
            }
            phase = WaveTable.Wrap(phase + pace);
        }
    }

    private static double Note(Tone tone, ReadOnlySpan<int> notes, double time)
    {
        // With a step of 0.1 s and three notes, 0.25 s gives index 2; after that the last note
        // stays.
        double note = notes[tone.Step > 0 ? Math.Min((int)(time / tone.Step), notes.Length - 1) : 0];
        double vibrato = tone.Vibrato * Math.Clamp((time - 0.25) * 3, 0, 1);  // singers begin straight
        return note + tone.Slide * Math.Min(1, time / tone.SlideTime) + vibrato * Math.Sin(Math.Tau * tone.VibratoRate * time);
    }

    private static float Read(Tone tone, WaveTable wave, double phase) =>
        tone.Wave == Wave.Pulse ? wave[phase] - wave[phase + tone.Width] : wave[phase];
}
