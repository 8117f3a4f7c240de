namespace Engine;

/// <summary>Plays a score into a loop without a seam.</summary>
public static class Performance
{
    /// <summary>Count it up when the same score begins to sound different: finished music is kept between runs.</summary>
    public const int Edition = 2;

    /// <summary>All pieces are equally loud, in LUFS. The game plays them at a third.</summary>
    public const double MusicLoudness = -18;
    /// <summary>The tune's loudness in the mix, in LUFS. The other voices follow it.</summary>
    private const double TuneLoudness = -20;

    public static StereoMix Render(Score score, CancellationToken stop = default)
    {
        var mix = new StereoMix(score.Frames, isLoop: true);
        var sound = new float[score.Frames];
        foreach (var voice in score.Notes().GroupBy(note => note.Voice))
        {
            var tone = score.Instruments[voice.Key];
            Array.Clear(sound);
            Play(score, tone, voice, sound, stop);
            mix.Add(sound, 0, tone, Factor(tone.Level + TuneLoudness - Loudness.Of(sound)));
        }
        mix.Finish(score.EchoBeats * score.BeatSeconds, score.Room);
        mix.Scale(Factor(MusicLoudness - Loudness.Of(mix.Left, mix.Right)));
        return mix;
    }

    private static double Factor(double decibels) => Math.Pow(10, decibels / 20);

    private static void Play(Score score, Tone tone, IEnumerable<ScoreNote> notes, float[] voice, CancellationToken stop)
    {
        const int variants = 4;                                               // a hiss or a string that comes back exactly sounds like a machine
        var played = new Dictionary<(int Pitch, int Held, int Variant), float[]>();
        int count = 0;
        foreach (var note in notes)
        {
            stop.ThrowIfCancellationRequested();
            double start = score.Seconds(note.Start), held = (score.Seconds(note.Start + note.Length) - start) * 0.96;
            int variant = tone.Wave is Wave.Noise or Wave.Pluck ? count++ % variants : 0;
            var key = (note.Pitch, tone.Sustain > 0 ? (int)Math.Round(held * 1000) : 0, variant);
            if (!played.TryGetValue(key, out var sound)) played[key] = sound = Synthesiser.Play(tone, [note.Pitch], held, seed: variant);
            int at = (int)Math.Round((start + note.Late) * Synthesiser.Rate) % voice.Length;
            foreach (float sample in sound)
            {
                voice[at] += (float)note.Force * sample;
                if (++at == voice.Length) at = 0;
            }
        }
    }
}
