/*
 * Runs the part that the alchemist's machine pages share: the start button, the progress bar and
 * the optional skip button. Init hands over the AlchemistImpl, and from then on Frame compares the
 * machine with what was last drawn. When the machine starts or stops, Reload fetches its contents
 * through Load and forces a redraw; otherwise Sync redraws if the subclass's GetIntendedViewState
 * gives a new value. Show then does the drawing, and calls ShowStart or ShowCooldown to swap
 * button and bar.
 */
using Engine;

namespace Vostle;

/// <summary>A page of the alchemist's sheet: what goes into one of the machines, what comes out, and how long it rests.</summary>
public abstract class MachineView<TState> : Component, IFrame where TState : struct, Enum
{
    protected AlchemistImpl impl;
    private TState last_synced_view_state;
    private bool was_active;

    public Label results_text;
    public QVButton start_button;
    public Label start_text;
    public SceneObject progress_bar_container;
    public ProgressBar progress_bar;
    /// <summary>None: this machine's rest can't be skipped.</summary>
    public ConfirmedButton? skip_button;
    public Label? skip_price_text;

    protected static AlchemistState State => VostleUtil.GetProfile().data.alchemist_state;

    protected abstract AlchemistSection Section { get; }

    protected abstract string Deed { get; }

    public abstract TState GetIntendedViewState();

    protected abstract void Show(TState state);

    protected abstract void Start();

    /// <summary>What lies in the machine, or nothing.</summary>
    protected abstract void Load();

    protected override void Created()
    {
        start_button.OnClick += Start;
        if (skip_button != null) skip_button.OnClick += () => Section.ForceComplete();
    }

    public void Init(AlchemistImpl impl)
    {
        this.impl = impl;
        Reload();
    }

    private void Reload()
    {
        was_active = Section.IsActive();
        Load();
        Sync(true);
    }

    /// <summary>
    /// A change that leaves the state value as it was, such as another item in the same slot, needs
    /// force to be drawn. The offline texts below are also written only on a redraw, so the state
    /// has to differ between online and offline.
    /// </summary>
    public void Sync(bool force)
    {
        var state = GetIntendedViewState();
        if (!force && EqualityComparer<TState>.Default.Equals(state, last_synced_view_state)) return;
        last_synced_view_state = state;
        Show(state);
        start_text.Text = impl.IsOnline() ? Deed : "(OFFLINE)";
        if (!impl.IsOnline()) progress_bar.label!.Text = "(OFFLINE)";
    }

    protected void ShowStart(bool can_start)
    {
        (start_button.Owner.Active, progress_bar_container.Active) = (true, false);
        start_button.Interactable = can_start && impl.IsOnline();
    }

    protected void ShowCooldown()
    {
        (start_button.Owner.Active, progress_bar_container.Active) = (false, true);
        progress_bar.max_value = (float)Section.GetOriginalCooldownForCurrentInput().TotalSeconds;
    }

    public void Frame(float dt)
    {
        // Frames can come before Init, and Section reads impl.
        if (impl == null) return;
        if (Section.IsActive() != was_active) Reload();
        else Sync(false);
        if (!Section.IsActive()) return;
        if (skip_button != null) skip_button.Interactable = Section.CanAffordSkip();
        if (!impl.IsOnline()) return;
        // With 15 of 60 minutes remaining the bar stands at 1 - 0.25 = 0.75.
        progress_bar.SetProgress(1 - (float)Math.Clamp(Section.GetCooldownRemaining() / Section.GetOriginalCooldownForCurrentInput(), 0, 1));
        skip_price_text?.SetNumber(Section.GetSkipPrice());
    }
}
