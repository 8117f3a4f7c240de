/*
 * Overrides nothing, so it behaves just as TraitImpl does.
 */
namespace Vostle;

public sealed class Savage : TraitImpl;
