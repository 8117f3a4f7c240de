/*
 * Runs one tribute card from Init until it is claimed or another card replaces it. Init fills the
 * texts and pictures, lets SyncMastery choose what stands at the foot, and subscribes to the
 * altar. Frame then only refreshes what was chosen; the change from bar to claim button comes
 * through the altar's on_complete_tribute event. Claim hands the id back to AltarView, which makes
 * the next card and calls Leave on this one. Init must come before the first Frame, which uses
 * altar_impl unchecked.
 */
using Engine;

namespace Vostle;

/// <summary>One tribute: whom it asks for, what it gives, and what can be done about it now.</summary>
public sealed partial class Tribute : Component, IFrame
{
    private const string offline = "(OFFLINE)";
    /// <summary>In seconds. A tribute younger than this has just been given.</summary>
    private const double just_now = 1;

    private TributeDef def;
    private WorkArea work_area;
    private AltarImpl altar_impl;
    private Action<int> on_claim;
    private long shown_seconds;
    private bool is_leaving;

    public Template character_fab;
    public Label name;
    public Label effect;
    public SceneObject character_container;
    public QVButton sacrifice_button;
    public Label sacrifice_label;
    public QVButton claim_button;
    public SceneObject complete_indicator;
    public Label complete_label;
    public ProgressBar progress_bar;
    public Label progress_bar_label;

    private static int LastClaimed => VostleUtil.GetProfile().data.last_tribute_claimed;

    /// <summary>
    /// Tributes are claimed strictly by id: with 4 claimed last, only id 5 is next.
    /// </summary>
    private bool IsNext => def.id == LastClaimed + 1;

    protected override void Created()
    {
        sacrifice_button.OnClick += () =>
        {
            if (sacrifice_button.Interactable) ChooseMonsters();
            else TellMissing();
        };
        claim_button.OnClick += Claim;
    }

    public void Init(TributeDef def, WorkArea work_area, AltarImpl altar_impl, Action<int> on_claim)
    {
        (this.def, this.work_area, this.altar_impl, this.on_claim) = (def, work_area, altar_impl, on_claim);
        // Ids count from 0 and the player's numbers from 1, so id 0 reads as "Tribute 1".
        name.Text = $"Tribute {def.id + 1}/{TributeDefStore.Count}";
        effect.Text = def.GetLocalizedDescription();
        SyncCharacters();
        SyncMastery();
        // Needs SyncMastery before it, because SyncBar does nothing while the bar is inactive.
        Frame(0);
        if (progress_bar.Owner.Active && altar_impl.IsOnline() && altar_impl.GetTimeElapsed() < just_now) Celebrate();
        altar_impl.on_complete_tribute += OnCompleteTribute;
    }

    protected override void Destroyed()
    {
        // Without this the altar would go on calling a destroyed card. altar_impl is null if the
        // card goes before Init.
        if (altar_impl != null) altar_impl.on_complete_tribute -= OnCompleteTribute;
    }

    /// <summary>Fades this card out while another one takes its place.</summary>
    public void Leave(float fade_time)
    {
        // Stops Frame from here on, so the card keeps its last look while it fades.
        is_leaving = true;
        var group = Get<Group>()!;
        group.TakesTouches = false;
        // The fade-in may still be running when one pages quickly, and would pull the alpha
        // against the fade-out.
        Tweens.Kill(group);
        group.Fade(0, fade_time).Real().OnComplete(() => Destroy(Owner));
    }

    /// <summary>Chooses what stands at the card's foot: one of the buttons, the bar or the plate.</summary>
    public void SyncMastery()
    {
        // Exactly one of the four is shown: the plate if the tribute is not next, else the
        // sacrifice button before payment, the bar while the time runs, and the claim button when
        // it is ready.
        bool is_paying = IsNext && altar_impl.IsPayingTribute(), is_ready = altar_impl.IsTributeReady();
        complete_indicator.Active = !IsNext;
        // The tribute before this one has id - 1, which the player sees as number id: the card
        // with id 7 requires "Tribute 7", whose id is 6.
        complete_label.Text = def.id <= LastClaimed ? "COMPLETE" : $"Requires Tribute {def.id}";
        sacrifice_button.Owner.Active = IsNext && !is_paying;
        claim_button.Owner.Active = is_paying && is_ready;
        progress_bar.Owner.Active = is_paying && !is_ready;
    }

    public void OnCompleteTribute(TributeDef completed_def)
    {
        // The altar tells every subscribed card, including one that is fading out, so each checks
        // for its own definition.
        if (completed_def == def) SyncMastery();
    }

    public void Frame(float dt)
    {
        if (is_leaving) return;
        bool is_online = altar_impl.IsOnline();
        sacrifice_button.Interactable = is_online && IsNext && altar_impl.CanAfford();
        // Online but unaffordable, the button still answers a click, and the handler from Created
        // then lists the missing monsters. Offline both flags are false.
        sacrifice_button.is_half_interactible = is_online;
        sacrifice_label.Text = is_online ? "SACRIFICE" : offline;
        SyncGivers();
        SyncBar(is_online);
    }

    private void SyncBar(bool is_online)
    {
        if (!progress_bar.Owner.Active) return;
        progress_bar.SetProgress(altar_impl.GetRelativeTimeRemaining());
        long seconds = is_online ? (long)altar_impl.GetTimeRemaining() : -1;
        // The text is rewritten only when the whole second changes, with -1 standing for offline.
        // shown_seconds starts at 0, so the check for an empty label lets a first value of 0 be
        // written too.
        if (seconds == shown_seconds && progress_bar_label.Text != "") return;
        shown_seconds = seconds;
        progress_bar_label.Text = is_online ? TimespanHelpers.ToClock(TimeSpan.FromSeconds(seconds)) : offline;
    }

    private void Claim()
    {
        altar_impl.ClaimTribute();
        // Comes before on_claim, because this card may stay: with 30 tributes unlocked, claiming
        // id 29 asks AltarView for id 30, which it refuses.
        SyncMastery();
        on_claim.Raise(def.id);
    }
}
