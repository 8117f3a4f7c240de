using System.Collections;
using System.Reflection;
using System.Text.Json;
using System.Text.Json.Nodes;
using Engine;

namespace Vostle;

/// <summary>
/// Makes a record that can be played of a save in which a few things may be broken: each of them would stop the game at every start.
/// <para>
/// A feature mends what it saves in its own folder: in a partial file of this class, with a method such as
/// <c>[Repair] private static void MendQuests(VostleProfileData data)</c>, which is found by itself. It brings numbers back into their range
/// and drops what doesn't exist. It needn't count or tell anything: whatever the save holds and the record doesn't is found by comparison
/// (<see cref="SaveLosses"/>); then the player is told, and the old file is kept. What also healthy saves need, say after the computer's clock
/// was set back, is marked <c>[Repair(is_quiet: true)]</c>.
/// </para>
/// </summary>
internal static partial class ProfileRepairs
{
    private static readonly FieldInfo[] fields = typeof(VostleProfileData).GetFields();
    private static readonly double last_time = Util.ToUniversalSecs(DateTime.MaxValue);

    private static readonly Action<VostleProfileData>[] repairs = FindRepairs(is_quiet: false), quiet_repairs = FindRepairs(is_quiet: true);

    private static Action<VostleProfileData>[] FindRepairs(bool is_quiet) =>
    [
        .. typeof(ProfileRepairs).GetMethods(BindingFlags.Static | BindingFlags.NonPublic)
            .Where(method => method.GetCustomAttribute<RepairAttribute>()?.is_quiet == is_quiet)
            .OrderBy(static method => method.Name, StringComparer.Ordinal).Select(static method => method.CreateDelegate<Action<VostleProfileData>>()),
    ];

    /// <param name="tree">The save.</param>
    /// <param name="is_mended">Something in it could not be used and is left out, or has fallen back to what a new player has.</param>
    /// <exception cref="JsonException">Too much is broken.</exception>
    public static VostleProfileData Read(JsonObject tree, out bool is_mended)
    {
        List<string> losses = [];
        VostleProfileData data;
        try { data = ProfileJson.Read<VostleProfileData>(tree); }
        catch (JsonException)
        {
            DropUnreadable(tree, typeof(VostleProfileData), losses);
            if (losses.Count == 0) throw;
            data = ProfileJson.Read<VostleProfileData>(tree);
        }
        ResetNonsense(data);
        // These are called in their order: a broken machine gives monsters back, which may need a number, and by that a party knows its members.
        MendMonsters(data);
        foreach (var repair in repairs) repair(data);
        NumberMonsters(data);
        MendParties(data);
        MendPlaces(data);
        MendFirstSteps(data);
        losses.AddRange(SaveLosses.Find(tree, data));
        foreach (var repair in quiet_repairs) repair(data);
        is_mended = losses.Count > 0;
        if (is_mended) Log.Warning($"{losses.Count} things in the save can't be used: {string.Join(", ", losses.Take(10))}");
        return data;
    }

    /// <summary>Leaves out what can't be read, and as little as possible: one broken monster must not cost the others.</summary>
    private static void DropUnreadable(JsonObject record, Type type, List<string> losses)
    {
        foreach (var (key, value) in record.ToArray())
        {
            if (CanRead(new JsonObject { [key] = value?.DeepClone() }, type)) continue;
            var part = type.GetField(key)!.FieldType;
            int num_known = losses.Count;
            if (value is JsonArray list && part.IsAssignableTo(typeof(IList)))
                losses.AddRange(Enumerable.Repeat(key, list.RemoveAll(one => !CanRead(one, part.GetGenericArguments()[0]))));
            else if (value is JsonObject inner) DropUnreadable(inner, part, losses);
            if (losses.Count > num_known) continue;
            record.Remove(key);
            losses.Add(key);
        }
    }

    private static bool CanRead(JsonNode? node, Type type)
    {
        try { return node.Deserialize(type, ProfileJson.Options) is not null; }
        catch (JsonException) { return false; }
    }

    /// <summary>Resets times that no calendar has, and choices that don't exist.</summary>
    private static void ResetNonsense(VostleProfileData data)
    {
        var fresh = new VostleProfileData();
        foreach (var field in fields)
            if (field.GetValue(data) is double time && !(Math.Abs(time) < last_time)
                || field.FieldType.IsEnum && !Enum.IsDefined(field.FieldType, field.GetValue(data)!))
                field.SetValue(data, field.GetValue(fresh));
    }
}
