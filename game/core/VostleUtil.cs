using Engine;

namespace Vostle;

/// <summary>Hands out what lives as long as the game.</summary>
public static partial class VostleUtil
{
    private static VostleProfileModel? profile;

    static VostleUtil() => Host.OnReset(() =>
    {
        profile = null;
        vault = null;
        services.Clear();
    });

    /// <summary>The first question loads the save.</summary>
    public static VostleProfileModel GetProfile()
    {
        if (profile != null) return profile;
        var host = new VostleProfileHost();
        profile = host.model;
        Templates.Place(new("profile", "profile") { host });
        return profile;
    }
}
