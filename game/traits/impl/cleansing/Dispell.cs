namespace Vostle;

/// <summary>Frees teammates of stuns and curses, one at a time.</summary>
public sealed class Dispell() : Cleanser(StatusEffectType.DEBUFF, helps_all: false);
