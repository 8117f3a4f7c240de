namespace Vostle;

/// <summary>Damage or healing that was dealt at a moment of real time.</summary>
public readonly record struct DamageHistoryEntry(double time, Damage damage);
