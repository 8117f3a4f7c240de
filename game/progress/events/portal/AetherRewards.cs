namespace Vostle;

/// <summary>What each map of an event world pays, whichever world and dimension it is in.</summary>
public static class AetherRewards
{
    private const int num_floors = 50, least_tickets = 3, most_extra = 7, floors_per_step = 3;

    public static readonly IReadOnlyList<AetherLevelRewards> rewards =
        [.. Enumerable.Range(0, num_floors).Select(static floor => new AetherLevelRewards { tickets = GetTickets(floor) })];

    private static long GetTickets(int floor) => least_tickets + (long)(most_extra * MathF.Min(1, MathF.Pow(floor / floors_per_step, 2) / num_floors));

    /// <summary>What a map pays: none beyond the last one.</summary>
    public static AetherLevelRewards? GetRewardsForFloorIdx(WorldChunkIndex wci) =>
        wci.distance_idx < num_floors ? new() { tickets = rewards[wci.distance_idx].tickets } : null;
}
