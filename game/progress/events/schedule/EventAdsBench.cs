/*
 * Starts an event, shows the ad its host has added for it, checks the picture and texts, then
 * presses the main button and waits for the dialog to go. Each subclass only names an event and
 * the type of host that runs it.
 */
using Engine;

namespace Vostle;

/// <summary>How the game tells of an event that has begun.</summary>
public abstract class EventAdScene<T>(string event_id) : EventBench where T : EventHost
{
    public override void Open()
    {
        OpenGame(() =>
        {
            var host = Objects.Find<T>()!;
            Begin(host, event_id, 48);
            // Begin has to come first: it makes the event current and raises on_event_start. The
            // ad is looked up by instance_id because ShowAd files it under that, not under the
            // event_id.
            host.house_ad_runner.Show(host.house_ad_runner.promotion_ads.Find(ad => ad.ad_id == host.event_scheduler.current_schedule_entry!.instance_id)!);
        });
        // The pixels are compared only once the dialog has stopped moving.
        Until("it stands still", static () => Objects.Find<Dialog>() is { } dialog && !Tweens.IsAnimating(dialog.content.Owner));
        CheckPixels();
        CheckTexts();
        Step("read", static () => Objects.Find<HouseAdOverlay>()!.buy_button!.Press());
        Until("it is closed", static () => Objects.Find<Dialog>() == null);
    }
}

public sealed class CarnivalAdBench() : EventAdScene<AetherEventHost>("dark_carnival");

public sealed class CoveAdBench() : EventAdScene<AetherEventHost>("pirates_cove");

public sealed class BizarroAdBench() : EventAdScene<AetherEventHost>("bizarro_world");

public sealed class DreamAdBench() : EventAdScene<AetherEventHost>("dreamworld_ii");

public sealed class AccursedAdBench() : EventAdScene<AccursedEventHost>("accursed");

public sealed class DummyDazeAdBench() : EventAdScene<MonsterEventRunner>("dummy_daze");

public sealed class WealthyWeekendAdBench() : EventAdScene<GoldEventRunner>("wealthy_weekend");
