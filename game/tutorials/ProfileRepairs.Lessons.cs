namespace Vostle;

internal static partial class ProfileRepairs
{
    /// <summary>Whoever had a team before there were lessons isn't led home to put it in order.</summary>
    [Repair(is_quiet: true)]
    private static void SpareWayHome(VostleProfileData data)
    {
        // The question about the player's data came with the lessons: whoever has answered it has had them.
        if (data.has_given_gdpr_consent || !data.tutorial_progress.Exists(static pair => pair is { Key: "startup", Value: > 0 })) return;
        bool has_team = data.character_inventory.Count > PartyInstance.max_members || data.num_wormholes_used > 0
            || data.furthest_outpost_reached_idx.distance_idx > 0 || data.furthest_map_reached_idx.depth_idx > 0;
        if (has_team && !data.tutorial_progress.Exists(static pair => pair.Key == "return_home")) data.tutorial_progress.Add(new("return_home", 1));
    }
}
