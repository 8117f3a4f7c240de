namespace Vostle;

/// <summary>One key, or gems.</summary>
public struct AetherPrice
{
    public int keys;
    public int gems;
}
