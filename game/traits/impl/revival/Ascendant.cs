/*
 * Defines a sealed trait type that overrides nothing of TraitImpl.
 */
namespace Vostle;

public sealed class Ascendant : TraitImpl;
