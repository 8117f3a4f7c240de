/*
 * Declares a trait that keeps all of TraitImpl's defaults.
 */
namespace Vostle;

public sealed class Necromancer : TraitImpl;
