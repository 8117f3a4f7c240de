/*
 * Decides when the profile is backed up to the cloud and records how that went. Frame passes a
 * chain of conditions before each automatic backup, while other callers back up through Save or
 * ForceSave. The plugin does the sending and holds the current status; Note copies the result into
 * the profile before the caller hears of it, so that Started can take the status up again in the
 * next run.
 */
using Engine;

namespace Vostle;

/// <summary>Keeps a copy of the player's profile in the cloud, and decides when to renew it.</summary>
public sealed class CloudSavior : Component, IFrame
{
    /// <summary>In the bag, before the first backup without the player's doing.</summary>
    private const int FewestMonsters = 3;

    public float auto_save_startup_delay = 60;
    public float auto_save_startup_accum;
    public float auto_save_cooldown;
    public int num_failed_auto_saves;
    public float time_between_saves = 15 * 60;
    public float session_lifetime = 30 * 24 * 3600;
    public CloudSaviorPlugin savior_plugin;
    private readonly bool is_outside = Gateway.IsOutside;

    /// <summary>Something to tell the player for 3 seconds, unless something else is being said.</summary>
    public Action<string>? on_message;

    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    /// <summary>Nothing leaves this computer before the player has agreed to it.</summary>
    public bool MaySend => !is_outside || Profile.data.has_given_gdpr_consent;

    protected override void Started()
    {
        savior_plugin = new AccountSaviorPlugin(new(Gateway.Endpoint("/default/save"), Gateway.ApiKey, this));
        bool is_enabled = Profile.data.cloud_save_enabled;
        SetEnabled(is_enabled, is_enabled ? Profile.data.last_cloud_save_status : CloudSaveStatus.NONE);
    }

    public void Frame(float dt)
    {
        // Comes before the early returns, so the client's heat falls even while backups are off.
        savior_plugin.Step(Clock.RealDt);
        var data = Profile.data;
        double now = QVTime.instance.NowSecs;
        if (data.save_session_start_time >= 0 && now - data.save_session_start_time > session_lifetime) Profile.ExpireSaveSession();

        // After a conflict nothing more is sent by itself until the status changes, for example
        // through ForceSave.
        if (GetStatus() is CloudSaveStatus.OFF or CloudSaveStatus.CONFLICT || !MaySend) return;
        if (data.last_cloud_save_time < 0 && data.character_inventory.Count < FewestMonsters) return;
        // The delay counts only while the conditions above hold, so it may start long after the
        // game does.
        if (auto_save_startup_accum < auto_save_startup_delay)
        {
            auto_save_startup_accum += dt;
            return;
        }
        if (auto_save_cooldown > 0) auto_save_cooldown -= Clock.RealDt;
        // A second backup during the first would be refused by the plugin, and OnAutoSave would
        // count that as a failure.
        if (savior_plugin.IsSavePending() || auto_save_cooldown > 0) return;
        // Abs also covers a clock that was set back: with the last backup at 10000 and now at
        // 5000, the 5000 seconds exceed the 900 and a backup starts, where the plain difference
        // would be -5000.
        if (Math.Abs(now - data.last_cloud_save_time) >= time_between_saves) Save(OnAutoSave);
    }

    public CloudSaveStatus GetStatus() => Profile.data.cloud_save_enabled ? savior_plugin.status : CloudSaveStatus.OFF;

    public void SetStatus(CloudSaveStatus status) => savior_plugin.status = status;

    public void SetEnabled(bool is_enabled, CloudSaveStatus override_status)
    {
        Profile.data.cloud_save_enabled = is_enabled;
        Profile.SaveLocal();
        savior_plugin.status = is_enabled ? override_status : CloudSaveStatus.OFF;
    }

    /// <summary>Backs up now. Calls back with success; else with the cloud's conflicting save as JSON, or "".</summary>
    public void Save(Action<bool, string> on_complete)
    {
        savior_plugin.Save((success, _) =>
        {
            Note(success);
            // The plugin's own text may be a reason such as "guest", so the conflicting save is
            // read from its field.
            on_complete(success, savior_plugin.status == CloudSaveStatus.CONFLICT ? savior_plugin.conflicting_cloud_save_str : "");
        });
    }

    /// <summary>Backs up over whatever the cloud holds.</summary>
    public void ForceSave(Action<bool> on_complete)
    {
        savior_plugin.ForceSave((success, _) =>
        {
            Note(success);
            on_complete(success);
        });
    }

    public void CheckSaveExists(Action<bool, string> on_complete) => savior_plugin.CheckSaveExists(on_complete);

    public void GetSaveTransferCode(Action<bool, string> on_complete) => savior_plugin.GetSaveTransferCode(on_complete);

    public void UseSaveTransferCode(string code, Action<bool, string> on_complete) => savior_plugin.UseSaveTransferCode(code, on_complete);

    private void Note(bool success)
    {
        var data = Profile.data;
        data.last_cloud_save_status = savior_plugin.status;
        if (success)
        {
            data.last_cloud_revision = savior_plugin.sent_revision;
            data.last_cloud_save_time = QVTime.instance.NowSecs;
        }
        else if (savior_plugin.status == CloudSaveStatus.OFF) data.cloud_save_enabled = false;
        Profile.SaveLocalInstant();
    }

    /// <summary>After failures, the gaps grow up to an hour.</summary>
    private void OnAutoSave(bool success, string conflicting_save)
    {
        num_failed_auto_saves = success ? 0 : num_failed_auto_saves + 1;
        // One failure gives 60 seconds, two 240, three 540; eight would give 3840 and are cut to
        // 3600. A failure leaves last_cloud_save_time as it was, so it is this pause that spaces
        // the tries.
        auto_save_cooldown = success ? 60 : Math.Min(3600, 60 * num_failed_auto_saves * num_failed_auto_saves);
        if (!success) on_message.Raise("Auto cloud backup failed. Check your connection, or disable cloud backup.");
    }
}
