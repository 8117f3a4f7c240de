/*
 * Defines a trait type with nothing added to TraitImpl.
 */
namespace Vostle;

public sealed class SacredSymbol : TraitImpl;
