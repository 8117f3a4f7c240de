namespace Vostle;

/// <summary>One key, or gems.</summary>
public sealed class AetherPrice
{
    public int keys;
    public int gems;
}
