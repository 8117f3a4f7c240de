using Engine;

namespace Vostle;

public sealed class VostleProfileHost : ProfileHost<VostleProfileModel, VostleProfileData>, IAppPause
{
    public double min_time_between_warnings = 20;
    public double last_warning_time = -1;

    public VostleProfileHost() => on_save_error += WarnOfFailedSave;

    protected override void Created()
    {
        base.Created();
        App.Leaving += model.Flush;
    }

    protected override void Started()
    {
        Run(KeepStaleRerolls());
        if (model.load_notice != "") Run(TellNotice());
    }

    protected override void Destroyed() => App.Leaving -= model.Flush;

    /// <summary>After <see cref="App.Leaving"/>, others may still note that the player goes.</summary>
    public void Paused(bool paused)
    {
        if (paused) model.Flush();
    }

    /// <summary>The game ended while the player could still reroll them.</summary>
    private IEnumerator<Wait> KeepStaleRerolls()
    {
        yield return Wait.Seconds(1);
        var rerolls = model.data.reroll_inventory;
        if (!model.HasInited() || rerolls.Count == 0) yield break;
        foreach (var character in rerolls.ToArray())
            model.AddCharacterToInventory(character, CharacterSourcesAndSinks.DROP, ignore_limit: true);
        rerolls.Clear();
        model.SaveLocal();
    }

    /// <summary>Nobody can speak before the play scene is there.</summary>
    private IEnumerator<Wait> TellNotice()
    {
        TutorialDialogue? dialogue;
        while ((dialogue = Objects.Find<TutorialDialogue>()) is null) yield return Wait.RealSeconds(1);
        dialogue.Say(model.load_notice, 8);
        model.load_notice = "";
    }

    private void WarnOfFailedSave()
    {
        double now = QVTime.instance.NowSecs;
        if (now - min_time_between_warnings < last_warning_time || Objects.Find<TutorialDialogue>() is not { } dialogue) return;
        dialogue.Say("Failed to save game to disk. You may be out of storage space.", 8);
        last_warning_time = now;
        VostleAnalytics.ErrorDialog("save_fail");
    }
}
