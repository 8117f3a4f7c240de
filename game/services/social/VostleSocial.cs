using Engine;

namespace Vostle;

public static class VostleSocial
{
    static VostleSocial() => Host.OnReset(static () => active = new WrappedSocial());

    /// <summary>Each edition installs its own.</summary>
    public static SocialPlatform active = new WrappedSocial();

    /// <summary>Does nothing: there is no table of the best.</summary>
    public static void ReportScore(long score, string leaderboard, Action<bool>? on_complete) { }
}
