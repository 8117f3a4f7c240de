/*
 * Adds a trait type without overrides on top of TraitImpl.
 */
namespace Vostle;

public sealed class Voodoo : TraitImpl;
