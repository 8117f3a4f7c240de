/*
 * Defines a sealed trait type whose behaviour is all inherited from TraitImpl.
 */
namespace Vostle;

public sealed class Blowback : TraitImpl;
