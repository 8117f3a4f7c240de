namespace Vostle;

/// <summary>A ghost.</summary>
public sealed class WorldSpectre : Sweep;
