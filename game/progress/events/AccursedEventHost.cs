/*
 * Answers questions about the accursed event. Whether it runs depends on is_event_active alone,
 * and the number of maps seen comes from the profile. The remaining queries give fixed answers, so
 * callers have to cope with a null entry and with times that are no real durations.
 */
using Engine;

namespace Vostle;

/// <summary>Days on which maps may be accursed.</summary>
public sealed class AccursedEventHost : Component
{
    public static readonly IReadOnlyList<CharacterPersonality> monsters =
    [
        CharacterPersonality.RAT_KING, CharacterPersonality.GEM, CharacterPersonality.CANNONBALL, CharacterPersonality.GHOST,
        CharacterPersonality.WAR_TURTLE, CharacterPersonality.MANTIS, CharacterPersonality.ANCIENT_ASTRONAUT, CharacterPersonality.DARK_POPE,
        CharacterPersonality.WYRM,
    ];

    public bool is_event_active;

    public void ScheduleEvent(DateTime start, DateTime end) { }

    public bool IsAccursedEventRunning() => is_event_active;

    /// <summary>
    /// On null, AccursedAd leaves its date text as it is.
    /// </summary>
    public EventScheduleEntry? GetCurrentScheduleEntry() => null;

    /// <summary>Whether the party enters this map accursed.</summary>
    public bool Roll(WorldChunkIndex wci) => false;

    public void NoteAccursedMapReached() { }

    /// <summary>
    /// Read from the profile at each call, so nothing has to be kept in step here.
    /// </summary>
    public int GetNumAccursedMapsReached() => VostleUtil.GetProfile().data.accursed_event_state.num_accursed_maps_seen;

    /// <summary>
    /// MinValue is far below zero, so it must not be added to a date.
    /// </summary>
    public TimeSpan GetTimeUntilEventEnds() => TimeSpan.MinValue;
    public DateTime GetEventEndTime() => DateTime.MinValue;

    public bool IsAmplifierOwned() => false;
    public bool IsAmplifierActive() => false;
    public bool IsAmplifierCoolingDown() => false;
    public TimeSpan GetAmplifierTimeRemaining() => TimeSpan.MinValue;
    public TimeSpan GetAmplifierCooldownTimeRemaining() => TimeSpan.MinValue;
    public bool CanAmplify() => false;
    public bool ActivateAmplifier() => false;
}
