namespace Engine;

/// <summary>A chord by its usual name: "Am7", "C/E", "D7sus4". Notes are 0 for C to 11 for B.</summary>
public sealed record Chord(string Name, int Bass, int[] Notes)
{
    private static readonly Dictionary<string, int[]> kinds = new()
    {
        [""]      = [0, 4, 7],     ["m"]    = [0, 3, 7],     ["dim"]  = [0, 3, 6],
        ["sus4"]  = [0, 5, 7],     ["sus2"] = [0, 2, 7],     ["7sus4"] = [0, 5, 7, 10],
        ["6"]     = [0, 4, 7, 9],  ["m6"]   = [0, 3, 7, 9],
        ["7"]     = [0, 4, 7, 10], ["m7"]   = [0, 3, 7, 10], ["maj7"] = [0, 4, 7, 11], ["m7b5"] = [0, 3, 6, 10],
        ["add9"]  = [0, 4, 7, 2],  ["madd9"] = [0, 3, 7, 2], ["69"]   = [0, 4, 7, 9, 2],
        ["9"]     = [0, 4, 7, 10, 2], ["m9"] = [0, 3, 7, 10, 2], ["maj9"] = [0, 4, 7, 11, 2],
    };

    public static Chord Parse(string name)
    {
        int root = NoteName.ReadLetter(name, out int next), slash = name.IndexOf('/');
        string kind = root < 0 ? "" : name[next..(slash < 0 ? name.Length : slash)];
        int bass = slash < 0 ? root : NoteName.ReadLetter(name[(slash + 1)..], out _);
        if (root < 0 || bass < 0 || !kinds.TryGetValue(kind, out var steps)) throw new FormatException($"unknown chord '{name}'");
        return new Chord(name, bass, [.. steps.Select(step => (root + step) % 12)]);
    }

    /// <summary>The three notes an accompaniment plays: the bass has the root, so richer chords leave it out.</summary>
    private int[] Upper => Notes.Length switch { 3 => Notes, 4 => Notes[1..], _ => [Notes[1], Notes[3], Notes[4]] };

    /// <summary>Sets the chord close together around a middle, each voice as near as possible to where it was. Held neighbours would grate.</summary>
    public int[] Voice(int[]? before, int middle)
    {
        var upper = Upper;
        return Enumerable.Range(middle - 12, 18).Where(low => upper.Contains(low % 12)).Select(low => Stack(upper, low)).Where(IsOpen).MinBy(notes =>
            Math.Abs(notes.Average() - middle) * 1.5 + (before == null ? 0 : notes.Zip(before, (a, b) => Math.Abs(a - b)).Sum()))!;
    }

    private static bool IsOpen(int[] notes) => notes.Zip(notes.Skip(1)).All(pair => pair.Second - pair.First > 1);

    private static int[] Stack(int[] upper, int low) => [.. upper.Select(note => low + (note - low % 12 + 12) % 12).Order()];
}
