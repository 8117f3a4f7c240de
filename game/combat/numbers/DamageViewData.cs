namespace Vostle;

/// <summary>One number that waits to be shown.</summary>
public sealed record DamageViewData(
    Damage damage, bool did_avoid, bool is_critical, bool is_heal, bool is_dispell, bool is_cure, WorldCharacter? from_who)
{
    /// <summary>A critical blow that misses hits nobody.</summary>
    public bool IsCriticalHit => is_critical && !did_avoid;

    /// <summary>Whether it says what was done to the monster, without a number.</summary>
    public bool IsWord => is_dispell || is_cure;

    /// <summary>Whether both can be shown as one.</summary>
    public bool IsLike(DamageViewData b) =>
        from_who == b.from_who && damage.element == b.damage.element
        && (did_avoid, is_critical, is_heal, is_dispell, is_cure) == (b.did_avoid, b.is_critical, b.is_heal, b.is_dispell, b.is_cure)
        && damage.traits.SequenceEqual(b.damage.traits);
}
