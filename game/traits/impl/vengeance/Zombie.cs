/*
 * Adds a trait type that uses TraitImpl's inherited behaviour alone.
 */
namespace Vostle;

public sealed class Zombie : TraitImpl;
