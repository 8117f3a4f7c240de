namespace Vostle;

/// <summary>A wall of sound.</summary>
public sealed class WorldProjectile : Sweep;
