/*
 * Sets up an armour piercer for magical damage, with all behaviour inherited.
 */
namespace Vostle;

public sealed class PiercingMagical() : ArmourPiercer(DamageType.MAGICAL);
