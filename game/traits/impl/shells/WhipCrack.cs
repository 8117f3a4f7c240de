/*
 * Gives this trait its own type and overrides nothing in TraitImpl.
 */
namespace Vostle;

public sealed class WhipCrack : TraitImpl;
