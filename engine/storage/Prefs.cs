using System.Globalization;
using System.Text.Json;

namespace Engine;

/// <summary>Small settings by key. They are kept at once; losing one is no reason to stop the game.</summary>
public static class Prefs
{
    private const string FileName = "prefs.json";

    private static Dictionary<string, string>? all;

    /// <summary>The file as this game has last read or written it.</summary>
    private static string? seen;

    static Prefs() => Host.OnReset(static () => (all, seen) = (null, null));

    private static Dictionary<string, string> All
    {
        get
        {
            if (all == null) Refresh();
            return all!;
        }
    }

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

    /// <summary>
    /// Takes over what the file holds, if it isn't what this game knows: it may lie on a drive that answers only now.
    /// False when it can't be read. Then nothing may be written over it.
    /// </summary>
    public static bool Refresh()
    {
        all ??= [];
        try
        {
            if (Storage.ReadText(FileName) is not { } text || text == seen) return true;
            seen = text;
            foreach (var (key, value) in Read(text)) all[key] = value;
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or JsonException)
        {
            Log.Warning($"The settings can't be read: {e.Message}");
            return e is JsonException;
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
        if (!Refresh()) return;
        try
        {
            string text = Json.Write(All);
            Storage.Write(FileName, text);
            seen = text;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { Log.Warning($"The settings can't be kept: {e.Message}"); }
    }
}
