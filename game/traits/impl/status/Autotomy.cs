/*
 * Adds a sealed trait type with TraitImpl's behaviour unchanged.
 */
namespace Vostle;

public sealed class Autotomy : TraitImpl;
