using System.Globalization;
using System.Reflection;
using System.Runtime.InteropServices;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Vostle;

/// <summary>
/// Finds what a save holds and the record that was made of it doesn't, whoever has repaired it.
/// A key that the record doesn't have is passed over: an older game wrote it.
/// </summary>
internal sealed class SaveLosses
{
    /// <summary>Every game has saved these, however old it is.</summary>
    private static readonly HashSet<string> always_there = ["gold", "character_inventory", "parties", "formations", "def_id", "level"];

    private readonly List<string> losses = [];
    private readonly bool is_old;

    private SaveLosses(bool is_old) => this.is_old = is_old;

    /// <summary>The names of the fields concerned, one for each loss.</summary>
    public static List<string> Find(JsonObject save, VostleProfileData data)
    {
        using var said = JsonDocument.Parse(JsonSerializer.SerializeToUtf8Bytes(save));
        using var kept = JsonDocument.Parse(ProfileJson.WriteBytes(data));
        var search = new SaveLosses(save.ContainsKey(VostleProfileUpgrader.origin_key));
        search.CompareRecords(said.RootElement, kept.RootElement, typeof(VostleProfileData));
        return search.losses;
    }

    private void CompareRecords(JsonElement said, JsonElement kept, Type type)
    {
        foreach (var part in kept.EnumerateObject())
        {
            // What is computed is no possession.
            if (type.GetField(part.Name) is not { } field) continue;
            if (said.TryGetProperty(part.Name, out var value)) Compare(value, part.Value, field.FieldType, part.Name);
            else if (is_old ? always_there.Contains(part.Name) : !field.IsDefined(typeof(AddedLaterAttribute))) losses.Add(part.Name);
        }
    }

    private void Compare(JsonElement said, JsonElement kept, Type type, string name)
    {
        // Nearly everything ends here, thousands of monsters at once.
        if (JsonMarshal.GetRawUtf8Value(said).SequenceEqual(JsonMarshal.GetRawUtf8Value(kept))) return;
        if (said.ValueKind == JsonValueKind.Object && kept.ValueKind == JsonValueKind.Object) CompareRecords(said, kept, type);
        else if (said.ValueKind == JsonValueKind.Array && kept.ValueKind == JsonValueKind.Array) CompareLists(said, kept, type.GetGenericArguments()[0], name);
        else if (!IsSame(said, kept, type)) losses.Add(name);
    }

    /// <summary>A shorter list has lost something. What is added at the end costs nobody anything.</summary>
    private void CompareLists(JsonElement said, JsonElement kept, Type type, string name)
    {
        int num_lost = said.GetArrayLength() - kept.GetArrayLength();
        if (num_lost > 0) losses.AddRange(Enumerable.Repeat(name, num_lost));
        else foreach (var (one, other) in said.EnumerateArray().Zip(kept.EnumerateArray())) Compare(one, other, type, name);
    }

    /// <summary>A number may be written in several ways.</summary>
    private static bool IsSame(JsonElement said, JsonElement kept, Type type)
    {
        string a = said.ToString(), b = kept.ToString();
        if (a == b) return true;
        if (!double.TryParse(a, CultureInfo.InvariantCulture, out double x) || !double.TryParse(b, CultureInfo.InvariantCulture, out double y)) return false;
        return type == typeof(float) ? (float)x == (float)y : x == y;
    }
}
