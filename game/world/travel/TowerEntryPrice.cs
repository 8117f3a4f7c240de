namespace Vostle;

public struct TowerEntryPrice
{
    /// <summary>1, or 0 when the entry costs gems.</summary>
    public int keys;
    public int gems;
    public int min_dimension_reached;
}
