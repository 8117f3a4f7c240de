/*
 * Gives this trait its own type, with TraitImpl's behaviour left as is.
 */
namespace Vostle;

public sealed class Harden : TraitImpl;
