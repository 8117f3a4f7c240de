using Engine;

namespace Vostle;

/// <summary>
/// Keeps the profile alive over all scenes, and sees to it that it is saved.
/// It comes after all others, so that it also saves what they do when the game is left.
/// </summary>
[HookOrder(HookOrderAttribute.Last + 1)]
public sealed class VostleProfileHost : Component, IFrame, IAppPause
{
    private const double min_time_between_warnings = 20;
    private const string warning = "Failed to save game to disk. You may be out of storage space.";

    private static VostleProfileHost? current;

    private double last_warning_time = -1;

    public readonly VostleProfileModel model = new();

    static VostleProfileHost() => Host.OnReset(static () => current = null);

    /// <summary>None before the save has been asked for.</summary>
    internal static VostleProfileData? Loaded => current?.model.data;

    /// <summary>The first question loads the save.</summary>
    internal static VostleProfileModel GetModel()
    {
        if (current != null) return current.model;
        Task.Run(static () => RecordCopy.Learn(typeof(VostleProfileData)));
        current = new();
        Templates.Place(new("profile", "profile") { current });
        return current.model;
    }

    protected override void Created()
    {
        Owner.KeepOverScenes();
        model.on_save_error += Warn;
        App.Leaving += model.SaveQueued;
        model.Init();
    }

    protected override void Started() => Run(ClearStaleRerolls());

    public void Frame(float dt) => model.Step(dt);

    public void Paused(bool paused)
    {
        if (paused) model.SaveQueued();
    }

    private IEnumerator<Wait> ClearStaleRerolls()
    {
        yield return Wait.Seconds(1);
        if (model.HasInited()) model.KeepStaleRerolls();
    }

    private void Warn()
    {
        if (VostleUtil.GetDialogue() is not { } dialogue) return;
        double now = QVTime.instance.NowSecs;
        if (now - min_time_between_warnings < last_warning_time) return;
        dialogue.Say(warning, 8);
        last_warning_time = now;
        VostleAnalytics.ErrorDialog("save_fail");
    }
}

public static partial class VostleUtil
{
    public static VostleProfileModel GetProfile() => VostleProfileHost.GetModel();
}
