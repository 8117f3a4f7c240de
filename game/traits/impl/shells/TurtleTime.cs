/*
 * Declares a sealed trait that inherits its behaviour from TraitImpl.
 */
namespace Vostle;

public sealed class TurtleTime : TraitImpl;
