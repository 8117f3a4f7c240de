/*
 * Adds nothing of its own; what it answers comes from TraitInstanceHelper.
 */
namespace Vostle;

public sealed class ShimmerHelper : TraitInstanceHelper;
