/*
 * Declares a trait type that behaves as TraitImpl does by default.
 */
namespace Vostle;

public sealed class DoubleTrouble : TraitImpl;
