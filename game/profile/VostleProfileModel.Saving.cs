using System.Text.Json.Nodes;
using Engine;

namespace Vostle;

public partial class VostleProfileModel
{
    private const double time_between_writes = 2;

    protected override int Version => current_version;

    public override JsonObject Upgrade(string serialized_data) => VostleProfileUpgrader.Upgrade(serialized_data);

    protected override bool Mend(VostleProfileData record) => ProfileMender.Mend(record);

    /// <summary>Asks for a save; it is written a little later, together with what else has changed by then.</summary>
    public override void SaveLocal() => queued_saves.Add(true);

    public void SaveLocalInstant()
    {
        queued_saves.Clear();
        base.SaveLocal();
        FinishWrite();
    }

    /// <summary>Before the program ends or loses the player's attention.</summary>
    public void SaveQueued()
    {
        FinishWrite();
        if (queued_saves.Count > 0) SaveLocalInstant();
    }

    public override void MakeRoom()
    {
        SaveQueued();
        base.MakeRoom();
    }

    public override void Step(float dt)
    {
        NoteWrite();
        if (queued_saves.Count == 0 || IsWriting || Math.Abs(QVTime.instance.NowSecs - data.save_time) < time_between_writes) return;
        queued_saves.Clear();
        base.SaveLocal();
    }

    /// <summary>The next try comes by itself.</summary>
    protected override void OnWriteFailed() => SaveLocal();
}
