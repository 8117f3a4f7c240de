using Engine;

namespace Vostle;

/// <summary>Switches the cloud backup, makes one at once, and leads to the way to another device.</summary>
public sealed class CloudBackupControls : Component, IFrame
{
    /// <summary>Seconds: how long the interface stays blocked after the answer, and from one look at the last backup to the next.</summary>
    private const float time_after_answer = 0.5f, between_looks = 1;

    private double last_look;

    public Template cloud_conflict_overlay;
    public SlideToggle toggle;
    /// <summary>A child's <see cref="AnimatedImage"/> plays while a backup runs.</summary>
    public QVButton sync_button;
    public Label last_save_text;
    public Label status_text;
    public QVButton transfer_in_button;
    public QVButton transfer_out_button;
    public CloudSavior cloud;
    public WorkArea work_area;

    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    protected override void Started()
    {
        SyncToggle();
        toggle.onValueChangedInteractive += OnToggle;
        sync_button.OnClick += () =>
        {
            if (!toggle.isOn) return;
            OnSyncButtonClick();
            VostleAnalytics.View("cloud_backup_manual_sync");
        };
        SyncView();
        transfer_in_button.OnClick += () => Transfer(PlatformTransferMode.IN);
        transfer_out_button.OnClick += () => Transfer(PlatformTransferMode.OUT);
    }

    /// <summary>Without a server that others reach, too, no other computer would know the code: the help says how to move without one.</summary>
    private void Transfer(PlatformTransferMode mode)
    {
        if (Gateway.IsShared) work_area.GoToPlatformTransferScene(mode);
        else WebPages.OpenSupport();
    }

    private void OnToggle(bool is_on)
    {
        cloud.SetEnabled(is_on, CloudSaveStatus.NONE);
        Profile.data.has_checked_for_initial_cloud_save = true;
        Profile.SaveLocal();
        if (is_on) OnSyncButtonClick();
        SyncView();
        VostleAnalytics.Toggle("cloud_backup", is_on);
    }

    private void SyncToggle() => toggle.isOn = Profile.data.cloud_save_enabled;

    /// <summary>The game also makes backups by itself.</summary>
    public void Frame(float dt)
    {
        if (Clock.RealNow - last_look >= between_looks) SyncView();
    }

    private void SyncView()
    {
        last_look = Clock.RealNow;
        double last = Profile.data.last_cloud_save_time;
        last_save_text.Text = "Last backup: " + (last > 0 ? TimespanHelpers.HumanizePast(TimeSpan.FromSeconds(QVTime.instance.NowSecs - last)) : "NEVER");
        var status = cloud.GetStatus();
        status_text.Text = $"Status: {status}";
        status_text.Color = status switch { CloudSaveStatus.GOOD => Tone.Good, CloudSaveStatus.ERROR or CloudSaveStatus.CONFLICT => Tone.Bad, _ => Tone.Quiet };
        sync_button.Interactable = toggle.isOn;
    }

    /// <summary>Nothing can be touched until the answer is there.</summary>
    private void OnSyncButtonClick()
    {
        var block = EngineUtil.BlockInterface();
        var icon = sync_button.Owner.GetInAll<AnimatedImage>();
        icon?.Play();
        cloud.Save((success, conflicting_save) => Tweens.Later(time_after_answer, () =>
        {
            block?.Dispose();
            if (!this.Exists()) return;
            icon?.Stop();
            if (!success && conflicting_save != "") Ask(conflicting_save);
            else
            {
                SyncToggle();
                SyncView();
            }
        }).Real());
    }

    private void Ask(string conflicting_save)
    {
        var overlay = Templates.Make<CloudConflictScene>(cloud_conflict_overlay, EngineUtil.GetRootCanvas()!.Owner.Child("misc"));
        overlay.Init(conflicting_save, work_area.GoToSettingsScene, work_area.GoToSettingsScene);
    }
}
