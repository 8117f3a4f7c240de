namespace Engine;

/// <summary>The game's sounds by name: effects are read when first asked for, music is made in the background.</summary>
public static class AudioClips
{
    private static readonly Dictionary<string, AudioClip> clips = [];

    /// <summary>Holds "sounds" with an effect in each file, and "music" with the scores.</summary>
    public static string Folder { get; set; } = Path.Combine(AppContext.BaseDirectory, "content");

    private static string Scores => Path.Combine(Folder, "music");

    public static AudioClip Get(string name)
    {
        if (clips.TryGetValue(name, out var clip)) return clip;
        string effect = Path.Combine(Folder, "sounds", name + ClipFile.Ending);
        if (File.Exists(effect)) clip = new AudioClip(name, ClipFile.Read(File.ReadAllBytes(effect)));
        else if (File.Exists(Path.Combine(Scores, name + ".txt"))) clip = new AudioClip(name);
        else throw new ArgumentException($"no sound is called {name}");
        return clips[name] = clip;
    }

    /// <summary>Starts to make every piece of music, these first. Runs without sound never call it, and their music never loads.</summary>
    /// <param name="folder">Keeps the finished pieces, so that they are made only once.</param>
    public static MusicMaker MakeMusic(string folder, params string[] first)
    {
        var scores = Directory.GetFiles(Scores, "*.txt").Select(path => (Clip: Get(Path.GetFileNameWithoutExtension(path)), Text: File.ReadAllText(path)));
        return new MusicMaker(folder, [.. scores.OrderBy(score => Array.IndexOf(first, score.Clip.Name) is >= 0 and var place ? place : int.MaxValue)]);
    }
}
