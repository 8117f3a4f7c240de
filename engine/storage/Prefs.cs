using System.Globalization;
using System.Text.Json;

namespace Engine;

/// <summary>Small settings by key. They are kept at once; losing one is no reason to stop the game.</summary>
public static class Prefs
{
    private const string FileName = "prefs.json";

    private static Dictionary<string, string>? all;
    private static bool isUnread;

    static Prefs() => Host.OnReset(static () => (all, isUnread) = (null, false));

    private static Dictionary<string, string> All => all ??= Load();

    public static bool Has(string key) => All.ContainsKey(key);

    public static string GetText(string key, string otherwise = "") => All.GetValueOrDefault(key, otherwise);

    public static int GetInt(string key, int otherwise = 0) =>
        int.TryParse(GetText(key), CultureInfo.InvariantCulture, out int value) ? value : otherwise;

    public static float GetFloat(string key, float otherwise = 0) =>
        float.TryParse(GetText(key), CultureInfo.InvariantCulture, out float value) ? value : otherwise;

    public static void Set(string key, string value)
    {
        if (All.TryGetValue(key, out string? old) && old == value) return;
        All[key] = value;
        Save();
    }

    public static void Set(string key, int value) => Set(key, value.ToString(CultureInfo.InvariantCulture));

    public static void Set(string key, float value) => Set(key, value.ToString(CultureInfo.InvariantCulture));

    public static void Delete(string key)
    {
        if (All.Remove(key)) Save();
    }

    private static Dictionary<string, string> Load()
    {
        try { return Storage.ReadText(FileName) is { } text ? Read(text) : []; }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or JsonException)
        {
            // Somebody else may hold the file for a moment: it is whole, and nothing may be written over it.
            isUnread = e is not JsonException;
            Log.Warning($"The settings can't be read: {e.Message}");
            return [];
        }
    }

    /// <summary>The window waits for its size, and <see cref="Json"/> takes long to begin.</summary>
    private static Dictionary<string, string> Read(string text)
    {
        var values = new Dictionary<string, string>();
        using var file = JsonDocument.Parse(text);
        if (file.RootElement.ValueKind != JsonValueKind.Object) throw new JsonException("they are no record");
        foreach (var value in file.RootElement.EnumerateObject()) values[value.Name] = value.Value.ToString();
        return values;
    }

    private static void Save()
    {
        if (isUnread) return;
        try { Storage.Write(FileName, Json.Write(All)); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { Log.Warning($"The settings can't be kept: {e.Message}"); }
    }
}
