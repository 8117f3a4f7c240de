/*
 * Rests on TraitInstanceHelper for everything and sets no values.
 */
namespace Vostle;

public sealed class BlinkHelper : TraitInstanceHelper;
