/*
 * Sets nothing itself; TraitInstanceHelper gives each value it has.
 */
namespace Vostle;

public sealed class RageHelper : TraitInstanceHelper;
