namespace Vostle;

/// <summary>Strong against blows, weak against magic.</summary>
public sealed class Ethereal : OneSided;
