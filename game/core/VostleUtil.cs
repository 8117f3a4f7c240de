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

    public static VostleProfileModel GetProfile() => profile ??= new VostleProfileModel();

    internal static void SetProfile(VostleProfileModel model) => profile = model;
}
