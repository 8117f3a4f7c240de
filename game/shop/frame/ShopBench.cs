using Engine;

namespace Vostle;

/// <summary>The open shop of a player of some weeks, at one of its pages.</summary>
public abstract class ShopBench(string page) : ScreenBench
{
    /// <summary>Seconds until a page has faded in.</summary>
    private const float comes_to_rest = 0.6f;

    private bool is_open;

    protected static VostleProfileData Data => VostleUtil.GetProfile().data;

    protected virtual bool IsStill => true;

    /// <summary>Whether the first time warp is still to be had for nothing.</summary>
    protected virtual bool IsPresentLeft => false;

    protected virtual void Prepare(QVIAPCatalogHost catalog) { }

    /// <summary>Called once the page is there.</summary>
    protected virtual void Show(ShopOverlay shop) { }

    /// <summary>Leaves the player so many hours to spend.</summary>
    protected static void LeaveHours(double hours) => Data.shop_state.waiting_since = QVTime.instance.NowSecs - hours * Util.seconds_per_hour;

    /// <summary>Begins an event as if it had run for two days.</summary>
    protected static void Begin(EventHost host, string event_id, double hours_left)
    {
        var now = QVTime.instance.GetNetworkTime();
        host.event_scheduler.ScheduleEvent(event_id, now.AddDays(-2), now.AddHours(hours_left));
        host.event_scheduler.SyncCurrentEvent(true);
    }

    public override void Open()
    {
        BenchMonsters.OpenGame(() =>
        {
            (Data.gems, Data.tickets) = (1284, 37);
            Data.shop_state.gacha_seed = 7;
            if (!IsPresentLeft) VostleUtil.GetProfile().SetTutorialProgress("warps", 1);
            var play_scene = VostleUtil.GetPlayScene()!;
            play_scene.Run(OpenShop(play_scene));
        });
        Until("the page is there", () => is_open);
        if (!IsStill) return;
        CheckTexts(static () => Objects.Find<ShopOverlay>()!.Owner);
        CheckPixels();
    }

    private IEnumerator<Wait> OpenShop(PlayScene play_scene)
    {
        yield return Wait.Until(() => play_scene.GetPlayerParty()?.GetLeader() != null && !play_scene.is_spawning);
        // A day on which nothing happens but what a page asks for.
        foreach (var host in play_scene.Owner.GetAllInChildren<EventHost>())
        {
            host.event_scheduler.schedule.Clear();
            host.event_scheduler.SyncCurrentEvent(true);
        }
        VostleUtil.GetCatalogHost()!.promotion_runner.promotions.Clear();
        VostleUtil.GetCatalogHost()!.promotion_runner.ForceStep();
        Objects.Find<ShopOverlayLauncher>()!.Launch("", "");
        yield return Wait.Until(static () => Objects.Find<ShopOverlay>() != null);
        Prepare(VostleUtil.GetCatalogHost()!);
        var shop = Objects.Find<ShopOverlay>()!;
        shop.tabs.Init(shop.tabs.pages.FindIndex(one => one.Name == page));
        Show(shop);
        yield return Wait.RealSeconds(comes_to_rest);
        is_open = true;
    }
}
