/*
 * Lets the player leaf through the milestones and moves on when one is claimed. Init subscribes to
 * the boost system and makes the first view; after that the buttons and OnClaim both go through
 * Go, which sets the index and has TransitionTo swap the views. Only one view is current, but
 * older ones may still be fading out beside it. Init must come before the first Frame, which asks
 * the system how far one may go.
 */
using Engine;

namespace Vostle;

/// <summary>Shows one milestone at a time, up to the one that is worked towards.</summary>
public sealed class AdMilestoneScroller : Component, IFrame
{
    private const float fade_time = 0.5f;
    private const int num_sparks = 18;

    public Template ad_milestone_fab;
    public QVButton next_button;
    public QVButton back_button;
    public SceneObject container;
    /// <summary>Lies over the milestones: a claimed one fades away, and its sparks would fade with it.</summary>
    public SparkBurst burst;
    public SceneObject? current_milestone_view_go;
    public int desired_milestone_idx;
    public AdBoostSystem ad_boost_system;

    private int LastMilestoneIdx => ad_boost_system.GetNumMilestones() - 1;

    /// <summary>
    /// The one after the last claimed. With 32 milestones, -1 (none claimed) gives 0, 3 gives 4,
    /// and 31 stays at 31.
    /// </summary>
    private int LastOpenMilestoneIdx => Math.Min(LastMilestoneIdx, ad_boost_system.GetLastClaimedMilestoneIdx() + 1);

    protected override void Created()
    {
        next_button.OnClick += () => Go(1);
        back_button.OnClick += () => Go(-1);
    }

    public void Init(AdBoostSystem ad_boost_system)
    {
        this.ad_boost_system = ad_boost_system;
        ad_boost_system.on_claim += OnClaim;
        EngineUtil.DestroyAllChildren(container);
        desired_milestone_idx = LastOpenMilestoneIdx;
        current_milestone_view_go = Make(desired_milestone_idx);
    }

    protected override void Destroyed()
    {
        // The system is still missing if the page goes before Init was called.
        if (ad_boost_system != null) ad_boost_system.on_claim -= OnClaim;
    }

    public void Frame(float dt)
    {
        // Set in every frame, because a claim moves this limit.
        next_button.Interactable = desired_milestone_idx < LastOpenMilestoneIdx;
        back_button.Interactable = desired_milestone_idx > 0;
    }

    /// <summary>
    /// Clamps to the last milestone, not the last open one; the state of the next button keeps the
    /// player from going further.
    /// </summary>
    private void Go(int step) => TransitionTo(desired_milestone_idx = Math.Clamp(desired_milestone_idx + step, 0, LastMilestoneIdx));

    private void OnClaim()
    {
        burst.Fire(Tone.Bright, num_sparks);
        // After the last milestone there is nowhere to go, so its view stays and shows the tick.
        if (desired_milestone_idx < LastMilestoneIdx) Go(1);
    }

    public void TransitionTo(int idx)
    {
        // The old view takes no more touches from here on, so its claim button can't be pressed
        // while it fades. Each fade destroys the view it captured, so leafing quickly leaves none
        // behind.
        if (current_milestone_view_go.OrNone() is { } old && old.Get<Group>() is { } group)
        {
            group.TakesTouches = false;
            group.Fade(0, fade_time).Real().OnComplete(() => Destroy(old));
        }
        current_milestone_view_go = Make(idx);
        current_milestone_view_go.Get<Group>()!.Fade(1, fade_time).From(0).Real();
    }

    private SceneObject Make(int idx)
    {
        var view = Templates.Make<AdMilestoneView>(ad_milestone_fab, container);
        view.Init(ad_boost_system.GetMilestone(idx), ad_boost_system);
        return view.Owner;
    }
}
