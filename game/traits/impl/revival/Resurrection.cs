/*
 * Gives this trait a type of its own, built on TraitImpl unchanged.
 */
namespace Vostle;

public sealed class Resurrection : TraitImpl;
