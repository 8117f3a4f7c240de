/*
 * Checks the written notes of a score, without rendering any sound. The constructor sorts out tune
 * and bass and runs all the checks, which add their findings to Remarks. Measures then counts
 * those remarks and adds figures on steps, rests, phrases and bass. Times are in beats from the
 * start of the piece, and pitches count semitones, so pitch % 12 is compared with the notes of a
 * chord.
 */
using Engine;

namespace Assets;

/// <summary>Reads a score as a strict teacher would, with remarks in the margin.</summary>
public sealed class Teacher
{
    private readonly Score score;
    private readonly List<ScoreNote> notes, tune, bass;
    private readonly List<(double Start, Chord Chord)> harmony;
    private readonly int beats;

    public List<string> Remarks { get; } = [];

    public Teacher(Score score)
    {
        this.score = score;
        notes = score.Notes();
        harmony = score.Harmony();
        beats = score.Bars * score.Beats;
        // Grouping by voice later keeps this order, and Moves and LongestPhrase rely on it, as
        // they compare each note with the one before.
        tune = [.. notes.Where(note => note.Voice.StartsWith("lead")).OrderBy(note => note.Start).ThenBy(note => -note.Pitch)];
        bass = [.. notes.Where(note => note.Voice == "bass").OrderBy(note => note.Start)];
        StrongBeats();
        OuterVoices();
        Rubs();
        Leaps();
        // A section that is named three times in the form still gives one remark.
        foreach (var section in score.Form.GroupBy(name => name).Where(section => section.Count() > 1)) Remarks.Add($"{section.Key} comes back unchanged");
    }

    /// <summary>
    /// Needs a tune with at least one note, because Min and Max throw on an empty list. A tune
    /// without any moves gives 0 / 0 for the small steps, which doesn't pass.
    /// </summary>
    public Measure[] Measures()
    {
        var moves = Moves().ToList();
        // A beat is marked only by a note that starts exactly on it; there is no tolerance as in
        // Sounds.
        var begun = notes.Select(note => note.Start).ToHashSet();
        return
        [
            new("faults",          Remarks.Count, 0, 0),
            new("small steps %",   100.0 * moves.Count(move => move.Size <= 4) / moves.Count, 60, 100),
            new("range",           tune.Max(note => note.Pitch) - tune.Min(note => note.Pitch), 7, 19),
            new("rests %",         100.0 * Enumerable.Range(0, beats * 4).Count(step => !tune.Any(note => Sounds(note, step / 4.0))) / (beats * 4), 10, 45),
            new("longest breath",  tune.GroupBy(note => note.Voice).Max(voice => LongestPhrase([.. voice])), 0, 24),
            new("bass moves %",    100.0 * Enumerable.Range(0, score.Bars).Count(BassMoves) / score.Bars, 90, 100),
            new("beats marked %",  100.0 * Enumerable.Range(0, beats).Count(beat => begun.Contains(beat)) / beats, 90, 100),
        ];
    }

    private static double End(ScoreNote note) => note.Start + note.Length;

    /// <summary>
    /// The end is exclusive: a note from 1 to 2 doesn't sound at beat 2. The small margin absorbs
    /// rounding in both comparisons.
    /// </summary>
    private static bool Sounds(ScoreNote note, double beat) => note.Start <= beat + 0.001 && End(note) > beat + 0.001;

    /// <summary>
    /// Relies on the harmony being in order of time with an entry at or before the beat; Last
    /// throws when there is none.
    /// </summary>
    private Chord ChordAt(double beat) => harmony.Last(entry => entry.Start <= beat + 0.001).Chord;

    /// <summary>
    /// Looks at the notes that start in this bar or the next, so a bass that changes only at the
    /// bar line still moves. The last bar has no next one and needs two pitches of its own.
    /// </summary>
    private bool BassMoves(int bar) => bass.Where(note => (int)(note.Start / score.Beats) == bar || (int)(note.Start / score.Beats) == bar + 1)
        .Select(note => note.Pitch).Distinct().Count() > 1;

    /// <summary>
    /// Walks through the form and takes off the bars of each section, one per chord entry. With 4
    /// beats and a first section of 4 bars, beat 17.5 is bar index 4, which becomes bar 1 beat 2.5
    /// of the second section.
    /// </summary>
    private string Place(double beat)
    {
        int bar = (int)(beat / score.Beats);
        foreach (string name in score.Form)
        {
            int length = score.Sections[name].Chords.Count;
            if (bar < length) return $"{name} bar {bar + 1} beat {beat % score.Beats + 1:0.##}";
            bar -= length;
        }
        return "end";
    }

    /// <summary>The intervals inside a voice's phrases.</summary>
    private IEnumerable<(int Size, double Beat)> Moves() =>
        from voice in tune.GroupBy(note => note.Voice)
        from pair in voice.Zip(voice.Skip(1))
        let size = Math.Abs(pair.Second.Pitch - pair.First.Pitch)
        where size > 0 && pair.Second.Start - End(pair.First) < 1
        select (size, pair.Second.Start);

    private void Leaps()
    {
        // The tritone, both sevenths and everything beyond an octave are remarked on; sixths and
        // the octave itself pass.
        foreach (var (size, beat) in Moves().Where(move => move.Size is 6 or 10 or 11 or > 12))
            Remarks.Add($"{Place(beat)}: a leap of {size} semitones is hard to sing");
    }

    /// <summary>Beats that a singer would have to manage on one breath.</summary>
    private static double LongestPhrase(List<ScoreNote> voice)
    {
        // A gap of half a beat or more starts a new phrase. Notes at 0 to 1, 1.25 to 2 and 3 to 4
        // give a longest phrase of 2, because only the second gap is long enough.
        double begin = voice[0].Start, longest = 0;
        for (int i = 1; i < voice.Count; i++)
            if (voice[i].Start - End(voice[i - 1]) >= 0.5) begin = voice[i].Start;
            else longest = Math.Max(longest, End(voice[i]) - begin);
        return longest;
    }

    /// <summary>On beats 1 and 3 (in three: on 1) the tune belongs to the chord.</summary>
    private void StrongBeats()
    {
        // Four beats to the bar check 0, 2, 4 and so on; three check 0, 3, 6.
        for (int beat = 0; beat < beats; beat += score.Beats == 4 ? 2 : score.Beats)
            foreach (var note in tune.Where(note => Sounds(note, beat) && !ChordAt(beat).Notes.Contains(note.Pitch % 12)))
                Remarks.Add($"{Place(beat)}: {NoteName.Of(note.Pitch)} is not in {ChordAt(beat).Name}");
    }

    /// <summary>Highest tune and bass must not walk side by side in fifths or octaves.</summary>
    private void OuterVoices()
    {
        (double Time, int Top, int Low)? before = null;
        // The outer voices can only change where a tune or bass note starts, so these times are
        // enough.
        foreach (double time in tune.Concat(bass).Select(note => note.Start).Distinct().Order())
        {
            var tops = tune.Where(note => Sounds(note, time)).ToList();
            var lows = bass.Where(note => Sounds(note, time)).ToList();
            // A rest in either voice keeps the last pair, which is still compared if the next one
            // follows within 2 beats.
            if (tops.Count == 0 || lows.Count == 0) continue;
            int top = tops.Max(note => note.Pitch), low = lows[^1].Pitch;
            // The product of the signs is positive only if both voices move the same way; a voice
            // that stays gives 0. From 67 over 48 to 69 over 50 both distances are 19, and 19 % 12
            // = 7 makes them parallel fifths.
            if (before is { } old && time - old.Time <= 2 && Math.Sign(top - old.Top) * Math.Sign(low - old.Low) > 0
                && (top - low) % 12 is 0 or 7 && (old.Top - old.Low) % 12 == (top - low) % 12)
                Remarks.Add($"{Place(time)}: parallel {((top - low) % 12 == 0 ? "octaves" : "fifths")} {NoteName.Of(old.Top)}/{NoteName.Of(old.Low)} to {NoteName.Of(top)}/{NoteName.Of(low)}");
            before = (time, top, low);
        }
    }

    /// <summary>Two notes a semitone or a minor ninth apart for most of a beat, unless the chord itself has both.</summary>
    private void Rubs()
    {
        // The difference has a sign, so each pair turns up once, with the lower note first.
        var tonal = notes.Where(note => note.IsTonal).ToList();
        foreach (var low in tonal)
            foreach (var high in tonal.Where(high => high.Pitch - low.Pitch is 1 or 13))
            {
                // The length is negative for notes that never sound together, so the same test
                // drops them.
                double start = Math.Max(low.Start, high.Start), length = Math.Min(End(low), End(high)) - start;
                if (length < 0.75 || (ChordAt(start).Notes.Contains(low.Pitch % 12) && ChordAt(start).Notes.Contains(high.Pitch % 12))) continue;
                Remarks.Add($"{Place(start)}: {low.Voice} {NoteName.Of(low.Pitch)} rubs against {high.Voice} {NoteName.Of(high.Pitch)}");
            }
    }
}
