using System.Text;
using Engine;

namespace Assets;

/// <summary>The files that sound adds to the game: an effect each in "sounds", and the scores as text in "music".</summary>
public sealed class SoundFiles : IFileSource
{
    private const string Folder = "sound/", Scores = Folder + "scores/", Ending = ".txt";

    public IEnumerable<BakedFile> Files() =>
    [
        .. SoundEffect.All().Select(effect => new BakedFile($"sounds/{effect.Name}{ClipFile.Ending}", () => ClipFile.Write(effect.Record()))),
        .. ScoreNames().Select(name => new BakedFile($"music/{name}{Ending}", () => Encoding.UTF8.GetBytes(Text($"scores/{name}{Ending}")))),
    ];

    public static IEnumerable<string> ScoreNames() => typeof(SoundFiles).Assembly.GetManifestResourceNames()
        .Where(name => name.StartsWith(Scores)).Select(name => name[Scores.Length..^Ending.Length]).Order(StringComparer.Ordinal);

    public static Score Score(string name) => ScoreReader.Read(name, Text($"scores/{name}{Ending}"));

    public static string Text(string path) => string.Join('\n', EmbeddedText.Lines(Folder + path));
}
