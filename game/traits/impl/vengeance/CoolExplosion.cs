/*
 * Declares a sealed trait that adds no members to TraitImpl.
 */
namespace Vostle;

public sealed class CoolExplosion : TraitImpl;
