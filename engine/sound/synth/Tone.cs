namespace Engine;

public enum Wave { Sine, Triangle, Pulse, Noise, Pluck }

/// <summary>
/// One line of a recipe, or one instrument: a wave, then words that shape it, such as "sine D5 slide -14 0.07 fall 0.13".
/// Times are seconds, filters hertz, changes of pitch semitones.
/// </summary>
public sealed class Tone
{
    public Wave Wave { get; private init; }

    /// <summary>Pulse: the share of the period that is high.</summary>
    public double Width { get; private set; } = 0.5;

    /// <summary>Sine: a second sine, this many times as fast, bends the first one this much.</summary>
    public double BendRatio { get; private set; }
    public double BendDepth { get; private set; }

    /// <summary>A tone without sustain rings out by itself; the others are held, then released.</summary>
    public double Attack { get; private set; } = 0.003;
    public double Fall { get; private set; } = 0.2;
    public double Sustain { get; private set; }
    public double Release { get; private set; } = 0.08;
    public double Hold { get; private set; } = 0.1;

    /// <summary>The pitch ends this many semitones away, after this time.</summary>
    public double Slide { get; private set; }
    public double SlideTime { get; private set; } = 0.1;
    public double Vibrato { get; private set; }
    public double VibratoRate { get; private set; } = 5.2;

    /// <summary>The low-pass may close (or open) while the tone falls.</summary>
    public double Low { get; private set; }
    public double LowEnd { get; private set; }
    public double High { get; private set; }

    /// <summary>A second voice this many cents away.</summary>
    public double Detune { get; private set; }

    /// <summary>Effects: when it starts, the gap between its notes, or the time between steps of pitch inside one tone.</summary>
    public double At { get; private set; }
    public double Every { get; private set; }
    public double Step { get; private set; }

    public double Volume { get; private set; } = 1;
    public double Pan { get; private set; }
    public double Echo { get; private set; }
    public double Room { get; private set; }

    /// <summary>Music: how loud the whole voice is, in decibels next to the tune.</summary>
    public double Level { get; private set; }

    /// <summary>The notes, and after each "or" the notes of another take.</summary>
    public List<int[]> Takes { get; } = [[]];

    /// <summary>An instrument's own note: the pitch of a drum, the middle of its chords.</summary>
    public int OwnNote => Takes[0].Length > 0 ? Takes[0][0] : 60;

    public static Tone Parse(string text)
    {
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (words.Length == 0 || !Enum.TryParse(words[0], ignoreCase: true, out Wave wave)) throw new FormatException($"no wave in '{text}'");
        var tone = new Tone { Wave = wave };
        for (int i = 1; i < words.Length;)
        {
            string word = words[i++];
            if (NoteName.TryParse(word, out int note)) { tone.Takes[^1] = [.. tone.Takes[^1], note]; continue; }
            if (word == "or") { tone.Takes.Add([]); continue; }
            var numbers = new List<double>();
            while (i < words.Length && double.TryParse(words[i], out double number)) { numbers.Add(number); i++; }
            if (numbers.Count == 0) throw new FormatException($"'{word}' needs a number");
            tone.Set(word, numbers[0], numbers.Count > 1 ? numbers[1] : null);
        }
        return tone;
    }

    private void Set(string word, double first, double? second)
    {
        switch (word)
        {
            case "width": Width = first; break;
            case "fm": (BendRatio, BendDepth) = (first, second ?? 1); break;
            case "attack": Attack = first; break;
            case "fall": Fall = first; break;
            case "sustain": Sustain = first; break;
            case "release": Release = first; break;
            case "hold": Hold = first; break;
            case "slide": (Slide, SlideTime) = (first, second ?? SlideTime); break;
            case "vibrato": (Vibrato, VibratoRate) = (first, second ?? VibratoRate); break;
            case "low": (Low, LowEnd) = (first, second ?? first); break;
            case "high": High = first; break;
            case "detune": Detune = first; break;
            case "at": At = first; break;
            case "every": Every = first; break;
            case "step": Step = first; break;
            case "volume": Volume = first; break;
            case "pan": Pan = first; break;
            case "echo": Echo = first; break;
            case "room": Room = first; break;
            case "level": Level = first; break;
            default: throw new FormatException($"unknown word '{word}'");
        }
    }
}
