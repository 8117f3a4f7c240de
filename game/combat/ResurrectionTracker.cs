using Engine;

namespace Vostle;

/// <summary>Who is about to be revived, and who was how often since the party left home.</summary>
public sealed class ResurrectionTracker : Component
{
    /// <summary>The revivals of each monster, by its id.</summary>
    public readonly Dictionary<long, ResurrectionData> resurrections = [];
    public World world;
    /// <summary>A revival of the monster with this id was given up.</summary>
    public Action<long>? on_cancel;

    protected override void Started() => world.on_change_chunk += World_On_Change_Chunk;

    public void Track(long id, long from_who)
    {
        if (!resurrections.TryGetValue(id, out var data)) resurrections[id] = data = new(id);
        data.pending_resurrections.Add(from_who);
    }

    public void Cancel(long id, long from_who)
    {
        if (resurrections.GetValueOrDefault(id)?.pending_resurrections.Remove(from_who) == true) on_cancel.Raise(id);
    }

    public void Fulfill(long id, long from_who)
    {
        if (resurrections.TryGetValue(id, out var data) && data.pending_resurrections.Remove(from_who))
            data.completed_resurrections.Add(from_who);
    }

    public bool IsPendingResurrection(long id) => resurrections.GetValueOrDefault(id)?.pending_resurrections.Count > 0;

    public List<long> GetCharactersPendingResurrection() => [.. resurrections.Keys.Where(IsPendingResurrection)];

    /// <summary>How often this reviver has revived it or is about to. For -1: how often anybody has.</summary>
    public int GetNumResurrections(long id, long from_who)
    {
        if (!resurrections.TryGetValue(id, out var data)) return 0;
        if (from_who == -1) return data.completed_resurrections.Count;
        return data.completed_resurrections.Count(who => who == from_who) + data.pending_resurrections.Count(who => who == from_who);
    }

    public void Clear()
    {
        var given_up = GetCharactersPendingResurrection();
        resurrections.Clear();
        foreach (long id in given_up) on_cancel.Raise(id);
    }

    /// <summary>At home everybody may be revived anew.</summary>
    private void World_On_Change_Chunk(WorldChunk chunk, int og_chunk_idx)
    {
        if (chunk.idx.distance_idx == 0) Clear();
    }
}

/// <summary>The revivals of one monster, each by its reviver's id, or -1 for an item.</summary>
public sealed class ResurrectionData(long character_id)
{
    public readonly long character_id = character_id;
    public readonly List<long> completed_resurrections = [];
    public readonly List<long> pending_resurrections = [];
}
