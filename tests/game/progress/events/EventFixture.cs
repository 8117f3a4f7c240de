/*
 * Builds a small scene with the hosts of all events and sets both clocks, so that a test can start
 * the game at any moment. The constructor prepares a profile that is past the tutorials and the
 * first accursed event. Start then replaces the scene and its hosts, while the profile and the hub
 * stay, which lets a test call it again to play a restart. After that, Wait moves time on and
 * Running reads back which events are in force.
 */
using Engine;
using Vostle;

namespace Tests;

/// <summary>The hosts of all events and their calendar, at any time.</summary>
public abstract class EventFixture : ProfileFixture
{
    private SceneObject? scene;

    protected readonly NotificationHub hub = new();
    /// <summary>Nobody is there to whom they could be shown.</summary>
    protected HouseAdRunner ads;
    /// <summary>
    /// Empty until Start, which makes new hosts each time; a host kept from before a second Start
    /// belongs to the destroyed scene.
    /// </summary>
    protected QVIAPCatalogHost catalog;
    protected AetherEventHost portal;
    protected AccursedEventHost accursed;
    protected MonsterEventRunner monsters;
    protected GoldEventRunner gold;

    protected EventFixture()
    {
        Game.Prepare();
        Templates.Place(new("hub") { hub });
        foreach (string tutorial in (string[])["startup", "rarity_boost"]) profile.SetTutorialProgress(tutorial, 1);
        // The outpost at distance 5 is what AccursedEventTests compares its maps with.
        Data.furthest_outpost_reached_idx = new(0, 5, WorldID.REGULAR);
        Data.accursed_event_state.has_been_onboarded = true;
    }

    protected static DateTime Day(int year, int month, int day) => new(year, month, day, 0, 0, 0, DateTimeKind.Utc);

    /// <summary>The game starts. Without a network nobody knows the time.</summary>
    protected void Start(DateTime device, DateTime? network, bool has_calendar = true)
    {
        // The old scene goes before the clocks move, so its hosts never see the new time.
        if (scene != null) Objects.DestroyNow(scene);
        SetClocks(device, network);
        ads = new();
        (catalog, var world) = (new() { house_ad_runner = ads }, new World());
        portal = new() { dark_carnival_ad_fab = Ad, pirates_cove_ad_fab = Ad, bizarro_world_ad_fab = Ad, dreamworld_ad_fab = Ad, iap_catalog = catalog };
        accursed = new() { house_ad_fab = Ad, iap_catalog = catalog, world = world };
        (monsters, gold) = (new(), new() { gold_event_ad_fab = Ad });
        foreach (var one in (EventHost[])[portal, accursed, monsters, gold]) (one.house_ad_runner, one.notification_hub) = (ads, hub);
        scene = new("play") { catalog, world, portal, accursed, monsters, gold };
        if (has_calendar) scene.Add(new AutomatedCalendar { aether_host = portal, accursed_host = accursed, monster_event_host = monsters, gold_event_host = gold, catalog_host = catalog });
        Templates.Place(scene);
        // A frame of no length gives the hosts their first step while the clocks still show
        // exactly the given time.
        host.Frame(0);
    }

    private static Template Ad => Templates.Get("dummy_daze_ad");

    protected static void SetClocks(DateTime device, DateTime? network)
    {
        // Takes ticks of 100 nanoseconds, whatever the property is called.
        QVTime.instance.NowNanoSecs = device.Ticks;
        QVTime.instance.SyncOtherUnits();
        // Or the game's own gateway would answer with another time.
        QVTime.instance.is_request_pending = true;
        // Network time is counted in seconds since the year 1, with fractions; -1 means that it
        // isn't known.
        QVTime.instance.NetworkNowSecs = network is { } known ? known.Ticks / (double)TimeSpan.TicksPerSecond : -1;
    }

    /// <summary>
    /// Away counts in hours, so 600 seconds become a sixth of an hour.
    /// </summary>
    protected void Wait(double seconds) => host.Away(seconds / 3600);

    /// <summary>All that a player can notice of events at this moment.</summary>
    protected string Running()
    {
        List<string> running = [];
        if (portal.GetCurrentEvent() is { } world) running.Add(world.event_id);
        if (accursed.IsAccursedEventRunning()) running.Add("accursed");
        // Monster events are read off the kinds themselves: one runs when all its monsters have
        // first_dimension 0, which is -1 outside the event.
        running.AddRange(MonsterEventDefStore.defs.Where(static def => def.monsters.All(static kind => CharacterDefStore.Get(kind).first_dimension == 0)).Select(static def => def.id));
        // The gold weekend is known only by its effect, a multiplier above 1.
        if (gold.GetCurrentGoldEventMultiplier() > 1) running.Add("wealthy_weekend");
        return string.Join(' ', running);
    }
}
