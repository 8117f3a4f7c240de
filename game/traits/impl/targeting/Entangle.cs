/*
 * Gives this trait a separate type on TraitImpl's unchanged behaviour.
 */
namespace Vostle;

public sealed class Entangle : TraitImpl;
