using Engine;

namespace Vostle;

/// <summary>A lesson: it explains one thing, once.</summary>
public abstract partial class Tutorial(string name)
{
    /// <summary>Seconds before a lesson that could not go on may begin again.</summary>
    private const double rest_after_abort = 60;

    private double rests_until;
    private Routine run;

    /// <summary>The key of its saved progress.</summary>
    public readonly string name = name;
    public bool is_active;
    public bool is_finished;
    public Component coro_host;

    public virtual void Start(Component coro_host)
    {
        this.coro_host = coro_host;
        run = coro_host.Run(Run());
    }

    /// <summary>Ends a lesson that can't go on, and opens everything again. Unless its progress is saved, it comes another time.</summary>
    public virtual void Abort()
    {
        run.Stop();
        (is_finished, rests_until) = (false, Clock.RealNow + rest_after_abort);
    }

    /// <summary>A lesson that has saved its progress never begins again.</summary>
    public virtual bool CheckStartConditions() => GetProgress() < 0 && Clock.RealNow >= rests_until && IsTime();

    protected virtual bool IsTime() => false;

    /// <summary>True when what the lesson points at can't be pressed, and nothing else answers.</summary>
    public virtual bool CheckAbortConditions() => shield.Exists() && shield.shut_for > patience;

    public virtual bool IsActive() => is_active;

    public virtual bool IsFinished() => is_finished || GetProgress() > 0;

    public virtual IEnumerator<Wait> Run()
    {
        is_active = true;
        VostleAnalytics.StartTutorial(name);
        bool has_failed = true;
        using var steps = DoRun();
        try
        {
            // In the player's pause only the button that ends it answers, and a lesson might cover that.
            while (IsPlaying)
                if (Pauser.instance.IsHeldBy(TravelModifierControls.pause_tag)) yield return Wait.Frame;
                else if (steps.MoveNext()) yield return steps.Current;
                else break;
            has_failed = false;
            if (is_finished) VostleAnalytics.FinishTutorial(name);
        }
        finally
        {
            if (IsPlaying)
            {
                if (has_failed) GiveUp();
                LetGo();
            }
            is_active = false;
        }
    }

    /// <summary>False while the scene is being left: that ends what the lesson waits for before it ends the lesson.</summary>
    private bool IsPlaying => coro_host.IsLive && VostleUtil.GetDialogue()?.IsLive == true;

    protected abstract IEnumerator<Wait> DoRun();

    /// <summary>After an error it isn't tried again before the next start.</summary>
    protected virtual void GiveUp()
    {
        is_finished = true;
        Dialogue.Dismiss(false);
    }

    /// <summary>The saved step; -1: never begun.</summary>
    protected int GetProgress() => Profile.GetTutorialProgress(name);

    protected void SaveProgress() => Profile.SetTutorialProgress(name, 1);
}
