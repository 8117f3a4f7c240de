using Engine;

namespace Vostle;

/// <summary>Hands out what lives as long as the game.</summary>
public static partial class VostleUtil
{
    private static VostleProfileHost? profile;

    static VostleUtil() => Host.OnReset(() =>
    {
        profile = null;
        vault = null;
        services.Clear();
    });

    /// <summary>The first call loads the save. Gone with its object, the profile never comes back.</summary>
    public static VostleProfileModel GetProfile() => (profile ??= MakeProfile()).model;

    private static VostleProfileHost MakeProfile()
    {
        var owner = Templates.Place(new SceneObject("profile") { Tag = "profile" });
        owner.KeepOverScenes();
        return owner.Add<VostleProfileHost>();
    }
}
