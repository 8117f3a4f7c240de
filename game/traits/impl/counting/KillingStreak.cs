namespace Vostle;

/// <summary>Kill after kill it strikes harder.</summary>
public sealed class KillingStreak : StreakTrait;
