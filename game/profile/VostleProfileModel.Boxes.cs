/*
 * Counts how often each capsule has come out of each kind of box, in one history list per box
 * inside the saved data. The public one-line methods only choose the list; Record counts the pull
 * there and then queues a save. RecordBoxPull does the counting alone, for a caller that saves by
 * itself.
 */
namespace Vostle;

/// <summary>What the capsule boxes have given, so that they go on where they left off.</summary>
public sealed partial class VostleProfileModel
{
    public void RecordSpawnBoxPull(int pull) => Record(data.spawn_box_history, pull);
    public void RecordOfflineCaptureBoxPull(int pull) => Record(data.offline_capture_box_history, pull);
    public void RecordCommonCaptureBoxPull(int pull) => Record(data.common_capture_box_history, pull);
    public void RecordRareCaptureBoxPull(int pull) => Record(data.rare_capture_box_history, pull);
    public void RecordEpicCaptureBoxPull(int pull) => Record(data.epic_capture_box_history, pull);
    public void RecordLegendaryCaptureBoxPull(int pull) => Record(data.legendary_capture_box_history, pull);
    public void RecordMasterCaptureBoxPull(int pull) => Record(data.master_capture_box_history, pull);

    private void Record(List<GachaHistoryEntry> history, int pull)
    {
        RecordBoxPull(history, pull);
        SaveLocal();
    }

    /// <summary>Does not save.</summary>
    public void RecordBoxPull(List<GachaHistoryEntry> history, int pull)
    {
        // The first pull of an id adds its entry and then counts it like a later one, so an id has
        // one entry here.
        var entry = history.Find(entry => entry.id == pull);
        if (entry is null) history.Add(entry = new() { id = pull });
        entry.quantity++;
    }
}
