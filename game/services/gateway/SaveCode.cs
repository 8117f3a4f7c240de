using System.Text;

namespace Vostle;

/// <summary>The form in which saves travel: their JSON in Base64.</summary>
public static class SaveCode
{
    public static string Encode(VostleProfileData data) => Convert.ToBase64String(ProfileJson.WriteBytes(Anonymous(data)));

    /// <summary>A copy that may leave the device: it neither tells who the player is nor opens the player's account.</summary>
    public static VostleProfileData Anonymous(VostleProfileData data)
    {
        var copy = RecordCopy.Of(data);
        copy.save_session_id = copy.last_used_auth_code = copy.last_username = "";
        return copy;
    }

    /// <summary>The save's JSON; none when the code is damaged.</summary>
    public static string? Decode(string? code)
    {
        try { return Encoding.UTF8.GetString(Convert.FromBase64String(code ?? "")); }
        catch (FormatException) { return null; }
    }
}
