using System.Collections;
using System.Reflection;
using System.Text.Json;
using System.Text.Json.Nodes;
using Engine;

namespace Vostle;

/// <summary>Makes a record that can be played of a save in which a few things may be broken: each of them would stop the game at every start.</summary>
internal static partial class ProfileRepairs
{
    private static readonly FieldInfo[] fields = typeof(VostleProfileData).GetFields();
    private static readonly double last_time = Util.ToUniversalSecs(DateTime.MaxValue);

    /// <param name="tree">The save.</param>
    /// <param name="is_mended">Something of the player's could not be used and is left out.</param>
    /// <exception cref="JsonException">Too much is broken.</exception>
    public static VostleProfileData Read(JsonObject tree, out bool is_mended)
    {
        int num_lost = 0;
        VostleProfileData data;
        try { data = ProfileJson.Read<VostleProfileData>(tree); }
        catch (JsonException)
        {
            num_lost = DropUnreadable(tree, typeof(VostleProfileData));
            if (num_lost == 0) throw;
            data = ProfileJson.Read<VostleProfileData>(tree);
        }
        ResetNonsense(data);
        num_lost += MendMonsters(data) + MendPossessions(data);
        MendQuests(data);
        MendParties(data);
        MendPlaces(data);
        MendFirstSteps(data);
        MendShop(data);
        MendGifts(data);
        MendEvents(data);
        is_mended = num_lost > 0;
        if (is_mended) Log.Warning($"{num_lost} things in the save can't be used");
        return data;
    }

    /// <summary>One broken monster must not cost the others, nor one broken number the monsters, or all that was ever bought.</summary>
    private static int DropUnreadable(JsonObject tree, Type type)
    {
        int num_dropped = 0;
        foreach (var (key, value) in tree.ToArray())
        {
            if (CanRead(new JsonObject { [key] = value?.DeepClone() }, type)) continue;
            var part = type.GetField(key)!.FieldType;
            if (value is JsonArray list && part.IsAssignableTo(typeof(IList))) num_dropped += list.RemoveAll(one => !CanRead(one, part.GetGenericArguments()[0]));
            else if (value is JsonObject record && part == typeof(ShopState)) num_dropped += DropUnreadable(record, part);
            else if (tree.Remove(key)) num_dropped++;
        }
        return num_dropped;
    }

    private static bool CanRead(JsonNode? node, Type type)
    {
        try { return node.Deserialize(type, ProfileJson.Options) is not null; }
        catch (JsonException) { return false; }
    }

    /// <summary>Times that no calendar has, choices that don't exist.</summary>
    private static void ResetNonsense(VostleProfileData data)
    {
        var fresh = new VostleProfileData();
        foreach (var field in fields)
            if (field.GetValue(data) is double time && !(Math.Abs(time) < last_time) || field.FieldType.IsEnum && !Enum.IsDefined(field.FieldType, field.GetValue(data)!))
                field.SetValue(data, field.GetValue(fresh));
    }
}
