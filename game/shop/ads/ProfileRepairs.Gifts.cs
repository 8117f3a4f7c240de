namespace Vostle;

internal static partial class ProfileRepairs
{
    private const float largest_bonus = 2;

    [Repair]
    private static void MendGifts(VostleProfileData data)
    {
        data.num_ads_watched = Math.Max(0, data.num_ads_watched);
        data.last_ad_milestone_claimed = Math.Clamp(data.last_ad_milestone_claimed, -1, AdMilestoneRows.all.Length - 1);
        foreach (var boost in (AdBoostableKernel[])[data.gold_ad_boost, data.speed_ad_boost])
        {
            boost.current_num_watches = Math.Max(0, boost.current_num_watches);
            if (!(Math.Abs(boost.end_time) < last_time)) boost.current_bonus = 1;
            // A factor below 1 would turn time back; with a large one the party runs past every enemy.
            boost.current_bonus = boost.current_bonus >= 1 ? Math.Min(boost.current_bonus, largest_bonus) : 1;
            // What is added to an end long past would be lost, so an end goes with its boost.
            if (boost.current_bonus <= 1 && boost.end_time != 0) boost.end_time = -1;
        }
    }
}
