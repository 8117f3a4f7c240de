/*
 * Uses AddedDamageHelper unchanged: 0.1 plus an ability part, and its text.
 */
namespace Vostle;

public sealed class AncientPowerHelper : AddedDamageHelper;
