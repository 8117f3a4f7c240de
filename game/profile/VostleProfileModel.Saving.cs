using System.Text.Json;
using System.Text.Json.Nodes;
using Engine;

namespace Vostle;

public sealed partial class VostleProfileModel
{
    public const bool do_encryption = true;
    /// <summary>In seconds.</summary>
    private const double min_time_between_saves = 2;
    private const string backup_notice = " Your cloud backup waits: choose under SETUP which save to keep.";

    /// <summary>One entry for each wish to save; only their number counts.</summary>
    private readonly List<bool> queued_saves = [];

    /// <summary>Nothing is written before this moment of the real clock. The date wouldn't do: set back meanwhile, it would hold up every save.</summary>
    private double postponed_until;

    public const string file_name = "DELETEME";

    public VostleProfileModel() : base(file_name, do_encryption)
    {
        // What a failed write has not saved is still to be saved.
        on_save_error = SaveLocal;
    }

    /// <summary>Asks for a save; it is written a little later, together with what else has changed by then.</summary>
    public override void SaveLocal() => queued_saves.Add(true);

    /// <summary>
    /// Saves, and then writes nothing for some seconds. Called before something is paid that is delivered a little later:
    /// a program that ends meanwhile has taken nothing.
    /// </summary>
    public void PostponeSave(float seconds)
    {
        FinishWrite();
        if (queued_saves.Count > 0) StartWrite();
        queued_saves.Clear();
        postponed_until = Clock.RealNow + seconds;
    }

    public void SaveLocalInstant()
    {
        queued_saves.Clear();
        base.SaveLocal();
    }

    /// <summary>Before the program ends or loses the player's attention.</summary>
    public void SaveQueued()
    {
        FinishWrite();
        if (Clock.RealNow >= postponed_until && (queued_saves.Count > 0 || IsSaveGone && !LeavesSaveAlone())) SaveLocalInstant();
    }

    public override void MakeRoom()
    {
        SaveQueued();
        base.MakeRoom();
    }

    public override void GoOnWith(SavedRecord<VostleProfileData> save, string text)
    {
        save.data.last_cloud_revision = save.data.revision;
        // A backup that has won a conflict was made before it had, and still says so.
        save.data.last_cloud_save_status = CloudSaveStatus.NONE;
        // Asked once, on this or on the other device.
        save.data.has_given_gdpr_consent |= data.has_given_gdpr_consent;
        base.GoOnWith(save, text);
        KeepStaleRerolls();
    }

    // The gold earned in a lifetime only grows; the clocks of two computers may differ, or be set back.
    protected override bool IsLater(VostleProfileData save, VostleProfileData than) => save.guid == than.guid
        && (save.total_gold_acquired, save.save_time).CompareTo((than.total_gold_acquired, than.save_time)) >= 0;

    protected override bool GivesWayTo(VostleProfileData other) => base.GivesWayTo(other) && other.last_created_character_id >= data.last_created_character_id;

    /// <summary>
    /// What is left of a save must not take the place of a better one in the cloud before the player has said so.
    /// Such a record no longer knows its backup: so the server, too, asks before it gives that up.
    /// </summary>
    protected override void HoldBackup()
    {
        data.last_cloud_revision = $"{Guid.NewGuid()}";
        SaveLocal();
        if (!data.cloud_save_enabled) return;
        data.last_cloud_save_status = CloudSaveStatus.CONFLICT;
        load_notice += backup_notice;
    }

    public override void Step(float dt)
    {
        if (IsWriting) return;
        FinishWrite();
        if (queued_saves.Count == 0 || Clock.RealNow < postponed_until || Math.Abs(NowSecs - data.save_time) < min_time_between_saves) return;
        queued_saves.Clear();
        StartWrite();
    }

    public override JsonObject Upgrade(string serialized_data) => VostleProfileUpgrader.Upgrade(serialized_data);

    protected override SavedRecord<VostleProfileData> MakeRecord(JsonObject tree)
    {
        if (tree["character_inventory"] is not JsonArray) throw new JsonException("this is no save of the game");
        var record = ProfileRepairs.Read(tree, out bool is_mended);
        bool is_newer = record.save_version > VostleProfileUpgrader.current_version;
        // From now on it has the shape that this game writes.
        record.save_version = VostleProfileUpgrader.current_version;
        return new(record, is_mended, is_newer);
    }
}
