/*
 * Changes nothing that TraitInstanceHelper gives, and adds no values.
 */
namespace Vostle;

public sealed class TauntHelper : TraitInstanceHelper;
