namespace Vostle;

/// <summary>Takes the player some of the gold that monsters are worth, from each of them only so many times.</summary>
public sealed class Pickpocket
{
    private const int max_steals_per_enemy = 100;

    private readonly Dictionary<long, int> victims = [];

    /// <summary>Whether there is still something to be found.</summary>
    public bool Search(CharacterInstance victim)
    {
        int steals = victims.GetValueOrDefault(victim.id);
        if (steals >= max_steals_per_enemy) return false;
        victims[victim.id] = steals + 1;
        return true;
    }

    public void Steal(CharacterInstance victim, float ratio, World world)
    {
        if (world.GetCurrentChunk() is not { } chunk || !Search(victim)) return;
        // Worth what the place is worth in the regular world, whichever world this is.
        int worth = victim.GetGoldDrop(world.GetSegmentDefStore(WorldID.REGULAR)!.GetAbsoluteIdx(chunk.idx));
        VostleUtil.GetProfile().AddGold((long)MathF.Ceiling(worth * ratio), SourcesAndSinks.NONE);
    }
}
