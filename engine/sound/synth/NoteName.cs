namespace Engine;

/// <summary>Note names such as "F#5" as numbers (C4 = 60), and the keys they belong to.</summary>
public static class NoteName
{
    private const string Letters = "C.D.EF.G.A.B";
    private static readonly string[] names = ["C", "C#", "D", "Eb", "E", "F", "F#", "G", "Ab", "A", "Bb", "B"];

    private static readonly Dictionary<string, int[]> scales = new()
    {
        ["major"]      = [0, 2, 4, 5, 7, 9, 11],
        ["minor"]      = [0, 2, 3, 5, 7, 8, 10],
        ["dorian"]     = [0, 2, 3, 5, 7, 9, 10],
        ["mixolydian"] = [0, 2, 4, 5, 7, 9, 10],
    };

    /// <summary>Reads a letter with its sharp or flat: 0 for C to 11 for B, or -1. <paramref name="next"/> is where the word goes on.</summary>
    public static int ReadLetter(string word, out int next)
    {
        int semitone = word.Length > 0 && word[0] != '.' ? Letters.IndexOf(word[0]) : -1;
        next = 1;
        if (semitone < 0) return -1;
        if (word.Length > 1 && word[1] == '#') { semitone++; next = 2; }
        else if (word.Length > 1 && word[1] == 'b') { semitone--; next = 2; }
        return (semitone + 12) % 12;
    }

    public static bool TryParse(string word, out int note)
    {
        note = ReadLetter(word, out int next);
        if (note < 0 || next != word.Length - 1 || !char.IsDigit(word[next])) return false;
        int octave = word[next] - '0';
        if (word.StartsWith("Cb")) octave--;
        if (word.StartsWith("B#")) octave++;
        note += 12 * (octave + 1);
        return true;
    }

    public static string Of(int note) => names[note % 12] + (note / 12 - 1);

    /// <summary>The seven notes of a key such as "G major", 0 for C to 11 for B.</summary>
    public static HashSet<int> Key(string name)
    {
        var words = name.Split(' ');
        int root = ReadLetter(words[0], out _);
        return [.. scales[words[1]].Select(step => (root + step) % 12)];
    }

    public static double Hertz(double note) => 440 * Math.Pow(2, (note - 69) / 12);
}
