/*
 * Shows one pair of monsters and walks it through preview, fusion and claim. The pair comes from
 * the profile in Load or from the caller in Open, while the progress of the fusion is read from
 * SecretLabImpl. Each frame Sync derives the view state from both, and rebuilds texts and buttons
 * only when that state changed. The buttons change the profile and then sync or load again, so the
 * view follows the data. A help page takes the place of the regular page when there is no pair to
 * show.
 */
using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>The laboratory's sheet: what is used up, what grows, and what that gives. Without a pair it explains where to begin.</summary>
public sealed partial class SecretLab : BuildingPanel, IFrame
{
    private const float pulse = 0.1f, pulse_period = 0.5f;

    private CharacterInstance? target_character;
    private CharacterInstance? source_character;
    private Tween entrypoint_tween;
    /// <summary>
    /// What the widgets show at present. Sync compares against it to skip needless work.
    /// </summary>
    private SecretLabViewState current_view_state = SecretLabViewState.NONE;

    public BuildingHost building_host;
    public BuildingBackendView backend;
    public ProgressBar external_progress_bar;
    public SceneObject external_offline_indicator;
    public QVButton learn_more_button;
    public SceneObject regular_container;
    public SceneObject extra_help_container;
    public QVButton help_area_button;
    public CharacterPortrait slot_0;
    public Label source_label;
    public Label target_label;
    public Label output_description;
    public QVButton claim_button;
    public ProgressBar fusion_progress_bar;
    public SceneObject fusion_in_progress_container;
    public QVButton slow_fuse_button;
    public Label slow_fuse_text;

    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    /// <summary>
    /// Null while the host has no laboratory; callers then treat a fusion as neither running nor
    /// ready.
    /// </summary>
    private SecretLabImpl? Lab => building_host.GetImpl<SecretLabImpl>(BuildingID.SECRET_LAB);

    protected override void Created()
    {
        learn_more_button.OnClick += OpenHelp;
        help_area_button.OnClick += LeaveHelp;
        slow_fuse_button.OnClick += StartFusion;
        claim_button.OnClick += Claim;
        // A click on the overlay leaves the help page only if there is a pair to go back to.
        backend.on_click_overlay += () =>
        {
            if (target_character != null) CloseHelp();
        };
    }

    public override void Init(BuildingListItem list_item)
    {
        backend.Init(list_item, 0, null);
        Load();
    }

    /// <summary>Shows the pair that is being fused, or the help page when there is none.</summary>
    private void Load()
    {
        // The profile keeps the target by id, since it stays in the inventory, but holds the
        // used-up monster itself.
        var data = Profile.data;
        (target_character, source_character) = (Profile.GetCharacterInstance(data.fusion_target_id), data.fusion_fodder);
        if (target_character == null) OpenHelp();
        else CloseHelp();
        // Forced, because another pair can have the same view state as the last one, and its texts
        // would then stay old.
        Sync(true);
    }

    /// <summary>Opens the sheet with the monster that grows and the one that is used up.</summary>
    public void Open(CharacterInstance? slot_0, CharacterInstance? slot_1)
    {
        backend.Open(false);
        (target_character, source_character) = (slot_0, slot_1);
        // The regular page is shown even if a monster is missing; SyncInfo then writes question
        // marks.
        CloseHelp();
        Sync(true);
    }

    public void OpenHelp() => ShowHelp(true);

    public void CloseHelp() => ShowHelp(false);

    /// <summary>
    /// The two pages are switched together, so exactly one of them is active.
    /// </summary>
    private void ShowHelp(bool is_shown) => (extra_help_container.Active, regular_container.Active) = (is_shown, !is_shown);

    private void LeaveHelp()
    {
        // Without a target there is no regular page worth showing, so leaving the help closes the
        // whole sheet.
        if (target_character == null) backend.Close();
        else CloseHelp();
    }

    private void StartFusion()
    {
        // From here on SecretLabImpl finds the fusion in the profile and carries it on, even with
        // the sheet closed.
        if (target_character != null && source_character != null) Profile.StartFusion(target_character, source_character);
        Sync(false);
    }

    private void Claim()
    {
        // The second of two presses in one frame finds the fusion already claimed.
        if (Lab?.IsFusionReady() != true) return;
        Profile.FinishFusion();
        backend.Close();
        // Reads the pair anew, so that the sheet doesn't hold on to the pair of the claimed
        // fusion.
        Load();
    }

    public void Frame(float dt) => Sync(false);

    public SecretLabViewState GetIntendedViewState()
    {
        // The order matters: a pair under fusion would also pass the test for a preview, so the
        // fusion is asked about first.
        var state =
            target_character != null && Lab?.IsFusionReady() == true ? SecretLabViewState.COMPLETE
            : target_character != null && Lab?.IsFusionInProgress() == true ? SecretLabViewState.FUSING
            : target_character != null && source_character != null ? SecretLabViewState.PREVIEWING : SecretLabViewState.NONE;
        // Offline is added to the state rather than replacing it. Without a laboratory the
        // comparison is false and the flag stays off.
        return Lab?.IsOnline() == false ? state | SecretLabViewState.OFFLINE : state;
    }

    public void Sync(bool force)
    {
        var state = GetIntendedViewState();
        // The bars move while the state stays the same, so they are updated before the early
        // return.
        if ((state & (SecretLabViewState.FUSING | SecretLabViewState.COMPLETE)) != 0) SyncProgressBars(state);
        if (state == current_view_state && !force) return;
        current_view_state = state;
        SyncInfo();
        SyncButtons(state);
        SyncEntrypoint(state);
    }

    private void SyncProgressBars(SecretLabViewState state)
    {
        // How far a fusion is can't be told without the time, only that it is finished.
        if (state == (SecretLabViewState.FUSING | SecretLabViewState.OFFLINE))
        {
            fusion_progress_bar.label!.Text = "(OFFLINE)";
            return;
        }
        // The target isn't null here, nor is Lab further down: GetIntendedViewState gives FUSING
        // or COMPLETE only with a target, and only when Lab answered.
        float duration = (float)CharacterDataHelpers.GetFusionCooktime(target_character!.fusion_level);
        // A finished fusion is full without asking the clock, which also works offline. Otherwise
        // a quarter of the cooking time gives 0.25.
        float progress = (state & SecretLabViewState.COMPLETE) != 0 ? 1 : (float)Math.Clamp(Lab!.GetFusionTimeElapsed() / duration, 0, 1);
        fusion_progress_bar.max_value = duration;
        fusion_progress_bar.SetProgress(progress);
        external_progress_bar.SetProgress(progress);
    }

    private void SyncButtons(SecretLabViewState state)
    {
        bool is_complete = state.HasFlag(SecretLabViewState.COMPLETE), is_fusing = state.HasFlag(SecretLabViewState.FUSING);
        bool is_offline = state.HasFlag(SecretLabViewState.OFFLINE);
        claim_button.Owner.Active = is_complete;
        fusion_in_progress_container.Active = is_fusing;
        external_progress_bar.Owner.Active = is_complete || is_fusing;
        external_offline_indicator.Active = is_offline;
        // Claim button, fusion bar and start button share the foot of the sheet, so at most one of
        // them is shown.
        slow_fuse_button.Owner.Active = !is_complete && !is_fusing;
        // An exact comparison on purpose: PREVIEWING with OFFLINE is another value, so a fusion
        // can't be started without the time.
        slow_fuse_button.Interactable = state == SecretLabViewState.PREVIEWING;
        slow_fuse_text.Text = is_offline ? "(OFFLINE)" : "START FUSION";
    }

    /// <summary>The button on the building's card pulses while a fusion waits to be claimed.</summary>
    private void SyncEntrypoint(SecretLabViewState state)
    {
        entrypoint_tween.Kill();
        // A tween stopped in mid-pulse can leave the button at an odd size, so the scale is reset
        // before a new pulse starts.
        backend.entrypoint_button.Owner.Scale = Vector2.One;
        if (state.HasFlag(SecretLabViewState.COMPLETE)) entrypoint_tween = VostleUtil.MakePulseSequence(backend.entrypoint_button.Owner, pulse, pulse_period);
    }
}
