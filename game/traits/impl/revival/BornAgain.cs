/*
 * Adds a trait type that runs on TraitImpl's inherited behaviour.
 */
namespace Vostle;

public sealed class BornAgain : TraitImpl;
