/*
 * Uses TraitInstanceHelper as it is, with no values of its own.
 */
namespace Vostle;

public sealed class ComboHitterHelper : TraitInstanceHelper;
