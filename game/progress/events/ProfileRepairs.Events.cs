namespace Vostle;

internal static partial class ProfileRepairs
{
    private const int most_amplifiers = 24;

    [Repair]
    private static void MendEvents(VostleProfileData data)
    {
        // A portal that led into an ordinary land would be a cheap way to its end.
        if (!WorldDataHelpers.IsAether(data.furthest_aether_map_reached_idx.world_id)) data.furthest_aether_map_reached_idx = new(0, 0, WorldID.NONE);
        data.daily_aether_keys = Math.Max(1, data.daily_aether_keys);
        data.num_paid_aether_attempts_today = Math.Max(0, data.num_paid_aether_attempts_today);
        var accursed = data.accursed_event_state;
        accursed.num_amplifiers_owned = Math.Clamp(accursed.num_amplifiers_owned, 0, most_amplifiers);
        accursed.num_accursed_maps_seen = Math.Max(0, accursed.num_accursed_maps_seen);
    }
}
