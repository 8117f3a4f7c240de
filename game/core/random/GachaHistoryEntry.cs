namespace Vostle;

/// <summary>Saved: how many capsules of one kind a box has given.</summary>
public sealed class GachaHistoryEntry
{
    public int id;
    public int quantity;
}
