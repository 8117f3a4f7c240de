using Engine;

namespace Vostle;

/// <summary>Puts another game in the place of this one and starts it. The old save file stays beside the new one.</summary>
public static class ProfileReplacement
{
    public static void BeginNewGame() => Restart("play", static profile =>
    {
        profile.MakeRoom();
        profile.Reset();
    });

    /// <summary>A save from elsewhere, and what <see cref="ProfileModel{T}.Read"/> has made of it.</summary>
    public static void GoOnWith(SavedRecord<VostleProfileData> save, string text, string scene) => Restart(scene, profile => profile.GoOnWith(save, text));

    /// <summary>The save lay on a drive that answers only now.</summary>
    public static void GoOnWithFound() => Restart("preloader", static profile => profile.LoadFound());

    /// <summary>The record changes only when nothing that plays with it is left.</summary>
    private static void Restart(string scene, Action<VostleProfileModel> replace)
    {
        Tweens.StopAll();
        Scenes.LoadAlone("empty", () =>
        {
            var profile = VostleUtil.GetProfile();
            replace(profile);
            profile.SaveLocal();
            Scenes.LoadAlone(scene);
        });
    }
}
