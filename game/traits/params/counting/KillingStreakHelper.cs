/*
 * Brings no figures beyond those of TraitInstanceHelper.
 */
namespace Vostle;

public sealed class KillingStreakHelper : TraitInstanceHelper;
