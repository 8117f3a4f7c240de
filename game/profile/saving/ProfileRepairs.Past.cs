namespace Vostle;

internal static partial class ProfileRepairs
{
    /// <summary>
    /// What has happened can't lie ahead: the computer's clock was wrong then. Until that day the player would pass for a newcomer,
    /// to whom nothing is offered yet, and his oldest monsters for the newest.
    /// </summary>
    [Repair(is_quiet: true)]
    private static void MendPast(VostleProfileData data)
    {
        double now = QVTime.instance.NowSecs;
        data.join_date = Math.Min(data.join_date, now);
        data.save_session_start_time = Math.Min(data.save_session_start_time, now);
        CharacterInstance?[] in_machines = [data.fusion_fodder, data.alchemist_state.rarifier_output];
        List<CharacterInstance> ahead = [.. data.character_inventory, .. data.character_vault, .. in_machines.OfType<CharacterInstance>()];
        ahead.RemoveAll(monster => !(monster.capture_time > now && monster.capture_time < last_time));
        if (ahead.Count == 0) return;
        // All by the same span, so that they keep their order.
        double span = ahead.Max(static monster => monster.capture_time) - now;
        foreach (var monster in ahead)
        {
            monster.capture_time -= span;
            monster.first_seen_time = Math.Min(monster.first_seen_time, now);
        }
    }

    /// <summary>The clock has gone back since the save was written. The hours that the player had waited by then stay his.</summary>
    [Repair(is_quiet: true)]
    private static void KeepWaitedHours(VostleProfileData data)
    {
        double now = QVTime.instance.NowSecs, since = data.shop_state.waiting_since;
        if (since < 0 || !(data.save_time > now && data.save_time < last_time)) return;
        data.shop_state.waiting_since = now - Math.Min(data.save_time - since, GiftTime.most_hours * Util.seconds_per_hour);
    }
}
