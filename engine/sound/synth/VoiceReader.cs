namespace Engine;

/// <summary>Reads one voice through the whole form. Signs: a note name, '-' to hold, '.' to rest, x for a stroke, a b c d for the chord's notes.</summary>
internal sealed class VoiceReader(Score score, string voice)
{
    /// <summary>Seconds from one string of a chord to the next.</summary>
    private const double Strum = 0.012;

    private readonly Tone tone = score.Instruments[voice];
    private readonly Random random = new(voice.Sum(letter => letter) + score.Name.Length);
    private readonly List<(double Start, Chord Chord)> harmony = score.Harmony();
    private readonly List<ScoreNote> notes = [];
    private List<int> sounding = [];                                          // places in `notes`
    private string sign = ".";
    private int[]? chord;
    private int nextChord;

    public List<ScoreNote> Read()
    {
        double bar = 0;
        foreach (string name in score.Form)
        {
            var section = score.Sections[name];
            var bars = section.Voices.GetValueOrDefault(voice, [["."]]);
            if (section.Chords.Count % bars.Count != 0) throw new FormatException($"{score.Name} {name}: {voice} has {bars.Count} bars of {section.Chords.Count}");
            for (int i = 0; i < section.Chords.Count; i++, bar += score.Beats) Bar(bar, bars[i % bars.Count]);
        }
        return notes;
    }

    private void Bar(double bar, string[] signs)
    {
        double step = (double)score.Beats / signs.Length;
        for (int k = 0; k < signs.Length; k++)
        {
            bool isHeld = signs[k] == "-";
            if (!isHeld) sign = signs[k];
            Strike(bar + k * step, bar, step, isHeld);
        }
    }

    /// <summary>A held chord moves with the harmony: only its notes that stay are held.</summary>
    private void Strike(double start, double bar, double length, bool isHeld)
    {
        var before = sounding;
        sounding = [];
        if (sign == ".") return;
        foreach (var (pitch, isTonal) in Pitches(start))
        {
            int same = isHeld ? before.FindIndex(place => notes[place].Pitch == pitch) : -1;
            if (same < 0)
            {
                notes.Add(new ScoreNote(voice, start, length, pitch, Force(start - bar), isTonal, Strum * sounding.Count));
                sounding.Add(notes.Count - 1);
                continue;
            }
            int place = before[same];
            notes[place] = notes[place] with { Length = notes[place].Length + length };
            sounding.Add(place);
        }
    }

    private IEnumerable<(int Pitch, bool IsTonal)> Pitches(double start)
    {
        string bare = sign.TrimEnd('!', '?');
        if (NoteName.TryParse(bare, out int note)) return [(note, true)];
        if (bare == "x") return [(tone.OwnNote, false)];
        if (bare.Any(letter => letter is < 'a' or > 'd')) throw new FormatException($"{score.Name} {voice}: unknown sign '{sign}'");
        for (; nextChord < harmony.Count && harmony[nextChord].Start <= start + 0.001; nextChord++)
            chord = harmony[nextChord].Chord.Voice(chord, tone.OwnNote);
        return bare.Select(letter => (letter == 'd' ? chord![0] + 12 : chord![letter - 'a'], true));
    }

    /// <summary>Strong beats a little louder, '!' louder, '?' softer, and no two notes quite alike.</summary>
    private double Force(double beat)
    {
        double force = beat == 0 ? 1 : beat % 2 == 0 && score.Beats == 4 ? 0.93 : beat % 1 == 0 ? 0.88 : 0.8;
        if (sign.EndsWith('!')) force *= 1.25;
        if (sign.EndsWith('?')) force *= 0.6;
        return force * (0.96 + 0.08 * random.NextDouble());
    }
}
