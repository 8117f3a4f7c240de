/*
 * Declares a trait whose members are those inherited from TraitImpl.
 */
namespace Vostle;

public sealed class Darkness : TraitImpl;
