using System.Text;
using System.Text.Json;

namespace Vostle;

/// <summary>The form in which saves travel: their JSON in Base64.</summary>
public static class SaveCode
{
    /// <summary>Whoever gets hold of an exported save must not get into the player's account with it.</summary>
    public static string Encode(VostleProfileData data)
    {
        var record = JsonSerializer.SerializeToNode(data, ProfileJson.Options)!;
        record["save_session_id"] = "";
        record["last_used_auth_code"] = "";
        return Convert.ToBase64String(Encoding.UTF8.GetBytes(record.ToJsonString(ProfileJson.Options)));
    }

    /// <summary>The save's JSON; none when the code is damaged.</summary>
    public static string? Decode(string? code)
    {
        try { return Encoding.UTF8.GetString(Convert.FromBase64String(code ?? "")); }
        catch (FormatException) { return null; }
    }
}
