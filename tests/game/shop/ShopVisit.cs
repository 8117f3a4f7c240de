/*
 * Brings a game to the point where a player can visit the shop, and supplies the gestures for it.
 * The constructor fixes everything that prices and goods depend on: currency, progress, lessons
 * and events. Tests then call Open, Turn to a page, and Tap or Buy a button; each gesture runs the
 * host long enough for the next to count.
 */
using Engine;
using Vostle;

namespace Tests;

/// <summary>A finger in the shop.</summary>
public abstract class ShopVisit : GameFixture
{
    protected ShopVisit()
    {
        PlayAtHome();
        Uncover();
        for (int i = 0; i < 4; i++) Catch();
        // The shop's resets and the events go by network time, so nothing below may start before
        // it is known.
        Assert.True(host.RunUntil(static () => QVTime.instance.NetworkNowSecs > 0, 5));
        foreach (var events in Scene.Owner.GetAllInChildren<EventHost>())
        {
            // Events that the calendar would bring are taken out; a test that needs one calls
            // Begin.
            events.event_scheduler.schedule.Clear();
            events.event_scheduler.SyncCurrentEvent(true);
        }
        var data = Profile.data;
        (data.gems, data.tickets) = (1000, 1000);
        data.furthest_map_reached_idx = data.mono_furthest_map_reached_idx = new(1, 100, WorldID.REGULAR);
        data.tutorial_progress = [new("startup", 1), new("rarity_boost", 1)];
        host.Run(0.2f);
    }

    protected static ShopOverlay Shop => Objects.Find<ShopOverlay>()!;

    protected static ShopCanvas? Canvas => Objects.Find<ShopCanvas>();

    protected static QVIAPCatalogHost Catalog => VostleUtil.GetCatalogHost()!;

    protected static string Page => Shop.tabs.pages[Shop.tabs.GetCurrentTabIdx()].Name;

    protected void Open(string page = "")
    {
        if (page == "") host.Tap("shop_button");
        else Objects.Find<ShopOverlayLauncher>()!.Launch(page, "");
        Assert.True(host.RunUntil(static () => Canvas != null && !Wipe.IsAny, 10));
    }

    protected void Await()
    {
        host.Run(0.1f);
        Assert.True(host.RunUntil(static () => !Wipe.IsAny, 5));
    }

    protected void Tap(Component part)
    {
        // A question isn't answered by a double click.
        host.Run(0.1f);
        host.Tap(part.Owner);
        host.Run(0.41f);
    }

    protected void Turn(string page)
    {
        Tap(Shop.tabs.tabs[Shop.tabs.pages.FindIndex(one => one.Name == page)]);
        host.Run(0.6f);
    }

    /// <summary>
    /// Single fails when the product isn't on show, or is there twice, so the right page must be
    /// open.
    /// </summary>
    protected static ShopButton ButtonOf(string id) => Objects.FindAll<ShopButton>().Single(button => button.product!.Id == id);

    protected static BoxListItem Machine(int i) => Objects.FindAll<BoxListItem>()[i];

    /// <summary>They keep their monsters by themselves, and shortly after take no more taps.</summary>
    protected void WaitForCards()
    {
        Assert.True(host.RunUntil(static () => !Shop.drop_messages.IsDropping(), 200));
        host.Run(0.9f);
    }

    /// <summary>As far down its page as it stands. What takes hours asks first.</summary>
    protected void Buy(ShopButton button)
    {
        var list = button.Owner.GetInParents<ScrollView>()!;
        // Scrolls from the top in tenths until the button can be reached, with a frame for the
        // list to move.
        for (float up = 1; up >= 0 && !AndroidBackButton.IsInReach(button.Get<QVButton>()!); up -= 0.1f)
        {
            list.NormalizedPosition = new(0, up);
            host.Frame();
        }
        // The first tap only brings the question; the one below answers it.
        if (button.currency_view.IsInHours) Tap(button);
        Tap(button);
    }

    protected static void Begin(EventHost events, string event_id)
    {
        var now = QVTime.instance.GetNetworkTime();
        // Begun yesterday and ending in two days, so the event is running now, and the sync makes
        // it current without waiting.
        events.event_scheduler.ScheduleEvent(event_id, now.AddDays(-1), now.AddDays(2));
        events.event_scheduler.SyncCurrentEvent(true);
    }
}
