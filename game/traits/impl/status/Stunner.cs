/*
 * Defines a sealed trait type that keeps TraitImpl's inherited behaviour.
 */
namespace Vostle;

public sealed class Stunner : TraitImpl;
