/*
 * Declares a trait with no members beyond those TraitImpl gives it.
 */
namespace Vostle;

public sealed class Enlightened : TraitImpl;
