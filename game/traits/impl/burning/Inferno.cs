namespace Vostle;

/// <summary>Sets a whole party on fire.</summary>
public sealed class Inferno : Arsonist;
