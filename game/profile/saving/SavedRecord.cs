namespace Vostle;

/// <summary>What could be made of a save.</summary>
/// <param name="data">The record, fit to be played.</param>
/// <param name="is_mended">Something in it could not be used and is left out.</param>
/// <param name="is_newer">A newer game wrote it, and knows things that are lost here.</param>
/// <param name="is_whole">Nothing tells that the disk has changed it.</param>
public sealed record SavedRecord<T>(T data, bool is_mended = false, bool is_newer = false, bool is_whole = true)
{
    /// <summary>The save held more than the record does, or something else.</summary>
    public bool IsPoorer => is_mended || is_newer || !is_whole;
}
