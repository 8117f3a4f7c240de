/*
 * No values are set here; TraitInstanceHelper answers for them all.
 */
namespace Vostle;

public sealed class LaserSightHelper : TraitInstanceHelper;
