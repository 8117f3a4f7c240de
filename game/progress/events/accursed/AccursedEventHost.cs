using Engine;

namespace Vostle;

/// <summary>Days on which maps may be accursed.</summary>
public sealed partial class AccursedEventHost : EventHost
{
    private const string event_id = "accursed", bundle = "accursed_bundle";
    private const float chance = 0.15f;

    public static readonly IReadOnlyList<CharacterPersonality> monsters =
    [
        CharacterPersonality.RAT_KING, CharacterPersonality.GEM, CharacterPersonality.CANNONBALL, CharacterPersonality.GHOST,
        CharacterPersonality.WAR_TURTLE, CharacterPersonality.MANTIS, CharacterPersonality.ANCIENT_ASTRONAUT, CharacterPersonality.DARK_POPE,
        CharacterPersonality.WYRM,
    ];

    public Template house_ad_fab;
    public HouseAdDef house_ad_def;
    public QVIAPCatalogHost iap_catalog;
    public World world;
    public bool is_event_active;
    public AccursedEventOnboarder? onboarding;

    private static AccursedEventState State => Profile.data.accursed_event_state;

    protected override void Created()
    {
        base.Created();
        house_ad_def = MakeAd("accursed_dominion", house_ad_fab, 2);
        // A stored preference starts the event on any day, to try it out.
        if (Prefs.GetInt("is_working") <= 0) return;
        var now = new DateTime(QVTime.instance.NowNanoSecs, DateTimeKind.Utc);
        ScheduleEvent(now, now.AddDays(2));
    }

    protected override void Destroyed() => onboarding?.Teardown();

    public void ScheduleEvent(DateTime start, DateTime end) => event_scheduler.ScheduleEvent(event_id, start, end);

    public bool IsAccursedEventRunning() => is_event_active;

    public EventScheduleEntry? GetCurrentScheduleEntry() => event_scheduler.GetCurrentScheduleEntry();

    /// <summary>The time until the event ends; the smallest span while none runs.</summary>
    public TimeSpan GetTimeUntilEventEnds() => is_event_active ? event_scheduler.GetTimeUntilCurrentEventEnds() : TimeSpan.MinValue;

    /// <summary>The end of the event; the smallest date while none runs.</summary>
    public DateTime GetEventEndTime() => is_event_active ? GetCurrentScheduleEntry()!.end : DateTime.MinValue;

    /// <summary>Whether the party enters this map accursed.</summary>
    public bool Roll(WorldChunkIndex wci)
    {
        if (!is_event_active || wci.world_id != WorldID.REGULAR || wci.IsHome()) return false;
        if (IsAmplifierActive()) return true;
        if (wci <= Profile.data.furthest_outpost_reached_idx) return false;
        return State.num_accursed_maps_seen <= 0 || EngineRandom.Value <= chance;
    }

    public void NoteAccursedMapReached() => State.num_accursed_maps_seen++;

    public int GetNumAccursedMapsReached() => State.num_accursed_maps_seen;

    protected override bool CanRun() => IsOnline() && Profile.GetTutorialProgress("rarity_boost") > 0;

    protected override void OnEventStartListener(EventScheduleEntry entry)
    {
        is_event_active = true;
        ShowAd(house_ad_def, entry);
        if (State.last_seen_accursed_event_id != entry.instance_id)
        {
            State.last_seen_accursed_event_id = entry.instance_id;
            iap_catalog.GetProductByID(bundle)?.SetEndDate(entry.end);
            ForgetOldAds(entry);
        }
        if (State.has_been_onboarded) return;
        onboarding = new(world, Profile);
        onboarding.Setup(static () =>
        {
            State.has_been_onboarded = true;
            Profile.SaveLocal();
        });
    }

    protected override void OnEventEndListener(EventScheduleEntry entry)
    {
        is_event_active = false;
        house_ad_runner.RemoveAd(entry.instance_id);
        onboarding?.Teardown();
        onboarding = null;
    }

    protected override (string title, string body)? GetReminder(string event_id) => ("Accursed Dominion", "Accursed monsters have invaded the ulterbrink.");
}
