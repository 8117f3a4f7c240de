/*
 * Shows one milestone as a bar, a claim button or a tick. Init sets the texts, and SyncProgress
 * then chooses among the three in every frame, so a claim or a watched video shows without any
 * event. A null milestone is allowed: it reads "DONE" and shows none of the three.
 */
using Engine;

namespace Vostle;

/// <summary>What a milestone brings, and how far it is.</summary>
public sealed class AdMilestoneView : Component, IFrame
{
    private float shown_progress = -1;

    public Label title;
    public Label effect_description;
    public ProgressBar progress_bar;
    public SceneObject complete_indicator;
    public QVButton claim_button;
    public AudioClip collect_clip;
    public AdMilestone? milestone;
    public AdBoostSystem ad_boost_system;

    protected override void Created() => claim_button.OnClick += Claim;

    public void Init(AdMilestone? milestone, AdBoostSystem ad_boost_system)
    {
        (this.milestone, this.ad_boost_system) = (milestone, ad_boost_system);
        // Ids count from 0, so id 3 is titled "MILESTONE 4".
        title.Text = milestone == null ? "DONE" : $"MILESTONE {milestone.id + 1}";
        effect_description.Text = milestone?.GetLocalizedDescription() ?? "";
        SyncProgress();
    }

    public void Frame(float dt) => SyncProgress();

    public void SyncProgress()
    {
        float progress = milestone == null ? 0 : ad_boost_system.GetMilestoneProgress(milestone.id);
        bool is_current = milestone != null && milestone == ad_boost_system.GetCurrentMilestone(), is_reached = progress >= 1;
        // Reached and current can be claimed; reached but no longer current has been claimed
        // already; not reached shows the bar.
        claim_button.Owner.Active = is_reached && is_current;
        complete_indicator.Active = is_reached && !is_current;
        progress_bar.Owner.Active = milestone != null && !is_reached;
        // A hidden bar isn't updated, and a visible one only when the fraction has changed.
        if (milestone == null || is_reached || progress == shown_progress) return;
        progress_bar.max_value = milestone.num_ads_required;
        progress_bar.SetProgress(shown_progress = progress);
    }

    private void Claim()
    {
        // Claims whatever is current, not this view's own milestone, so the button may show only
        // while the two are the same.
        ad_boost_system.ClaimCurrentMilestone();
        EngineUtil.GetAudioPlayer()?.Play(collect_clip, 1, ChannelNames.sfx);
    }
}
