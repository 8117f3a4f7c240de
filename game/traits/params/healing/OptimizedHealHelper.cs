/*
 * Has no values of its own; TraitInstanceHelper supplies them all.
 */
namespace Vostle;

public sealed class OptimizedHealHelper : TraitInstanceHelper;
