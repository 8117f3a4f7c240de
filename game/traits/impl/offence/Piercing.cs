/*
 * Leaves the work to ArmourPiercer, which it hands DamageType.PHYSICAL.
 */
namespace Vostle;

public sealed class Piercing() : ArmourPiercer(DamageType.PHYSICAL);
