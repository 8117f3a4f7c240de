using System.Reflection;
using System.Text.Json;

namespace Engine;

/// <summary>The game's translated texts, by term.</summary>
public static class Texts
{
    private const string Folder = "texts/";

    private static readonly Dictionary<string, string> all = [];
    private static Task? loading;

    /// <summary>
    /// Takes in every file that stands under "texts/" in an assembly: one JSON object of terms and texts each.
    /// Beside the game, which waits for it at the first question: the first picture has none.
    /// </summary>
    public static void Load(Assembly assembly)
    {
        EndLoading();
        loading = Task.Run(() => Read(assembly));
    }

    private static void EndLoading()
    {
        loading?.GetAwaiter().GetResult();
        loading = null;
    }

    private static void Read(Assembly assembly)
    {
        foreach (string name in assembly.GetManifestResourceNames())
        {
            if (!name.StartsWith(Folder, StringComparison.Ordinal)) continue;
            using var file = assembly.GetManifestResourceStream(name)!;
            using var texts = JsonDocument.Parse(file);
            foreach (var text in texts.RootElement.EnumerateObject()) all[text.Name] = text.Value.GetString()!;
        }
    }

    public static void Add(string term, string text)
    {
        EndLoading();
        all[term] = text;
    }

    /// <summary>"" when there is no such text: callers have their own fallbacks.</summary>
    public static string Get(string term)
    {
        EndLoading();
        return all.GetValueOrDefault(term, "");
    }

    /// <summary>Puts the values in place of <c>{[name]}</c>.</summary>
    public static string Get(string term, params ReadOnlySpan<(string Name, object Value)> values)
    {
        string text = Get(term);
        foreach (var (name, value) in values) text = Fill(text, name, value);
        return text;
    }

    /// <summary>Puts the values in place of <c>{[name]}</c>.</summary>
    public static string Fill<T>(string text, IReadOnlyDictionary<string, T> values)
    {
        foreach (var (name, value) in values) text = Fill(text, name, value);
        return text;
    }

    private static string Fill<T>(string text, string name, T value) =>
        text.Replace("{[" + name + "]}", FormattableString.Invariant($"{value}"));
}
