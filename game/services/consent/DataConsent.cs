using Engine;

namespace Vostle;

/// <summary>Whoever has opted out has done so for this computer: neither a new game nor a restored one takes that back.</summary>
public static class DataConsent
{
    private const string key = "has_opted_out";

    /// <summary>Tests of what is reported answer for a player.</summary>
    internal static bool? StandIn { get; set; }

    static DataConsent() => Host.OnReset(static () => StandIn = null);

    public static bool HasOptedOut => Prefs.GetInt(key) > 0;

    /// <summary>Whatever tells somebody else about the player asks this first, and keeps nothing for later either.</summary>
    public static bool MayReport => StandIn ?? !HasOptedOut && VostleProfileHost.Loaded?.has_given_gdpr_consent == true;

    public static void OptOut() => Prefs.Set(key, 1);
}
