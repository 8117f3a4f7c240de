using Engine;

namespace Assets;

/// <summary>The files that sound adds to the game: an effect each in "sounds", and the scores as text in "music".</summary>
public sealed class SoundFiles
{
    private const string Folder = "sound/", Scores = Folder + "scores/", Ending = ".txt";

    public static IEnumerable<(string Name, Func<byte[]> Make)> All()
    {
        foreach (var effect in Effect.All()) yield return ($"sounds/{effect.Name}{ClipFile.Ending}", () => ClipFile.Write(effect.Record()));
        foreach (string name in ScoreNames()) yield return ($"music/{name}{Ending}", () => System.Text.Encoding.UTF8.GetBytes(Text($"scores/{name}{Ending}")));
    }

    public static IEnumerable<string> ScoreNames() => typeof(SoundFiles).Assembly.GetManifestResourceNames()
        .Where(name => name.StartsWith(Scores)).Select(name => name[Scores.Length..^Ending.Length]).Order(StringComparer.Ordinal);

    public static Score Score(string name) => ScoreReader.Read(name, Text($"scores/{name}{Ending}"));

    public static string Text(string path)
    {
        using var stream = typeof(SoundFiles).Assembly.GetManifestResourceStream(Folder + path) ?? throw new FileNotFoundException(path);
        using var reader = new StreamReader(stream);
        return reader.ReadToEnd();
    }
}
