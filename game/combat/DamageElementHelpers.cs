/*
 * Turns an element into a damage type: FIRE becomes MAGICAL, anything else, NONE included, becomes
 * PHYSICAL.
 */
namespace Vostle;

public static class DamageElementHelpers
{
    public static DamageType ToDamageType(DamageElement element) =>
        element == DamageElement.FIRE ? DamageType.MAGICAL : DamageType.PHYSICAL;
}
