/*
 * Adds a trait type that leaves TraitImpl's behaviour as it is.
 */
namespace Vostle;

public sealed class Blink : TraitImpl;
