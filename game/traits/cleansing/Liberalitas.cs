namespace Vostle;

/// <summary>Frees its party of bleeding, fire and poison.</summary>
public sealed class Liberalitas() : Cleanser(StatusEffectType.AFFLICTION, helps_all: true);

public sealed class LiberalitasHelper : CleanserHelper;
