namespace Vostle;

/// <summary>Saved: the player's part in the accursed event.</summary>
public sealed class AccursedEventState
{
    public int num_amplifiers_owned;
    public DateTime amplifier_end_time;
    public int num_accursed_maps_seen;
    public string? last_seen_accursed_event_id;
    public bool has_been_onboarded;
}
