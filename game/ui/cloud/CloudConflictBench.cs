using Engine;

namespace Vostle;

/// <summary>A long journey in the cloud, and a short one here.</summary>
public class CloudConflictBench : ScreenBench
{
    /// <summary>No save can hold less than none.</summary>
    protected virtual int NumTickets => 7;

    public override void Open()
    {
        BenchPage.OpenGame(() =>
        {
            var cloud = new VostleProfileData
            {
                save_version = VostleProfileUpgrader.current_version, tickets = NumTickets, save_time = QVTime.instance.NowSecs - 86400, gold = 1_048_213_950, num_characters_captured = 1284,
                furthest_map_reached_idx = new(1, 11, WorldID.REGULAR),
            };
            var overlay = Templates.Make<CloudConflictScene>(Templates.Get("cloud_conflict_overlay"), EngineUtil.GetRootCanvas()!.Owner.Child("misc"));
            overlay.Init(ProfileJson.Write(cloud), null, null);
        });
        Until("both saves are shown", static () => Objects.Find<CloudConflictScene>()?.cloud_save_view.furthest_map_text.Text == "Furthest map: 2|12");
        CheckPixels();
        CheckTexts();
    }
}

/// <summary>Not all of the cloud's save can be used.</summary>
public sealed class CloudConflictDamagedBench : CloudConflictBench
{
    protected override int NumTickets => -1;
}
