namespace Vostle;

/// <summary>The revivals of one monster, each by its reviver's id, or -1 for an item.</summary>
public sealed class ResurrectionData(long character_id)
{
    public readonly long character_id = character_id;
    public readonly List<long> completed_resurrections = [];
    public readonly List<long> pending_resurrections = [];
}
