namespace Vostle;

/// <summary>One number that waits to be shown.</summary>
public sealed record DamageViewData(
    Damage damage, bool did_avoid, bool is_critical, bool is_heal, bool is_dispell, bool is_cure, WorldCharacter? from_who);
