namespace Engine;

/// <summary>One sounding note; times in beats. A drum's note is not tonal. The strings of a chord start a little late, in seconds.</summary>
public sealed record ScoreNote(string Voice, double Start, double Length, int Pitch, double Force, bool IsTonal, double Late);

/// <summary>A piece of music, read from text: instruments, sections and the order in which they are played.</summary>
public sealed class Score(string name)
{
    public string Name { get; } = name;
    public string Key { get; internal set; } = "C major";
    public double Tempo { get; internal set; } = 104.35;
    public int Beats { get; internal set; } = 4;

    /// <summary>The share of a beat that its first half takes.</summary>
    public double Swing { get; internal set; } = 0.5;
    public double EchoBeats { get; internal set; } = 0.75;
    public double Room { get; internal set; } = 0.5;

    public Dictionary<string, Tone> Instruments { get; } = [];
    public Dictionary<string, ScoreSection> Sections { get; } = [];
    public IReadOnlyList<string> Form { get; internal set; } = [];

    public double BeatSeconds => 60 / Tempo;
    public int Bars => Form.Sum(name => Sections[name].Chords.Count);
    public int Frames => (int)Math.Round(Bars * Beats * BeatSeconds * Synthesiser.Rate);

    /// <summary>Every note of the whole form, in order of the voices.</summary>
    public List<ScoreNote> Notes() => [.. Instruments.Keys.SelectMany(voice => new VoiceReader(this, voice).Read())];

    /// <summary>The chords of the whole form with the beat at which each begins.</summary>
    public List<(double Start, Chord Chord)> Harmony()
    {
        var chords = new List<(double, Chord)>();
        double bar = 0;
        foreach (string[] names in Form.SelectMany(name => Sections[name].Chords))
        {
            for (int i = 0; i < names.Length; i++)
                if (names[i] != "-") chords.Add((bar + (double)i * Beats / names.Length, Chord.Parse(names[i])));
            bar += Beats;
        }
        return chords;
    }

    /// <summary>Swing moves what lies between the beats.</summary>
    public double Seconds(double time)
    {
        double beat = Math.Floor(time + 1e-9), part = time - beat;
        return (beat + (part < 0.5 ? part * 2 * Swing : Swing + (part - 0.5) * 2 * (1 - Swing))) * BeatSeconds;
    }
}

/// <summary>Bars of chords and, for each voice, bars of signs; a voice with fewer bars repeats.</summary>
public sealed class ScoreSection
{
    public List<string[]> Chords { get; internal init; } = [];
    public Dictionary<string, List<string[]>> Voices { get; internal init; } = [];
}
