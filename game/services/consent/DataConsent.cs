using Engine;

namespace Vostle;

/// <summary>Whoever has opted out has done so for this computer: neither a new game nor a restored one takes that back.</summary>
public static class DataConsent
{
    private const string key = "has_opted_out";

    public static bool HasOptedOut => Prefs.GetInt(key) > 0;

    public static void OptOut() => Prefs.Set(key, 1);
}
