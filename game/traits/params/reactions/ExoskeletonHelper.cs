/*
 * Holds no values itself and keeps those of TraitInstanceHelper.
 */
namespace Vostle;

public sealed class ExoskeletonHelper : TraitInstanceHelper;
