using System.Text.Json;
using System.Text.RegularExpressions;
using Engine;
using Vostle;

namespace Tests;

/// <summary>The texts as they are written in their files: unlike <see cref="Texts"/> it also sees a term that stands there twice.</summary>
internal static partial class WrittenTexts
{
    public static readonly IReadOnlyList<(string Term, string Text)> All = [.. Read()];

    public static readonly ILookup<string, string> ByTerm = All.ToLookup(entry => entry.Term, entry => entry.Text);

    /// <summary>Each name once, in alphabetical order.</summary>
    public static string Placeholders(string text) =>
        string.Join(' ', Placeholder().Matches(text).Select(match => match.Groups[1].Value).Distinct().Order(StringComparer.Ordinal));

    /// <summary>The text with a value of usual length in every place.</summary>
    public static string Filled(string text) => Placeholder().Replace(text, "25%");

    private static IEnumerable<(string, string)> Read()
    {
        var game = typeof(Game).Assembly;
        foreach (string file in game.GetManifestResourceNames().Where(name => name.StartsWith("texts/", StringComparison.Ordinal)))
            foreach (var entry in JsonDocument.Parse(game.GetManifestResourceStream(file)!).RootElement.EnumerateObject())
                yield return (entry.Name, entry.Value.GetString()!);
    }

    [GeneratedRegex(@"\{\[(\w+)\]\}")]
    private static partial Regex Placeholder();
}
