/*
 * Lists the elements of damage and maps each to the type it counts as.
 */
namespace Vostle;

public enum DamageElement
{
    NONE   = -1,
    FIRE   = 0,
    POISON = 1,
    BLEED  = 2,
}

public static class DamageElementHelpers
{
    /// <summary>
    /// FIRE gives MAGICAL; POISON, BLEED and NONE give PHYSICAL.
    /// </summary>
    public static DamageType ToDamageType(DamageElement element) =>
        element == DamageElement.FIRE ? DamageType.MAGICAL : DamageType.PHYSICAL;
}
