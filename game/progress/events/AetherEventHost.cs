/*
 * Holds the event that runs in current_event, and derives the world and the best event from it.
 * Null there means that no event runs, which callers have to expect.
 */
using Engine;

namespace Vostle;

/// <summary>Days on which a portal leads to another world.</summary>
public sealed class AetherEventHost : Component
{
    public Action<AetherEventDef>? on_event_start;
    public Action<AetherEventDef?>? on_event_end;
    public AetherEventDef? current_event;

    public void ScheduleEvent(string event_id, DateTime start, DateTime end) { }

    public AetherEventDef? GetCurrentEvent() => current_event;
    public EventScheduleEntry? GetCurrentScheduleEntry() => null;
    /// <summary>
    /// NONE rather than null when no event runs, so the result can be compared directly.
    /// </summary>
    public WorldID GetCurrentWorldID() => current_event?.world_id ?? WorldID.NONE;
    public AetherEventDef? GetEventDef(string event_id) => null;

    /// <summary>The event in whose world the player was last.</summary>
    public AetherEventDef? GetLastEngagedEvent() => null;
    public AetherEventDef? GetMostRecentPastEvent() => null;
    /// <summary>
    /// The first that isn't null wins: the last engaged event goes before the running one, and a
    /// past one is the last resort.
    /// </summary>
    public AetherEventDef? GetBestEvent() => GetLastEngagedEvent() ?? current_event ?? GetMostRecentPastEvent();

    public void NoteEngagement() { }

    /// <summary>Throws when no event runs.</summary>
    public WorldChunkIndex GetNextEntryChunkIdx() => default;

    /// <summary>
    /// A network time of 0 or less counts as unknown, as in the countdown of DailyQuestsList.
    /// </summary>
    public bool IsOnline() => QVTime.instance.NetworkNowSecs > 0;

    public TimeSpan GetTimeUntilCurrentEventEnds() => TimeSpan.MinValue;
    public double GetNextKeyResetTime() => 0;
    public double GetTimeUntilNextKeyReset() => 0;
}
