namespace Vostle;

/// <summary>The game of somebody who has come far, at home, on a day on which nothing happens but what a scene asks for.</summary>
public abstract class EventBench : ScreenBench
{
    protected void OpenGame(Action then)
    {
        TravelBench.MakeVeteran();
        var profile = VostleUtil.GetProfile();
        profile.SetTutorialProgress("startup", 1);
        profile.SetTutorialProgress("rarity_boost", 1);
        BenchPage.OpenGame(() =>
        {
            QVTime.instance.NetworkNowSecs = QVTime.instance.NowSecs;
            foreach (var host in VostleUtil.GetPlayScene()!.Owner.GetAllInChildren<EventHost>())
            {
                host.event_scheduler.schedule.Clear();
                host.event_scheduler.SyncCurrentEvent(true);
            }
            then();
        });
        Until("the team is there", static () => VostleUtil.GetPlayScene()?.GetPlayerParty()?.GetLeader() != null);
    }

    /// <summary>It began five days ago.</summary>
    protected static void Begin(EventHost host, string event_id, double hours_left)
    {
        var now = QVTime.instance.GetNetworkTime();
        host.event_scheduler.ScheduleEvent(event_id, now.AddDays(-5), now.AddHours(hours_left));
        host.event_scheduler.SyncCurrentEvent(true);
    }
}
