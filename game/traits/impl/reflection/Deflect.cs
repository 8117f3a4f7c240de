/*
 * Adds a trait type that takes its behaviour unchanged from TraitImpl.
 */
namespace Vostle;

public sealed class Deflect : TraitImpl;
