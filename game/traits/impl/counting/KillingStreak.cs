namespace Vostle;

public sealed class KillingStreak : TraitImpl;
