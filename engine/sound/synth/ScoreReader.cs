/*
 * Builds a Score from text in a single pass. The first word of a line decides where it goes:
 * settings and instruments before the first section, chords and voices into the section opened
 * last, the form anywhere. Order matters, because a section can copy only one already read and a
 * voice line needs its instrument. Names in the form are not checked here.
 */
namespace Engine;

/// <summary>Reads a score. The forest's begins with the way it is written.</summary>
public sealed class ScoreReader
{
    private readonly Score score;
    /// <summary>
    /// Voices already written in the open section; this tells a continuing line from a replacing
    /// one.
    /// </summary>
    private readonly HashSet<string> begun = [];
    private ScoreSection? section;

    private ScoreReader(string name) => score = new Score(name);

    public static Score Read(string name, string text)
    {
        var reader = new ScoreReader(name);
        int number = 0;
        foreach (string line in text.Split('\n'))
        {
            number++;
            try { reader.Line(line); }
            catch (Exception error) when (error is FormatException or KeyNotFoundException or ArgumentException)
            {
                throw new FormatException($"{name}, line {number}: {error.Message}");
            }
        }
        return reader.score;
    }

    private void Line(string line)
    {
        // Only a '#' standing alone starts a remark, so a word such as F#4 survives. Trimming also
        // removes the '\r' of Windows line ends.
        var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries).TakeWhile(word => word != "#").ToArray();
        if (words.Length == 0) return;
        if (words[0] == "section") Open(words);
        else if (words[0] == "form") score.Form = words[1..];
        else if (section == null) Set(words[0], string.Join(' ', words[1..]));
        else if (words[0] == "chords" || score.Instruments.ContainsKey(words[0])) Write(section, words[0], string.Join(' ', words[1..]));
        else throw new FormatException($"no instrument '{words[0]}'");
    }

    /// <summary>"section A2 like A" starts as a copy; the lines that follow replace single voices.</summary>
    private void Open(string[] words)
    {
        // The copy has its own list and dictionary, but the lists of bars inside the dictionary
        // are shared with the other section.
        section = words is [_, _, "like", var other]
            ? new() { Chords = [.. score.Sections[other].Chords], Voices = new(score.Sections[other].Voices) }
            : new();
        score.Sections.Add(words[1], section);
        begun.Clear();
    }

    /// <summary>The signs between two bar lines share the bar equally. A voice's second line goes on where its first ended.</summary>
    private void Write(ScoreSection section, string voice, string line)
    {
        // The outer bar lines go first, or they would count as empty bars: "| C | G Am |" gives
        // [C] and [G, Am].
        var bars = line.Trim('|', ' ').Split('|').Select(bar => bar.Split(' ', StringSplitOptions.RemoveEmptyEntries)).ToList();
        if (bars.Any(bar => bar.Length == 0)) throw new FormatException("empty bar");
        bool goesOn = !begun.Add(voice);
        // Chords may change in place, but a voice's list can belong to a copied section too, so
        // going on builds a new one.
        if (voice == "chords")
        {
            if (!goesOn) section.Chords.Clear();
            section.Chords.AddRange(bars);
        }
        else section.Voices[voice] = goesOn ? [.. section.Voices[voice], .. bars] : bars;
    }

    private void Set(string word, string rest)
    {
        switch (word)
        {
            case "key": score.Key = rest; break;
            case "beats": score.Beats = int.Parse(rest); break;
            case "tempo": score.Tempo = double.Parse(rest); break;
            case "swing": score.Swing = double.Parse(rest); break;
            case "echo": score.EchoBeats = double.Parse(rest); break;
            case "room": score.Room = double.Parse(rest); break;
            // Any other word names an instrument, so a misspelt setting ends up in Tone.Parse. A
            // name given twice throws, while a repeated setting replaces the earlier one.
            default: score.Instruments.Add(word, Tone.Parse(rest)); break;
        }
    }
}
