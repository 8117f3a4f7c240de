namespace Vostle;

/// <summary>Frees teammates of what afflicts them, one at a time.</summary>
public sealed class Cure() : Cleanser(StatusEffectType.AFFLICTION, helps_all: false);
