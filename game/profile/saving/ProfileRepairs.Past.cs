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
}
