namespace Vostle;

/// <summary>What was found in a save, and what had to be done to use it.</summary>
public sealed record SavedRecord<T>(T data, bool is_mended, bool is_newer)
{
    /// <summary>It holds what was once written.</summary>
    public bool is_whole = true;
}
