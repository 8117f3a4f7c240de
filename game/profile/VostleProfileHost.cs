using Engine;

namespace Vostle;

/// <summary>
/// Keeps the profile alive over all scenes, and sees to it that it is saved.
/// It comes after all others, so that it also saves what they do when the game is left.
/// </summary>
[HookOrder(HookOrderAttribute.Last + 1)]
public sealed class VostleProfileHost : Component, IFrame, IAppPause
{
    /// <summary>In seconds.</summary>
    private const double min_time_between_warnings = 20;
    private const string failed_warning = "Failed to save game to disk. You may be out of storage space.";
    private const string changed_warning = "Another program has changed your save file. Your game goes on and is saved; the other state was kept beside it.";
    private const string rival_warning = "Another game is saving into the same folder, perhaps on another computer. Please close one of the two.";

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
        model.on_save_error += () =>
        {
            if (Warn(failed_warning)) VostleAnalytics.ErrorDialog("save_fail");
        };
        model.on_intrusion += count => Warn(count > 1 ? rival_warning : changed_warning);
        model.on_find_save += ProfileReplacement.GoOnWithFound;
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
        Log.Info($"[VostleProfileHost] {model}");
        if (!model.HasInited()) yield break;
        Log.Info("[VostleProfileHost] Inited");
        if (model.data.reroll_inventory.Count == 0) yield break;
        Log.Info("[VostleProfileHost] Clear stale rerolls");
        model.KeepStaleRerolls();
    }

    /// <summary>Tells the player. False when nobody is there to speak, or has warned just before.</summary>
    private bool Warn(string text)
    {
        if (VostleUtil.GetDialogue() is not { } dialogue) return false;
        double now = QVTime.instance.NowSecs;
        if (now - min_time_between_warnings < last_warning_time) return false;
        dialogue.Say(text, 8);
        last_warning_time = now;
        return true;
    }
}

public static partial class VostleUtil
{
    public static VostleProfileModel GetProfile() => VostleProfileHost.GetModel();
}
