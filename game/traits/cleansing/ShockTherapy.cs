namespace Vostle;

/// <summary>Frees its party of stuns and curses.</summary>
public sealed class ShockTherapy() : Cleanser(StatusEffectType.DEBUFF, helps_all: true);

public sealed class ShockTherapyHelper : CleanserHelper;
