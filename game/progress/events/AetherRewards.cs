namespace Vostle;

public static class AetherRewards
{
    /// <summary>None beyond the last map.</summary>
    public static AetherLevelRewards? GetRewardsForFloorIdx(WorldChunkIndex wci) => null;
}
