using Engine;

namespace Vostle;

/// <summary>Puts another game in the place of this one and starts it. The old save file stays beside the new one.</summary>
public static class ProfileReplacement
{
    public static void BeginNewGame() => Restart("play", static profile => profile.Reset());

    /// <summary>A save from elsewhere, which <see cref="ProfileModel{T}.Read"/> has found to be usable.</summary>
    public static void GoOnWith(VostleProfileData save, string scene) => Restart(scene, profile =>
    {
        // Asked once, on this or on the other device.
        save.has_given_gdpr_consent |= profile.data.has_given_gdpr_consent;
        profile.SetData(save);
        profile.KeepStaleRerolls();
        save.last_cloud_revision = save.revision;
    });

    /// <summary>The record changes only when nothing that plays with it is left.</summary>
    private static void Restart(string scene, Action<VostleProfileModel> replace)
    {
        Tweens.StopAll();
        Scenes.LoadAlone("empty", () =>
        {
            var profile = VostleUtil.GetProfile();
            profile.MakeRoom();
            replace(profile);
            profile.SaveLocal();
            Scenes.LoadAlone(scene);
        });
    }
}
