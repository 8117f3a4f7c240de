/*
 * Stays with what TraitInstanceHelper gives and overrides none of it.
 */
namespace Vostle;

public sealed class RangerHelper : TraitInstanceHelper;
