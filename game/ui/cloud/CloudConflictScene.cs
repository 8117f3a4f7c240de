/*
 * Shows the save of this device and the one from the cloud side by side and carries out the
 * choice. Init reads the cloud's text and fills both views; Started connects the three buttons.
 * Keeping the cloud's save hands over to ProfileReplacement, while the other two answers pass
 * through End, which saves the profile, calls back and removes the question.
 */
using System.Globalization;
using Engine;

namespace Vostle;

/// <summary>The question which save is kept when the cloud holds another one than this device.</summary>
public sealed class CloudConflictScene : Component
{
    /// <summary>From this much gold on the amount would be wider than its card, and its last digits get a line of their own.</summary>
    private const long too_wide = 10_000_000_000_000_000;
    /// <summary>
    /// Only its length counts: the eleven characters that move to the second line.
    /// </summary>
    private const string last_digits = "000,000,000";

    /// <summary>
    /// Null when the text can't be read. Its button is then shut, which is why the click handler
    /// may use it unchecked.
    /// </summary>
    private SavedRecord<VostleProfileData>? cloud_save;

    public Group content_container;
    public Label question_text;
    public QVButton keep_cloud_button;
    public QVButton keep_local_button;
    public QVButton neither_button;
    public SaveView local_save_view;
    public SaveView cloud_save_view;
    public Action? on_keep_local;
    public Action? on_keep_neither;
    public string conflicting_save = "";
    public CloudSavior cloud;

    public void Init(string conflicting_save, Action? on_keep_local, Action? on_keep_neither)
    {
        (this.conflicting_save, this.on_keep_local, this.on_keep_neither) = (conflicting_save, on_keep_local, on_keep_neither);
        var profile = VostleUtil.GetProfile();
        cloud_save = profile.Read(conflicting_save);
        Fill(local_save_view, profile.data);
        keep_cloud_button.Interactable = cloud_save != null;
        if (cloud_save != null) Fill(cloud_save_view, cloud_save.data);
        else cloud_save_view.time_text.Text = "It can't be read.";
        // Without a readable save the comparison with true is false, and the question keeps its
        // usual text.
        if (cloud_save?.IsPoorer == true)
            question_text.Text = cloud_save.is_newer ? "The cloud save is from a newer version." : "Parts of the cloud save are damaged.";
    }

    private static void Fill(SaveView view, VostleProfileData data)
    {
        // The time is in seconds since the start of the year 1. It is held within what DateTime
        // can express, as AddSeconds would throw on a damaged save with a huge or negative time.
        var utc = DateTime.MinValue.AddSeconds(Math.Clamp(Math.Floor(data.save_time), 0, DateTime.MaxValue.Ticks / TimeSpan.TicksPerSecond));
        var time = DateTime.SpecifyKind(utc, DateTimeKind.Utc).ToLocalTime();
        // The invariant culture guarantees the commas that the split below counts on:
        // 10,000,000,000,000,000 has 22 characters and breaks after the 11th, leaving
        // "10,000,000," above "000,000,000".
        string gold = data.gold.ToString("N0", CultureInfo.InvariantCulture);
        view.Init(
            data.save_time > 0 ? time.ToString("d MMM yyyy, HH:mm", CultureInfo.InvariantCulture) : "Not saved yet",
            data.gold < too_wide ? gold : gold.Insert(gold.Length - last_digits.Length, "\n"),
            data.num_characters_captured, data.furthest_map_reached_idx);
    }

    protected override void Started()
    {
        keep_cloud_button.OnClick += () =>
        {
            // Marked on the cloud's data, not on the present profile, because that data is what
            // the game goes on with.
            cloud_save!.data.has_checked_for_initial_cloud_save = true;
            ProfileReplacement.GoOnWith(cloud_save, conflicting_save, "preloader");
        };
        keep_local_button.OnClick += KeepLocal;
        neither_button.OnClick += () =>
        {
            cloud.SetEnabled(false, CloudSaveStatus.NONE);
            End(on_keep_neither);
        };
    }

    /// <summary>
    /// Backup is switched on before the save is forced. The answer's result isn't looked at: the
    /// question ends either way, unless it has been removed in the meantime.
    /// </summary>
    private void KeepLocal()
    {
        var block = content_container.BlockTouches();
        var loader = keep_local_button.Get<AsyncButton>()!;
        loader.StartLoad();
        cloud.SetEnabled(true, CloudSaveStatus.NONE);
        cloud.ForceSave(_ =>
        {
            if (!this.Exists()) return;
            loader.StopLoad();
            block.Dispose();
            End(on_keep_local);
        });
    }

    /// <summary>
    /// The mark is saved before the callback, which may lead to another scene, and the question is
    /// destroyed last.
    /// </summary>
    private void End(Action? on_answer)
    {
        var profile = VostleUtil.GetProfile();
        profile.data.has_checked_for_initial_cloud_save = true;
        profile.SaveLocal();
        on_answer.Raise();
        Destroy(Owner);
    }
}
