using System.Text;

namespace Vostle;

/// <summary>The form in which saves travel: their JSON in Base64.</summary>
public static class SaveCode
{
    /// <summary>Whoever gets hold of an exported save must not get into the player's account with it.</summary>
    public static string Encode(VostleProfileData data)
    {
        var copy = RecordCopy.Of(data);
        copy.save_session_id = copy.last_used_auth_code = "";
        return Convert.ToBase64String(ProfileJson.WriteBytes(copy));
    }

    /// <summary>The save's JSON; none when the code is damaged.</summary>
    public static string? Decode(string? code)
    {
        try { return Encoding.UTF8.GetString(Convert.FromBase64String(code ?? "")); }
        catch (FormatException) { return null; }
    }
}
